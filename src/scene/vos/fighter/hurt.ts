import { CampEnums } from '#enums/CampEnums.ts'
import { DamageEnums } from '#enums/DamageEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { Row } from '#model/db.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { WHOLE } from '#utils/num.ts'
import { roll, roundDown, shareOf } from '../../chance.ts'
import { Round, useUp } from '../../effects/lifeCycles.ts'
import { EffectType, SkillType } from '../../kinds.ts'
import { ANY_DAMAGE, CANCELLED, type DamagePacket, fitsDamage, Hit } from '../packets.ts'
import type { RoleVo } from '../RoleVo.ts'

type Skill = Row<'SkillDB'> | undefined
type Effect = Row<'SkillEffectDB'> | undefined

/** The ratio of damage that turns into healing is out of this, not out of `WHOLE`. */
const CONVERSION_WHOLE = 100_000

/** Hits that a reflection made; they are not thrown back again. */
const reflections = new WeakSet<DamagePacket>()

/** The packet keeps its value, unless it is absorbed: numbers and statistics show a hit as it came. */
export function getHurt(vo: RoleVo, packet: DamagePacket, skill: Skill, effect: Effect): boolean {
  // A team's stand-in has a single point of health: thorns that answer its treasure would end all its passives.
  if (vo.isAll || vo._hasEffectType[EffectType.Invulnerable]) return false
  const [, damageKind, , attacker] = packet
  let value = packet[Hit.Value]

  if (vo._hasEffectType[EffectType.Shield] || vo._hasEffectType[EffectType.ReturningShield]) value = shield(vo, value)
  else if (!reflections.has(packet)) value = reflect(vo, packet, skill, effect)

  if (vo.damageChange > 0 && fitsDamage(vo.damageChange, damageKind)) {
    const ratio = vo.damageChangePro
    const healed = roundDown((Math.abs(value) * ratio) / CONVERSION_WHOLE)
    vo.view.treatment([healed, vo.view, vo.view, DamageEnums.CURE], vo.damageChangeBuff?.skill)
    value += healed
    if (ratio >= WHOLE) return false
  }

  vo.checkPassive69(value, damageKind)
  if (vo.avoiddie > 0 && vo.curHp + value <= 0 && roll() < vo.avoiddie) {
    vo.checkPassive53()
    return false
  }
  if (packet[Hit.Kind] === DamageEnums.CRIT && skill) attacker.vo.checkPassive73(skill.skillType, skill)
  if (vo._absorbtype > 0 && fitsDamage(vo._absorbtype, damageKind)) {
    vo.absorbhurts += value
    packet[Hit.Kind] =
      CANCELLED + (damageKind === DamageEnums.PHYSICS || damageKind === DamageEnums.MAGIC ? damageKind : ANY_DAMAGE)
    packet[Hit.Value] = 0
    value = 0
  }

  vo._hurttime = 0
  const wasAlive = !vo.isDie
  vo.curHp += value
  afterHit(vo, packet, wasAlive && vo.isDie)
  return true
}

/** Answers what the shields leave of the value. */
function shield(vo: RoleVo, value: number): number {
  let left = value
  for (const effect of vo.heldEffects) {
    if (!effect.held || effect.shield <= 0) continue
    const taken = Math.min(Math.abs(left), effect.shield)
    effect.shield -= taken
    left += taken
    if (effect.shield === 0) vo.removeBuff(effect)
  }
  vo.countShield()
  return left
}

/** Throws shares of the hit back, and answers its value: a treasure's hit is not thrown back, but grows by them. */
function reflect(vo: RoleVo, packet: DamagePacket, skill: Skill, effect: Effect): number {
  const [, damageKind, , attacker] = packet
  let value = packet[Hit.Value]
  for (const mirror of vo.effectsOfType(EffectType.Reflect)) {
    const [share, kind] = mirror.params
    if (skill?.skillType === SkillType.Treasure) {
      value += shareOf(value, share)
      continue
    }
    const thrown = roundDown(shareOf(value, share) * vo.spSkillHurtAdd(skill, effect))
    const back: DamagePacket = [DamageEnums.NOMAL, kind === ANY_DAMAGE ? damageKind : kind, thrown, vo.view, attacker]
    reflections.add(back)
    attacker.getHurt(back, mirror.skill, mirror.base)
  }
  return value
}

function afterHit(vo: RoleVo, [kind, damageKind, , attacker]: DamagePacket, killed: boolean): void {
  const { view } = vo
  if (killed && view.camp !== CampEnums.SELFCAMP) MsgMgr.emit('HURTDIE', view, attacker)
  attacker.vo.checkPassive83(view)
  vo.checkPassive88(damageKind)
  if (killed) {
    attacker.vo.checkPassive54()
    tryRevival(vo)
  }
  vo.checkPassive3(attacker)
  SkillModel.teamPassive(view)
  if (kind === DamageEnums.CRIT) SkillModel.teamPassive(attacker, true)
  SkillModel.enemyPassive(view)
  vo.exeRound(Round.HitTaken)
}

function tryRevival(vo: RoleVo): void {
  const revival = vo.haveEffectType2(EffectType.ReviveSelf)
  if (!revival || !vo.view.valid) return
  const [chance, healthShare] = revival.params
  if (roll() >= chance) return
  // Without any health he would stand up dead, and the fight would wait for his fall.
  vo.view.revive = Math.max((vo.hp * healthShare) / WHOLE, 1)
  useUp(revival)
}
