/*
 * Shows the record popup once for a seat without challenges and once after the player has climbed
 * to a seat.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { LOWEST_SEAT, openOwnSeat } from '#src/dev/sage.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty', player: { grown: true }, event: 'SAGECHALLANGERECORD', payload: { point: 3 } },
  {
    name: 'climbed',
    player: { grown: true },
    // The seat has to be taken first, or there would be no climb to list. That leaves the seat
    // popup open, so it is hidden before the record is shown for the same seat.
    async open(wait) {
      await openOwnSeat(wait)
      await wait(0.5)
      UIMgr.hide(UIEnums.SAGEINHERIT)
      UIMgr.dispatch(UIEnums.SAGECHALLANGERECORD, 'SAGECHALLANGERECORD', { point: LOWEST_SEAT })
    },
    reads: {
      'scrollview/view/content/item/heros/0/lv': '45级',
      'scrollview/view/content/item/lb_3': '已攀登1阶',
      'scrollview/view/content/item/lb_1': '0分钟前',
    },
  },
] satisfies Sample[]
