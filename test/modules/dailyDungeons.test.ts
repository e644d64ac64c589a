/*
 * Plays the daily dungeons on a test client against a test server: fights, sweeps, instant clears
 * and locked stages. A case usually logs a player in through enter, presses buttons in the dungeon
 * window, and then compares what the client shows or holds with the requests that reached the
 * server. The two table-driven cases about goals and hero levels skip the window: they send
 * request 10115 and start the fight themselves. The last case also calls the rule functions
 * directly with plain numbers.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { storeysShort, sweepLimits } from '#modules/DailyCopy/rules.ts'
import { leaveFight } from '#scene/modes/exits.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnClient } from '#test/holdings.ts'
import { fight } from '#test/scene/fight.ts'
import { newRole } from '#test/server/play.ts'
import { editor } from './embattle/editor.ts'

const { DAILYCOPY, NEWRESULT, GETITEMTIP, EASYCRUSHING } = UIEnums
const { COIN, GOLD } = ItemEnums
const at = (path: string) => `${DAILYCOPY}:${path}`
const FIGHT_BUTTON = at('body/btn_common_yellow')
const stage = (id: number) => DBMgr.data.CopyEverydayCheckpointsDB[id]!

async function enter(setup: PlayerSetup = {}, cleared = 0): Promise<void> {
  // Setup is spread last, so a field in it replaces the default as a whole: passing items would
  // drop both the zero coins and the 40 gold. Starting from zero coins lets a test read a payout
  // straight from the balance.
  const player = { checkpoint: 209, level: 40, heroLevel: 15, items: { [COIN]: 0, [GOLD]: 40 }, ...setup }
  await game.login(player, { main: true, edit: ({ notes }) => Object.assign(notes.dungeonStages, { 1: cleared }) })
  await game.open(DAILYCOPY)
}

async function startFight(): Promise<void> {
  await game.tap(FIGHT_BUTTON)
  await game.pass(2)
  await editor.fight()
  // A running scene can still be without enemies, so both are awaited before a test decides or
  // leaves the fight.
  await fight.until(() => SceneModel.running && fight.enemies.length)
}

async function sweep(button: string): Promise<void> {
  await game.tap(at(`body/${button}`))
  // The item window is closed after each sweep, so that the next tap finds the dungeon window in
  // front again.
  UIMgr.hide(GETITEMTIP)
  await game.settle()
}

// Without this the spy on the platform's event method would carry over into the following tests.
afterEach(() => void vi.restoreAllMocks())

test.each([
  { outcome: 'win', coins: 8000, canSweep: true },
  { outcome: 'lose', coins: 0, canSweep: false },
] as const)(
  'a fight ($outcome) pays $coins coins and leads back to the ladder',
  async ({ outcome, coins, canSweep }) => {
    await enter()
    const report = vi.spyOn(Global.platform!, 'event')
    await startFight()
    await fight.decide(outcome)
    await fight.untilResult()
    await game.pass(3)
    await game.tap(`${NEWRESULT}:right/btn_1`)
    expect(report).toHaveBeenCalledWith('dungeon_completed', expect.objectContaining({ dungeon_type: 2 }))
    expect([heldOnClient(COIN), client.node(at('body/saodang')).active, SceneModel.copy]).toEqual([
      coins,
      canSweep,
      undefined,
    ])
    game.expectInSync()
  },
)

test('leaving from the pause reports nothing, and a result without a fight is refused', async () => {
  await enter()
  await startFight()
  leaveFight()
  await game.settle()
  // Leaving must not count as losing: no result, request 10116, may have gone out at all.
  expect([UIMgr.isShow(DAILYCOPY), game.server.asked(10116)]).toEqual([true, []])
  expect(() => newRole({ checkpoint: 206 }).ask(10116, { isWin: true } as never)).toThrow('战斗已结束')
})

// One of three heroes is dead when time runs out. That is one loss too many for [1, 1], but still
// meets [1, 2], so only the second row stores stage 101.
test.each([
  { wintype: [1, 1], cleared: 0 },
  { wintype: [1, 2], cleared: 101 },
  { wintype: [2, 5], cleared: 0 },
])('with two heroes left when time is up, the goal $wintype clears stage $cleared', async ({ wintype, cleared }) => {
  await enter()
  await game.ask(10115, { copyId: 1 })
  // The stage is copied before its goal is replaced; writing to the table row itself would change
  // the stage for later tests.
  await fight.start({ scene: { copy: { ...stage(101), wintype } } })
  fight.heroes[0]!.vo.curHp = 0
  await fight.decide('timeUp')
  await fight.untilResult()
  expect(game.player.notes.dungeonStages[1]).toBe(cleared)
})

test.each([
  { cleared: 0, id: 101, heroLevel: 12, wins: true },
  { cleared: 0, id: 501, heroLevel: 30, wins: true },
  { cleared: 104, id: 105, heroLevel: 12, wins: false },
])('the first three heroes at level $heroLevel beat stage $id: $wins', async ({ cleared, id, heroLevel, wins }) => {
  // The progress is kept per dungeon and not per stage, so the key has to be looked up from the
  // stage's row.
  const dungeon = stage(id).copyEverydayId
  await game.login(
    { checkpoint: 610, level: 40, heroLevel },
    { main: true, edit: ({ notes }) => Object.assign(notes.dungeonStages, { [dungeon]: cleared }) },
  )
  await game.ask(10115, { copyId: dungeon })
  await fight.start({ auto: true, scene: { copy: { ...stage(id) } } })
  await fight.untilResult()
  expect(game.player.notes.dungeonStages[dungeon]).toBe(wins ? id : cleared)
})

test('two free sweeps come before the paid ones, which need their price; the next day brings them back', async () => {
  await enter({}, 102)
  await sweep('saodang')
  expect(client.read(at('body/lb_1'))).toBe('今日免费：1次')
  await sweep('saodang')
  await sweep('saodang1')
  // Two free sweeps and one paid one brought 16,500 coins together, and the paid one took the gold
  // from 40 to 10.
  expect([heldOnClient(COIN), heldOnClient(GOLD), client.read(at('body/lb_1'))]).toEqual([
    16_500,
    10,
    '今日可购买：1次',
  ])
  await sweep('saodang1')
  // The fourth tap finds too little gold: it opens the ITEMWAY window and sends nothing, so the
  // count of sweep requests stays at three.
  expect([game.server.asked(10117).length, UIMgr.isShow(UIEnums.ITEMWAY)]).toEqual([3, true])
  await game.skipTo(game.now + DAY_MS)
  await game.pass(2)
  expect(client.read(at('body/lb_1'))).toBe('今日免费：2次')
  game.expectInSync()
})

test('a strong player clears a stage at once from day 3 on; after a refusal he has to fight until he changes the tab', async () => {
  await enter({ day: 3, heroLevel: 30 })
  await game.tap(FIGHT_BUTTON)
  expect([UIMgr.isShow(EASYCRUSHING), heldOnClient(COIN)]).toEqual([true, 8000])
  UIMgr.hide(EASYCRUSHING)
  // The refusal must be set up before the tap, because the request leaves with it.
  game.server.refuse(10119)
  await game.tap(FIGHT_BUTTON)
  expect(client.read(`${FIGHT_BUTTON}/lb_2`)).toBe(DBMgr.getLang(1528))
  await game.tap(client.node(at('menu')).children[1]!)
  expect(client.read(`${FIGHT_BUTTON}/lb_2`)).toBe(DBMgr.getLang(1577))
})

test('a locked dungeon and a stage that asks for the tower are shut in the window and on the server', async () => {
  await enter({ storey: 2001 }, 105)
  // The third tab is locked, so this tap changes nothing. The name and the answer of the fight
  // button below still belong to dungeon 1, where storey 2001 is four short of the required fifth.
  await game.tap(client.node(at('menu')).children[2]!)
  await game.tap(FIGHT_BUTTON)
  expect([client.read(at('body/name')), editor.isOpen, client.sees('还差4层')]).toEqual(['聚宝洞', false, true])
  await expect(game.ask(10115, { copyId: 1 })).rejects.toThrow('需通关员峤5层')
  await expect(game.ask(10115, { copyId: 3 })).rejects.toThrow('通关3-3后开启')
  // Storey numbers are not simply subtracted, which would give 988: from 1015 there are 85 storeys
  // left in the first tower, and 3 more in the second make 88.
  expect(storeysShort({ ...stage(106), unlockPar: 2003 }, 1015)).toBe(88)
  // The two regular free sweeps grow by both extras, the one under key 0 and the one under the
  // dungeon's own key: 2 + 1 + 2 = 5.
  expect(sweepLimits({ copyDailyMap: {}, freeCopyNumMap: { 0: 1, 1: 2 } }, DBMgr.data.CopyEverydayDB[1]!).free).toBe(5)
})
