import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first', player: { checkpoint: 501, heroLevel: 40 } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
