import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first', player: { checkpoint: 107, day: 1 } },
  { name: 'fifth', player: { grown: true, day: 5 } },
] satisfies Sample[]
