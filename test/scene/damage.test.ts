/*
 * Pins down the numbers of a fight, from the bare damage formula through held effects and shared,
 * shielded or reflected hits to death and healing. Fighters come from the arena, with 10000 health
 * and 1000 attack unless a test changes them. Damage effects run through the formula, while hit
 * hands over a finished amount and skips it. Shares are in ten-thousandths, so 1500 means 15
 * percent, and each draw gives 0.5 unless chance sets another, which makes the outcomes exact.
 */
import { describe, expect, onTestFinished, test } from 'vitest'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { EffectType as E, LifeCycle, SkillType } from '#scene/kinds.ts'
import { PassiveKind } from '#scene/passives/kinds.ts'
import type { Num } from '#types'
import {
  type Attributes,
  chance,
  damage,
  end,
  heard,
  hero,
  hit,
  hold,
  holds,
  lost,
  monster,
  passive,
  steps,
} from './arena.ts'
import { effect, lasting, life, skill } from './rows.ts'

const { PHYSICS, MAGIC, REAL, NOMAL, CRIT, DODGE } = DamageEnums

describe('the damage formula', () => {
  const armed = { physicsDefPen: 100, IgnoDef: 2000 }
  const armoured = { physicsDef: 500, damageReliefCoefficient: 1000 }

  test('defence, a critical hit, a block and the percentages, in this order', () => {
    const attacker = hero({ ...armed, crit: 10_000, critValuePer: 3000, damagePer: 1500 })
    // Resistance 5000 outweighs the critical bonus 3000, yet the factor stays at 1.25. The closing
    // 662 is what the block took, 946.97 - 284.09 with the fraction cut off, before the
    // percentages come in.
    const target = monster({ ...armoured, rescritValuePer: 5000, block: 9000, redPer: 500 })
    // defence (500 - 100) × 0.8 = 320 leaves 757.58; × 1.25 = 946.97; the block leaves 284.09; × 1.1 = 312.5
    expect(AttMgr.damageFormula(PHYSICS, 1000, attacker, target)).toEqual([
      CRIT,
      PHYSICS,
      -312,
      attacker,
      target,
      true,
      662,
    ])
  })

  // Each row gives kind, amount, the attributes of both sides and the signed result. Defence d
  // leaves 1000 / (1000 + d): magic meets 250 × 0.8 = 200, which leaves 833.33, cut to 833.
  // Penetration beyond the defence counts as no defence, not as a bonus.
  test.each<[string, number, number, Attributes, Attributes, number]>([
    ['physical defence', PHYSICS, 1000, armed, armoured, -757],
    ['magic meets the other defence', MAGIC, 1000, armed, { ...armoured, magicDef: 250 }, -833],
    ['more penetration than defence', PHYSICS, 1000, { physicsDefPen: 900 }, armoured, -1000],
    ['real damage knows no terms', REAL, 123.9, { damagePer: 5000 }, { ...armoured, dodge: 99_999 }, -123],
    ['reductions leave a tenth', PHYSICS, 100, {}, { redPer: 40_000 }, -10],
    ['a critical hit is sixfold at most', PHYSICS, 100, { crit: 10_000, critValuePer: 90_000 }, {}, -600],
    ['no point is lost to binary fractions', PHYSICS, 100, { damagePer: 1500 }, {}, -115],
    [
      'terms by kind, race and occupation',
      MAGIC,
      1000,
      { damagePer_Magic: 1000, damagePer_Physics: 7, damagePer_Racial5: 200, damagePer_Occup2: 30, damagePer_PVP: 900 },
      { redPer_Magic: 100, redPer_Racial1: 20, redPer_Racial5: 700, redPer_Occup4: 10 },
      -1110,
    ],
  ])('%s', (_, kind, amount, ofAttacker, ofTarget, value) => {
    // The attacker's terms are looked up by the target's race 5 and occupation 2, the target's by
    // the attacker's 1 and 4. That gives 1000 + 200 + 30 on one side and 100 + 20 + 10 on the
    // other, so 11 percent more. The remaining terms in that row must not count.
    const attacker = hero(ofAttacker, { row: { racialType: 1, occupation: 4 } })
    const target = monster(ofTarget, { row: { racialType: 5, occupation: 2 } })
    expect(AttMgr.damageFormula(kind, amount, attacker, target)[2]).toBe(value)
  })

  test('a hit lands once in four at least, and is blocked nine times in ten at most', () => {
    const attacker = hero({ hit: 3000 })
    const target = monster({ dodge: 9000, block: 12_000 })
    // Hit less dodge is negative and block is above 10000, so both limits apply: a draw of 0.25
    // still hits and one of 0.9 is still blocked, while a ten-thousandth more is not.
    const outcomes = [0.25, 0.2501, 0.9, 0.9001].map(drawn => {
      chance(drawn)
      return [AttMgr.hitOn(attacker, target), AttMgr.parry(attacker, target)]
    })
    expect(outcomes).toEqual([
      [true, true],
      [false, true],
      [false, true],
      [false, false],
    ])
    // The last draw, 0.9001, is still in force, so this attack misses.
    expect(AttMgr.damageFormula(MAGIC, 100, attacker, target)).toEqual([DODGE, MAGIC, 0, attacker, target])
  })

  test('the terms of duels count in fights against a line-up only', () => {
    const [attacker, target] = [hero({ damagePer_PVP: 3000 }), monster({ redPer_PVP: 1000 })]
    target.addBuff(damage(1000), attacker)
    SceneModel.isPvp = true
    // The flag is shared by all fights and has to be put back even when the test fails.
    onTestFinished(() => {
      SceneModel.isPvp = false
    })
    // The same blow again, now with 3000 - 1000 = 2000 for duels, makes 1200.
    target.addBuff(damage(1000), attacker)
    expect(lost(target)).toBe(1000 + 1200)
  })
})

