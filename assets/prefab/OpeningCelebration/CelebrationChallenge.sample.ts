import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'third', player: { grown: true, day: 3 } },
  { name: 'over', player: { grown: true, day: 9 } },
] satisfies Sample[]
