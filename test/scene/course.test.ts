/*
 * Runs whole fights under the real controller and checks how it brings waves, names a captain,
 * makes clones, pauses and preloads. Each test logs in anew, writes its own wave rows into the
 * database through start, then waits for a round or a state and compares the controller's fields.
 * Deaths are forced by setting health to nothing or by felling a side, so results don't hang on
 * how the fighters do.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Skeleton, sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { heroNode } from '#scene/game/fighters.ts'
import { EffectType } from '#scene/kinds.ts'
import { stages, WAVE } from '#src/dev/stages.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from './fight.ts'
import { effect, lasting } from './rows.ts'

// The controller's own rules, in a daily dungeon whose waves each test writes.

const TEAM = [1001, 1002, 1003]
const MONSTER = 2001

beforeEach(() => game.login({ level: 10, heroLevel: 10, team: TEAM }, { main: true }))
afterEach(() => void vi.restoreAllMocks())

/**
 * Each wave is a copy of the row WAVE under an id from 900001 on, with one monster of level 1
 * unless the test says otherwise. The wave's own columns are spread last and win over these
 * defaults, as those of stage do over the copy's.
 */
function start(waves: Partial<Row<'MonsterWaveDB'>>[], stage: object = {}, heroes = TEAM): Promise<void> {
  const monsterWaveID = waves.map((wave, k) => {
    const { monsterID = [MONSTER] } = wave
    const ones = monsterID.map(() => 1)
    const id = 900_001 + k
    DBMgr.data.MonsterWaveDB[id] = { ...DBMgr.data.MonsterWaveDB[WAVE]!, id, monsterID, monsterLevel: ones, ...wave }
    return id
  })
  return fight.start({ heroes, scene: { copy: { ...stages.copy(), monsterWaveID, ...stage } } })
}

const untilRound = (round: number, seconds?: number) => fight.until(() => SceneModel.round === round, seconds)

test('waves come by their chance, line up ahead of the camera, and are counted by their type', async () => {
  await start([{ appearChance: 0 }, { monsterID: [MONSTER, MONSTER, MONSTER] }, { type: 2, debut: 1 }])
  const ahead = () => fight.enemies.filter(one => !one.isDie).map(({ x }) => x - fight.game._scene.cameraX)
  await untilRound(1)
  // The wave with chance 0 is passed over, so round 1 is the group of three, set 150 apart.
  expect(ahead()).toEqual([2000, 2150, 2300])
  const range = DBMgr.data.RoleDB[MONSTER]!.range
  expect(fight.enemies.map(one => one.atkRange - range)).toEqual([0, 30, 30])

  fight.fell('enemies')
  await untilRound(2)
  expect(ahead()[0]).toBeCloseTo(200)
  // Two waves remain without the one passed over, and the wave of type 2 is left out of the count,
  // which makes the maximum 1.
  expect([fight.game._waves.length, fight.game._wavepro, fight.game._wavemax]).toEqual([2, 1, 1])
})

test('timed waves wait while the stage is full; the kill that reaches the goal decides, and nothing pauses that', async () => {
  await game.login({ level: 40, checkpoint: 610, heroLevel: 10, team: TEAM }, { main: true })
  await game.ask(10115, { copyId: stages.copy().copyEverydayId })
  // Two monsters alive fill the stage, so round 2 has to outlast the two seconds. Felling both
  // lets rounds 3 and 4 in and makes two kills; the third one reaches the goal.
  const timed = { appearType: [1, 500] }
  await start([timed, timed, timed, timed], { RefreshMonster: [2, 2], wintype: [2, 3] })
  await untilRound(2)
  await game.pass(2)
  expect(SceneModel.round).toBe(2)
  fight.fell('enemies')
  await untilRound(4, 10)
  expect(SceneModel.readyResult).toBe(false)
  fight.enemies.find(one => !one.isDie)!.vo.curHp = 0
  await fight.until(() => SceneModel.readyResult, 5)
  // The fight is decided by now but not yet closed, and a tap on pause must not open the view in
  // between.
  sendTouch(fight.game.need('ui/pause'))
  await game.pass(0.5)
  expect(UIMgr.isShow(UIEnums.PAUSEVIEW)).toBe(false)
  await fight.untilResult()
  expect(game.server.asked(10116)).toMatchObject([{ isWin: true }])
})

test('a fallen captain goes to the end of the line-up, and the first who stands leads', async () => {
  await start([{}])
  heroNode(fight.game, 1001)!.vo.curHp = 0
  await fight.until(() => SceneModel.captainid !== 1001, 6)
  // The heir is read from the fight instead of being written down as 1002. The line-up holds ids
  // as strings, the captain's id is a number.
  const heir = fight.heroes.find(one => !one.isDie)!.vo.roleId
  expect([SceneModel.captainid, fight.game._list[0], fight.game._list[2]]).toEqual([heir, `${heir}`, '1001'])
})

