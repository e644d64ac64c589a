import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { checkpoint: 307 } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
