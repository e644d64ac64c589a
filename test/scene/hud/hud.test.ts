/*
 * Checks what the HUD shows by reading its node tree: health bars, damage figures, floating
 * numbers, powers and buttons. begin logs in, starts a fight, waits until the HUD is in and then
 * freezes the fighters and the conveyor, so that what changes afterwards comes from the test.
 * Tests then write health, send messages or tap, and let time pass before they read. Paths are
 * resolved from fight.game, so begin has to come before them; the tables for layersOf and hurtText
 * need no fight.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import { HurtLabel, hurtText } from '#common/HurtLabel.ts'
import { Label, type Node, platform, Sprite } from '#engine'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { layersOf } from '#scene/hud/LayerBar.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import type { FightOrder } from '#src/dev/fights.ts'
import { BOSS_WAVE, stages } from '#src/dev/stages.ts'
import { Global } from '#src/Global.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import { fight } from '../fight.ts'

const heroes = [1001, 1002, 1003]
/** Whoever has come to it may fight for the first function of the world map. */
const SECOND_STRONGHOLD = 2
const at = (path: string) => fight.game.need(path)
/**
 * Undefined when the sprite has no picture, which is how a bar with no layer beneath it reads.
 */
const frameOf = (path: string) => at(path).need('', Sprite).frame?.name
/**
 * Hidden children are skipped, so the result is the figure as a player sees it.
 */
const glyphs = (row: Node) =>
  row.children.filter(({ active }) => active).map(glyph => glyph.need('', Sprite).frame?.name)
const hero = (id: number) => fight.heroes.find(({ name }) => name === `player${id}`)!
/**
 * Numbers that are still waiting for their turn are not children of the top layer and do not count
 * here.
 */
const labels = () => fight.game._scene.top.children.filter(child => child instanceof HurtLabel)
/**
 * Damage travels as a negative number, while callers give it as a positive one: 20 is sent as -20.
 */
const hit = (attacker: RoleBase, target: RoleBase, value: number, kind: number = DamageEnums.NOMAL) =>
  MsgMgr.emit('HURTNUM', [kind, DamageEnums.PHYSICS, -value, attacker, target], undefined, undefined)

/** A fight whose HUD is in, and in which nobody moves. */
async function begin(order: FightOrder = {}, before?: () => void): Promise<void> {
  await game.login(
    { heroes, checkpoint: order.scene?.WorldUnlockFunc ? 209 : 105, level: 10, heroLevel: 10 },
    { main: true, edit: player => Object.assign(player.editWorld('strongholds'), { current: SECOND_STRONGHOLD }) },
  )
  // Runs between login and start: the user's ids are known by then, and the fight has yet to read
  // the tables and the storage that a test changes.
  before?.()
  await fight.start({ heroes, ...order })
  await fight.until(() => fight.game.hud.isShown && !fight.game._skillcell.stop && fight.enemies.length > 0, 10)
  // Locked and idle, so that no fighter adds hits of his own to the numbers that tests count.
  for (const fighter of [...fight.heroes, ...fight.enemies]) {
    fighter.locked = true
    fighter.idle()
  }
  fight.game._skillcell.locked = true
}

/**
 * Copies the sample row before giving it the waves, so the sample keeps its own. The scene entry
 * also makes begin log in with the higher checkpoint.
 */
const against = (...monsterWaveID: number[]): FightOrder => ({
  scene: { WorldUnlockFunc: { base: { ...stages.WorldUnlockFunc().base, id: 1, monsterWaveID } } },
})

afterEach(() => void vi.restoreAllMocks())

