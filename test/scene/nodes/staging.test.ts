/*
 * Plays whole fights on the real game controller and watches how it stages them: cleared cards
 * that become casts, effects on the scenery, camera moves, boss entrances and deaths, and
 * revivals. Each test starts from a fresh login with the same three heroes; meet then opens a
 * lesson's fight with chosen waves and waits for contact. From there a test sends messages or sets
 * health directly, lets time pass, and reads the controller's fields and nodes.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { SktBase } from '#common/SktBase.ts'
import { Sprite, stage } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { heroNode } from '#scene/game/fighters.ts'
import { EffectType } from '#scene/kinds.ts'
import type { FightOrder } from '#src/dev/fights.ts'
import { BOSS_WAVE, stages } from '#src/dev/stages.ts'
import { Global } from '#src/Global.ts'
import { game } from '#test/game.ts'
import { fight } from '../fight.ts'
import { effect, lasting } from '../rows.ts'

// Casting and boss staging on the real controller.

const TEAM = [1001, 1002, 1003]
const teams = { [TeamEnums.PVE_ACT_BOSS1]: TEAM, [TeamEnums.DAOYUN1]: TEAM }

beforeEach(async () => {
  await game.login({ level: 10, checkpoint: 104, heroes: TEAM, team: TEAM }, { main: true })
})

afterEach(() => void vi.restoreAllMocks())

/** A lesson's fight against these waves. */
async function meet(...monsterwaveid: number[]): Promise<void> {
  await fight.start({ treasure: 1, scene: { checkpoint: 0, guide: { ...stages.guide(), monsterwaveid } } })
  await fight.untilContact()
}

/** The event's own boss, who can be felled by a plain team. */
function worldBossRow(id: number): Row<'WorldBOSSDB'> {
  const { monsterWaveID } = stages.ActivityWorldBoss().base
  // The row is copied, so the wave is swapped for this fight while the table keeps its own.
  return { ...DBMgr.data.WorldBOSSDB[id]!, monsterWaveID }
}

/**
 * The node is looked up on each call and not kept, so that after a revival the tests read whoever
 * stands for that role now.
 */
const hero = (id: number) => heroNode(fight.game, id)!
/**
 * A stage that is drawn back shows more of the field: at scale 0.8 the visible half is 1 / 0.8 =
 * 1.25 times half the stage's width.
 */
const onScreen = ({ x }: { x: number }) =>
  Math.abs(x - fight.game._scene.cameraX) < stage.width / 2 / fight.game._scene.node.scale

function clear(roleid: number, num: number): void {
  // Cards are numbered from 1 and the skill list from 0, so card 3 takes entry 2. A role or card
  // without a skill sends 0.
  const skillid = DBMgr.data.RoleDB[roleid]?.activeSkillLvGroupId[num - 1] ?? 0
  MsgMgr.emit('SKILLCLEAR', { roleid, num, skillid, type: 1, pid: 0, pnum: 0, camp: CampEnums.SELFCAMP })
}

describe('cleared cards', () => {
  test('make their hero cast, one cast after the other, and charge him and the treasure', async () => {
    await meet(BOSS_WAVE)
    clear(1001, 1)
    clear(1001, 3)
    // The first clear is cast at once, and the second waits as the one entry in his list until
    // skill1 is through. Both are counted at once, under their card numbers.
    expect([hero(1001).animationName, hero(1001).list.length, hero(1001).energy]).toEqual(['skill1', 1, 80])
    expect([fight.game._clears, fight.game._skill1energy]).toEqual([{ 1: 1, 2: 0, 3: 1 }, 4 * fight.game._skilladd])
    await fight.until(() => hero(1001).animationName === 'skill3', 2)
  })

  test('count for nothing when their hero has fallen, or while a boss makes its entrance', async () => {
    await fight.start()
    await fight.until(() => !SceneModel.starting)
    hero(1001).vo.curHp = 0
    clear(1001, 2)
    // Enemies are felled wave after wave until the boss makes its entrance. The flag is read again
    // after felling, since that may have set it.
    await fight.until(() => {
      if (!fight.game._bossshowshan) fight.fell('enemies')
      return fight.game._bossshowshan
    })
    // This hero is alive, so it is the entrance alone that keeps the count at 0. The clear before
    // it tested the fallen hero.
    clear(1002, 2)
    expect(fight.game._clears[2]).toBe(0)
  })
})

