import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'newcomer', main: true },
  { name: 'grown', main: true, player: { grown: true } },
] satisfies Sample[]
