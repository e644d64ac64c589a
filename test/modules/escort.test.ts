/*
 * Plays the escort of ships from the draw to the payout, and the robbing of other ships. `enter`
 * brings a grown player into the open hours, settles his last ship and opens the map; `sail` then
 * draws a ship and sends it off. Replies are held, lost or refused on the server to test an
 * unlucky order of events. The clock is moved by skipping, so a trip or a night takes no real
 * time.
 */
import { expect, test, vi } from 'vitest'
import { WorldFunction } from '#assets/data/features/worldMap/functions.ts'
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Ret } from '#koru/net/Ret.ts'
import { DAY_MS, SECOND_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Escort } from '#modules/escort/Escort.ts'
import { EscortModel } from '#modules/escort/EscortModel.ts'
import { EscortShipMoving } from '#modules/escort/EscortShipMoving.ts'
import type { ShipRecord } from '#modules/escort/messages.ts'
import { shipRowOf } from '#modules/escort/rules.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'
import { fight } from '#test/scene/fight.ts'
import { confirmLineUp, leaveResult } from './bosses/fights.ts'
import { editor } from './embattle/editor.ts'

const { ESCORT, ESCORTSELECT, ESCORTSUCESS, ESCORTSHIPINFOTIP, ESCORTRECORD, NEWEMBATTLE } = UIEnums
const [COIN, GOLD] = [3, 4]

async function waitForNoon(): Promise<void> {
  // The aim is 13:00, today if it is still to come and otherwise a day later: from 23:00 the clock
  // moves on by 14 hours. Within the open hours it stays where it is.
  const noon = new Date(game.now).setHours(13, 0, 0, 0)
  if (!EscortModel.isOpenActivityTime()) await game.skipTo(noon > game.now ? noon : noon + DAY_MS)
}

/** A grown player in the open hours, whose last ship has been settled. */
async function enter(account?: string): Promise<void> {
  if (account) await game.switchTo(account, { grown: true })
  else await game.login({ grown: true }, { main: true })
  await waitForNoon()
  // This has to precede the opening, so that the map starts without an old ship. It also counts as
  // one request of 14007 in the tests below.
  await game.ask(14007)
  await game.open(ESCORT)
}

/**
 * Only nodes that are switched on count, so a ship the map hides is not found. A node may be there
 * without a ship, which is why openShip checks for one.
 */
const ships = () =>
  client
    .node(`${ESCORT}:scrollView/content/shipsLayer`)
    .children.filter(({ active }) => active)
    .map(node => node.need('', EscortShipMoving))

async function openShip(isWanted: (ship: ShipRecord) => boolean): Promise<void> {
  const found = ships().find(({ ship }) => ship && isWanted(ship))
  sendTouch(found!.node)
  await game.pass(1)
}

/** Draws until the ship is there, and sends it off. */
async function sail(): Promise<void> {
  await game.tap(`${ESCORT}:btnEscort`)
  await game.tap(`${ESCORTSELECT}:btnYangFan`)
  await game.pass(2)
  await game.tap(`${ESCORTSELECT}:btnDepart`)
  // Raids are removed so that chance cannot change the trip. The ship is on the server's record
  // from the draw on, so this line works even if the departure did not go through, as with the
  // newcomer below.
  await game.edit(({ notes }) => Object.assign(notes.escort.ship!, { raids: [] }))
  await game.pass(1)
}

test('the free draw of a ship is kept though its window is reopened before the reply, and no second one is paid', async () => {
  await enter()
  await game.tap(`${ESCORT}:btnEscort`)
  // The reply is held back to keep the first draw under way while the window is closed, reopened
  // and tapped again. That second tap must not send another 14003.
  const arrive = game.server.hold(14003)
  await game.tap(`${ESCORTSELECT}:btnYangFan`)
  UIMgr.hide(ESCORTSELECT)
  await game.tap(`${ESCORT}:btnEscort`)
  await game.tap(`${ESCORTSELECT}:btnYangFan`)
  arrive()
  await game.settle()
  expect(game.server.asked(14003)).toHaveLength(1)
  expect(client.node(`${ESCORTSELECT}:btnDepart`).activeInTree).toBe(true)
})

