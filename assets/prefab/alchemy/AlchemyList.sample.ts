import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'nothing known', player: { level: 30 } },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
