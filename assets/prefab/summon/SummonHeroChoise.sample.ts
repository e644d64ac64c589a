/*
 * Opens the hero choice with a given count of summons: 42, short of the 300 needed, and exactly
 * 300.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const record = (callSelectionNum: number) => ({
  freeRecallNum: 0,
  callTotalNum: 0,
  callIntegral: 0,
  callWishMap: {},
  callSelectionNum,
})

export default [
  {
    name: 'new',
    event: 'SUMMOMHEROCHOISE',
    payload: record(42),
    reads: { 'progress/lab_2': '42/300', rt_tip: '累计求仙300次，可任选一位英雄' },
  },
  {
    name: 'due',
    player: { grown: true, stars: { 1001: 12 } },
    event: 'SUMMOMHEROCHOISE',
    payload: record(300),
    // The trailing space is part of the event name; trimming it would emit a different event.
    after: () => MsgMgr.emit('SUMMOMHEROCHOISEREFRESH ', 1005),
  },
] satisfies Sample[]
