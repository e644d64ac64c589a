/*
 * Puts effects on lone heroes and monsters, outside a whole battle, and checks what becomes of
 * their health, attributes, states, records and messages. The row helpers make effects and skills
 * and give back ids, which `addBuff` or `hold` then puts on a bearer. `steps` moves a fighter's
 * effects on by a tenth of a second per step, while `client.step` takes seconds and lets looks and
 * places catch up. Where a test doesn't say otherwise, a hero has 10,000 health and 1000 attack,
 * and shares are written in ten-thousandths, so that 5000 is a half.
 */
import { describe, expect, test, vi } from 'vitest'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { EffectType as E, LifeCycle, SkillType, TargetGroup } from '#scene/kinds.ts'
import { PassiveKind } from '#scene/passives/kinds.ts'
import type { RoleVo } from '#scene/vos/RoleVo.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'
import type { Num } from '#types'
import { chance, damage, end, heard, hero, hit, hold, holds, lost, monster, passive, steps } from './arena.ts'
import { condition, effect, lasting, life, newId, rule, skill } from './rows.ts'

/**
 * Costs 10 health per tick, at intervals of 1000 ms. Its life of 3000 ms is worth three ticks, the
 * first of which comes on arrival.
 */
const poison = (columns = {}) =>
  effect(E.Damage, [1, DamageEnums.REAL, 'atk', 0, 1000, 10], { ...lasting(3000), ...columns })

describe('life cycles', () => {
  // A tick needs more than a full interval: after ten steps only the arrival has cost health, and
  // the eleventh brings the second tick. The third comes eleven steps later, at step 22, and takes
  // the effect along although 3000 ms haven't passed.
  test('damage over time acts at once and at each interval, and ends with its last tick', () => {
    const [target, id] = [monster(), poison()]
    target.addBuff(id, hero())
    const seen = [10, 1, 10, 1].map(count => {
      steps(target, count)
      return [lost(target), holds(target, id)]
    })
    expect(seen).toEqual([
      [10, true],
      [20, true],
      [20, true],
      [30, false],
    ])
  })

  // By default a renewal moves the next tick to eleven steps after itself. With two layers the
  // first renewal adds a stack and costs 10 at once, while the second finds the stacks full and
  // costs nothing. The later tick still costs 10, not 20.
  test.each([
    ['starts over without acting', {}, 10, 20],
    ['keeps its running interval', { StackResetTimer: 1 }, 10, 20],
    ['acts again for each new stack', { StackingLayers: 2 }, 20, 30],
  ])('applied again, an effect %s', (_, columns, atOnce, afterInterval) => {
    const [source, target, id] = [hero(), monster(), poison(columns)]
    target.addBuff(id, source)
    steps(target, 5)
    for (const _ of [1, 2]) target.addBuff(id, source)
    // Stops one step before the next tick. A kept interval already has five steps behind it and
    // needs five more, while a restarted one needs the whole ten.
    steps(target, 'StackResetTimer' in columns ? 5 : 10)
    expect(lost(target)).toBe(atOnce)
    steps(target, 1)
    expect(lost(target)).toBe(afterInterval)
  })

  // The hit on the ward costs nothing and uses up none of the two lives. The three later hits make
  // 300, and the first two of them bring 7 more each: 314.
  test('damage for each hit taken counts applied hits only, and does not answer itself', () => {
    const [attacker, target] = [hero(), monster()]
    const id = damage(7, life(LifeCycle.PerHitTaken, 2))
    target.addBuff(id, attacker)
    const ward = hold(target, E.Invulnerable, [0])
    hit(attacker, target, 100)
    end(target, ward)
    for (const _ of [1, 2, 3]) hit(attacker, target, 100)
    expect([lost(target), holds(target, id)]).toEqual([314, false])
  })

  // The ids keep the order of `lives`, so `slice(n)` means that exactly the first n are gone. The
  // end of skill 76 must leave the effect bound to skill 77, and death must leave the last one,
  // which has only a time to run.
  test('effects end with their casts, their skill, or the death of a bearer who counts heals', () => {
    const bearer = hero()
    const lives = [
      life(LifeCycle.PerOwnCast, 1),
      life(LifeCycle.UntilSkillEnds, 77),
      life(LifeCycle.PerHealReceived, 3),
      lasting(),
    ]
    const ids = lives.map(columns => hold(bearer, E.Marker, [], columns))
    const left = () => ids.filter(id => holds(bearer, id))
    bearer.vo.exeSkillRound(1, bearer.vo.roleId, 0, 0)
    bearer.vo.skillLife(76)
    expect(left()).toEqual(ids.slice(1))
    bearer.vo.skillLife(77)
    bearer.vo.curHp = 0
    expect(left()).toEqual(ids.slice(3))
  })

  // The marker is there only to be removed. That removal lifts the disarming, since no held effect
  // backs it, but the count of category 5 stays at 1.
  test('an instant effect counts for good, and stays marked until the next removal', () => {
    const bearer = hero()
    const other = hold(bearer, E.Marker)
    bearer.addBuff(effect(E.Disarm, [], { effectType1: 5 }), bearer)
    expect(bearer.vo.effect106()).toBe(false)
    end(bearer, other)
    expect([bearer.vo.effect106(), bearer.vo.getEffectType1Count(5)]).toEqual([true, 1])
  })
})

