/*
 * Lets the effects a fighter holds steer its casting: they put a further effect on it, swap an
 * effect, attack or animation for another, forbid attacks and feed the rage bar. Where several
 * effects of a type could answer, the first that fits decides; only `castWithAttack` goes through
 * them all.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import { EffectType } from '../../kinds.ts'
import type { RoleVo } from '../../vos/RoleVo.ts'
import { cast } from '../handlers/casts.ts'
import { countUse, useUp } from '../lifeCycles.ts'
import { firstFor, namesSkill } from './matching.ts'

// What a fighter's held effects change about its casts, its cards and its rage bar.

export function applyOnCast(vo: RoleVo, skillId: number): void {
  const effect = vo
    .effectsOfType(EffectType.EffectOnCast)
    .find(({ params: [mode, value] }) => namesSkill(mode, value, DBMgr.data.SkillDB[skillId]))
  if (!effect) return
  const [, , applied] = effect.params
  vo.view.addBuff(applied, vo.view, effect.skill)
  useUp(effect)
}

/** The effect that the fighter applies in place of this one. Every row is [effect, replacement]. */
export function replacedEffect(vo: RoleVo, id: Num): Num {
  for (const effect of vo.effectsOfType(EffectType.ReplaceEffect)) {
    // These rows are read raw and may hold ids as text, hence `sameId`. The replacement is not
    // looked up again: with [1, 2] and [2, 3], effect 1 becomes 2.
    const replacement = effect.base.effectType2Par.find(([replaced]) => sameId(replaced, id))?.[1]
    if (replacement === undefined) continue
    countUse(effect)
    return replacement
  }
  return id
}

export function castWithAttack(vo: RoleVo): void {
  for (const effect of vo.effectsOfType(EffectType.CastWithAttack)) cast(effect)
}

export function replacedAttack(vo: RoleVo): number | undefined {
  return vo.effectsOfType(EffectType.ReplaceAttack)[0]?.params[0]
}

/** The skill's row in `SkillVFXDB`. */
export function actionOf(vo: RoleVo, skill: Row<'SkillDB'>): number {
  return firstFor(vo, EffectType.ReplaceAction, skill.skillID)?.params[1] ?? skill.action
}

export function mayAttack(vo: RoleVo): boolean {
  return !vo._hasEffectType[EffectType.Disarm]
}

export function clearTypeOf(vo: RoleVo): number {
  return vo.effectsOfType(EffectType.ClearType)[0]?.params[0] ?? vo.baseData.battleSymbol[0] ?? 0
}

/** A boss's rage bar shows the stacks of another effect. */
export function reportRage(vo: RoleVo): void {
  if (!vo._hasEffectType[EffectType.RageProgress]) return
  const [rage] = vo.effectsOfType(EffectType.RageProgress)
  if (!rage) {
    // The mark can be set while the list is still empty, since `markHeld` does not file the
    // effect.
    MsgMgr.emit('BOSSRAGEPROGRESS')
    return
  }
  const [watchedId, fullStacks] = rage.params
  const watched = vo.buffs[watchedId]
  if (!watched) return
  const stacks = watched.superpositionNum
  // Three stacks of a full five report 0.6, and stacks beyond full go above 1. The divisor is at
  // least 1, so a full count of 0 is harmless.
  MsgMgr.emit('BOSSRAGEPROGRESS', stacks / Math.max(fullStacks, 1), watched.base, true, stacks, rage)
}
