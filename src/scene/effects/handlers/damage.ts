/*
 * Takes one damaging effect from its raw damage to the loss of health and the reactions to it.
 * dealDamage gathers bonuses, gives a protector its share, gets a packet from AttMgr and changes
 * the packet's value in place until getHurt receives it. The steps share that packet, so their
 * order decides the numbers. Afterwards afterDamage sets off passives and the secondary hits,
 * which go straight to getHurt and so don't pass through dealDamage again.
 */
import { DamageEnums } from '#enums/DamageEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { WHOLE } from '#utils/num.ts'
import { roundDown, shareOf } from '../../chance.ts'
import { layerOf, standingIn } from '../../fighter/sides.ts'
import { EffectType } from '../../kinds.ts'
import { PassiveKind } from '../../passives/kinds.ts'
import { type DamagePacket, Hit } from '../../vos/packets.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'
import { useUp } from '../lifeCycles.ts'

/** The damage of skills. The row is [who, damage kind, attribute, percent, interval, flat, cap]. */
export function dealDamage(effect: SkillEffectVo): void {
  const { base, source, target, skill } = effect
  const [, damageKind] = effect.params
  const skillId = skill?.skillID ?? 0
  const attacker = source.vo
  const defender = target.vo

  defender.checkPassive97(source)
  const bonus =
    attacker.skillHurtAdd(skillId) +
    attacker.effectType79(defender, skill) +
    defender.type87add(effect) +
    defender.type91add(effect)
  const amount = shareWithProtector(effect, effect.skilldamage)
  if (amount === undefined) return

  const packet = AttMgr.damageFormula(damageKind, amount, source, target, skill, SceneModel.isPvp)
  // A num below 1 divides by 1. Floor goes downwards, so -100 split by 3 becomes -34.
  if (base.effectType2 === EffectType.SplitDamage)
    packet[Hit.Value] = Math.floor(packet[Hit.Value] / Math.max(effect.num, 1))
  if (packet[Hit.Kind] === DamageEnums.DODGE) {
    defender.checkPassive46()
    defender.checkPassive57()
  }
  if (packet[Hit.Blocked]) defender.checkPassive55()
  applyModifiers(effect, packet, bonus)

  // Life steal is reckoned after the held effects' modifiers but before the defender's factor, so
  // moving it below the factor would change the healing.
  if (attacker.vampireValuePer > 0) source.treatment(AttMgr.suckBlood(packet[Hit.Value], source, source), skill)
  attacker.checkPassive62(skillId)
  const factor = defender.spSkillHurtAdd(skill, base)
  packet[Hit.Value] = roundDown(packet[Hit.Value] * factor)
  target.getHurt(packet, skill, base)
  afterDamage(effect, packet, factor)
}

/** Hands a protector its share, and answers what is left for the bearer; nothing if the protector takes it all. */
function shareWithProtector(effect: SkillEffectVo, amount: number): number | undefined {
  const { base, source, target, skill } = effect
  const protection = target.vo.checkShare(effect)
  if (!protection) return amount
  const [share, heroId] = protection.params
  const protector = protection.source
  const packet = AttMgr.damageFormula(
    effect.params[1],
    shareOf(amount, share),
    source,
    protector,
    skill,
    SceneModel.isPvp,
  )
  // Without a heroId the protector takes the share; with one, the packet worked out against the
  // protector is readdressed to the standing hero of that id.
  const taker = heroId ? standingIn(layerOf(target.camp)).find(({ vo }) => vo.roleId === heroId) : protector
  if (taker) {
    packet[Hit.Target] = taker
    taker.getHurt(packet, skill, base)
  }
  // Undefined makes dealDamage stop before the bearer is hurt. With a share of three tenths of
  // WHOLE, 140 of 200 are left.
  return share >= WHOLE ? undefined : shareOf(amount, WHOLE - share)
}

/** What the held effects of both fighters make of the hit. */
function applyModifiers(effect: SkillEffectVo, packet: DamagePacket, bonus: number): void {
  const { source, target, skill } = effect
  const skillType = skill?.skillType ?? 0
  let value = packet[Hit.Value]
  // This bonus is a fraction, so 0.25 turns 100 into 125, whereas the sums below are parts of
  // WHOLE. Zero or less changes nothing here.
  if (bonus > 0) value = roundDown(value * (1 + bonus))
  const byTarget =
    source.vo.effect51(skillType, target) +
    source.vo.effect96(skillType, target) +
    source.vo.effect103(effect, target) +
    source.vo.effect107(effect, target)
  // The four parts are summed before they are applied, so they add up instead of multiplying, and
  // a negative sum weakens the hit.
  if (byTarget !== 0) value = shareOf(value, WHOLE + byTarget)
  packet[Hit.Value] = (value * (WHOLE + target.vo.type83Add(packet[Hit.Kind] === DamageEnums.CRIT))) / WHOLE
  // The modified value is stored first because checkImmune is handed the packet. Its answer is
  // added to the value read before the call, so a change it made to that value itself would be
  // overwritten.
  packet[Hit.Value] += target.vo.checkImmune(packet)
}

function afterDamage(effect: SkillEffectVo, [kind, damageKind, value]: DamagePacket, factor: number): void {
  const { source, target, skill } = effect
  const skillId = skill?.skillID ?? 0
  const skillType = skill?.skillType ?? 0
  const attacker = source.vo
  const defender = target.vo
  // The extra hit, thorns and follow-up depend on this, so an effect that strikes repeatedly
  // doesn't set them off at each strike. restartLife puts the count back to 0.
  const first = effect.count === 1

  defender.checkPassive78(damageKind, Math.abs(value))
  attacker.checkPassive89(skillId, target)
  attacker.effect48(skillType, value)
  if (first) {
    addExtraHit(effect, value, factor)
    answerWithThorns(effect, value)
    addFollowUp(effect, factor)
  }
  attacker.addExtraBuff(defender, effect)
  // Gathered as a positive sum, whatever the sign of the hit, for burstStoredDamage to spend.
  if (defender.haveEffectType2(EffectType.StoreDamage)) defender.damageCount47 += Math.abs(value)
  if (kind === DamageEnums.CRIT) {
    attacker.checkSkillPassive(PassiveKind.SkillCrit, skillId, target)
    attacker.checkPassive91(skillType, target)
    if (first) defender.checkPassive49(source)
  }
  defender.checkPassive29(source)
}

function addExtraHit({ source, target, skill }: SkillEffectVo, value: number, factor: number): void {
  const extra = source.vo.has46(skill)
  if (!extra) return
  const [, damageKind, share] = extra.params
  const damage = roundDown(shareOf(value, share) * factor)
  target.getHurt([DamageEnums.NOMAL, damageKind, damage, source, target], extra.skill, extra.base)
}

function answerWithThorns({ source, target }: SkillEffectVo, value: number): void {
  if (target.vo.reboundValuePer <= 0) return
  const packet = AttMgr.rebound(value, source, target)
  if (packet[Hit.Value] !== 0) source.getHurt(packet)
}

function addFollowUp({ base, source, target, skill }: SkillEffectVo, factor: number): void {
  const followUp = source.vo.effect54(skill?.skillType ?? 0)
  if (!followUp) return
  const [, damageKind] = followUp.params
  const packet = AttMgr.damageFormula(
    damageKind,
    followUp.skilldamage,
    followUp.source,
    target,
    followUp.skill,
    SceneModel.isPvp,
  )
  // The packet is ready by now, so a single-use follow-up can be removed before its hit lands.
  useUp(followUp)
  packet[Hit.Value] = roundDown(packet[Hit.Value] * factor)
  target.getHurt(packet, skill, base)
}
