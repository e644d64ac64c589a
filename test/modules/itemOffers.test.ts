/*
 * Compares the offer beside an item's sources with the server's answer, and buys it with vouchers.
 * `offerFor` closes the open windows, asks the server, opens the sources and returns both, so a
 * test can buy and look again at what comes next. The purchases of the first test depend on their
 * order, as each one makes way for the following offer.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ItemOffer } from '#modules/item/ItemOffer.ts'
import { OfferKind } from '#modules/item/OfferKind.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { ITEMWAY } = UIEnums
const [JADE, TICKET, VOUCHER] = [4, 5, 212]
const vouchers = () => game.player.info.itemNumMap[VOUCHER]

/** Opens an item's sources, and answers the offer beside them. */
async function offerFor(item: number) {
  UIMgr.closeAllOpen()
  const { goodieBagType, goodieBagID } = await game.ask(15420, { itemId: item })
  const offers = (await game.open(ITEMWAY, 'ITEMWAY', item)).need('group/actys')
  // Each kind of offer has its own child, and the active one is the panel in use; with no offer
  // there may be none.
  const panel = offers.children.find(({ active }) => active)
  return { offer: [goodieBagType, goodieBagID], panel, isShown: offers.active }
}

test('beside the sources of an item stands what brings it and is still on sale, at its price', async () => {
  await game.login({ checkpoint: 109, items: { [VOUCHER]: 100 } })
  expect(await offerFor(TICKET)).toMatchObject({ offer: [0, 0], isShown: false })

  await game.login({ checkpoint: 210, items: { [VOUCHER]: 100 } })
  const chain = [
    { offered: [1, 1], price: 6 },
    { offered: [1, 58321], price: 12 },
    { offered: [2, 58003], price: 6 },
  ]
  // Counted down by hand: 100 - 6 - 12 - 6 leaves 76 before the card is bought.
  let left = 100
  for (const { offered, price } of chain) {
    const { offer, panel } = await offerFor(TICKET)
    expect(offer).toEqual(offered)
    expect(client.read(panel!.need('btnBuy/voucher/voucherLbl'))).toBe(`${price}`)
    await game.tap(panel!.need('btnBuy'))
    left -= price
    expect([vouchers(), UIMgr.isShow(ITEMWAY)]).toEqual([left, false])
  }

  const card = await offerFor(JADE)
  expect(card.offer).toEqual([3, 1])
  const price = Number(client.read(card.panel!.need('btnBuy/voucher/voucherLbl2')))
  await game.tap(card.panel!.need('btnBuy'))
  expect(vouchers()).toBe(left - price)
  expect((await offerFor(JADE)).offer).toEqual([3, 2])
})

test('all that a month card brings stands free beside its button', async () => {
  await game.login()
  const panel = (await game.open(ITEMWAY, 'ITEMWAY', JADE)).need('group/actys')
  for (const { id } of Object.values(DBMgr.data.ActivityMonthlyCardDB)) {
    panel.need('', ItemOffer).show({ goodieBagType: OfferKind.MONTH_CARD, goodieBagID: id })
    const spans = ['wupin1', 'wupin2', 'btnBuy'].map(name => {
      const node = panel.need(`monthCard/${name}`)
      const { x, width } = node.box
      return [node.toWorld(x, 0).x, node.toWorld(x + width, 0).x]
    })
    // Left and right edges in reading order must already ascend. Overlapping spans such as 10 to
    // 50 and 40 to 90 give 10, 50, 40, 90, which sorting would change; spans that touch still
    // pass.
    const edges = spans.flat()
    expect(edges).toEqual(edges.toSorted((a, b) => a - b))
  }
})
