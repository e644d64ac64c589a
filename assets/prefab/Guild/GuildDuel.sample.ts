/*
 * Opens the guild duel screen in each of four phases, prepared by inDuel before show dispatches
 * the event. The times are matched only up to the minutes, as the seconds run on while the screen
 * opens.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { inDuel } from '#src/dev/duels.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { level: 30, checkpoint: 601 }
const show = () => UIMgr.dispatch(UIEnums.GUILDDUEL, 'GUILDDUEL')

export default [
  {
    name: 'matching',
    player,
    open: inDuel('matching', show),
    reads: { btn1: '', btn2: '', btn3: '', 'top/self/stars': '90', 'top/time': /^剩余时间:00:19:/ },
  },
  {
    name: 'preparing',
    player,
    open: inDuel('preparing', show),
    reads: { btn1: '', btn2: '', 'top/rival/stars': '90', 'top/time': /^剩余时间:00:19:/ },
  },
  {
    name: 'fighting',
    player,
    open: inDuel('fighting', show),
    reads: { btn2: '', btn3: '', 'bottom/btn4': '', 'top/time': /^剩余时间:03:59:/ },
  },
  { name: 'settling', player, open: inDuel('settling', show), reads: { btn1: '', btn3: '', 'bottom/btn5': '' } },
] satisfies Sample[]
