/*
 * Opens the use-item popup for item 53002 with six held.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'some',
    event: 'CHAOSLABYRINTHUSEITEMTIP',
    payload: 53002,
    player: { items: { 53002: 6 } },
    reads: { btnGray: '', hasLbl: '拥有：6', countLbl: '1' },
  },
] satisfies Sample[]
