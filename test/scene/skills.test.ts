/*
 * Tests how SkillModel casts a skill: whom a target rule picks, which lines of the skill run, and
 * which passives are told. Most tests place fighters through the arena helpers, write made-up rows
 * into the tables, cast with exeSkill and then look at health lost, effects held or messages
 * heard. Counts and losses add up over a test, so the order of casts matters for the expected
 * numbers. The last test covers fields on the ground.
 */
import { describe, expect, test } from 'vitest'
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SkillCDMgr } from '#managers/SkillCDMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { EffectType as E, TargetGroup as G, TargetRule as R, SkillType } from '#scene/kinds.ts'
import { PassiveKind, Who } from '#scene/passives/kinds.ts'
import { ObjectKind } from '#scene/skills/kinds.ts'
import { game } from '#test/game.ts'
import { damage, heard, hero, hit, hold, holds, lost, monster, passive } from './arena.ts'
import { condition, effect, lasting, newId, rule, skill } from './rows.ts'

describe('targets', () => {
  const MARK = 7_200_001

  /** The caster stands at 0; a second hero is the captain, a third of the other team. */
  function field() {
    // Positions, health, attack and symbols differ so that each rule has its own answer. Health
    // shares are 50% for mid and 30% for both near and boss.
    const all = {
      caster: hero({ atk: 500 }),
      captain: hero({ atk: 900 }, { x: -100, row: { occupation: 3 } }),
      other: hero({ atk: 700 }, { x: -200, row: { battleSymbol: [2, 1] } }),
      mid: monster({ hp: 1000 }, { x: 400 }),
      near: monster({ hp: 4000 }, { x: 200 }),
      boss: monster({ hp: 2000 }, { x: 600, row: { objectType: CampEnums.BOSS } }),
      corpse: monster({}, { x: 100 }),
    }
    all.captain.captain = true
    all.other.teamTag = 2
    all.mid.vo.curHp = 500
    all.near.vo.curHp = 1200
    all.boss.vo.curHp = 600
    // Nearer to the caster than any living enemy, so a rule that let the dead through would show
    // it.
    all.corpse.die()
    hold(all.boss, E.Root, [], { id: MARK, effectType1: 5 })
    // Keeps the order of the fighters, so the expected texts below also fix the order in which
    // targets are found.
    const names = (fighters: readonly unknown[]) =>
      fighters.map(one => Object.entries(all).find(([, fighter]) => fighter === one)?.[0]).join(' ')
    return { ...all, names }
  }

  // Some rows pin edge cases. Near and boss tie at 30% of health, and the first of them is taken.
  // Mid has exactly 50% and is neither above nor below 5000. Boss, at exactly 600, is outside a
  // reach of 600. One of several categories is enough. The rules by attack, symbol and team look
  // beyond the group: OtherAllies yields the caster himself, and Allies yields a hero of the other
  // team. An unknown rule such as 99 finds nobody.
  test.each<[number, number, number[], string]>([
    [G.Self, R.All, [], 'caster'],
    [G.Self, R.Nearest, [999], ''],
    [G.Allies, R.All, [], 'caster captain'],
    [G.OtherAllies, R.All, [], 'captain'],
    [G.Captain, R.All, [], 'captain'],
    [G.OtherTeam, R.All, [], 'other'],
    [G.LesserEnemies, R.All, [], 'mid near'],
    [G.Bosses, R.All, [], 'boss'],
    [G.Enemies, R.InAttackBox, [], 'mid'],
    [G.Enemies, R.InBoxAtCaster, [350, 10], 'mid near'],
    [G.Enemies, R.HoldsCategory, [4, 5], 'boss'],
    [G.Enemies, R.HoldsEffect, [MARK], 'boss'],
    [G.Enemies, R.OfObjectType, [CampEnums.MONSTER], 'mid near'],
    [G.Enemies, R.ByHealthShare, [1], 'near'],
    [G.Enemies, R.ByHealthShare, [2], 'mid'],
    [G.Enemies, R.BeyondHealthShare, [1, 5000], ''],
    [G.Enemies, R.BeyondHealthShare, [2, 5000], 'near boss'],
    [G.Enemies, R.Farthest, [600], 'mid'],
    [G.Enemies, R.Nearest, [999], 'near'],
    [G.Allies, R.Farthest, [50], ''],
    [G.Allies, R.OfOccupation, [3], 'captain'],
    [G.OtherAllies, R.OfSymbol, [1], 'captain'],
    [G.Allies, R.OfSymbol, [2], 'other'],
    [G.Enemies, R.ByPosition, [1], 'near'],
    [G.Enemies, R.ByPosition, [2], 'mid'],
    [G.Enemies, R.ByPosition, [3], 'boss'],
    [G.Enemies, R.ByHealth, [2], 'near'],
    [G.Enemies, R.ByHealth, [1], 'mid'],
    [G.Enemies, R.HoldsCategoryAndEffect, [5, MARK], 'boss'],
    [G.Enemies, R.HoldsType, [E.Root], 'boss'],
    [G.Enemies, R.Random, [0, 5], 'near boss mid'],
    [G.Enemies, R.Random, [1, 5], 'mid'],
    [G.OtherAllies, R.ByAttack, [1], 'caster'],
    [G.Allies, R.ByAttack, [2], 'captain'],
    [G.Allies, R.OfTeam, [2], 'other'],
    [G.Bosses, R.Nearest, [999], ''],
    [G.Enemies, 99, [], ''],
  ])('group %i, rule %i with %j: "%s"', (group, kind, par, expected) => {
    const { caster, names } = field()
    const reached = heard('CHANGECREATTIME')
    // Chosen because it announces each fighter it reaches, which shows the targets without
    // touching their health.
    const line = { at: rule(group, kind, ...par), effects: [effect(E.CardSpeed, [0])] }
    // The box covers 380 to 420 and so holds only mid, who stands at 400.
    SkillModel.exeSkill(skill([line]), caster, { x: 380, y: 0, width: 40, height: 10 })
    expect(names(reached.flat())).toBe(expected)
  })

  test('effect objects are aimed by the same rules, but for the last five', () => {
    const { caster, names } = field()
    // The same ByAttack rule finds a fighter when a skill is cast, but nobody here. The bare
    // Trigger group yields the living of both sides, enemies first.
    const rules = [rule(G.Enemies, R.Nearest, 999), rule(G.Enemies, R.ByAttack, 1), rule(G.Trigger)]
    expect(rules.map(row => names(SkillModel.findSkillTarget(row, caster)))).toEqual([
      'near',
      '',
      'mid near boss caster captain other',
    ])
  })

  test('whatever strikes through an object on each target aims by a rule that finds some', () => {
    const { caster } = field()
    const { SkillDB, SkillVFXDB, TargetDB } = DBMgr.data
    // Goes through the real tables. The first parameter of such an object is the id of its target
    // rule, and a rule that finds nobody on this varied stage would leave the object without
    // anything to strike.
    const idle = Object.entries(SkillVFXDB).filter(
      ([, { vfxAttackType, vfxparam }]) =>
        vfxAttackType === ObjectKind.OnEachTarget &&
        !SkillModel.findSkillTarget(TargetDB[vfxparam[0]!]!, caster).length,
    )
    // Compares names instead of counts, so a failure says which skills are concerned.
    expect(idle.map(([id]) => SkillDB[id]?.skillName)).toEqual([])
  })

  test('a given fighter is tested himself; those of a given list are not', () => {
    const { caster, boss, near, corpse, names } = field()
    // The skill has no effects; exeSkill returns the fighters it reached, and nothing at all
    // counts as nobody.
    const use = (at: ReturnType<typeof rule>, given: Parameters<typeof SkillModel.exeSkill>[3]) =>
      names(SkillModel.exeSkill(skill([{ at, effects: [] }]), caster, undefined, given) ?? [])
    // Boss holds the mark and passes; near doesn't. A dead fighter is refused even without a rule.
    const marked = rule(G.Trigger, R.HoldsEffect, MARK)
    expect([use(marked, boss), use(marked, near), use(rule(G.Given), corpse), use(rule(G.Given), undefined)]).toEqual([
      'boss',
      '',
      '',
      '',
    ])
    // Neither the rule nor being alive is asked of a list: the corpse stays in, and so does near
    // without the mark.
    expect(use(rule(G.AllGiven, R.HoldsEffect, MARK), [corpse, near])).toBe('corpse near')
  })

  test("heroes don't look back for a target, monsters do", () => {
    const [ahead, behind] = [hero({}, { x: 500 }), hero({}, { x: 200 })]
    const enemy = monster({}, { x: 300 })
    for (const fighter of [ahead, behind, enemy]) SkillModel.findTarget(fighter)
    // The monster at 300 is behind the hero at 500, who gets no target. The monster itself picks
    // that hero, although the other one stands nearer to it.
    expect([ahead.target, behind.target === enemy, enemy.target === ahead]).toEqual([undefined, true, true])
  })

  test('the rearmost of a side is looked for on screen only', () => {
    const team = [0, -300, -700].map(x => hero({}, { x }))
    // The hero at -700 is off screen, so the one at -300 counts as the rearmost.
    expect(team.map(one => SkillModel.isBestFar(one))).toEqual([false, true, false])
  })
})

