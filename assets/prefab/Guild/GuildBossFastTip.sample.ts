/*
 * Raises the quick settlement question with 25,000 damage, which is expected as 2万, without the
 * remaining half.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'some',
    event: 'GUILDBOSSFASTTIP',
    payload: { damage: 25_000, copyId: 55301, cb: () => {} },
    reads: { 'best/damage': '2万', 'gain/drops': 'x5' },
  },
] satisfies Sample[]
