/*
 * Opens the fragment chooser with stock and without; the stock exceeds thirty, so 30/30 checks
 * that one-key filling stops at the target.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  {
    name: 'filled',
    player: { grown: true, items: { 32101: 18, 32109: 22, 32904: 7 } },
    event: 'GUBAODEBRISCHOOSE',
    payload: { id: 108, lv: 0, starLv: 6 },
    after: tapping('btnOneKey'),
    reads: { pro: '30/30' },
  },
  { name: 'empty', event: 'GUBAODEBRISCHOOSE', payload: { id: 105, lv: 0, starLv: 4 } },
] satisfies Sample[]
