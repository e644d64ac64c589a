/*
 * Plays the ascent of the KUNLUNASIMMORTAL screen against the test server: single duels, automatic
 * runs, runs in the background, resets and reloads. `enter` logs in with a prepared team and
 * tollgate and opens the screen; a tap starts the walk, `untilDuel` waits for the guard, and
 * `fight.decide` settles the duel. Progress is then read from KunlunModel and SceneModel, and
 * rewards from the server's own holdings. Several tests end with `game.expectInSync()`. A call to
 * `game.server.refuse` has to come before the request that it is meant for.
 */
import { expect, test, vi } from 'vitest'
import { Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Ret } from '#koru/net/Ret.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import { placeOf, stagesKept } from '#modules/xunxian/rules.ts'
import { leaveFight } from '#scene/modes/exits.ts'
import type { Player } from '#server/Player.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { heldOnServer } from '#test/holdings.ts'
import { fight } from '#test/scene/fight.ts'
import { editor } from './embattle/editor.ts'

const { KUNLUNASIMMORTAL: SCREEN } = UIEnums
const at = (path: string) => `${SCREEN}:${path}`
/**
 * The order of the ids is the order in which the heroes step in: when 1004 falls, 1003 follows,
 * then 1007.
 */
const TEAM = { teamType: 13, teamHeroIdList: '1004,1003,1007', leaderHeroId: 1004, gubaoId: 1, creaturId: 0 }

/**
 * Returns the edit for a login. The tollgate is the last one passed, so 100 leads to a duel at
 * 101. The team is copied, because dragging heroes changes their order on the server.
 */
const setUp = (tollgateId: number) => (player: Player) => {
  player.info.activeGubaoMap[1] = { id: 1, star: 1 }
  player.info.teamMap[13] = { ...TEAM }
  Object.assign(player.notes.kunlun, { tollgateId, maxPoint: tollgateId })
}

async function enter(tollgateId = 100, heroLevel = 12): Promise<void> {
  await game.login({ checkpoint: 306, level: 25, heroLevel, heroes: [1001] }, { main: true, edit: setUp(tollgateId) })
  await game.open(SCREEN, 'KUNLUNASIMMORTAL')
}

/**
 * A running scene is not enough: the guard must have appeared and the walk must not be halted.
 * Without this wait, a duel could be decided before there is anyone to fell.
 */
const untilDuel = () =>
  fight.until(() => SceneModel.running && fight.enemies.length > 0 && !SceneModel.kunlun?.isStop, 20)

