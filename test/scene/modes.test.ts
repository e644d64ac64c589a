/*
 * Runs the modes other than the main line, from the request that opens a fight to the window the
 * player returns to. Before each test a grown player logs in with two saved teams, and
 * `UIMgr.dispatch` and the platform's `event` are replaced by recorders. `start` puts a mode's
 * data into the scene, `fight` brings about the outcome, and the checks read `opened`, `reports`
 * and the server's notes. Where a mode's window would have sent a request first, a small helper
 * sends it instead.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { stage } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { goBack, leaveFight } from '#scene/modes/exits.ts'
import type { Player } from '#server/Player.ts'
import { type FightOrder, orderFight } from '#src/dev/fights.ts'
import { stages } from '#src/dev/stages.ts'
import { Global } from '#src/Global.ts'
import { game } from '#test/game.ts'
import type { MessageId } from '#types'
import { fight } from './fight.ts'

// The modes' own windows belong to their features: here they are only noted.

const FIRST = [1001, 1002, 1003]
/**
 * Shares no hero with the first team, so the names on the stage tell which of the two is fighting.
 */
const SECOND = [1004, 1005]
const SEAT = 3

/** What a grown player can fight for next. */
const fights = {
  ...stages,
  // These entries keep the data of `stages` and change the id to one that the grown player can
  // fight for.
  worldSrongHold: () => ({ ...stages.worldSrongHold(), id: 401 }),
  WorldUnlockFunc: () => ({ base: { ...stages.WorldUnlockFunc().base, id: 1 } }),
  guide: () => ({ ...stages.guide(), id: 1001 }),
  kunlun: () => ({ ...stages.kunlun(), id: 214 }),
}

/**
 * Taken before `beforeEach` puts a recorder in its place, so the recorder can still open the
 * result window for real.
 */
const { dispatch } = UIMgr
let opened: { id: string; data: unknown }[] = []
let reports: Record<string, unknown> = {}

/**
 * Each list of heroes is saved under all team types beside it; modes that need two teams find one
 * in each row.
 */
const teams = [
  [FIRST, [TeamEnums.TYPE5, TeamEnums.PVE_ACT_BOSS1, TeamEnums.DAOYUN1, TeamEnums.PVE_KUNLUN]],
  [SECOND, [TeamEnums.TYPE6, TeamEnums.PVE_ACT_BOSS2, TeamEnums.DAOYUN1_2]],
] as const

function saveTeams({ info }: Player): void {
  for (const [heroes, types] of teams) {
    // For the first row this gives the list '1001,1002,1003' with 1001 as its leader, and 0 for
    // both treasure and creature.
    const team = { teamHeroIdList: heroes.join(','), leaderHeroId: heroes[0]!, gubaoId: 0, creaturId: 0 }
    for (const teamType of types) info.teamMap[teamType] = { ...team, teamType }
  }
}

beforeEach(async () => {
  await game.login({ grown: true, heroLevel: 20, team: FIRST }, { main: true, edit: saveTeams })
  opened = []
  reports = {}
  // Notes each window. The result window really opens because tests wait for it; for the others
  // `loaded` is called at once, so that code waiting for the window goes on.
  vi.spyOn(UIMgr, 'dispatch').mockImplementation((id, event, data, loaded) => {
    opened.push({ id, data })
    if (id === UIEnums.NEWRESULT) dispatch(id, event, data, loaded)
    else loaded?.()
  })
  // Keeps the last payload under each name, so a second report of the same kind replaces the
  // first.
  vi.spyOn(Global.platform!, 'event').mockImplementation((name, payload) => {
    reports[name] = payload
  })
})
afterEach(() => void vi.restoreAllMocks())

const lastOpened = () => opened.at(-1)?.id
/**
 * Sorted, so that the comparison does not depend on where or in what order the heroes stand.
 */
const ownNames = () => fight.heroes.map(hero => hero.name).sort()

/**
 * The first team fights unless the scene brings its own `multiindex`, which wins because it is
 * spread last.
 */
const start = (scene: FightOrder['scene']) => fight.start({ scene: { multiindex: 1, ...scene } })

// What the modes' windows ask before their fights.

async function challengeRival(): Promise<void> {
  await game.ask(10901)
  await game.ask(10906, { location: 1 })
}

async function attackShip(): Promise<void> {
  // The first ship on offer is attacked; without any, the id falls back to 0.
  const [ship] = Object.values((await game.ask(14001)).shipRobotMap ?? {})
  await game.ask(14010, { uId: ship?.id ?? 0 })
}

