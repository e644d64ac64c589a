/*
 * Builds the effects that help a fighter, from healing and shields to revival, bonuses and
 * summoned helpers. Each builder pairs a row of values, whose order depends on the effect's type,
 * with the words that describe it, so a change to one usually needs the other. Gains that are
 * simply held go through `held`, which adds the duration to both the text and the row. Percentages
 * become ten-thousandths by `share`, while energy and counts stay as they are.
 */
import { DamageEnums } from '#enums/DamageEnums.ts'
import { EffectType, LifeCycle, SkillType } from '#scene/kinds.ts'
import { BEARER, Category, during, effect, lasting, SOURCE, share, WHOLE_FIGHT, wrappedIn } from './effect.ts'

// Healing, protection, and what makes a fighter stronger. What is given no seconds lasts for the whole fight.

const ANY_DAMAGE = 4
const ANY_SKILL = 0

const healing = (who: number, attribute: string, of: string) => (percent: number) =>
  effect(
    Category.Healing,
    EffectType.Heal,
    [who, attribute, share(percent), 0, 0],
    whom => `为${whom}恢复${of}${percent}%的生命`,
  )

/**
 * Has the same row as `teamHeal`; just the wording differs.
 */
export const heal = healing(SOURCE, 'atk', '攻击力')
/** By the attack of the whole team, for treasures. */
export const teamHeal = healing(SOURCE, 'atk', '全队攻击力')
/** By the health of whoever is healed. */
export const recover = healing(BEARER, 'hp', '生命上限')

/**
 * `times` also serves as the seconds it is held: 5 gives a life of 5000 ms for five healings.
 * `wrappedIn` takes the full skeleton name, whereas `lasting` adds `buff_` itself.
 */
export const regenerate = (percent: number, times: number) =>
  effect(
    Category.Gain,
    EffectType.Heal,
    [SOURCE, 'atk', share(percent), 1000, 0],
    whom => `使${whom}获得{regen}，每次恢复攻击力${percent}%的生命，共${times}次`,
    lasting(times, 'regen'),
    wrappedIn('buff_regen'),
  )

export const SHIELD_SECONDS = 8
export const SHIELD_STACKS = 3

/**
 * Measured by the caster even when an ally gets the shield, unlike `recover`, which goes by the
 * one healed.
 */
const shielding = (attribute: string, of: string) => (percent: number) =>
  effect(
    Category.Gain,
    EffectType.Shield,
    [SOURCE, attribute, share(percent)],
    whom => `为${whom}加上${of}${percent}%的{shield}`,
    lasting(SHIELD_SECONDS, 'shield'),
    wrappedIn('shield'),
    { StackingLayers: SHIELD_STACKS },
  )

/**
 * The 自己 here is part of what `leaveOutSelf` looks for when it shortens a shield on oneself to 获得.
 */
export const shield = shielding('hp', '自己生命上限')
export const ward = shielding('atk', '攻击力')

export const cleanse = (count: number) =>
  effect(Category.Healing, EffectType.RandomCleanse, [Category.Loss, count], whom => `解除${whom}身上${count}个减益`)
/**
 * Stuns and other controls have a category of their own, so `cleanse`, which picks losses, leaves
 * them alone.
 */
export const free = effect(Category.Healing, EffectType.Cleanse, [Category.Control, 0], whom => `解除${whom}所受的控制`)

export const revive = (percent: number) =>
  effect(
    Category.Healing,
    EffectType.ReviveAllies,
    [1, share(percent)],
    () => `使一名倒下的英雄带着${percent}%的生命复活`,
  )

export const rebirth = (percent: number) =>
  effect(
    Category.Trait,
    EffectType.ReviveSelf,
    [share(100), share(percent)],
    whom => `使${whom}在第一次被击倒时带着${percent}%的生命复活`,
    { lifeCycleType: LifeCycle.SingleUse, Expel: 0 },
  )

/** A gain of a type that is simply held. */
const held = (type: EffectType, values: number[], icon: string, seconds: number, words: (whom: string) => string) =>
  effect(Category.Gain, type, values, whom => words(whom) + during(seconds), lasting(seconds, icon))

