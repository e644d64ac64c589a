/*
 * Takes the player from the choice of towers into the tower of the beasts and checks fights,
 * sweeps, the daily limit, boss rewards and the ranking. Each test that enters starts from a
 * chosen floor, written into the server's replies at login. The wake-up message is used where a
 * page has to fetch or redraw something that changed behind its back.
 */
import { expect, test, vi } from 'vitest'
import { stage } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { isWithin } from '#modules/raceTower/outline.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'
import { fight } from '#test/scene/fight.ts'
import { editor } from '../embattle/editor.ts'

const { RACETOWERSELECTET, RACETOWER, RACETOWERRANK, NEWRESULT, GETITEMTIP } = UIEnums
const at = (path: string) => `${RACETOWER}:${path}`
/** The tower of the beasts, open on Wednesdays, on which tests begin. */
const [TOWER, BEASTS] = [401, 4]
/**
 * The ids are looked up at each call, in the order of the hero list.
 */
const beasts = () => DBMgr.herolist.filter(({ racialType }) => racialType === BEASTS).map(({ id }) => id)

async function enter(setup: PlayerSetup = {}, floor = 0): Promise<void> {
  await game.login(
    { checkpoint: 410, level: 40, heroLevel: 30, items: { [ItemEnums.COIN]: 0 }, ...setup },
    {
      main: true,
      edit({ replies }) {
        // Floor 9 becomes 401009. With 0 the record is left as the login made it.
        if (floor) replies[14201].maxStoreyMap[TOWER] = 1000 * TOWER + floor
      },
    },
  )
  await game.open(RACETOWERSELECTET)
  await tapTower(3)
}

/**
 * Sends raw touches at the node's place on the stage, because the towers are found by their
 * outlines. Press and lift share one touch id and one point, so they count as a tap.
 */
async function tapTower(index: number): Promise<void> {
  const { x, y } = client.node(`${RACETOWERSELECTET}:btn${index}`).toWorld()
  stage.touches.press(1, x, y)
  stage.touches.lift(1, x, y)
  await game.settle()
  await game.pass(1)
}

test('a tap finds the tower whose outline it meets, and only an open one lets him in', async () => {
  await enter()
  expect([UIMgr.isShow(RACETOWER), RaceTowerModel.isEnteredRaceTower(TOWER)]).toEqual([true, true])
  await game.tap(at('title/btn_common_back'))
  await tapTower(1)
  expect([client.sees(DBMgr.getLang(2125)), UIMgr.isShow(RACETOWER)]).toEqual([true, false])
  const triangle = [
    { x: 0, y: 0 },
    { x: 10, y: 0 },
    { x: 0, y: 10 },
  ]
  // The slanted side runs where x + y is 10. The point (2, 2) sums to 4 and lies inside; (8, 8)
  // sums to 16 and lies outside, though a bounding box would accept it.
  expect([isWithin(triangle, { x: 2, y: 2 }), isWithin(triangle, { x: 8, y: 8 })]).toEqual([true, false])
})

test('a won floor pays, counts for the day, and leads back to the tower', async () => {
  // The three beasts are both owned and lined up, so the editor can start the fight without
  // changes.
  await enter({ heroes: beasts().slice(0, 3), team: beasts().slice(0, 3) })
  expect(client.read(at('info/today'))).toBe('今日已通关：0/10')
  const report = vi.spyOn(Global.platform!, 'event')
  await game.tap(at('info/btnChallenge'))
  await game.pass(2)
  await editor.fight()
  // a victory without any damage would be a sweep
  await fight.until(() => fight.enemies.some(({ vo }) => vo.curHp < vo.hp))
  await fight.decide('win')
  await fight.untilResult()
  await game.pass(2)
  await game.tap(`${NEWRESULT}:right/btn_1`)
  await game.pass(1)
  // The coins began at 0, so the 3200 are the floor's pay alone.
  expect([client.read(at('info/today')), client.read(at('info/head/layer')), heldOnClient(ItemEnums.COIN)]).toEqual([
    '今日已通关：1/10',
    '第2层',
    3200,
  ])
  expect(report).toHaveBeenCalledWith('dungeon_completed', expect.objectContaining({ dungeon_type: 12 }))
  vi.restoreAllMocks()
  game.expectInSync()
})