async function climbSeat(): Promise<void> {
  const { stageId = 0 } = await game.ask(14524, { point: SEAT })
  // Asks for the stage after the one the seat has now; a seat without a stage counts as 0 and so
  // asks for 1.
  await game.ask(14521, { point: SEAT, upgradeNum: 1, stageId: stageId + 1 })
}

/** It is what the world map's fight opens. */
const closeEscort = () => game.edit(({ info }) => void Object.assign(info, { unLockFunctionList: [] }))

/**
 * `prepare` stands for the window's requests, while `enter` is the one that the start itself must
 * send. `result` is matched in part, and an undefined `dungeonType` means that no completion may
 * be reported.
 */
type Case = [
  field: keyof typeof stages,
  prepare: (() => Promise<void>) | undefined,
  enter: [MessageId, object] | undefined,
  result: [MessageId, object],
  dungeonType: number | undefined,
  window: string | undefined,
]

const won = { isWin: true }

test.each<Case>([
  ['pvp', challengeRival, undefined, [10907, won], 6, UIEnums.ARENA],
  ['escort', attackShip, undefined, [14011, won], 9, UIEnums.ESCORT],
  ['sage', climbSeat, undefined, [14522, { ...won, point: SEAT }], undefined, UIEnums.SAGE],
  ['worldSrongHold', undefined, [13502, { id: 401 }], [13503, { damage: 0 }], 8, UIEnums.WORLDSTRONGHOLDUI],
  [
    'WorldUnlockFunc',
    closeEscort,
    [13509, { functionId: 1 }],
    [13510, { functionId: 1, isWin: 1 }],
    undefined,
    UIEnums.WORLDMAP,
  ],
  ['guide', undefined, undefined, [13302, { tollgateId: 1001 }], 1, UIEnums.FIGHTGUIDE],
])(
  '%s goes from its start to its result, and back to its window',
  async (field, prepare, enter, result, dungeonType, window) => {
    await prepare?.()
    await start({ [field]: fights[field]() })
    await fight.decide('win')
    await fight.untilResult()
    if (enter) expect(game.server.asked(enter[0])).toEqual([enter[1]])
    expect(game.server.asked(result[0])).toMatchObject([result[1]])
    // 10102 opens a fight of the main line, so a mode that sent it would be taken for one.
    expect(game.server.asked(10102)).toEqual([])
    // With an undefined type `&&` yields undefined, and the line then demands that nothing was
    // reported.
    expect(reports.dungeon_completed).toEqual(dungeonType && expect.objectContaining({ dungeon_type: dungeonType }))

    goBack(true, () => UIMgr.allModuleInstance[UIEnums.NEWRESULT]?.hide())
    expect(lastOpened()).toBe(window ?? UIEnums.NEWRESULT)
    // The mode's own field has to be cleared too, or the next fight would still be taken for this
    // mode.
    expect([SceneModel.running, SceneModel[field]]).toEqual([false, undefined])
  },
)

describe('leaving from the pause', () => {
  test('the arena counts it as a defeat', async () => {
    await challengeRival()
    // With `revenge` set the result goes out as 10909, not as the 10907 of an ordinary challenge.
    await start({ pvp: { ...stages.pvp(), revenge: true } })
    leaveFight()
    await fight.untilResult()
    expect(game.server.asked(10909)).toEqual([{ isWin: false }])
  })

  test('Kunlun reports nothing and leaves no mode behind', async () => {
    await start({ kunlun: fights.kunlun() })
    leaveFight()
    expect([lastOpened(), SceneModel.running, SceneModel.kunlun]).toEqual([UIEnums.KUNLUNASIMMORTAL, false, undefined])
  })
})

test('a match of the competition is fought by its own team, and handed to the window that keeps the score', async () => {
  // `multiindex` 2 overrides the default of `start`, so the second team has to appear.
  await start({ multipvp: stages.multipvp(), multiindex: 2 })
  expect(ownNames()).toEqual(['player1004', 'player1005'])
  expect(fight.game._pvpList).toEqual(['1003', '1002'])
  await fight.decide('lose')
  // The loss is handed over as 0, and the window that gets it comes in place of the usual result.
  expect(opened.at(-1)).toEqual({ id: UIEnums.COMPETITIONRESULT, data: 0 })
})

test("the statistics know the opponent's treasure, at any star", async () => {
  const pvp = stages.pvp()
  // Id and star differ on purpose: the expected value is the id 2, so a mix-up with the star would
  // show as 3.
  Object.assign(pvp.data, { team: { ...pvp.data.team, gubaoId: 2 }, gubaoMap: { 2: { id: 2, star: 3 } } })
  await start({ pvp })
  expect(SceneModel.gubao2).toEqual({ 1: 2 })
})