describe("a boss's bar", () => {
  // 600 health in 3 layers is 200 a layer, so 300 leaves one full layer and half of a second. At a
  // border the full layer counts as the top one: 500 in layers of 100 is 5 at share 1. Below zero
  // one empty layer remains.
  test.each([
    [600, 600, 3, 3, 1],
    [300, 600, 3, 2, 0.5],
    [500, 600, 6, 5, 1],
    [-20, 600, 3, 1, 0],
  ])('%i of %i health in %i layers leaves %i, the top one %f full', (health, full, layers, left, share) => {
    expect(layersOf(health, full, layers)).toEqual({ left, share })
  })

  // Sets health to a share of the full amount instead of taking some away, so repeating the same
  // share changes nothing. updateHp is what passes it on to the bar.
  function wound(boss: RoleBase, share: number): void {
    boss.vo.curHp = boss.vo.hp * share
    boss.updateHp()
  }

  test('alone it jumps to the layer that is left, even under a hail of hits', async () => {
    await begin(against(BOSS_WAVE))
    expect([client.read(at('bossHp/num')), frameOf('bossHp/progress2')]).toEqual(['x3', 'dk_zhandou_bossxt3'])
    // A sixth of the health is half of the last of three layers. Twelve hits in 0.24 seconds must
    // not keep the bar from getting there.
    for (let frame = 0; frame < 12; frame++) {
      wound(fight.enemies[0]!, 1 / 6)
      await game.pass(0.02)
    }
    expect([client.read(at('bossHp/num')), frameOf('bossHp/progress2'), frameOf('bossHp/progress0')]).toEqual([
      '',
      'dk_zhandou_bossxt1',
      undefined,
    ])
    // The width that belongs to a half-full top layer.
    expect(at('bossHp/progress2').width).toBeCloseTo(190, 0)
  })

  test('two bosses of one kind have a bar each, which steps down; the second moves up when the first falls', async () => {
    // The levels and life bars are for two, and the ids of the boss wave are doubled to match. The
    // spread makes a new row, so the boss wave itself stays as it was.
    const pair = { ...DBMgr.data.MonsterWaveDB[BOSS_WAVE]!, id: 1, monsterLevel: [1, 1], monsterLifebar: [3, 3] }
    await begin(against(1), () => {
      DBMgr.data.MonsterWaveDB[1] = { ...pair, monsterID: [...pair.monsterID, ...pair.monsterID] }
    })
    // Held on to from here, because the first bar is gone from the tree by the time its validity
    // is checked.
    const [first, second] = at('mBossHp').children
    wound(fight.enemies[1]!, 0.1)
    // A tenth of the health lies in the last layer, yet the bar shows x2 at first and reaches the
    // last layer within the next 0.3 seconds, unlike the bar of a lone boss.
    expect([first, second].map(bar => client.read(bar!.need('num')))).toEqual(['x3', 'x2'])
    await game.pass(0.3)
    expect(client.read(second!.need('num'))).toBe('')
    fight.enemies[0]!.vo.curHp = 0
    await game.pass(0.1)
    expect([first?.valid, second?.y]).toEqual([false, 300])
  })

  test("a hidden wave's boss pays a batch for every two layers", async () => {
    await begin(against(BOSS_WAVE))
    const boss = Object.assign(fight.enemies[0]!, { barnum: 10 })
    // The wave starts at ten layers and pays at steps of two, with the batches listed in the line
    // below.
    Object.assign(fight.game, { _hidepass: { id: 9, droptime: 2 }, _prevbossnum: 10 })
    SceneModel.enterdata = { dropItemInfo: { hideDrop1: { 9: [{ 3: 1 }, { 4: 1, 16: 1 }, { 1: 1 }] } } }
    const fly = vi.spyOn(fight.game, 'crateFlyItem')
    const paid = []
    // The shares leave 6, 5 and 4 of ten layers. Six is four down, so two batches with 1 and 2
    // items are paid, 3 in all; five adds nothing; four brings the third batch and the total to 4.
    for (const share of [0.55, 0.45, 0.35]) {
      wound(boss, share)
      await game.pass(0.2)
      paid.push(fly.mock.calls.length)
    }
    expect(paid).toEqual([3, 3, 4])
  })
})

/** Gives three stacks of an effect with an icon; answers what a bar shows of them. */
function addStacks(bearer: RoleBase): (bar: string) => string | undefined {
  // Needs a row that has an icon, stacks to at least three and is not of life cycle 1; the first
  // that fits is taken.
  const effect = Object.values(DBMgr.data.SkillEffectDB).find(
    row => row.vfxBuffIcon?.length && row.lifeCycleType !== 1 && (row.StackingLayers ?? 0) >= 3,
  )!
  for (const _ of 'xxx') bearer.addBuff(effect.id, bearer)
  // Answers undefined when the bar has no such icon, so one call tells both whether the effect is
  // shown there and how many stacks it has.
  return bar => at(`${bar}/buff`).find(`buff${effect.id}0`)?.need('num', Label).text
}

