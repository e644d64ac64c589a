/*
 * Makes the triggers of passive lines, each pairing the condition's row with the words that open
 * its sentence. Both come from the same argument, so the description can't drift from the rule.
 */
import { CritSource, Direction, PassiveKind as Kind } from '#scene/passives/kinds.ts'
import type { Effect, Trigger } from './skill.ts'

const trigger = (words: string, triggerConType: Kind, ...par: number[]): Trigger => ({
  row: { triggerConType, par },
  words,
})

/** "每次" or "每3次". */
const each = (count: number) => (count > 1 ? `每${count}次` : '每次')

/**
 * `when` compares with this very object to leave out the name banner; a copy, such as `limited`
 * would make, no longer matches.
 */
export const placed = trigger('开战时', Kind.Placed)
/** The fighters' second is eleven steps of a tenth. */
export const ticks = (count: number) => trigger(`每${(count * 11) / 10}秒`, Kind.Period, count * 1000)

/**
 * A count of 1 reads "每次", and 2 reads "每2次"; the row gets the bare number.
 */
export const ownClears = (count: number) => trigger(`自己${each(count)}消除后`, Kind.OwnClears, count)
export const teamClears = (count: number) => trigger(`队伍${each(count)}消除后`, Kind.TeamClears, count)
export const ownTriple = trigger('自己三消后', Kind.OwnTriples, 1)
export const teamTriple = trigger('队伍中任何人三消后', Kind.TeamTriples, 1)
export const chase = trigger('紧接同伴的三消出手时', Kind.ClearsAfterTriple, 1)

/**
 * Percentages are stored in hundredths: 20 is printed as 20% and stored as 2000.
 */
export const plainAttack = (percent: number) => trigger(`普通攻击时有${percent}%概率`, Kind.PlainAttack, percent * 100)
export const crit = trigger('暴击时', Kind.CritOnVictim, CritSource.Any)
export const kill = trigger('击败敌人后', Kind.Kills, 1)
export const cardHeal = trigger('用消除技能治疗同伴时', Kind.CardHeal)
/** For the statuses, which have ids; `name` is their key in braces. */
export const hitting = ({ id = 0 }: Effect, name: string) => trigger(`命中处于${name}的敌人时`, Kind.HitMarked, id)

export const hitsTaken = (count: number) => trigger(`每受到${count}次伤害`, Kind.HitsTaken, count)
export const parry = trigger('格挡时', Kind.Parry)
export const dodge = trigger('闪避时', Kind.Dodge)
export const death = trigger('倒下时', Kind.Death)
/**
 * The direction comes first in `par`, then the threshold, so 30 gives `Direction.Below` and 3000.
 */
export const healthBelow = (percent: number) =>
  trigger(`生命降到${percent}%以下时`, Kind.OwnHealth, Direction.Below, percent * 100)

/** The same trigger, but with so many seconds between two firings. */
export const limited = (often: Trigger, cooldown: number): Trigger => ({ ...often, cooldown })
