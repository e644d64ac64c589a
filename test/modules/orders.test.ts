/*
 * Buys every offer of one table and checks that the price on the button, the orders on the server
 * and the player's belongings agree. `findOffer` logs a player in and returns the steps of a
 * purchase, which the tests combine with payments that never come, come late or come twice.
 * Without vouchers a purchase only leaves an open order behind; `finishOrder` then plays the part
 * of the money arriving. Orders and belongings are read from the server's player, prices from the
 * client's nodes.
 */
import { expect, test } from 'vitest'
import type { Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { finishOrder } from '#server/orders.ts'
import { casesOf, playCase } from '#src/dev/cases.ts'
import { textsIn } from '#src/dev/nodes.ts'
import { game } from '#test/game.ts'
import { descendants } from '#test/playthrough/screen.ts'

interface Offer {
  window: string
  /** The case in which it can be bought; without one the window just opens. */
  sample?: string
  /** What he needs besides. */
  player?: PlayerSetup
  /**
   * A path from the window's root, or a search where the place of the paid button isn't fixed.
   */
  button: string | ((root: Node) => Node)
  /** Where the button itself doesn't name its price. */
  price?: string
  /**
   * Decides what late money brings: the goods a second time, or the price back as vouchers.
   */
  sellsAgain?: boolean
  /** What it is part of ends after some days. */
  ends?: boolean
}

/**
 * Goes by the currency sign in the texts, since a `btnBuy` without one may be for a free pack or
 * for another currency.
 */
const firstForMoney = (root: Node) =>
  descendants(root).find(node => node.name === 'btnBuy' && textsIn(node).some(text => /[元¥]/.test(text)))!

/** Everything that is sold for money. */
const offers: Record<string, Offer> = {
  jade: { window: UIEnums.PAY, sample: 'money', button: 'content/item1/btnBuy', sellsAgain: true },
  'a gift pack': { window: UIEnums.PAYGIFTPACK, sample: 'daily', button: firstForMoney, sellsAgain: true },
  'a battle pass': { window: UIEnums.WARORDERVIPBUY, sample: 'money', button: 'btnBuy', ends: true },
  'a hero pass': { window: UIEnums.HEROWARORDERVIPBUY, sample: 'money', button: 'btnBuy', ends: true },
  "a mode's pass": { window: UIEnums.ACTIVITYTEMPLATEVIPBUY, sample: 'some reached', button: 'buyBtn', ends: true },
  'a week card': { window: UIEnums.WEEKLYCARDACTIVITY, sample: 'new', button: 'btnRecharge' },
  'the lifetime card': { window: UIEnums.PERMANENTCARACTY, sample: 'new', button: 'right/btn_recharge' },
  'a month card': { window: UIEnums.MONTHCARDACTY, sample: 'for money', button: 'common/btnBuy1' },
  'the privilege card': { window: UIEnums.PRIVILEGECARDACTY, sample: 'new', button: 'btnRecharge' },
  'a recommended gift': { window: UIEnums.RECHARGERECOMMEND, sample: 'gift', button: 'btnBuy' },
  'a recommended month card with a coupon': {
    window: UIEnums.RECHARGERECOMMEND,
    sample: 'month card with a coupon',
    button: 'btnBuy',
  },
  "a month card beside an item's sources": {
    window: UIEnums.ITEMWAY,
    sample: 'month card',
    player: { checkpoint: 110 },
    button: 'group/actys/monthCard/btnBuy',
  },
  "a newcomer's gift beside an item's sources": {
    window: UIEnums.ITEMWAY,
    sample: 'gift',
    player: { checkpoint: 110 },
    button: 'group/actys/giftBag/btnBuy',
  },
  "a level fund's stage": {
    window: UIEnums.GRADEFUNDVIPBUY,
    sample: 'half at once',
    player: { checkpoint: 410 },
    button: 'btnBuy',
  },
  "a tower fund's stage": { window: UIEnums.GUIXUFUNDVIPBUY, sample: 'half at once', button: 'btnBuy' },
  "a newcomer's gift": { window: UIEnums.NEWBIEGIFTACTY, sample: 'new', button: firstForMoney },
  'a limited gift': { window: UIEnums.LIMITGIFT, player: { checkpoint: 210, level: 12 }, button: 'item1/type1/btn' },
  "the new hero's week card": {
    window: UIEnums.NEWHEROACTYWEEKLYCARD,
    sample: 'card',
    button: 'rightPanel/btnBuy',
    ends: true,
  },
  "a gift of the celebration's": {
    window: UIEnums.CELEBRATIONCHALLENGE,
    sample: 'third',
    button: 'gift2/pulic_btn_red',
    price: 'gift2/lab_3',
    ends: true,
  },
}

const ordersPlaced = () => Object.entries(game.player.notes.orders)
const vouchers = () => game.player.info.itemNumMap[ItemEnums.VOUCHER] ?? 0

/** Each part of what the player has, apart from his orders and their numbers. */
function belongings(): Record<string, string> {
  // Placing an order changes these two by its nature, so they are left out. The rest is turned
  // into strings, which makes it a snapshot: later changes to the player's objects don't reach it,
  // and parts can be compared with ===.
  const { orders, lastId, ...notes } = game.player.notes
  return Object.fromEntries(
    Object.entries({ ...game.player.info, ...notes }).map(([part, value]) => [part, JSON.stringify(value)]),
  )
}

/** With a discount the list price stands beside it. */
const priceOn = (button: Node) => Math.min(...textsIn(button).flatMap(text => text.match(/\d+/g)?.map(Number) ?? []))

/** Logs in somebody without vouchers, who can open the offer and buy it. */
async function findOffer({ window, sample, player, button }: Offer) {
  // An offer without a sample, or with one that isn't among the window's cases, gets a plain case
  // that brings no player of its own.
  const found = (await casesOf(window)).find(({ name }) => name === sample) ?? { name: 'plain' }
  // The offer's fields win over the case's, and the zero vouchers come last so that neither can
  // bring some along.
  await game.login({ ...found.player, ...player, items: { ...found.player?.items, [ItemEnums.VOUCHER]: 0 } })
  const open = () => playCase(window, found, game.pass)
  const buttonIn = (root: Node) => (typeof button === 'string' ? root.need(button) : button(root))
  const buy = async (root: Node) => {
    await game.tap(buttonIn(root))
    // Depending on the offer, one of these windows or none asks for a confirmation; whichever is
    // open gets its tap.
    for (const question of [UIEnums.PAYCONFIRMTIP, UIEnums.PAYGIFTPACKCOMFIRMTIP]) {
      if (UIMgr.isShow(question)) await game.tap(`${question}:btnConfirm`)
    }
    await game.pass(4)
  }
  return { open, buttonIn, buy }
}

test.each(Object.entries(offers))('%s costs what its button says, and is delivered once', async (_, offer) => {
  const { open, buttonIn, buy } = await findOffer(offer)

  // he goes to pay, and never does
  let root = await open()
  const price = priceOn(offer.price ? root.need(offer.price) : buttonIn(root))
  // Taken after the window has opened, so that whatever opening it changes doesn't count as an
  // effect of the purchase.
  const before = belongings()
  await buy(root)
  // At this point there is only the one order, so its id is sure to be the unpaid one. The later
  // purchase adds a second.
  const [abandoned = ''] = ordersPlaced().map(([id]) => id)
  // Collects the names of parts that differ. Those whose names end in "Since" are let through.
  const changed = Object.entries(belongings()).flatMap(([part, value]) =>
    value === before[part] || /Since$/.test(part) ? [] : part,
  )
  expect([ordersPlaced().length, changed]).toEqual([1, []])

  // he pays with vouchers, and the reply gets lost
  await game.edit(({ info }) => {
    // From this amount the price can be read off: an offer for 18 has to leave 982.
    info.itemNumMap[ItemEnums.VOUCHER] = 1000
  })
  // Some windows are gone after the first attempt. One that is still open is used again as it
  // stands.
  if (!root.valid) root = await open()
  // The server handles 12607 but its answer never arrives. The client must still end up with the
  // goods and the spent vouchers, which `expectInSync` compares.
  game.server.lose(12607)
  await buy(root)
  expect([ordersPlaced().length, 1000 - vouchers()]).toEqual([2, price])
  game.expectInSync()

  // the money for the first order comes after all
  await game.edit(player => void finishOrder(player, abandoned))
  // Goods that can be sold again are delivered for the late money, and the vouchers stay spent.
  // Anything else is already owned, so its price returns: with a price of 18, the count goes from
  // 982 back to 1000.
  expect(vouchers()).toBe(offer.sellsAgain ? 1000 - price : 1000)
  // The paid order must be closed both to a request from the client and to a second confirmation
  // on the server.
  await expect(game.ask(12607, { gameOrderId: abandoned })).rejects.toThrow('订单已支付')
  // and is confirmed once more
  await game.edit(player => void expect(() => finishOrder(player, abandoned)).toThrow('订单已支付'))
  game.expectInSync()
})

test.each(Object.entries(offers).filter(([, { ends }]) => ends))(
  'money for %s that comes after its end returns as vouchers',
  async (_, offer) => {
    const { open, buttonIn, buy } = await findOffer(offer)
    const root = await open()
    const price = priceOn(offer.price ? root.need(offer.price) : buttonIn(root))
    await buy(root)
    const [[order = ''] = []] = ordersPlaced()
    // Thirty days lead past the end of each offer marked `ends`, while the order is still open.
    await game.skipTo(game.now + 30 * DAY_MS)
    await game.edit(player => void finishOrder(player, order))
    // The player began with no vouchers, so their number is the refund itself. `payTotalNum` stays
    // at 0: money that is returned doesn't count as paid.
    expect([vouchers(), game.player.info.payTotalNum]).toEqual([price, 0])
  },
)
