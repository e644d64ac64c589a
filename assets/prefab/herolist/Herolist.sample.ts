import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', event: 'HEROLIST', payload: 1 },
  {
    name: 'pieces',
    event: 'HEROLIST',
    payload: 1,
    player: { team: [1004, 1003], items: { 31001: 80, 31002: 12, 31007: 5 } },
  },
  { name: 'grown', event: 'HEROLIST', payload: 1, player: { grown: true } },
] satisfies Sample[]