describe('attributes', () => {
  // The share is taken from the source's 1000 attack, not from the bearer's 100: 20% of it and 50
  // flat make 250 a stack. So 100 becomes 350, then 600, where the third application finds the
  // stacks full. The end takes both stacks off together.
  test("stacks of a share of the source's attribute and a flat part", () => {
    const [source, bearer] = [hero(), hero({ atk: 100 })]
    const id = effect(E.Attribute, [1, 'atk', 'atk', 2000, 50], { ...lasting(), StackingLayers: 2 })
    const seen = [1, 2, 3].map(() => {
      bearer.addBuff(id, source)
      return bearer.vo.atk
    })
    end(bearer, id)
    expect([...seen, bearer.vo.atk]).toEqual([350, 600, 600, 100])
  })

  // Only full steps count: 5500 of 10,000 lost are five whole tenths, each worth 5% attack, so
  // 1000 becomes 1250. Further loss changes nothing, as the share isn't worked out again.
  test('by lost health, as it was when the effect came', () => {
    const bearer = hero()
    bearer.vo.curHp = 4500
    hold(bearer, E.AttributeByLostHealth, [1000, 'atk', 500, 0])
    expect(bearer.vo.atk).toBe(1250)
    bearer.vo.curHp = 100
    expect(bearer.vo.atk).toBe(1250)
  })

  // 3000 of 10,000 is 30%, which makes 4500 of 15,000. On the way back 1 point would shrink to two
  // thirds of a point, and has to stay 1 so that the bearer lives.
  test('a change of the maximum keeps the share of health, and never kills by rounding', () => {
    const bearer = hero()
    bearer.vo.curHp = 3000
    const id = hold(bearer, E.Attribute, [2, 'hp', 'hp', 5000])
    expect(bearer.vo.curHp).toBe(4500)
    bearer.vo.curHp = 1
    end(bearer, id)
    expect([bearer.vo.curHp, bearer.vo.hp]).toEqual([1, 10_000])
  })
})

test.each<[keyof RoleVo, number, Num[], unknown]>([
  ['isVertigo', E.Stun, [], true],
  ['isVertigo', E.Banish, [], true],
  ['isVertigo1', E.Shock, [10_000, 0, 0], true],
  ['stopmove', E.Root, [], 1],
  ['silent', E.Silence, [], true],
  ['prohibitenergy', E.NoEnergy, [], true],
  ['penetrate', E.StopPiercing, [], false],
  ['atkRange', E.SetRange, [400], 400],
  ['addRange', E.AddRange, [40], 40],
  ['changeHigh', E.BodySize, [30, 60], [30, 60]],
  ['changeSkill', E.ReplaceSkill, [5, 6], { 5: 6 }],
  ['creattime', E.CardSpeed, [2000], 2000],
  ['actscale', E.ActionSpeed, [-3000], -3000],
  ['energypro', E.EnergyRate, [5000], 1.5],
])('%s follows effect type %i, whatever other effects end meanwhile', (field, type, values, expected) => {
  const bearer = monster()
  // A copy, because some of these fields hold arrays or objects, and one changed in place would
  // otherwise be compared with itself.
  const before = structuredClone(bearer.vo[field])
  const id = hold(bearer, type, values)
  expect(bearer.vo[field]).toEqual(expected)
  // Another effect's end must not wipe the field while its own effect is still held.
  end(bearer, hold(bearer, E.Marker))
  expect(bearer.vo[field]).toEqual(expected)
  end(bearer, id)
  expect(bearer.vo[field]).toEqual(before)
})

