/*
 * Plays evenings of the guild auction: lots are put up after the duel, bid for or bought outright,
 * and settled when the hall closes after midnight. Gold is compared on the server, and refunds and
 * winnings are read from the titles and rewards of mails. Tests that need exact prices reduce the
 * auction to one prepared lot with an edit on the server and then emit UPDATEAUCTIONVIEW, so that
 * the open window shows it. Bids of others are placed directly on the server, which leaves the
 * window with an old price on purpose.
 */
import { expect, test } from 'vitest'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { LotStatus } from '#modules/auction/rules.ts'
import { botIds } from '#server/bots.ts'
import { placeBid } from '#server/guilds/lots.ts'
import type { Player } from '#server/Player.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { joinGuild, leaveGuild } from '#test/guild.ts'
import { heldOnServer } from '#test/holdings.ts'
import { openFeatures } from '#test/tables.ts'

const { AUCTION, AUCTIONBUYTIP, AUCTIONMINE, AUCTIONRECORD, GETITEMTIP } = UIEnums
const { GOLD } = ItemEnums
/** Ten minutes after the first duel of a new guild the lots can be bought. */
const AUCTION_NIGHT = new Date(2027, 0, 13, 21, 11)
const cells = () => client.cells(`${AUCTION}:panel/scrollView`)
const guildLots = () => Object.values(game.player.world.auctions.guilds).flatMap(({ lots }) => lots)
const lotOf = (id: number) => guildLots().find(lot => lot.id === id)!
const mailsTitled = (title: string) =>
  Object.values(game.player.notes.mails)
    .filter(({ mailTitle }) => mailTitle === title)
    .map(({ reward }) => reward)

async function enter(): Promise<void> {
  openFeatures(Feature.GUILD)
  await game.login({ level: 30, items: { [GOLD]: 5000 } }, { at: AUCTION_NIGHT, edit: joinGuild })
  await game.open(AUCTION)
}

/** A night without bids of made-up players, and a single lot whose next bid has a fraction: 45 + 1 x 86 / 10. */
function prepareLots(player: Player): void {
  const auctions = player.editWorld('auctions')
  // 240 minutes reach beyond the 231 that the tests skip, so no made-up player interferes before
  // the lots are settled.
  auctions.livedUntil = player.now + 240 * MINUTE_MS
  const [auction] = Object.values(auctions.guilds)
  auction!.lots.splice(1)
  // Without a leader and with nothing paid, the first bid on this lot has nobody to refund. The
  // outright price of 131 also serves to find its cell.
  Object.assign(auction!.lots[0]!, { priceInit: 45, priceTotal: 131, bids: 1, leader: 0, paid: 0, bidders: [] })
}

function outbid(player: Player): void {
  const lot = Object.values(player.editWorld('auctions').guilds)[0]!.lots[0]!
  placeBid(player, lot, botIds(1)[0]!, player.now)
}

test('the lots show in an open window as soon as they are put up, at the end of the duel', async () => {
  openFeatures(Feature.GUILD)
  // Five seconds before nine; the eight seconds that pass below carry the open window over the end
  // of the duel.
  await game.login({ level: 30 }, { main: true, at: new Date(2027, 0, 13, 20, 59, 55), edit: joinGuild })
  await game.open(AUCTION)
  expect(client.node(`${AUCTION}:panel/scrollView`).active).toBe(false)
  await game.pass(8)
  expect(cells().length).toBeGreaterThan(0)
})

test('the hall closes in an open window when the time of its lots is over', async () => {
  openFeatures(Feature.GUILD)
  // Five seconds before one at night, when the hall closes.
  await game.login({ level: 30 }, { main: true, at: new Date(2027, 0, 14, 0, 59, 55), edit: joinGuild })
  await game.open(AUCTION)
  expect(client.node(`${AUCTION}:unopenImg1`).active).toBe(false)
  await game.pass(8)
  expect(client.node(`${AUCTION}:unopenImg1`).active).toBe(true)
})

test('a bid is charged rounded up, comes back in full and once when it is outbid, and the highest wins', async () => {
  await enter()
  await game.edit(prepareLots)
  await game.pass(1)
  // The edit changed the lots behind the open window, which has to be told to show them anew.
  MsgMgr.emit('UPDATEAUCTIONVIEW', true)
  await game.pass(0.5)
  const { id, item } = guildLots()[0]!
  // Looked up at each call, because the cells may be filled anew after every bid.
  const lot = () => cells().find(cell => client.read(cell.need('oneLbl')) === '131')!
  expect(client.read(lot().need('buyLbl'))).toBe('53.6')
  const bid = async () => {
    await game.tap(lot().need('btnBuy1'))
    await game.tap(`${AUCTIONBUYTIP}:btnConfirm`)
  }
  await bid()
  // The price of 53.6 is charged as 54, which leaves 5000 - 54 = 4946.
  expect([heldOnServer(GOLD), lotOf(id).leader]).toEqual([4946, game.player.uId])
  // 62.2 is the right next price, 45 + 2 x 8.6, so the refusal is due only to the player leading
  // already.
  await expect(game.ask(14602, { id, actionPrice: 62.2 })).rejects.toThrow('领先')
  await game.edit(outbid)
  // The second bid outdoes the made-up player, not the player, and must not bring another refund.
  // Together with the player's bid it takes the count from 1 to 4.
  await game.edit(outbid)
  expect(mailsTitled('竞拍退款')).toEqual([`${GOLD}:54`])

  // the window still shows the old price: the server refuses it, and the lots are asked for anew
  await bid()
  // The refund still lies in the mail, so the gold stays at 4946; a refused bid costs nothing.
  expect([heldOnServer(GOLD), client.seesLang(2289)]).toEqual([4946, true])
  await bid()
  // 45 + 4 x 8.6
  expect(heldOnServer(GOLD)).toBe(4946 - 80)
  // From 21:11 this leads to shortly after one at night, past the closing of the hall.
  await game.skipTo(game.now + 231 * MINUTE_MS)
  await game.ask(14601, {})
  // The winning bid is not paid back: the only refund is still the one from the bid that was
  // outdone.
  expect([mailsTitled('竞拍成功'), mailsTitled('竞拍退款')]).toEqual([[item.join(':')], [`${GOLD}:54`]])
  UIMgr.hide(AUCTION)
  await game.open(AUCTIONRECORD)
  expect(client.read(client.cells(`${AUCTIONRECORD}:personSv`)[0]!.need('price'))).toBe('80')
  game.expectInSync()
})

