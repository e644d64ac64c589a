import { type Node, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HOUR_MS } from '#koru/utils/time.ts'
import { UserModel } from '#model/UserModel.ts'
import { limitGiftModel } from '#modules/limitGift/limitGiftModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/** The window with these gifts of `TimeLimitedGiftSetDB`, of which so many products are taken. */
const withGifts =
  (buyNums: Record<number, number>, isShowGiftTip = true) =>
  () => {
    const { info, servertime } = UserModel.instance
    const gifts = Object.entries(buyNums).map(([id, buyNum]) => {
      const giftId = Number(id)
      return [id, { id: giftId, giftId, buyNum, endTime: servertime + 5 * HOUR_MS }]
    })
    info.tlgMap = Object.fromEntries(gifts)
    limitGiftModel.isShowGiftTip = isShowGiftTip
    UIMgr.show(UIEnums.LIMITGIFT)
  }

const turnPage = (window: Node) => sendTouch(window.need('rightBtn'))

export default [
  { name: 'single', open: withGifts({ 58210: 0, 58240: 0 }), player: { items: { 212: 6 } } },
  { name: 'hero', open: withGifts({ 58210: 0, 58220: 1 }), after: turnPage },
  { name: 'scrolled', open: withGifts({ 58220: 4 }, false) },
  { name: 'artifact', open: withGifts({ 58230: 0 }), player: { items: { 212: 0 } } },
  { name: 'common', open: withGifts({ 58240: 1 }, false) },
  { name: 'none', open: withGifts({}) },
] satisfies Sample[]