test("a skill's ground effect is mirrored for a caster who looks left; its backdrop and name come and go", async () => {
  await meet(BOSS_WAVE)
  const { scenery, _scene: scene } = fight.game
  const look = { action: '', actionType: 0, actionParam: [], vfxAttackType: 1, vfxparam: [], tier2: 1, pos2: [100, 5] }
  const visual = { ...look, vfxAttack2: 'fire_quake', vfxBackdrop: 'fire_seal', vfxPiaozi: 'fire_hit' }
  // The offset is multiplied by the signed scale: 500 + 100 * -1.2 = 380. The height of 5 stays as
  // it is, and scaleY takes the size without the sign, so the effect is mirrored but not upside
  // down.
  MsgMgr.emit('FLOOREFFECT', 500, visual, -1.2)
  expect(scene.bottom.children.at(-1)).toMatchObject({ x: 380, y: 5, scaleX: -1.2, scaleY: 1.2 })
  // An enemy's skill shows no name, so the field must still be empty before the hero's turn.
  MsgMgr.emit('SKILLFLOATEFFECT', visual, fight.enemies[0])
  expect(scenery._skillFloat).toBeUndefined()
  MsgMgr.emit('SKILLFLOATEFFECT', visual, hero(1001))
  MsgMgr.emit('SKILLCHANGEBG', visual)
  // The nodes are kept here because the check comes after they have gone. It expects false and not
  // undefined, which also proves that both had been there.
  const shown = [scenery._skillFloat, scenery._skillbg]
  await game.pass(1.5)
  expect(shown.map(node => node?.valid)).toEqual([false, false])
})

test('behind a black screen the heroes return to their start, and nothing of their effects is left', async () => {
  await meet(BOSS_WAVE)
  const looks = { vfxBuff: 'jueseqiu', vfxCommonBuff: 'jueseqiu', vfxBuffIcon: ['buff_regen'], ...lasting() }
  hero(1001).addBuff(effect(EffectType.Tint, ['ff0000'], looks), hero(1001))
  const effects = () => hero(1001).children.filter(child => child instanceof SktBase)
  // One buff leaves traces in three places: the effect on his body, the icon above him and the
  // icon beside his health bar. Counting one of each first shows that there is something to clear
  // away.
  const traces = () => [effects(), hero(1001).need('buffs').children, fight.game.need('hps/hp1/buff').children]
  expect(traces().map(nodes => nodes.length)).toEqual([1, 1, 1])
  MsgMgr.emit('BLACKSCREEN')
  await game.pass(0.3)
  expect(traces().map(nodes => nodes.length)).toEqual([0, 0, 0])
  expect(hero(1001).skt.node.color.toLowerCase()).toBe('#ffffff')
})

test('the camera shows both sides of a fight between marksmen, and rests when it is won', async () => {
  const pvp = stages.pvp()
  // Any rival serves as a model; his copy becomes role 1001, the same marksman as on the near
  // side, so that two fighters with a long reach face each other.
  const [rival] = Object.values(pvp.data.heroMap)
  Object.assign(pvp.data, {
    team: { teamHeroIdList: '1001', leaderHeroId: 1001 },
    heroMap: { 1001: { ...rival, roleId: 1001 } },
  })
  await fight.start({ heroes: [1001], scene: { pvp } })
  await fight.untilContact()
  await game.pass(0.5)
  // The half width is added so that the whole body must be in view, not just its middle.
  for (const { x, halfWidth } of [...fight.heroes, ...fight.enemies])
    expect(Math.abs(x - fight.game._scene.cameraX) + halfWidth).toBeLessThan(stage.width / 2)
  const { cameraX } = fight.game._scene
  fight.fell('enemies')
  await game.pass(0.5)
  expect(fight.game._scene.cameraX).toBe(cameraX)
})

test('the camera stays on a marksman while monsters walk up to him', async () => {
  await fight.start({ heroes: [1001] })
  await fight.untilContact()
  await game.pass(0.2)
  expect(fight.game._scene.cameraX).toBeCloseTo(hero(1001).x)
})