describe('effects on effects', () => {
  // Fixed ids, because the table below names them before the effects are made.
  const A = 7_100_001
  const B = 7_100_002
  const C = 7_100_003

  // B has `Expel: 0`, which protects it from the random cleanse only. A cleanse by category or by
  // id takes it all the same.
  test.each<[string, number, Num[], number[]]>([
    ['a cleanse of a category, even of what a random one must leave', E.Cleanse, [4, 0], [C]],
    ['a cleanse of one effect', E.Cleanse, [0, B], [A, C]],
    ['a random cleanse', E.RandomCleanse, [4, 5], [B, C]],
    ['a removal', E.Remove, [A, C, 5], [B]],
    ['the loss of the last stack', E.ChangeStacks, [A, -1], [B, C]],
  ])('%s', (_, type, values, left) => {
    const bearer = hero()
    hold(bearer, E.Marker, [], { id: A, effectType1: 4 })
    hold(bearer, E.Marker, [], { id: B, effectType1: 4, Expel: 0 })
    hold(bearer, E.Marker, [], { id: C, effectType1: 3 })
    bearer.addBuff(effect(type, values), bearer)
    expect(bearer.vo.heldEffects.map(({ base }) => base.id)).toEqual(left)
  })

  test('stacks are capped, and time is given back', () => {
    const bearer = hero()
    const id = hold(bearer, E.Marker, [], { StackingLayers: 3 })
    // Taken once and read to the end, so the changes have to reach this very record. It counts
    // `passtime` in seconds, while the rows give milliseconds: 2 s less 500 ms leaves 1.5. One
    // stack and nine more stop at the cap of 3.
    const record = bearer.vo.buffs[id]
    steps(bearer, 20)
    bearer.addBuff(effect(E.ChangeStacks, [id, 9]), bearer)
    bearer.addBuff(effect(E.Rewind, [2, E.Marker, 500]), bearer)
    expect([record?.superpositionNum, record?.passtime]).toEqual([3, expect.closeTo(1.5)])
    bearer.addBuff(effect(E.RestartIntervals, [id]), bearer)
    expect(record?.passtime).toBe(0)
  })

  // Mode 1 compares the category, mode 2 the id and mode 3 the effect type. The 999 fits nothing,
  // so one fitting value in the list is enough. The root fits none of them and must still get
  // through.
  test.each([
    [1, 5],
    [2, A],
    [3, E.Stun],
  ])('immunity in mode %i', (mode, value) => {
    const bearer = hero()
    hold(bearer, E.EffectImmunity, [mode, 999, value])
    hold(bearer, E.Stun, [], { id: A, effectType1: 5 })
    expect([bearer.vo.isVertigo, holds(bearer, hold(bearer, E.Root))]).toEqual([false, true])
  })

  test('a bundle takes its effects along when it ends', () => {
    const bearer = hero()
    const bundle = hold(bearer, E.Bundle, [effect(E.Stun, [], lasting()), effect(E.Root, [], lasting())])
    // The bundle is held as well, beside the two effects it brought.
    expect(bearer.vo.heldEffects).toHaveLength(3)
    end(bearer, bundle)
    expect(bearer.vo.heldEffects).toEqual([])
  })

  // Weights 1 and 3 make 4, so the first entry owns draws below a quarter: 0.249 gives 0.996,
  // still under 1, while 0.25 gives exactly 1 and falls to the second.
  test.each([
    [0.249, 1],
    [0.25, 20],
  ])('a weighted pick at %f', (drawn, expected) => {
    // The fixed draw would serve for critical hits too, so a chance below zero keeps them out of
    // the damage.
    const [source, bearer] = [hero({ crit: -1 }), monster()]
    chance(drawn)
    bearer.addBuff(
      effect(E.WeightedPick, [], {
        effectType2Par: [
          [damage(1), 1],
          [damage(20), 3],
        ],
      }),
      source,
    )
    expect(lost(bearer)).toBe(expected)
  })

  // The first weak hit is replaced and costs 20, the second costs its own 1, and both bring 300
  // along: 621. Replacement and cast effect are then used up, which leaves the shield and the
  // effect on hits.
  test('an effect is replaced for so many uses; hits and casts bring effects along', () => {
    const [source, target] = [hero(), monster()]
    const weak = damage(1)
    const shield = effect(E.Shield, [1, 'hp', 1], lasting())
    hold(source, E.ReplaceEffect, [weak, damage(20)], life(LifeCycle.PerUse, 1))
    hold(source, E.EffectOnHit, [10_000, damage(300)])
    hold(source, E.EffectOnCast, [1, SkillType.Card, shield], life(LifeCycle.SingleUse))
    SkillModel.exeSkill(skill([{ effects: [weak, weak] }]), source)
    expect([lost(target), holds(source, shield), source.vo.heldEffects.length]).toEqual([621, true, 2])
  })

  test('lent passives go with the effect', () => {
    const [bearer, enemy] = [hero(), monster()]
    const lent = skill([{ when: condition(PassiveKind.HitsTaken, 1), effects: [damage(5)] }])
    const loan = hold(bearer, E.LendPassives, [lent.skillID])
    hit(enemy, bearer, 1)
    end(bearer, loan)
    hit(enemy, bearer, 1)
    expect(lost(enemy)).toBe(5)
  })
})

