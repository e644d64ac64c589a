import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { checkpoint: 107, level: 8 } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
