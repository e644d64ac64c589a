/*
 * Opens weapon dismantling with two kinds in the bag and confirms a batch selection.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'selected',
    player: { items: { 15001: 3, 15002: 1 } },
    after: () => MsgMgr.emit('BATCHSELECTTICONFIRM', [5]),
  },
] satisfies Sample[]