describe('a skill use', () => {
  test('each line cools down by itself, even if it reached nobody', () => {
    const caster = hero()
    const strike = skill([{ effects: [damage(100)], cooldown: 1500 }, { effects: [damage(1)] }])
    // Cast before there is any enemy, yet the cooldown of the first line starts here.
    SkillModel.exeSkill(strike, caster)
    const target = monster()
    // After 1.4 of 1.5 seconds only the second line strikes, for 1. After 1.6 both do, for 101,
    // which makes 102 in all.
    const seen = [1.4, 0.2].map(seconds => {
      SkillCDMgr.update(seconds)
      SkillModel.exeSkill(strike, caster)
      return lost(target)
    })
    expect(seen).toEqual([1, 102])
  })

  test('a cast runs its own lines, and spares the excluded and those whom it has hurt already', () => {
    const [caster, ...enemies] = [hero(), monster(), monster(), monster()]
    const root = effect(E.Root, [], lasting())
    // The three damages can be told apart in a sum. The second line waits for a dodge, so its 20
    // must never appear.
    const strike = skill([
      { effects: [damage(1), root] },
      { effects: [damage(20)], when: condition(PassiveKind.Dodge) },
      { effects: [damage(300)] },
    ])
    // The first list names fighters to leave out altogether, the second those who were hurt
    // before. The last flag limits the cast to its first line.
    const use = (firstOnly: boolean) =>
      SkillModel.exeSkill(
        strike,
        caster,
        undefined,
        undefined,
        0,
        undefined,
        false,
        [enemies[0]],
        [enemies[1]],
        firstOnly,
      )
    // Two lines on two fighters each give four entries, so a fighter is listed once per line. The
    // first line alone gives two.
    expect([use(false)?.length, use(true)?.length]).toEqual([4, 2])
    // The excluded enemy gets nothing. The one hurt before is spared the damage but still rooted.
    // The third loses 1 + 300 in the first cast and 1 in the second.
    expect(enemies.map(one => [lost(one), holds(one, root)])).toEqual([
      [0, false],
      [0, true],
      [302, true],
    ])
  })

  test('a missing row skips one line or effect, with one warning', () => {
    const [caster, target] = [hero(), monster()]
    // Each line lacks another row: an effect, a condition and a target rule. The rule itself is in
    // the table, but the skill refers to it by an id that isn't.
    const broken = skill([
      { effects: [newId(), damage(1)] },
      { effects: [damage(20)], when: newId() },
      { effects: [damage(300)], at: { ...rule(G.Enemies), id: newId() } },
    ])
    for (const _ of [1, 2]) SkillModel.exeSkill(broken, caster)
    // Only the damage of 1 beside the unknown effect works, once per cast. The second cast adds no
    // warnings.
    expect([lost(target), game.takeWarnings().length]).toEqual([2, 3])
  })

  test('does nothing outside a fight or on a stage that is gone', () => {
    const [caster, target] = [hero(), monster()]
    const strike = skill([{ effects: [damage(1)] }])
    // Both cases must return undefined and not an empty list, which would mean a cast that reached
    // nobody.
    SceneModel.running = false
    expect(SkillModel.exeSkill(strike, caster)).toBeUndefined()
    SceneModel.running = true
    SceneModel.scene?.left.destroy()
    expect([SkillModel.exeSkill(strike, caster), lost(target)]).toEqual([undefined, 0])
  })

  test('a plain attack brings other casts along', () => {
    const [plain, extra, casts] = [skill([], { skillType: SkillType.Normal }), skill([]), heard('EXESKILLNOW')]
    // The skill has to be among the hero's base skills as well as of the Normal type.
    const caster = hero({}, { row: { baseSkillLvGroupId: [plain.skillID] } })
    hold(caster, E.CastWithAttack, [extra.skillID])
    // The second use shows that a card brings nothing along, so a single message is expected.
    for (const used of [plain, extra]) SkillModel.exeSkill(used, caster)
    expect(casts.map(([cast]) => cast)).toEqual([extra])
  })
})