describe('held effects on a hit of 1000 from a card skill', () => {
  type Held = [type: number, ...values: Num[]]
  const SKILL = 7_000_001
  const HIT = 7_000_002
  /** Both fighters hold two stacks of this effect, of category 4, and one other effect of that category. */
  const MARK = 7_000_003

  // The columns are what the attacker holds, what the target holds, and the loss. By stacks, the
  // three in category 4 are capped at 2, so 2 × 500 gives 1100; by effects, the two there give 2 ×
  // 700, so 1140. For distance, the 300 between the fighters hold two whole steps of 140, so 100 +
  // 2 × 400 gives 1090.
  test.each<[string, Held[], Held[], number]>([
    ['a bonus of the skill', [[E.SkillBonusByStacks, SKILL, 1000, 9000]], [], 1100],
    ['a bonus against a category', [[E.BonusAgainstEffect, 4, SKILL, 1, 4, 2000]], [], 1200],
    ['none against an effect that is not held', [[E.BonusAgainstEffect, 0, 0, 2, 5, 2000]], [], 1000],
    ['stacks on the target, capped', [], [[E.DamageTakenByStacks, HIT, 1, 4, 2, 500]], 1100],
    ['effects on the target', [], [[E.DamageTakenByEffects, HIT, 4, 9, 700]], 1140],
    [
      'a healthy target',
      [
        [E.BonusByHealth, 1, 9000, 2, 3000],
        [E.BonusByHealth, 2, 9000, 2, 77],
      ],
      [],
      1300,
    ],
    ['the same for each own effect', [[E.BonusByHealthAndEffects, 1, 9000, 2, 300, 4, 5]], [], 1060],
    ['a target without an effect', [[E.BonusWithoutEffect, 1, 2, 2, 5, 2500]], [], 1250],
    ['not one with it', [[E.BonusWithoutEffect, 1, 2, 2, MARK, 2500]], [], 1000],
    ['distance, in whole steps', [[E.BonusByDistance, 3, SKILL, 100, 140, 400]], [], 1090],
    ['less from hits that are not critical', [], [[E.DamageTakenByCrit, 5000, -2000]], 800],
    [
      'vulnerable to card skills only',
      [],
      [
        [E.Vulnerability, 1, 2, 1500],
        [E.Vulnerability, 1, 1, 900],
      ],
      1150,
    ],
    ['an extra hit', [[E.ExtraHit, 0, REAL, 2500]], [], 1250],
    ['a follow-up', [[E.FollowUpDamage, 2, REAL, 'atk', 500, 0, 7]], [], 1107],
    ['a sure crit of the stronger', [[E.CritWhenStronger, 'atk']], [], 1250],
    ['none of the weaker', [[E.CritWhenStronger, 'atk', 'hp']], [], 1000],
    ['a sure crit against a category', [[E.CritAgainstEffect, SKILL, 4]], [], 1250],
    ['denied by the stronger', [[E.CritAgainstEffect, SKILL, 4]], [[E.NoCritWhenStronger, 'hp']], 1000],
    [
      'weaknesses add up to a crit',
      [],
      [
        [E.CritWeakness, 2500],
        [E.CritWeakness, 2500],
      ],
      1250,
    ],
    ['a dodge', [], [[E.Attribute, 1, 'dodge', 'dodge', 0, 9000]], 0],
    ['no dodge', [[E.SureHit, 4, SKILL]], [[E.Attribute, 1, 'dodge', 'dodge', 0, 9000]], 1000],
    [
      'half of the defence ignored',
      [[E.IgnoreDefence, 2, 0, 5000, 5000, 0]],
      [[E.Attribute, 1, 'physicsDef', 'hp', 0, 500]],
      800,
    ],
    ['immunity to another kind', [], [[E.DamageImmunity, MAGIC, 10_000, 0]], 1000],
    ['invulnerable', [], [[E.Invulnerable, 0]], 0],
    [
      // 1000 × 1.111 = 1111; × 1.0333 = 1147.99, down to -1148; × 0.8 = 918.4; 275 immune; 643.4 × 1.15 = 739.91
      'all steps, each with its rounding',
      [
        [E.SkillBonusByStacks, SKILL, 1110],
        [E.BonusByHealth, 1, 0, 2, 333],
      ],
      [
        [E.DamageTakenByCrit, 0, -2000],
        [E.DamageImmunity, 4, 3000, 0],
        [E.Vulnerability, 2, 1, 1500],
      ],
      740,
    ],
  ])('%s', (_, ofAttacker, ofTarget, expected) => {
    // The attacker leads in attack and the target in health, which the comparisons between
    // stronger and weaker rest on. The hit itself is a flat 1000, so the higher attack shows just
    // where an effect refers to it, as in the follow-up: 5 percent of 2000, plus 7.
    const attacker = hero({ atk: 2000 })
    const target = monster({ hp: 20_000, damageReliefCoefficient: 1000 })
    effect(E.Marker, [], { ...lasting(), id: MARK, effectType1: 4, StackingLayers: 3 })
    for (const [fighter, held] of [
      [attacker, ofAttacker],
      [target, ofTarget],
    ] as const) {
      // Adding the marker twice makes one effect with two stacks; the marker after it is a second
      // effect of the same category.
      for (const id of [MARK, MARK]) fighter.addBuff(id, fighter)
      hold(fighter, E.Marker, [], { effectType1: 4 })
      for (const [type, ...values] of held) hold(fighter, type, values)
    }
    // Skill and hit carry fixed ids because several of the effects apply to just one of these.
    SkillModel.exeSkill(skill([{ effects: [damage(1000, { id: HIT })] }], { skillID: SKILL }), attacker)
    expect(lost(target)).toBe(expected)
  })
})