test('a duel is won: its reward is paid once, and the hero stands at the next tollgate', async () => {
  await enter()
  const before = heldOnServer(213)
  await game.tap(at('go/btnStart'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  await untilDuel()
  expect(fight.heroes.map(({ name }) => name)).toEqual(['player1004'])
  await fight.decide('win')
  await fight.until(() => UIMgr.isShow(SCREEN), 10)
  // Lets the result and its reward arrive before both sides are compared.
  await game.pass(3)
  expect([KunlunModel.kunlunInfo?.tollgateId, heldOnServer(213)]).toEqual([101, before + 20])
  expect(client.read(at('layer'))).toContain('1')
  game.expectInSync()
})

// A health of 0 marks a hero who has already fallen; those left out are still alive. In the second
// case 1004 is the last, so his fall ends the run although the tollgate counts as passed.
test.each([
  { who: 'another hero lives', health: {}, goesOn: true },
  { who: 'he was the last', health: { 1003: 0, 1007: 0 }, goesOn: false },
])(
  'hero and guard fall together: it is a victory, and where $who the run goes on: $goesOn',
  async ({ health, goesOn }) => {
    await game.login(
      { checkpoint: 306, level: 25, heroLevel: 12 },
      {
        main: true,
        edit(player) {
          setUp(100)(player)
          // With heroes noted, the run is already under way, and the start below leads to the duel
          // without the question that other tests confirm.
          Object.assign(player.notes.kunlun, { heroes: [1004, 1003, 1007], health })
        },
      },
    )
    await game.open(SCREEN, 'KUNLUNASIMMORTAL')
    const before = heldOnServer(213)
    await game.tap(at('go/btnStart'))
    await untilDuel()
    await fight.until(() => !SceneModel.starting)
    // The hero falls first and the guard after him, within one duel. This waits until the start is
    // over, so that both are in the fight.
    fight.fell('heroes')
    await fight.decide('win')
    await fight.until(() => UIMgr.isShow(SCREEN), 10)
    await game.pass(3)
    expect([KunlunModel.kunlunInfo?.tollgateId, heldOnServer(213)]).toEqual([101, before + 20])
    // Victory does not revive him: he stays at 0 while the tollgate and the 20 pieces are
    // credited.
    expect(KunlunModel.kunLunHeroMap?.[1004]?.extraHp).toBe(0)
    expect([shownIn(at('go/btnStart')), UIMgr.isShow(UIEnums.KUNLUNCHALLENGERESULT)]).toEqual([goesOn, !goesOn])
    expect(KunlunModel.fightState).toBe(goesOn ? 1 : 0)
    game.expectInSync()
  },
)

const [MAIN_LINE, HEROES_SOURCE] = [1, 6]
const BADGE = 'Canvas/MainUI/bottom/right/trusteeshipBtn'
const shownIn = (path: string) => client.node(path).activeInTree

/** What the player does during each duel, by its tollgate. */
const pastimes: Record<number, () => Promise<void>> = {
  // Leaves the editor open with a changed team. The next entry goes on with it, so these two
  // depend on their order and on a duel being won between them.
  async 111() {
    await editor.open({ type: MAIN_LINE, save: true, cb: () => {} })
    await editor.tapSlot(1)
  },
  async 112() {
    // the duels in between have left his half-made team alone
    expect(editor.team.teamLength).toBe(2)
    await editor.tapCard(1001)
    // Opened with `save`, the editor stores the team on the server and no other fight begins.
    // Without it, as at 113, the fight is turned down with a message that names the running
    // ascent.
    await editor.fight()
    expect(game.player.info.teamMap[MAIN_LINE]?.teamHeroIdList).toContain('1001')
    UIMgr.hide(UIEnums.NEWEMBATTLE)
  },
  async 113() {
    await editor.open({ type: MAIN_LINE, cb: () => expect.unreachable('another fight has started') })
    await editor.fight()
    expect(client.seesLang(2210, '昆仑登仙')).toBe(true)
    UIMgr.hide(UIEnums.NEWEMBATTLE)
  },
  async 114() {
    await game.open(UIEnums.HERO)
    await game.tap(`${UIEnums.HERO}:rightpanel/infos/btnup`)
  },
  async 115() {
    await game.open(UIEnums.SUMMON)
    await game.tap(`${UIEnums.SUMMON}:btn1`)
  },
  async 116() {
    UserModel.instance.itemWay(HEROES_SOURCE)
    await game.pass(1)
    // Exactly one window may be left: going to the source closes those that the earlier pastimes
    // had opened.
    expect(UIMgr.openWindows.map(({ uiname }) => uiname)).toEqual([UIEnums.HEROLIST])
  },
  async 117() {
    // Raises the checkpoint first and then announces it, as the window for new functions appears
    // in answer to the event.
    await game.edit({ checkpoint: 403 })
    MsgMgr.emit('CHECKFUNOPEN', UnlockReason.CHECKPOINT)
    await fight.until(() => UIMgr.isShow(UIEnums.FUNOPEN), 5)
  },
}

/**
 * Both ends count. The amount is the second value of a tollgate's first reward; if one were
 * missing, the sum would become NaN and the comparison would fail.
 */
const rewardOf = (from: number, to: number) =>
  KunlunModel.getCurConfig(2)
    .filter(({ id }) => id >= from && id <= to)
    .reduce((sum, { normalReward }) => sum + Number(normalReward[0]?.[1]), 0)

test('unattended, the ascent goes from one boss to the next while the player does other things', async () => {
  await enter(110)
  const before = heldOnServer(213)
  await game.tap(at('go/btnAuto'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  await untilDuel()
  await game.tap('Canvas/KunlunAuto/trusteeshipBtn')
  expect([SceneModel.istrusteeship(), shownIn(BADGE), client.node('Canvas/MainUI/game').y]).toEqual([true, true, 2000])
  // One timer of 15 seconds is set during each of the nine duels. They must outlast the end of a
  // fight and the start of the next, so nine calls are expected after the loop.
  const timersOfWindows = vi.fn()
  for (let gate = 111; gate < 120; gate++) {
    await untilDuel()
    await pastimes[gate]?.()
    TimeMgr.setTimeout(timersOfWindows, 15_000)
    // A defeat halfway: 1003 takes over from 1004 at the same tollgate, and the loop then wins
    // that one as usual.
    if (gate === 113) {
      await fight.decide('lose')
      await fight.until(() => fight.heroes[0]?.name === 'player1003', 10)
      await untilDuel()
    }
    await fight.decide('win')
    await fight.until(() => KunlunModel.kunlunInfo?.tollgateId === gate, 20)
  }
  await game.pass(15)
  expect(timersOfWindows).toHaveBeenCalledTimes(9)
  // The run has stopped by itself at 119, before the boss at 120.
  expect([KunlunModel.isAuto, client.seesLang(2206)]).toEqual([false, true])
  expect(heldOnServer(213) - before).toBe(rewardOf(111, 119))
  // Although 1004 fell on the way, the stored order of the team is unchanged.
  expect(game.player.info.teamMap[13]?.teamHeroIdList).toBe(TEAM.teamHeroIdList)

  await game.tap(BADGE)
  expect(client.seesLang(2328, 9)).toBe(true)
  await game.tap('prefab/xunxian/KunlunAutoReward:ok')
  // Penglai has opened meanwhile, so the way back leads to the entrance of both.
  await game.tap(at('title/btn_common_back'))
  await game.tap(`${UIEnums.XUNXIANENTRANCE}:title/btn_common_back`)
  expect(UIMgr.openWindows.map(({ uiname }) => uiname)).toEqual([])
  // Coming back must clear the duel, the collected reward and the running scene, and show the main
  // interface again.
  expect([SceneModel.kunlun, KunlunModel.tempReward, SceneModel.running, shownIn('Canvas/MainUI/bottom')]).toEqual([
    undefined,
    undefined,
    false,
    true,
  ])
  game.expectInSync()
})

test.each(['allowed', 'refused'] as const)(
  'a duel in the background goes on, with its next hero, when to crush a checkpoint is %s',
  async how => {
    await game.login({ checkpoint: 306, level: 60, heroLevel: 60, heroes: [1001] }, { main: true, edit: setUp(510) })
    await game.open(SCREEN, 'KUNLUNASIMMORTAL')
    await game.tap(at('go/btnAuto'))
    await game.tap('prefab/xunxian/KunlunTip:ok')
    await untilDuel()
    await game.tap('Canvas/KunlunAuto/trusteeshipBtn')
    await game.open(UIEnums.CHECKPOINTINFO, 'CHECKPOINTINFO')
    // One request is refused, so crushing fails; the duel behind it must not notice. In both cases
    // the scene keeps running with checkpoint 0.
    if (how === 'refused') game.server.refuse(10118)
    await game.tap(`${UIEnums.CHECKPOINTINFO}:btn2`)
    await game.pass(1)
    const isPassed = how === 'allowed'
    expect([UIMgr.isShow(UIEnums.EASYCRUSHING), shownIn('Canvas/MainUI/hangup')]).toEqual([isPassed, isPassed])
    expect([SceneModel.running, SceneModel.checkpoint]).toEqual([true, 0])

    await fight.decide('lose')
    await fight.until(() => fight.heroes[0]?.name === 'player1003', 20)
    await untilDuel()
    await fight.decide('win')
    await fight.until(() => KunlunModel.kunlunInfo?.tollgateId === 511, 20)
    // Crushing may raise the checkpoint from 306 to 307, but it must not send message 10102 in
    // either case.
    expect([game.server.asked(10102), game.player.info.mainLineInfoResult.maxCheckpointId]).toEqual([
      [],
      isPassed ? 307 : 306,
    ])
    game.expectInSync()
  },
)

test('a duel in the background goes on when the server refuses something else as a fight', async () => {
  await enter()
  await game.tap(at('go/btnAuto'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  await untilDuel()
  await game.tap('Canvas/KunlunAuto/trusteeshipBtn')
  // The code speaks of a bad fight, yet the refused message has nothing to do with the duel. The
  // player is told, and the run stays automatic.
  game.server.refuse(14703, Ret.BAD_FIGHT)
  await expect(game.ask(14703, { rivalId: 1, starNum: 0, extort: true })).rejects.toThrow('refused')
  expect([client.seesLang(2067), SceneModel.running, KunlunModel.isAuto]).toEqual([true, true, true])
})

test('all three fall: the run is over, and a reset heals them at the start of the stage for its reward', async () => {
  await enter(205)
  await game.tap(at('go/btnStart'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  for (const hero of [1004, 1003, 1007]) {
    await fight.until(() => fight.heroes[0]?.name === `player${hero}`, 20)
    await untilDuel()
    await fight.decide('lose')
  }
  await fight.until(() => UIMgr.isShow(UIEnums.KUNLUNCHALLENGERESULT), 10)
  // Tollgate 205 is the 25th of the path: 20 of the first stage and 5 of the second.
  expect(client.seesLang(2133, 25)).toBe(true)
  expect(shownIn(at('go/btnStart'))).toBe(false)
  await game.tap(`${UIEnums.KUNLUNCHALLENGERESULT}:dk_common_menhei80`)

  const before = heldOnServer(213)
  await game.tap(at('btns/btn3'))
  expect(client.seesLang(2129, 20)).toBe(true)
  await game.tap(`${UIEnums.KUNLUNRESETTIP}:ok`)
  await game.pass(1)
  const { tollgateId, stageId } = KunlunModel.kunlunInfo!
  // One full stage is kept, so the reset leads from 205 back to 120, the end of stage 1, and
  // brings 20 * 14 = 280 pieces. The comparison after it shows each hero at full health.
  expect([tollgateId, stageId, KunlunModel.refreshNum, heldOnServer(213) - before]).toEqual([120, 1, 2, 20 * 14])
  expect(Object.values(KunlunModel.kunLunHeroMap!).every(({ extraHp, totalHp }) => extraHp === totalHp)).toBe(true)
})

test.each(['refused', 'quit'] as const)('a duel that is %s ends the run, and leaves nothing behind', async how => {
  await enter()
  // Refused before it starts, the duel never comes about; in the other case it is left while
  // running. The screen is open again only after the latter, but the model and the automatic bar
  // are cleared in both.
  if (how === 'refused') game.server.refuse(14106)
  await game.tap(at('go/btnAuto'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  if (how === 'quit') {
    await untilDuel()
    leaveFight()
  }
  await fight.until(() => !KunlunModel.isAuto && !SceneModel.inGame, 10)
  await game.pass(2)
  expect([SceneModel.kunlun, SceneModel.istrusteeship(), UIMgr.isShow(SCREEN)]).toEqual([
    undefined,
    false,
    how === 'quit',
  ])
  expect(client.node('Canvas/KunlunAuto').active).toBe(false)
})

test('a strong hero passes tollgate after tollgate without a fight, up to the boss', async () => {
  await enter(100, 40)
  const before = heldOnServer(213)
  await game.tap(at('go/btnAuto'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  await fight.until(() => UIMgr.isShow(UIEnums.KUNLUNAUTOREWARD), 30)
  await game.pass(1)
  expect([KunlunModel.kunlunInfo?.tollgateId, client.seesLang(2328, 9)]).toEqual([109, true])
  expect(heldOnServer(213) - before).toBe(rewardOf(101, 109))
  expect(shownIn(at('strip/arrow'))).toBe(true)
  // Message 14106, whose refusal stops a duel in other tests, is not sent at all: 101 to 109 are
  // passed on the walk alone.
  expect(game.server.asked(14106)).toEqual([])
  expect(client.read(at('tip'))).toBe('登仙途中，拖动左侧英雄可调整出战顺序')
})

test('an automatic start that is called off, or stopped by the server, leaves the next one plain', async () => {
  await enter(100, 40)
  await game.tap(at('go/btnAuto'))
  await game.tap('prefab/xunxian/KunlunTip:cancel')
  game.server.refuse(14112)
  await game.tap(at('go/btnStart'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  expect(KunlunModel.isAuto).toBe(false)
  await game.pass(4)

  game.server.refuse(14112)
  await game.tap(at('go/btnAuto'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  await game.pass(1)
  expect([KunlunModel.isAuto, client.node('Canvas/KunlunAuto').active]).toEqual([false, false])
  // The call that was cancelled sent nothing. The plain start names its tollgate and the automatic
  // one does not, so the first entry shows that the cancelled choice has left no trace.
  expect(game.server.asked(14112)).toEqual([{ heroId: 1004, tollgateId: 101 }, { heroId: 1004 }])
})

test('a reset and a walk wait for each other', async () => {
  await enter(205)
  // Noting the heroes on the server makes this a run in progress. The screen is closed and opened
  // again to pick that up.
  await game.edit(({ notes }) => Object.assign(notes.kunlun, { heroes: [1004, 1003, 1007] }))
  UIMgr.hide(SCREEN)
  await game.open(SCREEN, 'KUNLUNASIMMORTAL')
  await game.tap(at('btns/btn3'))
  // Keeps the reset's answer back, so the tap on start falls into the wait and must be ignored.
  // After the release the walk starts from 120 and reaches 201; a start sent too early would show
  // among the refusals.
  const release = game.server.hold(14108)
  await game.tap(`${UIEnums.KUNLUNRESETTIP}:ok`)
  await game.tap(at('go/btnStart'))
  release()
  await game.pass(4)
  UIMgr.hide(UIEnums.GETITEMTIP)
  await game.tap(at('go/btnStart'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  expect(shownIn(at('btns/btn3'))).toBe(false)
  await untilDuel()
  expect([SceneModel.kunlun?.id, game.server.refusals]).toEqual([201, []])
})

test('during a run heroes change places by dragging, but never with the fallen', async () => {
  await enter(205)
  await game.edit(({ notes }) => Object.assign(notes.kunlun, { heroes: [1004, 1003, 1007], health: { 1007: 0 } }))
  UIMgr.hide(SCREEN)
  await game.open(SCREEN, 'KUNLUNASIMMORTAL')
  const order = () => game.player.info.teamMap[13]?.teamHeroIdList
  // One slot further down: 1004 changes places with 1003. The second drag would swap him with
  // 1007, who has fallen, so the order stays and his node slides back to 0.
  client.drag(at('left/slots/1004'), 0, -90)
  await game.pass(1)
  expect(order()).toBe('1003,1004,1007')
  client.drag(at('left/slots/1004'), 0, -90)
  await game.pass(1)
  expect([order(), client.node(at('left/slots/1004')).y]).toEqual(['1003,1004,1007', 0])
})

// A stage has 20 tollgates: 201 is 20 + 1 = 21, and 320 is 40 + 20 = 60. A stage is kept once its
// 20th is passed, so 115 keeps none, 120 keeps one, and 201 still one.
test.each([
  { tollgateId: 100, stageId: 0, place: 0, kept: 0 },
  { tollgateId: 115, stageId: 1, place: 15, kept: 0 },
  { tollgateId: 120, stageId: 1, place: 20, kept: 1 },
  { tollgateId: 201, stageId: 2, place: 21, kept: 1 },
  { tollgateId: 320, stageId: 3, place: 60, kept: 3 },
])(
  'tollgate $tollgateId is the $place. of the path, and a reset there keeps $kept stages',
  ({ place, kept, ...at }) => {
    expect([placeOf(at.tollgateId), stagesKept(at)]).toEqual([place, kept])
  },
)

test('in the background a refused result is fought for again, and a refused duel waits for the player', async () => {
  await enter(102)
  await game.tap(at('go/btnAuto'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  await untilDuel()
  await game.tap('Canvas/KunlunAuto/trusteeshipBtn')
  // The victory is not accepted, so tollgate 103 remains ahead and the same duel comes again; the
  // second result goes through.
  game.server.refuse(14107)
  await fight.decide('win')
  await game.pass(2)
  await untilDuel()
  await fight.decide('win')
  await fight.until(() => KunlunModel.kunlunInfo?.tollgateId === 103, 20)
  game.server.refuse(14106)
  // A refused duel, unlike a refused result, ends the automatic run. The badge must then bring the
  // screen back to its place, with its title visible.
  await fight.until(() => !KunlunModel.isAuto, 20)
  await game.pass(2)
  await game.tap(BADGE)
  await game.pass(2)
  expect([shownIn(at('title')), client.window(SCREEN).y]).toEqual([true, 0])
})

test('a reload in a duel costs nothing: the run goes on with the same heroes', async () => {
  await enter()
  await game.tap(at('go/btnStart'))
  await game.tap('prefab/xunxian/KunlunTip:ok')
  await untilDuel()
  await game.reload()
  await game.open(SCREEN, 'KUNLUNASIMMORTAL')
  // No question is confirmed here: the server has kept the run and its heroes, so the start leads
  // straight back to 1004's duel.
  await game.tap(at('go/btnStart'))
  await untilDuel()
  expect([KunlunModel.fightState, fight.heroes[0]?.name]).toEqual([1, 'player1004'])
})

// The quality may stand in three places. In the second case `quality` is 0 and `creaturQuality`
// holds the 3, so a zero must not win; the frame for 3 is expected each time.
test.each([
  { where: 'in the team', team: { creaturNo: 101, quality: 3 } },
  { where: 'in the team, as rankings do', team: { creaturNo: 101, creaturQuality: 3, quality: 0 } },
  { where: 'beside the team', teamCreatur: { creaturNo: 101, quality: 3 } },
])('a ranked team shows its creature, also if the server names it $where', async ({ team, teamCreatur }) => {
  await enter()
  const heroMap = { 1004: { roleId: 1004, lv: 1, starLv: 1 } }
  const fightInfo = { heroMap, team: { ...TEAM, creaturId: 5, ...team }, teamCreatur, gbStarLv: 1 }
  game.server.amend(14111, { userRank: 1, fightInfo })
  await game.open(UIEnums.KUNLUNRANK)
  const frame = client.node(`${UIEnums.KUNLUNRANK}:rank/myRank/hasRank/info/daoju2/quality`)
  expect([frame.active, frame.need('', Sprite).frame?.name]).toEqual([true, SceneModel.itemIconQuality2[3]])
})
