/*
 * Opens the gift window with chosen gifts and checks contents, prices and remaining time.
 * `withGifts` writes the gifts into the user's data before the window is shown, so each sample
 * begins from its own set.
 */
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
    // Read when the sample opens, not when this module loads, so the server time is current.
    const { info, servertime } = UserModel.instance
    // Keys that are whole numbers come out in ascending order, however they were written: 58210
    // comes before 58220.
    const gifts = Object.entries(buyNums).map(([id, buyNum]) => {
      const giftId = Number(id)
      // The map's key stays a string while the ids inside are numbers. Five hours from now lets
      // the countdown read 04:59:5x for the first ten seconds, which is what the pattern in
      // `single` accepts.
      return [id, { id: giftId, giftId, buyNum, endTime: servertime + 5 * HOUR_MS }]
    })
    // Replaces the whole map, so gifts of an earlier sample do not stay; `{}` leaves none.
    info.tlgMap = Object.fromEntries(gifts)
    limitGiftModel.isShowGiftTip = isShowGiftTip
    UIMgr.show(UIEnums.LIMITGIFT)
  }

const turnPage = (window: Node) => sendTouch(window.need('rightBtn'))

/**
 * After `turnPage` the paths start with `item2`, which the layout does not hold: it has `item1`
 * alone.
 */
export default [
  {
    name: 'single',
    open: withGifts({ 58210: 0, 58240: 0 }),
    player: { items: { 212: 6 } },
    reads: {
      'item1/type1/wupin/0/num': '120',
      'item1/type1/wupin/1/num': '3',
      'item1/type1/wupin/2/num': '20',
      'item1/type1/wupin/3/num': '3万',
      'item1/type1/btn/price/lb': '6',
      'item1/time': /^04:59:5\d后礼包消失$/,
    },
  },
  {
    name: 'hero',
    open: withGifts({ 58210: 0, 58220: 1 }),
    after: turnPage,
    reads: {
      'item2/type2/scrollView/view/content/1/wupin/1/num': '300',
      'item2/type2/scrollView/view/content/1/btn/price/lb': '30',
      'item2/type2/scrollView/view/content/2/wupin/0/num': '40',
      'item2/type2/scrollView/view/content/2/btn/price/lb': '68',
    },
  },
  { name: 'scrolled', open: withGifts({ 58220: 4 }, false) },
  {
    name: 'artifact',
    open: withGifts({ 58230: 0 }),
    player: { items: { 212: 0 } },
    reads: {
      'item1/type2/scrollView/view/content/0/btn/price/lb': '18元',
      'item1/type2/scrollView/view/content/2/wupin/0/num': '20',
      'item1/type2/scrollView/view/content/3/wupin/0/num': '2',
      'item1/type2/scrollView/view/content/3/btn/price/lb': '45元',
    },
  },
  {
    name: 'common',
    open: withGifts({ 58240: 1 }, false),
    reads: {
      'item1/type2/scrollView/view/content/1/wupin/0/num': '60',
      'item1/type2/scrollView/view/content/1/btn/price/lb': '6元',
    },
  },
  { name: 'none', open: withGifts({}) },
] satisfies Sample[]