describe('who is told', () => {
  test('passives on a hit are handed the fighters that were hit', () => {
    const [caster, mate, ...enemies] = [hero(), hero(), monster(), monster()]
    const strike = skill([{ effects: [] }])
    // Through AllGiven the bearer's passive gets both enemies at once; through Trigger the
    // teammate's gets only the first.
    const own = passive(caster, PassiveKind.SkillHit, [strike.skillID], G.AllGiven)
    const teammates = passive(mate, PassiveKind.SideSkillHit, [Who.Other, SkillType.Card], G.Trigger)
    SkillModel.exeSkill(strike, caster)
    expect([enemies.map(one => own(one)), enemies.map(one => teammates(one))]).toEqual([
      [1, 1],
      [1, 0],
    ])
  })

  test("crits and hurt teammates reach their own passives, whatever the other's presence", () => {
    const [attacker, watcher, enemy] = [hero({ crit: 10_000 }), hero(), monster()]
    // Covers the ground from -10 to 10, where the heroes stand.
    SkillModel.addField(1, { x: -10, y: 0, width: 20, height: 20 }, watcher)
    const crits = passive(watcher, PassiveKind.TeamCrits, [1])
    const hurts = passive(watcher, PassiveKind.TeammateHurtInField, [1])
    // With a crit of 10,000 the hit is bound to be critical. It hurts an enemy, so the passive for
    // hurt teammates stays silent.
    enemy.addBuff(damage(1), attacker)
    expect([crits(), hurts()]).toEqual([1, 0])
    // Now the enemy strikes the attacker, who stands in the field.
    hit(enemy, attacker, 1)
    expect([crits(), hurts()]).toEqual([1, 1])
  })

  test("cards count by the listener's rank, clears by the caster's", () => {
    const [captain, mate] = [hero(), hero()]
    SceneModel.captainid = captain.vo.roleId
    // The order of the counts is captain's cards, captain's clears, mate's cards, mate's clears.
    const counts = [captain, mate].flatMap(one => [
      passive(one, PassiveKind.SideCards, [Who.Captain, 1]),
      passive(one, PassiveKind.SideClears, [Who.Captain, 0, 1]),
    ])
    const followed = passive(captain, PassiveKind.ClearFollowed, [3, 0])
    // The mate clears: the captain's card passive fires because its bearer is the captain. No
    // clear passive does, since the caster isn't.
    SkillModel.teamClear(mate, 2, mate.vo.roleId, 3, captain.vo.roleId)
    expect([...counts, followed].map(count => count())).toEqual([1, 0, 0, 0, 1])
    SkillModel.teamClear(captain, 1, captain.vo.roleId, 2, mate.vo.roleId)
    // The captain clears, which both clear passives hear. The mate's card passive stays at 0
    // throughout, as its bearer never has the rank.
    expect(counts.map(count => count())).toEqual([2, 1, 0, 1])
  })
})

test('the oldest field decides, and those of type 5 serve their own camp only', () => {
  const [own, enemy] = [hero(), monster()]
  const ground = () => ({ x: -10, y: 0, width: 20, height: 20 })
  // Added first on purpose: it is the oldest of type 5 and lies on the same ground as the hero's
  // own.
  const foreign = SkillModel.addField(5, ground(), enemy)
  SkillModel.addField(5, ground(), own)
  SkillModel.addField(1, ground(), enemy)
  const inside = () => [1, 2, 5].map(type => SkillModel.inField(type, own.hitrect, own))
  // Type 1 works although an enemy laid it, and there is no field of type 2. For type 5 the
  // enemy's older field decides against the hero, even though his own lies there too.
  expect(inside()).toEqual([true, false, false])
  // With the older one gone, his own field is the oldest and lets him in.
  SkillModel.removeField(5, foreign)
  expect(inside()).toEqual([true, false, true])
})
