/*
 * Puts the treasure pot through four scenes: before a top-up, with a reward ready, after claiming
 * it, and during the grand prize animation. The two paid scenes share one open step; the after
 * hooks then act on the view once it is up.
 */
import { Skeleton, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'
import { playOnce } from '#utils/playOnce.ts'

/** Tops up first, so that the day's reward can be claimed. */
const open: Sample['open'] = async wait => {
  // The second request needs the order id from the first reply, so it can only go out from the
  // callback.
  Http.send(12602, { id: 1 }, ({ orderId }) => Http.send(12607, { gameOrderId: orderId }))
  // Neither request is awaited, so this pause gives both replies time to arrive before the view is
  // shown.
  await wait(1)
  UIMgr.show(UIEnums.TREASUREPOT)
}

export default [
  {
    name: 'not topped up',
    player: { checkpoint: 210 },
    reads: {
      'luck/lb': '0%',
      'days/day1/item/ItemView/num': '60',
      'days/day4/item/ItemView/num': '80',
      'days/day9/item/ItemView/num': '3',
      'days/day4/dayLbl': '第4天',
    },
  },
  { name: 'claimable', player: { checkpoint: 210, day: 4, items: { 212: 100 } }, open },
  {
    name: 'claimed',
    player: { checkpoint: 210, day: 14, items: { 212: 100 } },
    open,
    async after(root, wait) {
      sendTouch(root.need('btnGet'))
      // The reward tip needs time to come up first; hiding it too early would leave it lying over
      // the view.
      await wait(1)
      UIMgr.hide(UIEnums.GETITEMTIP)
    },
    reads: { 'luck/lb': '50%', 'days/day1/item/ItemView/num': '5万', 'days/day5/item/ItemView/num': '80', btnGet: '' },
  },
  {
    name: 'grand prize',
    player: { checkpoint: 210 },
    async after(root, wait) {
      playOnce(root.need('run', Skeleton), '1_3_2')
      await wait(0.3)
    },
  },
] satisfies Sample[]
