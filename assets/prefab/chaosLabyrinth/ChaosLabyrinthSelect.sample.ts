import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true } },
  { name: 'new', player: { checkpoint: 408 } },
] satisfies Sample[]