test('a ship is drawn and bought, sails across the map, comes in at its time, and pays once', async () => {
  await enter()
  await game.tap(`${ESCORT}:btnEscort`)
  // The first exchange is lost, and the four seconds after the tap leave time to recover from it.
  game.server.lose(14003)
  await game.tap(`${ESCORTSELECT}:btnYangFan`)
  await game.pass(4)
  const gold = heldOnClient(GOLD)
  // with luck the best ship is drawn at once
  const price = client.node(`${ESCORTSELECT}:btnBuy`).active ? 200 : 0
  if (price) await game.tap(`${ESCORTSELECT}:btnBuy`)
  await game.pass(2)
  // Bought or drawn, ship5 has to be the chosen one; the gold must fall by 200 in the first case
  // and by nothing in the second.
  expect([client.node(`${ESCORTSELECT}:ship5/selected`).active, gold - heldOnClient(GOLD)]).toEqual([true, price])
  await game.tap(`${ESCORTSELECT}:btnDepart`)
  // Without raids the cargo arrives whole, which the summary further down relies on.
  await game.edit(({ notes }) => Object.assign(notes.escort.ship!, { raids: [] }))
  expect([UIMgr.isShow(ESCORTSELECT), client.node(`${ESCORT}:escortInfos`).active]).toEqual([false, true])
  const own = ships().find(({ ship }) => ship?.isMySelf)!
  // A ship that has just set out is still close to the start of its way.
  expect(own.node.x).toBeLessThan(2)

  const coins = heldOnClient(COIN)
  // The end is taken from the server's data, and the three seconds after it let the client notice
  // the arrival.
  await game.skipTo(Escort.serverDataMap!.escort!.endTime!)
  await game.pass(3)
  expect(client.read(`${ESCORTSUCESS}:body/summary`)).toBe('一路顺风，货物完好无损')
  expect([90_000, 180_000]).toContain(heldOnClient(COIN) - coins)
  await game.tap(`${ESCORTSUCESS}:dk_common_menhei80`)
  // The first 14007 came from `enter`, so closing the result has added exactly one.
  expect([client.node(`${ESCORT}:btnEscort`).active, game.server.asked(14007).length]).toEqual([true, 2])
  game.expectInSync()
})

test('a newcomer has to choose his guards before his first ship sets out', async () => {
  await game.login({ checkpoint: 308, heroLevel: 25 }, { main: true })
  await game.edit(({ info }) => Object.assign(info, { unLockFunctionList: [WorldFunction.ESCORT] }))
  await waitForNoon()
  await game.open(ESCORT)
  // All the taps of a departure are made, yet no 14005 may go out while the guards are not chosen.
  await sail()
  expect(game.server.asked(14005)).toHaveLength(0)
  await game.tap(`${ESCORTSELECT}:btnTeam`)
  await game.pass(2)
  await editor.fight()
  await game.pass(2)
  // The departure stays unanswered while the client reads its state again. The older state
  // therefore arrives first, and the late reply must still bring up the view of the running
  // escort.
  const arrive = game.server.hold(14005)
  await game.tap(`${ESCORTSELECT}:btnDepart`)
  // what is read anew meanwhile knows of no ship yet
  MsgMgr.emit('AWAKE')
  await game.pass(0.5)
  arrive()
  await game.pass(0.5)
  expect([game.server.asked(14005).length, client.node(`${ESCORT}:escortInfos`).active]).toEqual([1, true])
})