test('a fallen captain goes last with a grey head and grey cards; figures and effects follow the others', async () => {
  await begin()
  const stacks = addStacks(hero(1003))
  hit(hero(1001), fight.enemies[0]!, 12_345)
  fight.game._skillcell.createIcon(1001)
  hero(1001).vo.curHp = 0
  // The order changes some time after the health is written, so the test waits for the list and
  // not for a fixed time.
  await fight.until(() => fight.game._list[0] !== '1001')
  await game.pass(0.1)

  // Bars count from 1 and follow the present order, so a hero's bar is looked up anew and not
  // remembered.
  const bar = (id: number) => `hps/hp${fight.game._list.indexOf(`${id}`) + 1}`
  expect([bar(1001), at('hps/hp3/progress1').width, at('hps/hp3/head/img').need('', Sprite).grey]).toEqual([
    'hps/hp3',
    0,
    true,
  ])
  expect([1001, 1002, 1003].map(bar).map(stacks)).toEqual([undefined, undefined, '3'])
  // 12,345 is written as 1, dian, 2, wan. It was dealt by 1001, and it now stands in the third
  // row, where he has gone.
  expect(glyphs(at('topui/dataUI/hurtLab3'))).toEqual(['1', 'dian', '2', 'wan'].map(name => `wz_zdsj_red${name}`))
  // Compares both ways: cards of the fallen hero are grey, and cards of the others are not.
  expect(fight.game._skillcell._icons.every(card => card.gray === (card.roleid === 1001))).toBe(true)
})

test("an opponent's effects follow him to the bar that he gets when his captain falls", async () => {
  await begin({ scene: { pvp: stages.pvp() } })
  const opponent = (id = '') => fight.enemies.find(({ name }) => name === `eplayer${id}`)!
  const [captain, second] = fight.game._pvpList
  // Bound to the second opponent before the fall, so the same three stacks must show up in bar 2
  // and later in bar 1.
  const stacks = addStacks(opponent(second))
  const shown = () => ['hps1/hp1', 'hps1/hp2'].map(stacks)
  expect(shown()).toEqual([undefined, '3'])
  opponent(captain).vo.curHp = 0
  await fight.until(() => fight.game._pvpList[0] === second)
  await game.pass(0.1)
  expect(shown()).toEqual(['3', undefined])
})

describe('numbers', () => {
  // One million is still written out. Above it the value is cut to tenths of ten thousand, with d
  // as the point: 1,234,567 is 123.4567 and becomes 123d4w. A whole result drops the decimal, and
  // the sign is lost.
  test.each([
    [1_000_000, '1000000'],
    [1_000_001, '100w'],
    [-1_234_567, '123d4w'],
  ])('%i is written %s', (value, text) => expect(hurtText(value)).toBe(text))

  test('a column shows one at a time: a second hit waits, a third is only counted, a heal queues', async () => {
    await begin()
    const [attacker, target] = [fight.enemies[0]!, hero(1001)]
    for (const value of [10, 20, 30]) hit(attacker, target, value)
    MsgMgr.emit('TREATMENT', [500, hero(1003), target, DamageEnums.CURE, 200], undefined)
    const counts = []
    // Read after 0.06, 0.18, 0.3 and 1.4 seconds. The three labels are the first hit, the second
    // hit and the heal; by the last reading they are gone.
    for (const wait of [0.06, 0.12, 0.12, 1.1]) {
      await game.pass(wait)
      counts.push(labels().length)
    }
    expect(counts).toEqual([1, 2, 3, 0])
    // The third hit has no label but is in the sum: 10 + 20 + 30. The heal is entered with the
    // last number of its message, 200, and not with the 500.
    expect([SceneModel.injuredlist.player1001, SceneModel.treatmentlist.player1003]).toEqual([60, 200])
  })

  test('a critical label that is pushed off early keeps its whole life at its next use', async () => {
    await begin()
    const target = hero(1001)
    const crit = () => fight.game.createNum(DamageEnums.CRIT, DamageEnums.PHYSICS, 99, target)
    crit()
    const [oldest] = labels()
    await game.pass(0.8)
    // Seven more push the first label off while it is 0.8 seconds old; the one after them takes it
    // into use again.
    for (let k = 0; k < 7; k++) crit()
    expect(oldest?.parent).toBeUndefined()
    crit()
    await game.pass(0.5)
    // Had the old age been carried over, the label would stand at 1.3 seconds here; it must still
    // be among the target's numbers.
    expect(target.hurts).toContain(oldest)
  })
})

