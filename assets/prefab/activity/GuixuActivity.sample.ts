import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true } },
  { name: 'new', player: { checkpoint: 210, level: 12 } },
  { name: 'ended', player: { checkpoint: 110 } },
] satisfies Sample[]
