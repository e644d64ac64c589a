import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const toCity = (side: string) => () => MsgMgr.emit('MAINUI', side)

export default [
  { name: 'newcomer', main: true },
  { name: 'grown', main: true, player: { grown: true } },
  { name: 'city', main: true, after: toCity('middle') },
  { name: 'west', main: true, player: { grown: true }, after: toCity('left') },
  { name: 'east', main: true, player: { grown: true }, after: toCity('right') },
] satisfies Sample[]
