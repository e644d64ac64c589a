/*
 * Copies an effect's parameters to its bearer's RoleVo. Values are assigned and not added up, so
 * the effect executed last decides, and where stacks matter timesStacks multiplies them in. Card
 * and action speed also need an announcement after the field is set.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { WHOLE } from '#utils/num.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'

// Effects that set a field of their bearer's record for others to read.

function timesStacks({ params: [value], superpositionNum }: SkillEffectVo): number {
  // A value of 50 with 3 stacks gives 150.
  return value * superpositionNum
}

/** There is nothing to set: the damage rules look for the effect itself. */
export function actWhileHeld(_effect: SkillEffectVo): void {}

export function setRange({ target, params: [range] }: SkillEffectVo): void {
  target.vo.atkRange = range
}

export function addRange({ target, params: [range] }: SkillEffectVo): void {
  target.vo.addRange = range
}

export function setBodySize({ target, params: [width, height] }: SkillEffectVo): void {
  target.vo.changeHigh = [width, height]
}

export function replaceSkill(effect: SkillEffectVo): void {
  const { vo } = effect.target
  const [replaced, replacement] = effect.params
  vo.changeSkill[replaced] = replacement
  // The effects replacing this skill are kept in order of arrival, newest last, while changeSkill
  // holds just the newest replacement.
  vo._changeSkillBuff[replaced] = [...(vo._changeSkillBuff[replaced] ?? []), effect]
}

export function convertDamage(effect: SkillEffectVo): void {
  const { vo } = effect.target
  const [filter, ratio] = effect.params
  vo.damageChange = filter
  vo.damageChangePro = ratio
  vo.damageChangeBuff = effect
}

export function setDeathAvoidance(effect: SkillEffectVo): void {
  effect.target.vo.avoiddie = timesStacks(effect)
}

export function setEnergyRate(effect: SkillEffectVo): void {
  // Stored as a factor: two stacks of half of WHOLE give 2, one stack of minus half gives 0.5, and
  // a value of zero leaves 1.
  effect.target.vo.energypro = (WHOLE + timesStacks(effect)) / WHOLE
}

export function setCardSpeed(effect: SkillEffectVo): void {
  effect.target.vo.creattime = timesStacks(effect)
  announceCardSpeed(effect)
}

export function announceCardSpeed({ target }: SkillEffectVo): void {
  MsgMgr.emit('CHANGECREATTIME', target)
}

export function setActionSpeed(effect: SkillEffectVo): void {
  effect.target.vo.actscale = timesStacks(effect)
}

export function changeActionSpeed(effect: SkillEffectVo): void {
  // The field comes first, so that changeTimeScale and the message's listeners can find the new
  // speed.
  setActionSpeed(effect)
  effect.target.changeTimeScale()
  MsgMgr.emit('REFRESHACTIONSPEED', effect.target)
}

export function announceActionSpeed({ target }: SkillEffectVo): void {
  MsgMgr.emit('REFRESHACTIONSPEED', target)
  target.changeTimeScale()
}
