import { DamageEnums } from '#enums/DamageEnums.ts'
import type { Row } from '#model/db.ts'
import { roll, roundDown, shareOf } from '#scene/chance.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import type { DamagePacket, HealPacket } from '#scene/vos/packets.ts'
import type { RoleVo } from '#scene/vos/RoleVo.ts'
import { int, WHOLE } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'

type Skill = Row<'SkillDB'>

const MIN_HIT_CHANCE = 2500
const MAX_BLOCK_CHANCE = 9000
const MIN_CRIT_BONUS = 0.25
const MAX_CRIT_BONUS = 5
/** What a block leaves of a hit. */
const BLOCKED_FACTOR = 0.3
/** What the reductions leave of a hit at least. */
const MIN_DAMAGE_FACTOR = 0.1
/** Life steal heals at most so many times the attack. */
const MAX_STOLEN_ATTACKS = 2

/** One hit: rolls, defence and percentage terms. Real damage knows none of them. */
export function damageFormula(
  kind: number,
  amount: number,
  attacker: RoleBase,
  target: RoleBase,
  skill?: Skill,
  pvp = false,
): DamagePacket {
  if (kind === DamageEnums.REAL) return [DamageEnums.NOMAL, kind, 0 - roundDown(amount), attacker, target]
  const lands = (skill && attacker.vo.skillNoDodge(skill)) || hitOn(attacker, target)
  if (!lands) return [DamageEnums.DODGE, kind, 0, attacker, target]

  let damage = baseDamage(kind, amount, attacker, target, skill)
  const critical = critOn(attacker, target, skill)
  if (critical) damage = critDamage(damage, attacker, target)
  const blocked = parry(attacker, target)
  const blockedAmount = blocked ? roundDown(damage - blockDamage(damage)) : 0
  if (blocked) damage = blockDamage(damage)
  const terms = addDamage(kind, attacker, target, pvp) - redDamage(kind, attacker, target, pvp)
  const value = 0 - roundDown(damage * Math.max(1 + terms, MIN_DAMAGE_FACTOR))
  return [critical ? DamageEnums.CRIT : DamageEnums.NOMAL, kind, value, attacker, target, blocked, blockedAmount]
}

/** What the target's defence leaves of an amount. */
export function baseDamage(kind: number, amount: number, attacker: RoleBase, target: RoleBase, skill?: Skill): number {
  const [physicalIgnored, magicIgnored] = attacker.vo.ignoreDefs(skill)
  const pierced =
    kind === DamageEnums.PHYSICS
      ? target.vo.physicsDef * (1 - physicalIgnored / WHOLE) - attacker.vo.physicsDefPen
      : target.vo.magicDef * (1 - magicIgnored / WHOLE) - attacker.vo.magicDefPen
  const defence = pierced * (1 - attacker.vo.IgnoDef / WHOLE)
  if (defence <= 0) return amount
  const coefficient = target.vo.damageReliefCoefficient
  return (amount * coefficient) / (defence + coefficient)
}

export function hitOn(attacker: RoleBase, target: RoleBase): boolean {
  return roll() <= Math.max(attacker.vo.hit - target.vo.dodge, MIN_HIT_CHANCE)
}

export function critOn(attacker: RoleBase, target: RoleBase, skill?: Skill): boolean {
  if (attacker.vo.type84Crit(target)) return true
  if (target.vo.type85Crit(attacker)) return false
  if (skill && attacker.vo.type86Crit(skill.skillID, target)) return true
  return roll() <= attacker.vo.crit + target.vo.debuffcirt() - target.vo.resCrit
}

export function parry(attacker: RoleBase, target: RoleBase): boolean {
  return roll() <= Math.min(Math.max(target.vo.block - attacker.vo.resblock, 0), MAX_BLOCK_CHANCE)
}

export function critDamage(damage: number, attacker: RoleBase, target: RoleBase): number {
  const bonus = (attacker.vo.critValuePer - target.vo.rescritValuePer) / WHOLE
  return damage * (1 + Math.min(Math.max(bonus, MIN_CRIT_BONUS), MAX_CRIT_BONUS))
}

export function blockDamage(damage: number): number {
  return BLOCKED_FACTOR * damage
}

/** The attacker's damage increases against this target, as a fraction. */
export function addDamage(kind: number, attacker: RoleBase, target: RoleBase, pvp = false): number {
  return sumTerms(INCREASES, attacker.vo, target.vo, kind, pvp)
}

/** The target's damage reductions against this attacker, as a fraction. Pets know of none. */
export function redDamage(kind: number, attacker: RoleBase, target: RoleBase, pvp = false): number {
  return attacker.isPet ? 0 : sumTerms(REDUCTIONS, target.vo, attacker.vo, kind, pvp)
}

/** The attribute keys of one family of percentage terms; those by race and occupation stand at their numbers. */
function termKeys(family: string) {
  const numbered = (name: string, last: number) => Array.from({ length: last + 1 }, (_, n) => `${family}_${name}${n}`)
  return {
    general: family,
    physical: `${family}_Physics`,
    magic: `${family}_Magic`,
    pvp: `${family}_PVP`,
    races: numbered('Racial', 6),
    occupations: numbered('Occup', 5),
  }
}
const INCREASES = termKeys('damagePer')
const REDUCTIONS = termKeys('redPer')

function sumTerms(keys: typeof INCREASES, owner: RoleVo, other: RoleVo, kind: number, pvp: boolean): number {
  const { racialType, occupation } = other.baseData
  const sum =
    owner.attValue(keys.general) +
    owner.attValue(kind === DamageEnums.PHYSICS ? keys.physical : keys.magic) +
    owner.attValue(keys.races[racialType] ?? '') +
    owner.attValue(keys.occupations[occupation] ?? '') +
    (pvp ? owner.attValue(keys.pvp) : 0)
  return sum / WHOLE
}

export function cureFormula(amount: number, healer: RoleBase, target: RoleBase): HealPacket {
  const healed = shareOf(amount, WHOLE + healer.vo.salvageEffect + target.vo.recoveryEffect)
  return [healed, healer, target, DamageEnums.CURE]
}

/** Life steal. */
export function suckBlood(damage: number, attacker: RoleBase, healTarget: RoleBase): HealPacket {
  const stolen = (Math.abs(damage) * attacker.vo.vampireValuePer) / WHOLE
  const amount = roundDown(Math.min(stolen, MAX_STOLEN_ATTACKS * Math.abs(attacker.vo.atk)))
  return [amount, attacker, healTarget, DamageEnums.SUCKBLOOD]
}

/** Thorns: real damage from the target back to the attacker. */
export function rebound(damage: number, attacker: RoleBase, target: RoleBase): DamagePacket {
  return [DamageEnums.REBOUND, DamageEnums.REAL, shareOf(damage, target.vo.reboundValuePer), target, attacker]
}

/** A row of `AttributeParamDB` as a whole number, or as the fraction that it stands for. */
export function param(name: string, asRatio = false): number {
  const value = int(DBMgr.row('AttributeParamDB', name)?.value)
  return asRatio ? value / WHOLE : value
}