describe('the end of an effect', () => {
  // The shield holds 1000: 9% of 10,000 health and 100 flat. After a hit of 400, half of the
  // remaining 600 comes back, so the 1200 lost before become 900. A hit of 1100 breaks it, lets
  // 100 through and returns nothing: 1300.
  test.each([
    [400, 900],
    [1100, 1100],
  ])('a returning shield that took %i', (taken, expected) => {
    const bearer = hero()
    bearer.vo.curHp = 8800
    hold(bearer, E.ReturningShield, [2, 'hp', 900, 100, 5000], lasting(500))
    hit(monster(), bearer, taken)
    steps(bearer, 5)
    expect(lost(bearer)).toBe(expected + (taken > 1000 ? 200 : 0))
  })

  // Mode 1 kills when its time is up, unlike mode 0, which serves as a plain ward above.
  test('a last stand ends in death', () => {
    const bearer = hero()
    hold(bearer, E.Invulnerable, [1], lasting(500))
    steps(bearer, 5)
    expect([bearer.isDie, bearer.state]).toEqual([true, bearer.dieState])
  })

  // A monster faces left through a negative `scaleX`, so resizing may change only the amount and
  // must keep the sign.
  test('size and tint come back, and the facing stays', () => {
    const bearer = monster()
    const ids = [hold(bearer, E.Resize, [15_000]), hold(bearer, E.Tint, ['ff0000'])]
    const looks = () => {
      client.step(0.3)
      return [bearer.scaleX, bearer.scaleY, bearer.skt.node.color.toLowerCase()]
    }
    expect(looks()).toEqual([-1.5, 1.5, '#ff0000'])
    for (const id of ids) end(bearer, id)
    expect(looks()).toEqual([-1, 1, '#ffffff'])
  })

  test('the charge bar runs out by the clock, or goes with its bearer', () => {
    const boss = monster()
    hold(boss, E.ChargeBar, [20], lasting(2000))
    // Kept because the bearer lets go of the node, and its `valid` has to be asked afterwards.
    const bar = boss.vo.xuliNode
    steps(boss, 5)
    expect([bar?.y, boss.vo.xuliSp?.fill]).toEqual([170, expect.closeTo(0.75)])
    steps(boss, 15)
    expect(bar?.valid).toBe(false)
    hold(boss, E.ChargeBar, [20], lasting(2000))
    boss.vo.curHp = 0
    expect(boss.vo.xuliNode).toBeUndefined()
  })
})

describe('effects that set each other off', () => {
  // The passive answers while the first root is still arriving. Its own root is of category 5 too,
  // and the cooldown keeps it from answering that as well. Movement and category count must both
  // return to 0 when the one record ends.
  test('a passive that applies the arriving effect makes a stack, not a second record', () => {
    const bearer = hero()
    const root = effect(E.Root, [], { ...lasting(), effectType1: 5, StackingLayers: 5 })
    const when = condition(PassiveKind.CategoryReceived, 5)
    bearer.vo.addPassive(skill([{ when, at: rule(TargetGroup.Self), effects: [root], cooldown: 1000 }]))
    bearer.addBuff(root, monster())
    expect(bearer.vo.heldEffects.map(held => held.superpositionNum)).toEqual([2])
    end(bearer, root)
    expect([bearer.vo.stopmove, bearer.vo.getEffectType1Count(5)]).toEqual([0, 0])
  })

  // The first tick sets off the cleanse that removes it, and three markers arrive before that hit
  // is done. It must still rebound its full 10 to the source, show one number for either side, and
  // report its end once. The 40 steps prove that no tick follows.
  test('damage that is cleansed by its own hit finishes as itself, and ends once', () => {
    const [source, bearer, numbers] = [hero(), monster({ reboundValuePer: 10_000 }), heard('HURTNUM')]
    const id = poison({ effectType1: 4 })
    const ended = passive(bearer, PassiveKind.EffectEnded, [id])
    const effects = [effect(E.Cleanse, [4]), ...[1, 2, 3].map(() => effect(E.Marker, [], lasting()))]
    bearer.vo.addPassive(skill([{ when: condition(PassiveKind.HitsTaken, 1), at: rule(TargetGroup.Self), effects }]))
    bearer.addBuff(id, source)
    steps(bearer, 40)
    expect([lost(source), lost(bearer), ended(), numbers.length]).toEqual([10, 10, 1, 2])
  })

  // The bundle holds itself twice, so unchecked nesting would double at each level. The root
  // afterwards shows that the cut-off doesn't block later effects.
  test('a circle in the tables is cut off with one warning', () => {
    const bearer = hero()
    const id = newId()
    bearer.addBuff(effect(E.Bundle, [id, id], { id }), bearer)
    expect(game.takeWarnings()).toEqual([expect.stringContaining(`${id}`)])
    expect(holds(bearer, hold(bearer, E.Root))).toBe(true)
  })
})

