/*
 * Checks a treasure hunt on a board of 36 tiles in three rings, first through its pure rules and
 * then by playing it. The played tests log in with a set number of shovels, open the board, tap
 * the call button and let game time pass until the find has been shown. They compare what the
 * window shows with the player's notes and with the 13209 requests that reached the server. Later
 * tests jump seven days ahead to reach the next hunt, and the last one asks the server about the
 * shop without a window.
 */
import { describe, expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { gridPlaces, nextStart, tilesOfRing, walkLength } from '#modules/ActivityTreasureHunting/rules.ts'
import type { Player } from '#server/Player.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { newRole } from '#test/server/play.ts'

const { ACTICITYTREASUREHUNTING: BOARD, ACTICITYTREASUREHUNTINGSHOP: SHOP, GETITEMTIP } = UIEnums
const HUNT = 15_001
const SHOVEL = 56_500
const CALL = `${BOARD}:btn_call`
/** No walk, knock and find take longer. */
const CALL_SECONDS = 6

const shovels = () => client.read(`${CALL}/progress/num1`)
/**
 * A tile counts as covered while all its components are enabled, so a single disabled one marks it
 * as dug up.
 */
const coveredTiles = () =>
  client
    .window(BOARD)
    .need('map')
    .children.filter(tile => tile.components.every(({ enabled }) => enabled)).length

describe('the board', () => {
  test('three rings lie inside each other, clockwise from their upper left corners', () => {
    // Places count row by row on a six by six grid, so place 11 ends the second row. The rings
    // hold 20, 12 and 4 places, 36 together.
    expect(gridPlaces(1)).toEqual([0, 1, 2, 3, 4, 5, 11, 17, 23, 29, 35, 34, 33, 32, 31, 30, 24, 18, 12, 6])
    expect(gridPlaces(2)).toEqual([7, 8, 9, 10, 16, 22, 28, 27, 26, 25, 19, 13])
    expect(gridPlaces(3)).toEqual([14, 15, 21, 20])
  })

  test.each([
    [20, 0, 7, 0],
    [20, 18, 3, 0.5],
    [12, 11, 11, 0.99],
    [4, 3, 0, 0],
  ])('in a ring of %i the marker runs from %i to %i', (size, start, landing, chance) => {
    const steps = walkLength(size, start, landing, chance)
    // The sign is checked apart from the landing, since a walk of -15 from 18 would also end on 3.
    // Forwards, 18 to 3 in a ring of 20 takes 5 steps, or 5 plus whole rounds.
    expect([steps >= 0, (start + steps) % size]).toEqual([true, landing])
  })

  test('an arrow leads to the tile beside it in the next ring, any other tile to the one behind it', () => {
    const [outer, middle] = [tilesOfRing(1), tilesOfRing(2)]
    // Index 3 of ring 1 is place 3, and place 9 right below it is index 2 of ring 2. Likewise
    // index 8 of ring 2 is place 26, just under place 20, which is index 3 of ring 3.
    expect(nextStart(outer[3]!, 2)).toBe(2)
    expect(nextStart(middle[8]!, 3)).toBe(3)
    expect(nextStart(outer.at(-1)!, 1)).toBe(0)
  })
})

test('each call digs up a tile for one shovel; a layer ends with its reward and a fresh board', async () => {
  await game.login({ grown: true, items: { [SHOVEL]: 60 } }, { main: true })
  await game.open(BOARD)
  expect([shovels(), coveredTiles()]).toEqual(['60', 36])
  let calls = 0
  // The first condition forces at least one call. With one tile dug per call, 60 shovels outlast
  // the 36 tiles of a layer.
  while (!game.server.asked(13209).length || game.player.notes.treasureHunt.board.layerId === 1) {
    await game.tap(CALL)
    await game.pass(CALL_SECONDS)
    calls++
  }
  expect(shovels()).toBe(String(60 - calls))
  expect(UIMgr.isShow(GETITEMTIP)).toBe(true)
  await game.tap(`${GETITEMTIP}:heidi`)
  await game.pass(2)
  expect(coveredTiles()).toBe(36)
  expect(client.node(`${BOARD}:uiEft_wb_gezicx`).active).toBe(false)
  await game.tap(CALL)
  await game.pass(CALL_SECONDS)
  expect(game.server.asked(13209).length).toBe(calls + 1)
  game.expectInSync()
})

test('a layer that ends while other rewards are on show is announced after them, and the calls go on', async () => {
  await game.login({ grown: true, items: { [SHOVEL]: 60 } }, { main: true })
  await game.open(BOARD)
  while (game.player.notes.treasureHunt.board.layerId === 1) {
    await game.tap(CALL)
    TipMgr.showItems({ [SHOVEL]: 1, 3: 1 })
    await game.pass(CALL_SECONDS)
    await game.tap(`${GETITEMTIP}:heidi`)
  }
  await game.tap(`${GETITEMTIP}:pulic_btn_yellow`)
  await game.pass(2)
  const { length } = game.server.asked(13209)
  await game.tap(CALL)
  expect(game.server.asked(13209)).toHaveLength(length + 1)
})

test('a refused call costs nothing and frees the button; an answer after the guard is shown all the same', async () => {
  await game.login({ grown: true, items: { [SHOVEL]: 5 } }, { main: true })
  await game.open(BOARD)
  game.server.refuse(13209)
  await game.tap(CALL)
  await game.pass(1)
  expect(shovels()).toBe('5')
  // The refusal holds for one request: five shovels are left after it, and this second tap brings
  // them to four.
  await game.tap(CALL)
  await game.pass(CALL_SECONDS)
  expect([shovels(), coveredTiles() < 36]).toEqual(['4', true])
})

test('the next hunt begins with a new board while the page is open', async () => {
  await game.login({ grown: true, items: { [SHOVEL]: 5 } }, { main: true })
  await game.open(BOARD)
  await game.tap(CALL)
  await game.pass(CALL_SECONDS)
  await game.skipTo(game.now + 7 * DAY_MS)
  await game.pass(5)
  expect(game.player.notes.treasureHunt.board.openIdList).toEqual([])
  expect(coveredTiles()).toBe(36)
})

test('the windows over the board follow it to the first layer of the next hunt', async () => {
  const edit = ({ notes }: Player) => Object.assign(notes.treasureHunt.board, { layerId: 3 })
  await game.login({ grown: true }, { main: true, edit })
  await game.open(BOARD)
  await game.tap(`${BOARD}:btn_func/btn_yijiwabao_shangdian`)
  await game.tap(`${SHOP}:cebian/btn2`)
  // The text says that the goods unlock at layer 3. It is missing while the board stands there and
  // must return when the new hunt sets the layer back.
  expect(client.sees('寻宝达到3层后解锁')).toBe(false)
  await game.skipTo(game.now + 7 * DAY_MS)
  await game.pass(5)
  expect(client.sees('寻宝达到3层后解锁')).toBe(true)
})

test('the next hunt can be played though the line is down when it begins', async () => {
  await game.login({ grown: true, items: { [SHOVEL]: 5 } }, { main: true })
  await game.open(BOARD)
  // Ten seconds before the close and then 15 without a server put the clock five seconds past the
  // end, where the label reads "ended".
  await game.skipTo(ActivityModel.activityCloseTime(HUNT)! - 10 * SECOND_MS)
  game.server.isDown = true
  await game.pass(15)
  expect(client.read(`${BOARD}:lab_1`)).toBe('已结束')
  game.server.isDown = false
  await game.pass(8)
  expect(client.read(`${BOARD}:lab_1`)).toContain('活动时间')
  await game.tap(CALL)
  expect(game.server.asked(13209)).toHaveLength(1)
})

test('goods of a layer are sold from that layer on, and free ones once a day', async () => {
  const role = newRole({ grown: true })
  const [gift] = DBMgr.activityShopMap[15_001]!
  const deep = DBMgr.activityShopMap[15_001]!.find(({ type, limitLevel }) => type === 3 && limitLevel === 3)!
  // The role's requests throw at once instead of returning a promise, so this is passed uncalled
  // to check the refusal and called to check the sale.
  const buy = () => role.ask(14316, { activityId: 15_001, id: deep.id, num: 1 })
  expect(buy).toThrow('等级不足')
  role.change(({ notes }) => {
    notes.treasureHunt.board.layerId = 3
  })
  expect(buy().activityShopBuy.buyNum).toBe(1)
  expect(role.ask(11302, { id: gift!.id, num: 1 }).shopBuyNum?.buyNum).toBe(1)
  expect(() => role.ask(11302, { id: gift!.id, num: 1 })).toThrow('超过了可购买的次数')
})