describe('effect damage', () => {
  // 2000 × 1.5 + 200 makes 3200. In the second row the limit is 100 percent of the highest attack
  // on the side, which is 2500.
  test.each<[string, Num[], number]>([
    ['share of the attack and a flat part', [1, REAL, 'atk', 15_000, 0, 200, 0], 3200],
    ['capped by the highest attack of the side', [1, REAL, 'atk', 15_000, 0, 200, 10_000], 2500],
    ['by the mean of the defences', [1, REAL, 'Def', 10_000], 150],
    ["by the bearer's attribute", [2, REAL, 'hp', 500], 500],
  ])('%s', (_, values, expected) => {
    const [attacker, target] = [hero({ atk: 2000, physicsDef: 100, magicDef: 200 }), monster()]
    hero({ atk: 2500 })
    // The strongest ally is dead and must not raise the limit: with his 9000 the hit would stay at
    // 3200.
    hero({ atk: 9000 }).die()
    target.addBuff(effect(E.Damage, values), attacker)
    expect(lost(target)).toBe(expected)
  })

  test('split damage is divided among the hostile hits, and whole where there are none', () => {
    const [caster, ...enemies] = [hero(), monster(), monster(), monster()]
    const split = effect(E.SplitDamage, [1, REAL, 'atk', 10_000])
    SkillModel.exeSkill(skill([{ effects: [split] }]), caster)
    // Without hostile hits to divide by, the caster takes the whole 1000. The three enemies get
    // 333.33 each, rounded up to 334.
    caster.addBuff(split, caster, undefined, 0)
    expect([...enemies, caster].map(lost)).toEqual([334, 334, 334, 1000])
  })

  // The losses are those of the ward, the protector and a third hero. A named hero takes the share
  // instead of the one who gave the effect; if he isn't there, the ward is still spared his 300
  // and nobody takes them.
  test.each<[string, (named: number) => Num[], number[]]>([
    ['a share', () => [3000], [700, 300, 0]],
    ['all of it', () => [10_000], [0, 1000, 0]],
    ['for a named hero', named => [3000, named], [700, 0, 300]],
    ['for one who is not there', () => [3000, 5], [700, 0, 0]],
  ])('a protector takes %s', (_, values, expected) => {
    const team = [hero(), hero(), hero()] as const
    // The source of the effect is the protector, its bearer the one protected.
    team[0].addBuff(effect(E.ShareDamage, values(team[2].vo.roleId), lasting()), team[1])
    team[0].addBuff(damage(1000), monster())
    expect(team.map(lost)).toEqual(expected)
  })

  test('a blocker for one use keeps one hit from being shared', () => {
    const [ward, protector, enemy] = [hero(), hero(), monster()]
    ward.addBuff(effect(E.ShareDamage, [10_000], lasting()), protector)
    hold(ward, E.BlockSharing, [0], life(LifeCycle.SingleUse))
    // The first hit uses the blocker up and stays with the ward in full; the 7 then goes to the
    // protector.
    for (const amount of [100, 7]) ward.addBuff(damage(amount), enemy)
    expect([ward, protector].map(lost)).toEqual([100, 7])
  })

  test('life steal is twice the attack at most, and takes no notice of vulnerability or shields', () => {
    const [attacker, target] = [hero({ vampireValuePer: 20_000 }), monster({ hp: 99_999 })]
    hold(target, E.Vulnerability, [1, 2, 10_000])
    hold(target, E.Shield, [2, 'hp', 100])
    attacker.vo.curHp = 1
    for (const amount of [300, 5000]) target.addBuff(damage(amount), attacker, skill([]))
    // Twice 300 is 600, though vulnerability doubles the blow and the shield swallows part of it.
    // Twice 5000 would be 10000 and is held to 2000, double the attack of 1000.
    expect(attacker.vo.curHp).toBe(1 + 600 + 2000)
  })

  test('thorns and extra hits answer the first tick of damage over time only, a drain all ticks', () => {
    const [attacker, target] = [hero(), monster({ reboundValuePer: 1500 })]
    hold(attacker, E.ExtraHit, [2, REAL, 1000])
    hold(attacker, E.Drain, [2, 100])
    attacker.vo.curHp = 9000
    target.addBuff(effect(E.Damage, [1, PHYSICS, 'atk', 0, 500, 1234], lasting(1000)), attacker, skill([]))
    steps(target, 5)
    // Two ticks of 1234 have landed. Thorns take 185.1, rounded up to 186, and the extra hit
    // 123.4, rounded up to 124, each once; the drain gives back 12 at both ticks. The 1000 was
    // missing from the start.
    expect([attacker, target].map(lost)).toEqual([1000 + 186 - 2 * 12, 2 * 1234 + 124])
  })

  test('immunities add up to the whole hit, and are used up', () => {
    const [attacker, target, numbers] = [hero(), monster(), heard('HURTNUM')]
    const once = hold(target, E.DamageImmunity, [4, 6000, 1], life(LifeCycle.PerUse, 9))
    hold(target, E.DamageImmunity, [PHYSICS, 6000, 0])
    // Together the immunities reach 120 percent, and the first hit shows 0 under another kind.
    // That uses up the one counted per use, so the second hit is cut by 60 percent to 400.
    for (const _ of [1, 2]) target.addBuff(damage(1000), attacker)
    expect(numbers.map(([[kind, , value]]) => [kind, value])).toEqual([
      [1001, 0],
      [NOMAL, -400],
    ])
    expect(holds(target, once)).toBe(false)
  })
})