describe('movement', () => {
  test.each<[string, number, Num[], number]>([
    ['a pull', E.Pull, [200], 100],
    ['a set distance', E.SetDistance, [250, 200], 250],
    ['a grab', E.Grab, ['80|120', 500], 80],
  ])('%s', (_, type, values, x) => {
    const target = monster({}, { x: 600 })
    target.addBuff(effect(type, values), hero())
    client.step(0.3)
    expect(target.x).toBe(x)
  })

  // Backwards is to the left for a hero and to the right for a monster. A resistance of 2000
  // leaves 80% of both values, 240 and 8, and one above 10,000 stops at 0 instead of turning the
  // push round.
  test('a knock-back goes backwards, less with resistance, and never the other way', () => {
    const fighters = [hero({ knockbackResistance: 2000 }), monster(), monster({ knockbackResistance: 15_000 })]
    const pushes = fighters.map(fighter => {
      const pushed = vi.spyOn(fighter, 'hurtFly')
      fighter.addBuff(effect(E.KnockBack, [300, 10]), fighter)
      return pushed.mock.calls[0]
    })
    expect(pushes).toEqual([
      [-240, 8],
      [300, 10],
      [0, 0],
    ])
  })
})

describe('what effects ask of the battle scene', () => {
  // Level 0 stands for the bearer's own level, here 9. Beside the bearer, the offset is added to
  // his place: 50 and 100 make 150. Only `SummonBeside` sets a camp.
  test('summons join the enemies, unless they are called beside their bearer', () => {
    const [bearer, requests] = [hero({}, { x: 50, lv: 9 }), heard('CREATEENEMYBYID')]
    const beside = [2001, 1, 3, 5000, '100|20', 'ruchang', 0]
    bearer.addBuff(effect(E.Summon, [2001, 2, 0]), bearer)
    for (const type of [E.SummonBeside, E.SummonEnemyBeside]) bearer.addBuff(effect(type, beside), bearer)
    const far = { id: 2001, lv: 9, lifetime: 0 }
    const near = { id: 2001, lv: 3, lifetime: 5000, test: false, offset: [150, 20], startani: 'ruchang', hpbar: true }
    expect(requests.flat()).toEqual([far, far, { ...near, camp: 1 }, near])
  })

  // Silence is told twice, when it comes and when it goes. The clear type is the third argument of
  // its message and falls back to 1.
  test("a hero's cards are silenced and change their clear type while the effects last", () => {
    const [bearer, silences, types] = [hero(), heard('CANSKILLCHANGE'), heard('CHANGECLEARTYPE')]
    const id = hold(bearer, E.ClearType, [3])
    expect(bearer.vo.clearType()).toBe(3)
    end(bearer, id)
    end(bearer, hold(bearer, E.Silence))
    expect([silences.length, types.map(([, , type]) => type), bearer.vo.clearType()]).toEqual([2, [3, 1], 1])
  })

  // Scope 0 reaches the whole team, 1 only the bearer and 2 only the others.
  test.each([
    [0, [1, 1]],
    [1, [1, 0]],
    [2, [0, 1]],
  ])('a pretended clear with scope %i', (scope, expected) => {
    const team = [hero(), hero()] as const
    const told = team.map(one => passive(one, PassiveKind.TeamTriples, [1]))
    // Gives the pretended clear a predecessor, so that 5 moves to `previd` when the bearer becomes
    // the current one.
    SkillModel.shiftClear(1, 5, 2)
    team[0].addBuff(effect(E.ClearNotice, [3, scope]), team[0])
    expect(told.map(count => count())).toEqual(expected)
    expect([SkillModel.previd, SkillModel.curid, SkillModel.ecurid]).toEqual([5, team[0].vo.roleId, 0])
    // `SkillModel` is shared between tests, so the clears have to be forgotten here. The next
    // shift proves it by finding no predecessor.
    SkillModel.reset()
    expect(SkillModel.shiftClear(1, 6, 1)).toEqual({ pid: 0, pnum: 0 })
  })
})