test('on Kunlun the heroes take turns against enemies that keep their wounds', async () => {
  await start({ kunlun: fights.kunlun() })
  for (const hero of FIRST) {
    // Waits until the last hero's result is gone and an enemy is there; otherwise the loop would
    // judge the round before.
    await fight.until(() => !fight.game._showresult && fight.enemies.length > 0)
    expect(ownNames()).toEqual([`player${hero}`])
    const { vo } = fight.enemies[0]!
    // The first hero leaves the enemy at half its hp, and the two after him must find it near 0.5.
    // One decimal of tolerance allows for blows struck before the check.
    if (hero === 1001) vo.curHp = vo.hp / 2
    else expect(vo.curHp / vo.hp).toBeCloseTo(0.5, 1)
    await fight.decide('lose')
  }
  expect(game.server.asked(14106).map(ask => ask.heroId)).toEqual(FIRST)
  expect(game.server.asked(14107)).toMatchObject([{ isWin: false, heroHpMap: { 1001: 0, 1002: 0, 1003: 0 } }])
  expect(lastOpened()).toBe(UIEnums.KUNLUNRESULT)
})

test("the secret realm's boss is as strong as the team makes him, whatever the editor or the ascent has shown", async () => {
  const user = UserModel.instance
  const BattlePower = AttMgr.teamFight(FIRST, user.heroMap)
  const kunlun = { ...fights.kunlun(), BattlePower }
  const bands: (number | undefined)[] = []
  // Both modes run once with a tiny and once with a huge shown power, which gives four bands. The
  // first two must equal the last two, so the power shown has no influence.
  for (const shown of [1, 1e9]) {
    for (const scene of [{ daoyun: { ...stages.daoyun(), BattlePower } }, { kunlun }]) {
      SceneModel.curFight = shown
      await start(scene)
      bands.push(fight.game._supress?.index)
      // The fight must not overwrite the value either, since other windows show it.
      expect(SceneModel.curFight).toBe(shown)
      leaveFight()
    }
  }
  expect(bands.slice(0, 2)).toEqual(bands.slice(2))
})

test('in the second stage of the secret realm two teams close in on the boss from both sides', async () => {
  await start({ daoyun: stages.daoyun(), isNewOperation: true })
  await fight.until(() => fight.enemies.length > 0)
  const boss = fight.enemies[0]!
  // True for a hero to the right of the boss and less than one stage width away from him.
  const sides = () => fight.heroes.map(hero => Math.abs(hero.x - boss.x) < stage.width && hero.x > boss.x)
  await fight.until(() => SceneModel.ending, 50)
  await game.pass(0.5)
  // The three heroes of the first team are not on his right, while the two of the second have come
  // in there.
  expect(sides()).toEqual([false, false, false, true, true])
  expect(stage.find('Canvas/curtain')?.active).toBe(false)
  leaveFight()
  expect(SceneModel.isNewOperation).toBe(false)
})

test('the prologue points at the cards of each wave, and its scroll ends it', async () => {
  const hints: string[] = []
  MsgMgr.on('PREFACEGUIDE', ({ lb }) => void hints.push(lb))
  orderFight({ heroes: [1001], scene: { preface: stages.preface() } })
  // The prologue stops at this window, which is recorded but not opened here; `FUNDECHIDE` reports
  // it closed.
  await fight.until(() => lastOpened() === UIEnums.FUNDEC)
  MsgMgr.emit('FUNDECHIDE')
  for (const wave of [1, 2]) {
    await fight.until(() => hints.length === wave, 10)
    // Ends the hint, then the cards are cleared and the wave is felled, which brings on the next
    // one.
    MsgMgr.emit('PREFACEGUIDEEND')
    fight.game._skillcell.clear()
    fight.fell('enemies')
  }
  await fight.until(() => hints.length === 3, 20)
  expect(hints).toEqual(([1946, 1947, 1949] as const).map(id => DBMgr.getLang(id)))
  await game.pass(1)
  // The touch needs stage coordinates, so a point on the scroll's node is converted before it is
  // pressed and lifted.
  const scroll = fight.game._prefaceeff!.node.toWorld(0, 360)
  stage.touches.press(1, scroll.x, scroll.y)
  stage.touches.lift(1, scroll.x, scroll.y)
  await fight.until(() => !SceneModel.running, 10)
})

test('a test fight starts at once and has no end', async () => {
  await start({ testModel: true })
  fight.fell('heroes')
  // Ten seconds without a living hero would have ended any fight that can be lost.
  await game.pass(10)
  expect([SceneModel.running, SceneModel.readyResult]).toEqual([true, false])
})
