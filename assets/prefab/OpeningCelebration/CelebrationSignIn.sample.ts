import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first', player: { checkpoint: 107, day: 1 } },
  { name: 'eighth', player: { grown: true, day: 8 } },
] satisfies Sample[]