describe('powers', () => {
  test('cards charge the ultimate; it costs energy, rests, and waits for the conveyor', async () => {
    await begin({ treasure: 1 })
    const battle = fight.game
    const tapUltimate = () => client.tap(at('ui/btns/skill1/dk_zhandou_ewjn'))
    await game.pass(0.3)
    client.tap(battle._skillcell._icons[0]!.icon)
    expect(battle._skill1energy).toBeGreaterThan(0)
    MsgMgr.emit('ADDGUBAOENERGY', 9999)
    battle._skillcell.stop = true
    tapUltimate()
    // Energy stops at 300 although 9999 was added, and the tap on a stopped conveyor has cost
    // nothing.
    expect([battle._skill1energy, at('ui/btns/skill1/full').active]).toEqual([300, true])
    battle._skillcell.stop = false
    tapUltimate()
    tapUltimate()
    // Two taps but one payment of 100: the second meets the rest that the first began.
    expect([battle._skill1energy, at('ui/btns/skill1/mask').active]).toEqual([200, true])
  })

  test('the settings pause the fight; on auto the creature spends its uses, and then says so', async () => {
    await begin({ creature: 101 })
    await game.tap(at('ui/btnset'))
    await game.tap(`${UIEnums.AUTOVIEW}:btn2`)
    // The switch is stored under the user's id, so it is read back with the same key.
    expect([Global.pause, platform.storage.get(`VY_auto2${UserModel.instance.uId}`)]).toEqual([true, '1'])
    await game.tap(`${UIEnums.AUTOVIEW}:btn`)
    expect([Global.pause, at('ui/btns/skill2/auto').active]).toEqual([false, true])
    // Replaced by an empty function, so the casts are just counted.
    const casts = vi.spyOn(fight.game._pet!, 'atk').mockImplementation(() => {})
    const uses = fight.game._skill2times
    await fight.until(() => at('ui/btns/skill2/tipLab').active, 60)
    // Without a rest in the way, what refuses this tap is that the uses are spent; the count of
    // casts stays equal to uses.
    fight.game._skill2cdtime = 0
    client.tap(at('ui/btns/skill2'))
    expect([casts.mock.calls.length, at('ui/btns/skill2/auto').active]).toEqual([uses, false])
  })
})

test.each([
  [undefined, 1.5],
  ['1', 1],
  ['0', 1.5],
  ['fast', 1.5],
])('a stored speed of %s runs the fight at %f, and the button switches it', async (stored, rate) => {
  // Stored before the fight starts, under a key that needs the openId from the login. With
  // undefined nothing is written.
  await begin({}, () => stored && platform.storage.set(`speed${Global.openId}`, stored))
  expect(Global.rate).toBe(rate)
  client.tap(at('ui/speedBtn'))
  // 2.5 less the rate swaps the two speeds: 1 becomes 1.5 and 1.5 becomes 1. Stored values that
  // are not a usable speed, such as 0 or a word, start at 1.5.
  expect([Global.rate, platform.storage.get(`speed${Global.openId}`)]).toEqual([2.5 - rate, `${2.5 - rate}`])
})

test('a mode that plays itself keeps auto on and says why', async () => {
  await begin({ teams: { [TeamEnums.TYPE5]: heroes }, scene: { multipvp: stages.multipvp(), multiindex: 1 } })
  await game.tap(at('ui/auto'))
  expect([fight.game._skillcell.auto, client.sees('群仙斗法中只能自动战斗')]).toEqual([true, true])
  expect(client.texts(at('hps1'))).toHaveLength(2)
})

test('two teams: a panel for both, the ranking in its place, and afterwards the usual layout again', async () => {
  const teams = { [TeamEnums.DAOYUN1]: [1001, 1002], [TeamEnums.DAOYUN1_2]: [1003] }
  await begin({ teams, scene: { daoyun: stages.daoyun(), isNewOperation: true } })
  const { rankList } = await game.ask(14304, { copyId: 1 })
  hit(hero(1003), fight.enemies[0]!, 7)
  // 1003 is the third hero but stands alone in the second team, and his damage appears in row 5.
  expect([at('topui/dataUI').height, glyphs(at('topui/dataUI/hurtLab5')).length > 0]).toEqual([360, true])
  await game.tap(at('topui/dataUI/btn'))
  expect(client.read(at('topui/rankUI/mainNode/name2'))).toBe(rankList?.[1]?.name)
  await game.tap(at('topui/rankUI/btn'))
  expect([at('topui/rankUI').active, at('topui/dataUI').y]).toEqual([false, -330])

  MsgMgr.emit('ENDGAME')
  // Cleared by hand before the next start, so that the plain fight below is not taken for one with
  // two teams.
  SceneModel.daoyun = undefined
  await fight.start({ heroes })
  // 488 is the resting place of the first card in the usual layout, so reaching it shows that the
  // conveyor is back in place.
  await fight.until(() => fight.game._skillcell._icons[0]?.x === 488, 10)
  expect([at('ui/pause').x, at('ui/speedBtn').scale, at('ui/content').find('icon') !== undefined]).toEqual([
    610,
    1,
    true,
  ])
})
