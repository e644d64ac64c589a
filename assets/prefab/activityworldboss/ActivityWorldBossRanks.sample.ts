import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first stage', player: { grown: true, day: 2 } },
  { name: 'second stage', player: { grown: true, day: 5 } },
] satisfies Sample[]