/**
 * Without seconds, `lasting` turns the gain into a trait with no icon, and `dispel`, which picks
 * gains, passes it over.
 */
export const haste = (percent: number, seconds = WHOLE_FIGHT) =>
  held(EffectType.ActionSpeed, [share(percent)], 'haste', seconds, whom => `使${whom}动作加快${percent}%`)

export const quickCards = (percent: number, seconds = WHOLE_FIGHT) =>
  held(EffectType.CardSpeed, [share(percent)], 'haste', seconds, () => `使技能卡的出牌速度提高${percent}%`)

/**
 * Passes the whole new size, not the change: 50 gives 15000, where `haste` would pass 5000.
 */
export const grow = (percent: number, seconds: number) =>
  held(EffectType.Resize, [share(100 + percent)], 'atk', seconds, whom => `使${whom}身形暴涨`)

export const steadfast = (seconds: number) =>
  held(EffectType.EffectImmunity, [1, Category.Control], 'guard', seconds, whom => `使${whom}免疫控制`)

/** The caster takes a share of the bearer's damage. */
export const protect = (percent: number, seconds: number) =>
  held(EffectType.ShareDamage, [share(percent)], 'guard', seconds, whom => `替${whom}承担${percent}%的伤害`)

export const blunt = (percent: number, seconds: number) =>
  held(
    EffectType.DamageImmunity,
    [ANY_DAMAGE, share(percent), 0],
    'guard',
    seconds,
    whom => `使${whom}免除${percent}%的伤害`,
  )

export const extraHit = (percent: number, seconds = WHOLE_FIGHT) =>
  held(
    EffectType.ExtraHit,
    [ANY_SKILL, DamageEnums.PHYSICS, share(percent)],
    'atk',
    seconds,
    whom => `使${whom}每次命中都追加该次伤害${percent}%的一击`,
  )

const BELOW = 2
/**
 * The row puts the threshold before the bonus, the reverse of the arguments: `execute(50, 30)`
 * gives 3000, then 5000.
 */
export const execute = (percent: number, below: number) =>
  held(
    EffectType.BonusByHealth,
    [BELOW, share(below), SkillType.Card, share(percent)],
    'atk',
    WHOLE_FIGHT,
    whom => `使${whom}的消除技能对生命低于${below}%的敌人多造成${percent}%的伤害`,
  )

const BY_CATEGORY = 1
/**
 * Looks for the category of losses, so a burn or a slow counts but a stun, being a control, does
 * not.
 */
export const preyOnWeakened = (percent: number) =>
  held(
    EffectType.BonusAgainstEffect,
    [ANY_SKILL, 0, BY_CATEGORY, Category.Loss, share(percent)],
    'atk',
    WHOLE_FIGHT,
    whom => `使${whom}对带有减益的敌人多造成${percent}%的伤害`,
  )

export const energy = (points: number) =>
  effect(Category.Healing, EffectType.HeroEnergy, [points], whom => `使${whom}获得${points}点能量`)

export const extraCard = effect(Category.Healing, EffectType.ExtraCards, [1], whom => `为${whom}补发一张技能卡`)

const OWN_LEVEL = 0
const WITH_HEALTH_BAR = 1
/**
 * The effect itself is instant, so the helpers' time goes into the values, in milliseconds,
 * instead of through `lasting`.
 */
export const summon = ({ id, name }: { id: number; name: string }, count: number, seconds: number) =>
  effect(
    Category.Healing,
    EffectType.SummonBeside,
    [id, count, OWN_LEVEL, seconds * 1000, '0|0', 'ruchang', WITH_HEALTH_BAR],
    () => `召来${count}名与自己同级的${name}助战${seconds}秒`,
  )

/**
 * The limit comes after the duration in the text, so `describeLine`, which looks for a duration at
 * the end, never trims it.
 */
export const clone = (percent: number, seconds: number, most: number) =>
  effect(
    Category.Healing,
    EffectType.Clone,
    [share(percent), -70, 24, seconds * 1000, most],
    () => `留下一个拥有${percent}%属性的{clone}，持续${seconds}秒，最多${most}个`,
  )