test('a captain is robbed by a fight; a ship that is out of reach closes the line-up', async () => {
  await enter()
  // The captains' ships are those with an id below zero.
  await openShip(({ id = 0 }) => id < 0)
  // Only the first attempt is refused; the second one below reaches the fight.
  game.server.refuse(14010, Ret.OUT_OF_REACH)
  await game.tap(`${ESCORTSHIPINFOTIP}:btnRob`)
  await game.pass(1)
  await game.tap(`${NEWEMBATTLE}:right/btn_battle`)
  await game.pass(3)
  // The pending robbery has to be forgotten together with the line-up, or the next fight would
  // still carry it.
  expect([UIMgr.isShow(NEWEMBATTLE), SceneModel.escort]).toEqual([false, undefined])

  await game.tap(`${ESCORTSHIPINFOTIP}:btnRob`)
  await confirmLineUp()
  await fight.decide('win')
  await leaveResult()
  expect([client.read(`${ESCORT}:tag2/surplusRobLbl`), client.node(`${ESCORT}:tag2/red`).active]).toEqual(['4', false])
  expect(SceneModel.escort).toBeUndefined()
})

test('who comes too late to rob a ship reads that others have emptied it', async () => {
  await enter()
  await openShip(({ id = 0 }) => id < 0)
  await game.edit(player => {
    // The ship is emptied after its window was opened, so the button to rob is still offered and
    // the refusal comes only with the fight.
    for (const ship of Object.values(player.editWorld('captains'))) ship.robberies = 9
  })
  await game.tap(`${ESCORTSHIPINFOTIP}:btnRob`)
  await game.pass(1)
  await game.tap(`${NEWEMBATTLE}:right/btn_battle`)
  await game.pass(3)
  expect(['btnRob', 'btnGray'].map(name => client.node(`${ESCORTSHIPINFOTIP}:${name}`).active)).toEqual([false, true])
})

test("another player's ship is robbed, and he reads who it was", async () => {
  await enter()
  await sail()
  // The id is kept before the account changes, because game.player is the robber afterwards.
  const owner = game.player.uId
  await enter('robber')
  await openShip(({ uId }) => uId === owner)
  await game.tap(`${ESCORTSHIPINFOTIP}:btnRob`)
  await confirmLineUp()
  await fight.decide('win')
  await leaveResult()
  await game.switchTo('tester')
  await game.open(ESCORTRECORD)
  await game.pass(1)
  expect(
    client.node(`${ESCORTRECORD}:scrollView/view/content`).children[0]!.need('loot').children.length,
  ).toBeGreaterThan(1)
})

test('a ship that comes in is reported even if low ships are hidden just then', async () => {
  await enter()
  // A ship without a row counts as quality 0 and so as a low one.
  const low = ships().find(({ ship }) => (shipRowOf(ship!)?.quality ?? 0) <= 3)!
  // One second remains, so the ship comes in after the tap has hidden it. The count is taken
  // before that tap and has to grow.
  await game.skipTo(low.ship!.endTime! - SECOND_MS)
  const asked = game.server.asked(14001).length
  await game.tap(`${ESCORT}:tag1/btnShow`)
  await game.pass(3)
  expect(game.server.asked(14001).length).toBeGreaterThan(asked)
})

test('at five in the morning the open window has the new day', async () => {
  await enter()
  await sail()
  expect(client.read(`${ESCORT}:escortLbl`)).toBe('今日剩余护送次数：2')
  // This is half a minute past five on the next calendar day. One trip left 2 escorts, and the new
  // day has to bring back 3 without the window being opened again.
  await game.skipTo(new Date(game.now + DAY_MS).setHours(5, 0, 30, 0))
  await game.pass(3)
  expect(client.read(`${ESCORT}:escortLbl`)).toBe('今日剩余护送次数：3')
})

test('the badge of the button comes and goes with the hours of the escorts, in a sleeping tab too', async () => {
  // Five seconds before twelve the badge is still off, and ten seconds later, at 12:00:05, it must
  // be on.
  await game.login({ grown: true }, { main: true, at: new Date(2027, 0, 13, 11, 59, 55) })
  await game.ask(14007)
  await game.open(ESCORT)
  const badge = client.node(`${ESCORT}:btnEscort/red`)
  const shown = [badge.active]
  await game.pass(10)
  shown.push(badge.active)
  // The clock jumps by ten hours with no frame in between, as in a tab that slept, so a countdown
  // of frames would miss the closing.
  vi.setSystemTime(new Date(2027, 0, 13, 22, 10, 7))
  await game.pass(3)
  expect([...shown, badge.active]).toEqual([false, true, false])
})