describe('taking a hit', () => {
  test('shields break in the order of their ids, and the number shows the whole hit', () => {
    const [attacker, target, numbers] = [hero(), monster(), heard('HURTNUM')]
    const [first, second] = [300, 500].map(share => effect(E.Shield, [2, 'hp', share], lasting()))
    // They are added in reverse, so that the order of adding can't pass for the order of ids. The
    // first shield gives its 300, the second the other 300 of its 500.
    for (const id of [second, first]) target.addBuff(id!, target)
    hit(attacker, target, 600)
    expect(target.vo.heldEffects.map(({ base, shield }) => [base.id, shield])).toEqual([[second, 200]])
    expect([lost(target), numbers[0]?.[0][2]]).toEqual([0, -600])
  })

  // Both fighters hold the effect, so an answer to the reflection would show up as more than 1234
  // on the target. 15 percent of 1234 is 185.1, rounded up to 186. The treasure's hit sends
  // nothing back and grows by that share to 1419.1, rounded up to 1420; the last hit ends in the
  // shield and sends nothing back either.
  test("a reflection is not reflected again, rests behind a shield, and makes a treasure's hit worse", () => {
    const [attacker, target] = [hero(), monster()]
    for (const fighter of [attacker, target]) hold(fighter, E.Reflect, [1500, 4])
    hit(attacker, target, 1234)
    expect([attacker, target].map(lost)).toEqual([186, 1234])
    hit(attacker, target, 1234, skill([], { skillType: SkillType.Treasure }))
    hold(target, E.Shield, [2, 'hp', 5000])
    hit(attacker, target, 1234)
    expect([attacker, target].map(lost)).toEqual([186, 1234 + 1420])
  })

  // The target starts 1000 short. At 2500 the hit heals 25 and still takes 975, with one number
  // shown; at 10000 it heals 100, takes nothing and shows no number.
  test.each([
    [2500, 1000 - 25 + 975, 1],
    [10_000, 1000 - 100, 0],
  ])('conversion at %i', (ratio, expected, numbersShown) => {
    const [target, numbers] = [monster(), heard('HURTNUM')]
    target.vo.curHp = 9000
    hold(target, E.DamageToHealing, [4, ratio])
    hit(hero(), target, 1000)
    expect([lost(target), numbers.length]).toEqual([expected, numbersShown])
  })

  test('absorbed damage is shown as such, can be released, and ends with the skill', () => {
    const [boss, victim, numbers] = [monster(), hero(), heard('HURTNUM')]
    hold(boss, E.Absorb, [4])
    hit(victim, boss, 1001)
    // The leading 1001 is the kind of number, the same as for a hit met by full immunity, and only
    // by chance equals the amount of the hit.
    expect(numbers[0]?.[0].slice(0, 3)).toEqual([1001, PHYSICS, 0])
    const release = effect(E.ReleaseAbsorbed, [REAL, 5000])
    victim.addBuff(release, boss)
    boss.vo.absorbend()
    // Ending the absorption emptied the store: the first release dealt half of 1001, rounded up to
    // 501, this one deals nothing, and the 5 goes through again.
    victim.addBuff(release, boss)
    hit(victim, boss, 5)
    expect([victim, boss].map(lost)).toEqual([501, 5])
  })

  test('stored damage bursts when the effect ends', () => {
    const [attacker, target] = [hero(), monster()]
    const store = hold(target, E.StoreDamage, [REAL, 3333])
    for (const amount of [600, 400]) target.addBuff(damage(amount), attacker)
    end(target, store)
    // The hits land in full when they come; the end of the effect adds a third of their sum, 333.
    expect(lost(target)).toBe(1333)
  })

  test('a corpse is not killed again, and gets no second chance to rise', () => {
    const [attacker, target, deaths] = [hero(), monster(), heard('HURTDIE')]
    const kills = passive(attacker, PassiveKind.Kills, [1])
    hold(target, E.ReviveSelf, [5000, 3000])
    hit(attacker, target, 20_000)
    // At a draw of 0.5 the revival at 5000 just fails. A draw of 0 would let it succeed, so the
    // second hit shows that a corpse isn't asked again.
    chance(0)
    hit(attacker, target, 20_000)
    expect([target.vo.curHp, kills(), deaths.length]).toEqual([0, 1, 1])
  })

  // The draw of 0.5 has to lie below the chance, so 5001 saves and 5000 does not. Revival brings
  // back 30 percent of the health and, unlike the other two, doesn't fire the passive for an
  // avoided death.
  test.each<[string, number, Num[], number, number]>([
    ['avoided', E.AvoidDeath, [5001], 10_000, 1],
    ['not avoided at the very chance', E.AvoidDeath, [5000], 0, 0],
    ['cheated', E.CheatDeath, [5001], 10_000, 1],
    ['undone', E.ReviveSelf, [5001, 3000], 3000, 0],
  ])('death is %s', (_, type, values, health, rescues) => {
    const target = monster()
    const rescued = passive(target, PassiveKind.DeathAvoided)
    hold(target, type, values, life(LifeCycle.SingleUse))
    hit(hero(), target, 10_000)
    expect([target.vo.curHp, target.state === target.dieState, rescued()]).toEqual([health, health === 0, rescues])
  })

  test('a failed attempt to cheat death is used up, and the next one is tried', () => {
    const target = monster()
    for (const odds of [0, 10_000]) hold(target, E.CheatDeath, [odds], life(LifeCycle.SingleUse))
    // Setting the health below nothing is enough to set off the attempts, without a hit.
    target.vo.curHp = -50
    expect([target.vo.curHp, target.vo.heldEffects]).toEqual([10_000, []])
  })
})

