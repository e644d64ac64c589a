import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new' },
  { name: 'grown', player: { grown: true, team: [1001, 1002, 1003] } },
  { name: 'full', player: { team: [1001, 1002, 1003], stars: { 1001: 12 } } },
] satisfies Sample[]
