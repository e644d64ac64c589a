import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'full', player: { grown: true } },
  { name: 'new', player: { checkpoint: 306 } },
] satisfies Sample[]