describe('healing', () => {
  test('by the formula, with a bonus for effects, up to the maximum', () => {
    const [healer, target, heals] = [
      hero({ atk: 333, salvageEffect: 1000 }),
      hero({ recoveryEffect: 550 }),
      heard('TREATMENT'),
    ]
    const heal = effect(E.Heal, [1, 'atk', 15_000, 0, 20])
    // The bonus lasts for one use, so the second heal falls back to 599. By then 101.5 are
    // missing, and the payload gives 102 as effective.
    hold(target, E.HealingByEffects, [heal, 4, 3, 5000], { ...life(LifeCycle.PerUse, 1), effectType1: 4 })
    target.vo.curHp = 9000
    for (const _ of [1, 2]) target.addBuff(heal, healer)
    // 499.5 + 20 makes 519; × 1.155 makes 599; half as much again the first time
    expect(heals.map(([[amount, , , , effective]]) => [amount, effective])).toEqual([
      [898.5, 898.5],
      [599, 102],
    ])
    expect(lost(target)).toBe(0)
  })

  test.each([E.Invulnerable, E.Banish])('is refused under effect type %i', type => {
    const [target, heals] = [hero(), heard('TREATMENT')]
    target.vo.curHp = 1
    hold(target, type, [0])
    target.addBuff(effect(E.Heal, [1, 'atk', 10_000]), target)
    // The refusal comes before the event, so no healing number would show either.
    expect([target.vo.curHp, heals]).toEqual([1, []])
  })

  test('withheld healing comes back as damage', () => {
    const [target, enemy] = [hero(), monster()]
    const curse = effect(E.WithholdHeals, [2555, 1, REAL, 20_000], lasting())
    const heal = effect(E.Heal, [1, 'atk', 10_000])
    target.vo.curHp = 5000
    target.addBuff(curse, enemy)
    target.addBuff(heal, target)
    end(target, curse)
    target.addBuff(heal, target)
    // Of 1000 healed, 25.55 percent is held back, so 745 arrives. The end of the curse deals twice
    // the withheld 255.5, which is 511, and the last heal comes in whole.
    expect(target.vo.curHp).toBe(5000 + 745 - 511 + 1000)
  })

  // Two heals of 1000 bank 20 percent each, so 400 is paid out. Scope 1 gives it to both mates,
  // scope 2 to the captain alone; before the end neither has gained anything.
  test.each([
    [1, [600, 600]],
    [2, [600, 1000]],
  ])('banked healing with scope %i is paid out at the end', (scope, expected) => {
    const [banker, ...mates] = [hero(), hero(), hero()]
    for (const mate of mates) mate.vo.curHp = 9000
    mates[0].captain = true
    const bank = hold(banker, E.BankHeals, [2000, scope])
    for (const _ of [1, 2]) banker.addBuff(effect(E.Heal, [1, 'atk', 10_000]), banker)
    expect(mates.map(lost)).toEqual([1000, 1000])
    end(banker, bank)
    expect(mates.map(lost)).toEqual(expected)
  })

  // A quarter of the current 4000 is 1000, a quarter of the missing 6000 is 1500, and half of the
  // missing heals 3000. A health set too high stops at the maximum.
  test.each<[string, number, Num[], number]>([
    ['damage by current health', E.HealthShareDamage, [2, 1, REAL, 2500], 3000],
    ['damage by missing health', E.HealthShareDamage, [2, 2, REAL, 2500], 2500],
    ['healing by missing health', E.HealthShareHeal, [2, 2, 5000], 7000],
    ['health set beyond the maximum', E.SetHealth, [99_999], 10_000],
    ['health set to nothing', E.SetHealth, [0], 0],
  ])('from 4000 of 10000: %s', (_, type, values, expected) => {
    const target = monster()
    target.vo.curHp = 4000
    target.addBuff(effect(type, values), hero())
    expect(target.vo.curHp).toBe(expected)
  })
})