test('what is bought outright is paid once, and each member claims once his share of what others have paid', async () => {
  await enter()
  // Must be taken before prepareLots cuts the list down to one lot; it serves below as the model
  // for a lot that somebody else has bought.
  const spare = guildLots()[1]!
  await game.edit(prepareLots)
  await game.pass(1)
  MsgMgr.emit('UPDATEAUCTIONVIEW', true)
  await game.pass(0.5)
  const { id } = guildLots()[0]!
  await game.ask(14602, { id, actionPrice: 53.6 })
  await game.ask(14603, { id })
  // the own bid comes back at once
  expect([heldOnServer(GOLD), mailsTitled('竞拍成功').length, mailsTitled('竞拍退款')]).toEqual([4869, 1, []])
  await expect(game.ask(14603, { id })).rejects.toThrow('竞拍')
  await expect(game.ask(14621, { auctionId: 101 })).rejects.toThrow('分红')

  // Nobody gets back what he has paid himself: alone in a guild he would have everything for nothing.
  const { members } = Object.values(game.player.world.auctions.guilds)[0]!
  await game.edit(player => {
    const [auction] = Object.values(player.editWorld('auctions').guilds)
    // The source matches the auctionId that is claimed below, and the 400 were paid by a made-up
    // member, so the player has a share in them.
    auction!.lots.push({ ...spare, source: 101, leader: botIds(1)[0]!, paid: 400, status: LotStatus.BOUGHT })
  })
  await game.skipTo(game.now + 231 * MINUTE_MS)
  await game.open(AUCTION, `${AUCTION}JUMP`, 2)
  const [duel] = client.cells(`${AUCTION}:bonus/scrollView`)
  // Only the 400 are divided, not the player's own 131, and the share is rounded down: among 30
  // members it would be 13.
  const share = Math.floor(400 / members.length)
  expect(client.read(duel!.need('state1/numLbl'))).toBe(`${share}`)
  await game.tap(duel!.need('btnGet'))
  expect([heldOnServer(GOLD), duel!.need('btnGet').active]).toEqual([4869 + share, false])
  UIMgr.hide(GETITEMTIP)
  // The claim is bound to the member, so asking again without the window is refused as well.
  await expect(game.ask(14621, { auctionId: 101 })).rejects.toThrow('分红')
  game.expectInSync()
})

test('a followed lot can be found again, and made-up members bid over the evening', async () => {
  await enter()
  await game.tap(cells()[0]!.need('follow'))
  await game.open(AUCTIONMINE)
  // Cells that are no longer needed may stay in the list while hidden, so only visible ones count.
  const followed = () => client.cells(`${AUCTIONMINE}:scrollView`).filter(({ activeInTree }) => activeInTree)
  expect(followed()).toHaveLength(1)
  await game.tap(followed()[0]!.need('follow'))
  expect([followed().length, client.node(`${AUCTIONMINE}:dk_common_juese`).active]).toEqual([0, true])
  await game.skipTo(game.now + 231 * MINUTE_MS)
  await game.ask(14601, {})
  // Here prepareLots was not called, so the made-up members are free to bid during the skipped
  // hours.
  expect(guildLots().filter(({ status }) => status > 0).length).toBeGreaterThan(2)
})

test('a bid that comes too late brings the new price into the list of followed lots', async () => {
  await enter()
  await game.edit(prepareLots)
  MsgMgr.emit('UPDATEAUCTIONVIEW', true)
  await game.pass(0.5)
  await game.tap(cells()[0]!.need('follow'))
  await game.open(AUCTIONMINE)
  const followed = () => client.cells(`${AUCTIONMINE}:scrollView`)[0]!
  const prices = [client.read(followed().need('buyLbl'))]
  await game.edit(outbid)
  // The cell still offers 53.6 while the lot already stands at two bids. The late bid must bring
  // the current price, 45 + 2 x 8.6 = 62.2.
  await game.tap(followed().need('btnBuy1'))
  await game.tap(`${AUCTIONBUYTIP}:btnConfirm`)
  prices.push(client.read(followed().need('buyLbl')))
  expect(prices).toEqual(['53.6', '62.2'])
})

test('who has left his guild finds its lots gone once he bids for one', async () => {
  await enter()
  // The window still shows the lots of the guild after this edit and learns of the loss only
  // through the bid, which must cost nothing.
  game.server.edit(game.player.uId, leaveGuild)
  await game.tap(cells()[0]!.need('btnBuy1'))
  await game.tap(`${AUCTIONBUYTIP}:btnConfirm`)
  expect([client.node(`${AUCTION}:unopenImg1`).active, heldOnServer(GOLD)]).toEqual([true, 5000])
})
