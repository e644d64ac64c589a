import type { Row } from '#model/db.ts'
import { EffectType } from '../kinds.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'
import * as state from './handlers/state.ts'
import type { EffectHandler } from './handlers.ts'

// The bookkeeping of a fighter's held effects: lists, marks, counts and the state that follows from them.

export function markHeld(vo: RoleVo, type: number): void {
  vo._hasEffectType[type] = true
  readFlags(vo)
}

function readFlags(vo: RoleVo): void {
  vo.prohibitenergy = vo._hasEffectType[EffectType.NoEnergy] === true
  vo.penetrate = !vo._hasEffectType[EffectType.StopPiercing]
  vo.silent = vo._hasEffectType[EffectType.Silence] === true
}

export function tally(vo: RoleVo, { effectType1, effectType2 }: Row<'SkillEffectDB'>, by: number): void {
  vo._effectType1Counts[effectType1] = vo.getEffectType1Count(effectType1) + by
  vo._effectType2Counts[effectType2] = vo.getEffectType2Count(effectType2) + by
}

export function fileEffect(vo: RoleVo, effect: SkillEffectVo): void {
  const { id, effectType2: type } = effect.base
  effect.held = true
  vo.buffs[id] = effect
  vo.heldEffects = [...vo.heldEffects, effect].sort((a, b) => a.base.id - b.base.id)
  vo.typeBuffs[type] = [...vo.effectsOfType(type), effect]
  // A passive may have removed another effect since this one was marked, and with that all marks were made anew.
  markHeld(vo, type)
  if (type === EffectType.Root) vo.stopmove = vo.effectsOfType(type).length
}

export function unfileEffect(vo: RoleVo, effect: SkillEffectVo): void {
  delete vo.buffs[effect.base.id]
  vo.heldEffects = vo.heldEffects.filter(other => other !== effect)
}

/** The record is about to serve another effect: nothing may point to it. */
export function forgetEffect(vo: RoleVo, effect: SkillEffectVo): void {
  if (vo.tempBuff === effect)
    vo.tempBuff = vo.heldEffects.findLast(({ base }) => base.effectType2 === EffectType.WithholdHeals)
  if (vo.damageChangeBuff === effect) vo.damageChangeBuff = undefined
  if (effect.base.effectType2 !== EffectType.ReplaceSkill) return
  const [replaced] = effect.params
  vo._changeSkillBuff[replaced] = vo._changeSkillBuff[replaced]?.filter(other => other !== effect)
}

/** Types whose state is set again from the records that remain; of several of one type the last decides. */
const restored: Partial<Record<number, EffectHandler>> = {
  [EffectType.ReplaceSkill]: state.replaceSkill,
  [EffectType.SetRange]: state.setRange,
  [EffectType.AddRange]: state.addRange,
  [EffectType.DamageToHealing]: state.convertDamage,
  [EffectType.CardSpeed]: state.setCardSpeed,
  [EffectType.ActionSpeed]: state.setActionSpeed,
  [EffectType.AvoidDeath]: state.setDeathAvoidance,
  [EffectType.EnergyRate]: state.setEnergyRate,
}

/** Makes the marks, the lists by type and the fighter's state anew from the effects that it holds. */
export function rebuildState(vo: RoleVo): void {
  vo._hasEffectType = {}
  vo.typeBuffs = {}
  vo.changeSkill = {}
  vo._changeSkillBuff = {}
  vo.atkRange = vo.addRange = vo.damageChange = vo.creattime = vo.avoiddie = vo.actscale = 0
  vo.energypro = 1
  for (const effect of vo.heldEffects) {
    const type = effect.base.effectType2
    vo._hasEffectType[type] = true
    vo.typeBuffs[type] = [...vo.effectsOfType(type), effect]
    restored[type]?.(effect)
  }

  const holds = (type: number) => vo._hasEffectType[type] === true
  readFlags(vo)
  vo.isVertigo = holds(EffectType.Stun) || holds(EffectType.Banish)
  vo.isVertigo1 = holds(EffectType.Shock)
  vo.stopmove = vo.effectsOfType(EffectType.Root).length
  if (!holds(EffectType.BodySize)) vo.changeHigh = undefined
}
