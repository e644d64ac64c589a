import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { checkpoint: 210, storey: 1003 } },
  { name: 'third mountain', player: { checkpoint: 510, storey: 3009 } },
] satisfies Sample[]
