import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first days', player: { checkpoint: 110 } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
