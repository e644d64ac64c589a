/*
 * Plays short scenes in an arena and reads from the health lost, or from a counter, how often a
 * passive line fired. Most tests register a skill on a bearer, call the checks or land hits that
 * feed its counter, and compare sums whose parts differ, so that a wrong total shows which line
 * was at fault. The last group goes through the registry itself, as form and weapon change what a
 * hero holds.
 */
import { describe, expect, test } from 'vitest'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SkillCDMgr } from '#managers/SkillCDMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { EffectType, LifeCycle, SkillType, TargetGroup } from '#scene/kinds.ts'
import { Player } from '#scene/Player.ts'
import { PassiveKind as Kind } from '#scene/passives/kinds.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import { damage, hero, hit, hold, lost, monster, passive, place } from './arena.ts'
import { condition, life, rule, skill } from './rows.ts'

// The registry of passive lines and how one fires. What each kind answers is in triggers.test.ts.

/** A passive skill that deals 10 damage to all enemies for each line. */
function striking(kind: number, par: number[], cooldown = 0, amount = 10) {
  // The kind and its parameters become the condition of a single line. Tests that hold several
  // such skills at once pass different amounts to tell them apart.
  return skill([{ when: condition(kind, ...par), effects: [damage(amount)], cooldown }], {
    skillType: SkillType.Passive,
  })
}

/**
 * Flattens the registry into skill ids in the order it holds them. A skill with two registered
 * lines would appear twice.
 */
const registered = ({ vo }: RoleBase) =>
  Object.values(vo._passiveSkills).flatMap(rows => rows.map(({ skillID }) => skillID))

// The first line has no condition, so its 1000 damage would stand out if it were registered. Six
// hits fill the counter of two three times and that of three twice, which makes 3 * 2 + 2 * 3 =
// 12.
test('only lines with a trigger are registered, and each counts for itself', () => {
  const [bearer, enemy] = [hero(), monster()]
  const lines = [2, 3].map(hits => ({ when: condition(Kind.HitsTaken, hits), effects: [damage(hits)] }))
  bearer.vo.addPassive(skill([{ effects: [damage(1000)] }, ...lines]))
  for (let i = 0; i < 6; i++) hit(enemy, bearer, 1)
  expect(lost(enemy)).toBe(3 * 2 + 2 * 3)
  expect(Object.keys(SkillModel.allPassive)).toEqual([`${Kind.HitsTaken}`])
})

// The first hit brings the entry that needs nine to 1. Removing a skill that was not added must
// leave the list alone. Once the first entry is gone, the one that needs two takes over the 1, and
// the next hit completes it; counting from its own start it would still be one short.
test('an entry that moves up counts on from the counter of the removed one', () => {
  const [bearer, enemy] = [hero(), monster()]
  const first = striking(Kind.HitsTaken, [9])
  bearer.vo.addPassive(first)
  hit(enemy, bearer, 1)
  bearer.vo.addPassive(striking(Kind.HitsTaken, [2]))
  bearer.vo.removePassive(striking(Kind.HitsTaken, [1]))
  bearer.vo.removePassive(first)
  hit(enemy, bearer, 1)
  expect(lost(enemy)).toBe(10)
})

test.each([
  ['waits for its line', Kind.HitsTaken, [10, 10, 10, 20]],
  ['misses its turn', Kind.Kills, [10, 10, 10, 10]],
])('during a cooldown a full counter %s', (_, kind, dealt) => {
  // With a cooldown of 2000 and a count of two, the second call fires and the fourth fills the
  // counter again too early. The fifth call lets 2 seconds pass before its checks: hits taken then
  // fire at once for 20 in all, while kills have lost that turn and stay at 10.
  const [bearer, enemy] = [hero(), monster()]
  bearer.vo.addPassive(striking(kind, [2], 2000))
  const count = (cooled = 0) => {
    SkillCDMgr.update(cooled)
    bearer.vo.checkPassive3(enemy)
    bearer.vo.checkPassive54()
    return lost(enemy)
  }
  count()
  expect([count(), count(), count(), count(2)]).toEqual(dealt)
})

// The amounts 1, 20 and 300 identify the lines by their sum. 320 means that both lines about death
// fired once and that the line for hits fired neither before the fight ran nor on the deadly hit.
test('nothing fires outside a fight, and for the dead only what answers their death', () => {
  const [bearer, enemy] = [hero(), monster()]
  bearer.vo.addPassive(striking(Kind.HitsTaken, [1], 0, 1))
  bearer.vo.addPassive(striking(Kind.LethalBlow, [], 0, 20))
  bearer.vo.addPassive(striking(Kind.Death, [], 0, 300))
  SceneModel.running = false
  hit(enemy, bearer, 1)
  SceneModel.running = true
  hit(enemy, bearer, 99_999)
  expect(lost(enemy)).toBe(320)
})

