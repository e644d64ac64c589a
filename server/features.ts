import type { Feature } from './handlers.ts'

/** Whatever the files of `server/features` export as their default, in the order of their names. */
export const features: readonly Feature[] = Object.values(
  import.meta.glob<Feature>('./features/*.ts', { eager: true, import: 'default' }),
)
