import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'claimable', player: { checkpoint: 302 }, main: true },
  { name: 'nothing reached', player: { checkpoint: 102 } },
  { name: 'last group', player: { grown: true }, main: true },
] satisfies Sample[]