test('a hero who has taken on another form leads, and is cloned, as himself', async () => {
  await start([{}])
  const heir = heroNode(fight.game, 1002)!
  const form = effect(EffectType.Transform, [MONSTER], lasting())
  // Both heroes who are left take the form, so whoever inherits the lead is a transformed one,
  // whose id must still come from the team and not be 2001.
  for (const id of [1002, 1003]) heroNode(fight.game, id)!.addBuff(form, heir)
  await fight.until(() => heir.vo.turned, 5)
  MsgMgr.emit('CREATEIMAGE', heir, 5000, 10, 0, 60_000, 2)
  expect(fight.heroes.filter(one => one.vo.isImage).map(one => one.vo.roleId)).toEqual([1002])
  heroNode(fight.game, 1001)!.vo.curHp = 0
  await fight.until(() => SceneModel.captainid !== 1001, 6)
  expect(TEAM).toContain(SceneModel.captainid)
})

test('a hero without a record is named, and the others fight without his cards', async () => {
  // 1025 isn't in the team that was logged in, so there is no record to build him from.
  await start([{}], {}, [1001, 1025])
  await game.pass(0.5)
  expect(client.sees('找不到数据：1025')).toBe(true)
  expect([fight.game._list, fight.game._skillcell.battleList]).toEqual([['1001'], ['1001']])
  UIMgr.hide(UIEnums.ALERT)
})

test('the clone beyond the most pushes out the oldest, and none keeps its side in the fight', async () => {
  await start([{}])
  for (const offset of [10, 20, 30]) MsgMgr.emit('CREATEIMAGE', fight.heroes[0]!, 5000, offset, 0, 60_000, 2)
  const clones = fight.heroes.filter(one => one.vo.isImage)
  // The third value places a clone relative to its hero. With room for two, the one at 10 has gone
  // when the one at 30 comes.
  expect(clones.map(({ x }) => x - fight.heroes[0]!.x)).toEqual([20, 30])
  fight.fell('heroes')
  await fight.until(() => fight.game._playeralldie, 6)
})

test('a pause holds fighters and clocks, also when the speed changes in it', async () => {
  await start([{}])
  await fight.untilContact()
  const moment = () => [
    fight.game._gametime,
    ...[...fight.heroes, ...fight.enemies].flatMap(one => [one.x, one.vo.curHp]),
  ]
  MsgMgr.emit('GAMEPAUSE')
  // The rate changes while paused must not set anything moving. It shows after the resume, where
  // the 0 has become 0.1 for the game and the skeletons alike.
  MsgMgr.emit('CHANGERATE', 0)
  const before = moment()
  await game.pass(3)
  expect(moment()).toEqual(before)
  MsgMgr.emit('GAMERESUME')
  expect([Global.rate, fight.heroes[0]!.skt.timeScale]).toEqual([0.1, 0.1])
})

test('skills that cast each other are preloaded once each', () => {
  const { SkillDB, SkillEffectDB, SkillVFXDB } = DBMgr.data
  const [skill, effect, look] = [
    Object.values(SkillDB)[0]!,
    Object.values(SkillEffectDB)[0]!,
    Object.values(SkillVFXDB)[0]!,
  ]
  // Skill 91 casts 92 and 92 casts 91 again. A walk that did not remember where it had been would
  // never end here.
  for (const [id, next] of [
    [91, 92],
    [92, 91],
  ] as const) {
    // The zeros and the empty backdrop stand for nothing to load, so each skill adds just its
    // ring.
    SkillDB[id] = { ...skill, skillID: id, action: id, effectID: [[id]], effectID2: 0, effectID3: 0 }
    SkillEffectDB[id] = { ...effect, id, effectType2: EffectType.Cast, effectType2Par: [[`${next}`]] }
    SkillVFXDB[id] = { ...look, vfxAttack: `ring${id}`, vfxAttack2: '0', vfxBackdrop: '' }
  }
  const paths: string[] = []
  fight.game.parseSkillEffect(SkillDB[91], paths)
  expect(paths).toEqual(['effect/ring91', 'effect/ring92'])
})

test("a later wave's figures hang in the scene unseen from the start, and no longer than the fight", async () => {
  await start([{}, { monsterID: [2002] }])
  await untilRound(1)
  const holder = fight.game.node.need('paintedAhead')
  const figure = holder.children.find(({ name }) => name === `role/${DBMgr.data.RoleDB[2002]?.actorID}`)
  // The figure is active and has its skeleton data while its holder has opacity 0: it is hidden by
  // transparency, not by being switched off.
  expect([figure?.get(Skeleton)?.data !== undefined, figure?.activeInTree, holder.opacity]).toEqual([true, true, 0])
  MsgMgr.emit('ENDGAME')
  expect(holder.valid).toBe(false)
})
