/*
 * Opens the item source view for items with and without sources, and tries the offers shown
 * beneath it. The player fields set up the state a sample needs, and reads checks the resulting
 * texts by node path.
 */
import type { Node } from '#engine'
import { ItemOffer } from '#modules/item/ItemOffer.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Takes the offer first and the root later, so that the result can serve as an after hook. It
 * calls show on the ItemOffer component directly; in these samples type 1 is read back from
 * giftBag and type 3 from monthCard.
 */
const offer =
  (goodieBagType: number, goodieBagID = 1) =>
  (root: Node) =>
    root.need('group/actys', ItemOffer).show({ goodieBagType, goodieBagID })

export default [
  {
    name: 'ticket',
    event: 'ITEMWAY',
    payload: 5,
    player: { checkpoint: 105 },
    reads: {
      'group/info/lb_4': '拥有：10',
      'group/info/scrollview/view/content/2/lb_1': '仙玉购买（今日剩余50/50）',
      'group/info/scrollview/view/content/2/btnBuy1/itemCount': '150',
    },
  },
  { name: 'none', event: 'ITEMWAY', payload: 1 },
  {
    name: 'gift',
    event: 'ITEMWAY',
    payload: 20500,
    after: offer(1),
    reads: { 'group/actys/giftBag/wupin/1/num': '300', 'group/actys/giftBag/btnBuy/voucher/voucherLbl': '6' },
  },
  {
    name: 'month card',
    event: 'ITEMWAY',
    payload: 4,
    player: { items: { 216: 1 } },
    after: offer(3),
    reads: {
      'group/actys/monthCard/btnBuy/voucher/voucherLbl1': '30',
      'group/actys/monthCard/btnBuy/voucher/voucherLbl2': '24',
    },
  },
  {
    name: 'month card with much in it',
    event: 'ITEMWAY',
    payload: 4,
    player: { items: { 216: 1 } },
    after: offer(3, 2),
  },
] satisfies Sample[]