describe('a boss', () => {
  const worldBoss = (id: number) => ({ ...stages.ActivityWorldBoss(), base: worldBossRow(id) })

  test('dies in slow motion, and its followers with it', async () => {
    const wave = DBMgr.data.MonsterWaveDB[BOSS_WAVE]!
    const [follower = 0] = DBMgr.data.MonsterWaveDB[stages.guide().monsterwaveid[0]!]!.monsterID
    // The follower is taken from the lesson's first wave and set behind the boss, which makes it
    // the second enemy. That same lesson wave comes next, so this boss is not the last enemy of
    // the fight.
    DBMgr.data.MonsterWaveDB[9] = { ...wave, id: 9, monsterID: [...wave.monsterID, follower], monsterLevel: [1, 1] }
    await meet(9, stages.guide().monsterwaveid[0]!)
    const [boss, other] = fight.enemies
    boss!.vo.curHp = 0
    // Read without letting any time pass: setting the health to zero must by itself slow the game
    // to 0.2, fell the follower and turn the camera to the boss.
    expect([Global.rate, other?.isDie, fight.game._scene.lookAt]).toEqual([0.2, true, boss])
    await game.pass(4.1)
    expect([Global.rate, fight.game._lockcamera]).toEqual([1, false])
  })

  test('of the world is weaker for the bonus of the day that says so', async () => {
    await game.login({ level: 40, checkpoint: 610, heroes: TEAM, team: TEAM, day: 1 }, { main: true })
    // The bonus is found by its text, which promises 15% less attack. The ratio to the attack
    // before the fight must therefore be near 0.85, and precision 1 lets it differ by less than
    // 0.05.
    const buffId = Object.values(DBMgr.data.WorldBossBuffDB).find(({ desc }) => desc === '首领攻击力降低15%')!.id
    await fight.start({ teams, scene: { checkpoint: 0, ActivityWorldBoss: { ...worldBoss(53611), buffId } } })
    await fight.until(() => fight.enemies.length > 0)
    const { vo } = fight.enemies[0]!
    expect(vo.atk / vo.prewarAtt('atk')).toBeCloseTo(0.85, 1)
  })

  test('that awakes before the camera is fought in plain sight', async () => {
    await fight.start()
    await fight.until(() => {
      if (!fight.game._showboss) fight.fell('enemies')
      return fight.game._showboss
    })
    const boss = fight.game._showboss!
    // The boss must have lost health first, so that the three seconds that follow are part of the
    // fight and not of its awakening.
    await fight.until(() => boss.vo.curHp < boss.vo.hp, 30)
    await game.pass(3)
    const leader = Math.max(...fight.heroes.map(({ x }) => x))
    expect([onScreen(boss), Math.abs(leader - fight.game._scene.cameraX) < 400]).toEqual([true, true])
  })

  // The scenes are functions because this table is built when the tests are collected, before any
  // login has run, and worldBoss reads the game's tables. Each is called inside its test.
  test.each<[string, number, () => FightOrder['scene']]>([
    ['of the secret realm', 1, () => ({ daoyun: stages.daoyun() })],
    ['of the world', 1, () => ({ ActivityWorldBoss: worldBoss(53611) })],
    ['of the world, in its second stage,', 4, () => ({ ActivityWorldBoss: worldBoss(53621) })],
  ])('%s enters while the heroes wait; then the stage has drawn back and all fight on', async (_, day, scene) => {
    await game.login({ level: 40, checkpoint: 610, heroes: TEAM, team: TEAM, day }, { main: true })
    DBMgr.data.MonsterWaveDB[BOSS_WAVE]!.camera = [0]
    await fight.start({ teams, scene: { checkpoint: 0, ...scene() } })
    await fight.until(() => fight.enemies[0]?.animationName === 'ruchang', 30)
    const boss = fight.enemies[0]!
    expect(fight.heroes.map(one => one.locked)).toEqual([true, true, true])
    // The entrance animation is frozen, so its end can never be reported. After 2.1 seconds the
    // fighters must be free all the same.
    boss.skt.timeScale = 0
    await game.pass(2.1)
    expect([boss, ...fight.heroes].some(one => one.locked)).toBe(false)
    expect([fight.game._scene.node.scale, fight.game._scene.lock, onScreen(boss)]).toEqual([0.8, true, true])
    await fight.until(() => boss.vo.curHp < boss.vo.hp, 10)
  })
})

test('the stage draws back for two teams only once, however many monsters come', async () => {
  await meet(BOSS_WAVE)
  const { content } = fight.game._scene
  const ground = content.y
  for (const _ of [1, 2]) {
    // The second call must find the stage drawn back already: the content has moved by 150 in the
    // end, not by 300.
    fight.game.centerScale()
    await game.pass(2.1)
  }
  expect(content.y).toBe(ground - 150)
})

test('a revival brings back as many as it may, each in place of his body', async () => {
  await meet(BOSS_WAVE)
  for (const id of [1001, 1002]) hero(id).vo.curHp = 0
  // The message allows one revival at 5000, which comes out as 50 percent of full health. Of the
  // two fallen the first gets it and the second stays at 0. The count of three shows that the
  // revived hero replaces his body and does not join it.
  MsgMgr.emit('RELIFEHERO', hero(1003), 1, 5000)
  expect([1001, 1002].map(id => Math.round((100 * hero(id).vo.curHp) / hero(id).vo.hp))).toEqual([50, 0])
  expect(fight.heroes).toHaveLength(3)
})

test('a hero who is brought back has what he and the fight gave him at its opening', async () => {
  await game.login({ grown: true, heroLevel: 20, team: TEAM }, { main: true })
  await meet(BOSS_WAVE)
  const held = () => Object.keys(hero(1001).vo.buffs)
  const before = held()
  hero(1001).vo.curHp = 0
  MsgMgr.emit('RELIFEHERO', hero(1003), 1, 5000)
  // Without this check two empty lists would pass as equal.
  expect(before).not.toEqual([])
  expect(held()).toEqual(before)
})

test('a hero who is brought back has his head and his cards in colour again', async () => {
  await meet(BOSS_WAVE)
  const conveyor = fight.game._skillcell
  conveyor.clear()
  // The belt is emptied first, so that the hero's card is sure to be entry 0, which greys reads.
  conveyor.createIcon(1002)
  hero(1002).vo.curHp = 0
  hero(1002).updateHp()
  // Hero 1002 has his head at hp3, although he is second in the team, so a bar's number is not the
  // place in the team.
  const greys = () => [fight.game.need('hps/hp3/head/img', Sprite).grey, conveyor._icons[0]?.gray]
  // Head and card need not turn grey in the same frame as the death, so the test waits up to six
  // seconds for both before it revives him.
  await fight.until(() => greys().every(Boolean), 6)
  MsgMgr.emit('RELIFEHERO', hero(1003), 1, 5000)
  await game.pass(1)
  expect(greys()).toEqual([false, false])
})