test('lines that set themselves or each other off come to an end', () => {
  const [bearer, enemy] = [hero(), monster()]
  const echo = skill([{ effects: [damage(1)] }])
  // Set after creation, because the condition has to name the id of the skill that carries it.
  echo.triggerConID = [condition(Kind.SkillCast, echo.skillID)]
  bearer.vo.addPassive(echo)
  SkillModel.exeSkill(echo, bearer)
  expect(lost(enemy)).toBe(1)

  for (const one of [bearer, enemy]) one.vo.addPassive(striking(Kind.HitsTaken, [1]))
  // The bearer loses 100 and strikes back for 10, the enemy answers with 10, and there the chain
  // stops. That gives 110 for the bearer and 1 + 10 = 11 for the enemy.
  hit(enemy, bearer, 100)
  expect([lost(bearer), lost(enemy)]).toEqual([110, 11])
})

test('a swapped passive runs the same line of its replacement, for as many uses as the swap has', () => {
  const [bearer, enemy] = [hero(), monster()]
  const twoLines = (amount: number) =>
    skill([{ effects: [damage(5000)] }, { when: condition(Kind.Dodge), effects: [damage(amount)] }])
  const [own, other] = [twoLines(1), twoLines(100)]
  bearer.vo.addPassive(own)
  hold(bearer, EffectType.ReplaceSkill, [own.skillID, other.skillID], life(LifeCycle.PerUse, 2))
  // Two dodges use up the swap at 100 each and the third runs the bearer's own line for 1. A swap
  // that ran the wrong line would show as 5000.
  for (let i = 0; i < 3; i++) bearer.vo.checkPassive57()
  expect(lost(enemy)).toBe(201)
})

test('an effect overrides the cooldown of one line, counted from 1 on', () => {
  const bearer = hero()
  const row = skill([1000, 2000].map(cooldown => ({ effects: [], cooldown, at: rule(TargetGroup.Self) })))
  hold(bearer, EffectType.Cooldown, [row.skillID, 2, 500])
  // The effect says 2 for the second line, but skilltime takes an index from 0, so only index 1
  // changes.
  expect([0, 1].map(line => bearer.vo.skilltime(row, line))).toEqual([1000, 500])
})

test('damage that adds up to shares of health fires for each, and keeps the rest', () => {
  const bearer = hero()
  const fired = passive(bearer, Kind.DamageSum, [4, 1, 1000])
  const endless = passive(bearer, Kind.DamageSum, [4, 1, 0])
  // Each step comes to 1000 damage here. 2500 fires twice and keeps 500, 499 more makes 999, and
  // the last 1 completes the third. The line with a share of 0 must not fire at all.
  const counts = [-2500, -499, -1].map(value => {
    bearer.vo.checkPassive69(value, DamageEnums.MAGIC)
    return fired()
  })
  expect([...counts, endless()]).toEqual([2, 2, 3, 0])
})

describe('the skills of a hero', () => {
  const houyi = (realmLv: number, star = 12) => place(Player.create(), { roleId: 1001, lv: 60, star, realmLv, camp: 1 })

  test('open with his order and rise with his stars', () => {
    // The order opens further skills, and the stars show in the last digit: 3 stars give 1001041,
    // 12 stars give 1001043.
    expect([houyi(0), houyi(1, 3), houyi(3)].map(registered)).toEqual([[], [1001041], [1001043, 1001053]])
  })

  test('change places with those of another form, and come back once, however often he turns', () => {
    const fighter = houyi(3)
    const turn = (turned: boolean, form = 1007) => {
      Object.assign(fighter.vo, { turned, turnedrole: DBMgr.data.RoleDB[form] })
      fighter.vo.playerPassive(false)
      // Sorted, because only the set of skills matters after a change, not the order in which they
      // were added again.
      return registered(fighter).sort()
    }
    const [own, other] = [
      [1001043, 1001053],
      [1007041, 1007051],
    ]
    expect(turn(false), 'the effect ended before the figure was loaded').toEqual(own)
    expect([turn(true), turn(true), turn(false)]).toEqual([other, other, own])
    turn(true, 1002)
    // The fighter stands in form 1002 at this point, so its skills must give way to those of 1007
    // and not stay beside them.
    expect([turn(true), turn(false), turn(false)]).toEqual([other, own, own])
  })

  test('follow the star of his weapon', () => {
    const fighter = houyi(0)
    const { vo } = fighter
    vo.weapon = { heroId: 1001, lv: 1, starLv: 0, realmLv: 0 }
    vo.changeWeapon(5)
    expect([registered(fighter), vo.heldEffects.length]).toEqual([[74013, 74012, 74011], 3])
    // Going down from 5 to 1 must take back both the passives and the held effects that the higher
    // star brought.
    vo.changeWeapon(1)
    expect([registered(fighter), vo.heldEffects.length]).toEqual([[74011], 1])
  })
})
