import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'some', event: 'CHAOSLABYRINTHUSEITEMTIP', payload: 53002, player: { items: { 53002: 6 } } },
] satisfies Sample[]
