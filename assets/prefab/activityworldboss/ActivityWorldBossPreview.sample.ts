import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'open', player: { grown: true, day: 1 } },
  { name: 'locked', player: { checkpoint: 410, day: 1 } },
] satisfies Sample[]
