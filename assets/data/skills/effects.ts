export * from './attributes.ts'
export * from './harm.ts'
export * from './help.ts'