test('a strong player sweeps, but never the floor that asks for more of the race', async () => {
  // With floor 9 cleared, the sweep takes floor 10. Floor 11 then offers only the challenge,
  // however strong the player is.
  await enter({ grown: true }, 9)
  await game.tap(at('info/btnSweep'))
  UIMgr.hide(GETITEMTIP)
  await game.pass(1)
  expect([
    client.read(at('info/head/layer')),
    client.node(at('info/btnSweep')).active,
    client.node(at('info/btnChallenge')).active,
  ]).toEqual(['第11层', false, true])
  game.expectInSync()
})

test('a refused sweep lets him line up instead; at the day’s limit neither goes on', async () => {
  await enter({ grown: true }, 5)
  // The sweep is turned down once, and the same tap opens the editor so that the player can fight
  // the floor.
  game.server.refuse(14202)
  await game.tap(at('info/btnSweep'))
  expect(editor.isOpen).toBe(true)
  UIMgr.hide(UIEnums.NEWEMBATTLE)
  await game.edit(({ replies }) => {
    // Ten floors are the day's limit. After that the button shows a message and opens nothing.
    replies[14201].racePagodaNumMap[TOWER] = 10
  })
  await game.tap(at('info/btnSweep'))
  expect([editor.isOpen, client.sees(DBMgr.getLang(2120))]).toEqual([false, true])
  const isLit = () => client.node(at('info/btnChallenge/red')).active
  // The mark is still lit here because the page has not redrawn since the edit; waking it puts the
  // mark out.
  const before = isLit()
  MsgMgr.emit('AWAKE')
  await game.pass(0.5)
  expect([before, isLit()]).toEqual([true, false])
})

test('boss rewards are claimed from the button, and a cleared tower shows no fight', async () => {
  await enter({ grown: true }, 40)
  expect([client.node(at('info/lb_3')).active, client.node(at('info/btnSweep')).active]).toEqual([true, false])
  await game.tap(at('btn_boss_reward'))
  UIMgr.hide(GETITEMTIP)
  await game.settle()
  // One tap claimed all eight rewards, after which the button has nothing to offer and disappears.
  expect([client.node(at('btn_boss_reward')).active, game.player.replies[14201].awardIdList.length]).toEqual([false, 8])
})

test('one tap on a seat opens one card, of him who sits there now', async () => {
  await enter({ grown: true })
  const { rankList } = await game.ask(14203, { pagodaId: TOWER })
  const [first, second] = rankList ?? []
  // Swapping the first two places means the seat is filled a second time. A tap must then ask for
  // one player only, the new one; a listener left from the first filling would add a second
  // request.
  game.server.amend(14203, { rankList: [second!, first!] })
  MsgMgr.emit('AWAKE')
  await game.pass(1)
  await game.tap(at('top/seat0/hasBody/head'))
  expect(game.server.asked(11401).map(({ uId }) => uId)).toEqual([second!.uId])
})

test('the ranking opens at the tower from which it was asked, and shows the others by their tabs', async () => {
  await enter({ grown: true }, 12)
  await game.tap(at('top/btnMore'))
  expect(client.read(`${RACETOWERRANK}:heading`)).toBe('妖族塔排行榜')
  // The player's own row repeats the floor given at login, 12.
  expect(client.read(`${RACETOWERRANK}:rank/myRank/hasRank/storey`)).toBe('妖族塔-12层')
  await game.tap(client.node(`${RACETOWERRANK}:tabs`).children[0]!)
  expect(client.read(`${RACETOWERRANK}:heading`)).toBe('神族塔排行榜')
})
