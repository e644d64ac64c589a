/*
 * Takes effects off a fighter, either singly with everything their end sets off, or all at once. A
 * single removal runs in a fixed order: counts and looks first, then the lists and the state
 * rebuilt from them, then attributes, passives and the bearer's pose. The table of endings hooks
 * into that order at three moments, chosen by the effect's second type. Clearing the store skips
 * those hooks.
 */
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { EffectType } from '../kinds.ts'
import { PassiveKind } from '../passives/kinds.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { SkillEffectVo } from '../vos/SkillEffectVo.ts'
import { attributesChanged, healthShareToKeep } from './attributes.ts'
import { restoreClearType } from './handlers/cards.ts'
import { takeBackPassives } from './handlers/casts.ts'
import { endCharge } from './handlers/charge.ts'
import { burstStoredDamage, dieIfDoomed, releaseWithheldHeals, returnShield } from './handlers/health.ts'
import { endTransformation, removeTint, restoreSize } from './handlers/looks.ts'
import { announceActionSpeed, announceCardSpeed } from './handlers/state.ts'
import { removeListed } from './handlers/store.ts'
import type { EffectHandler } from './handlers.ts'
import { payOutBank } from './probes/healing.ts'
import { forgetEffect, rebuildState, tally, unfileEffect } from './store.ts'

/** What the end of an effect sets off, by the moment of its removal. */
interface Ending {
  whileShown?: EffectHandler
  /** Its looks are gone, but it is still in the store. */
  onceHidden?: EffectHandler
  /** The bearer's state is rebuilt without it. */
  onceGone?: EffectHandler
}

const recountShield: EffectHandler = ({ target }) => target.vo.countShield()

const endings: Partial<Record<number, Ending>> = {
  [EffectType.Invulnerable]: { whileShown: dieIfDoomed },
  [EffectType.Tint]: { whileShown: removeTint },
  [EffectType.ClearType]: { whileShown: restoreClearType },
  [EffectType.BankHeals]: { whileShown: payOutBank },
  [EffectType.Bundle]: { whileShown: removeListed },
  [EffectType.LendPassives]: { whileShown: takeBackPassives },
  [EffectType.StoreDamage]: { onceHidden: burstStoredDamage },
  [EffectType.Transform]: { onceHidden: endTransformation },
  [EffectType.WithholdHeals]: { onceHidden: releaseWithheldHeals },
  [EffectType.ReturningShield]: { onceHidden: returnShield, onceGone: recountShield },
  [EffectType.Shield]: { onceGone: recountShield },
  [EffectType.ActionSpeed]: { onceGone: announceActionSpeed },
  [EffectType.CardSpeed]: { onceGone: announceCardSpeed },
  [EffectType.Resize]: { onceGone: restoreSize },
  [EffectType.Silence]: {
    // The state is rebuilt by now, so a second silence still held keeps `silent` true and no event
    // goes out.
    onceGone: ({ target }) => {
      if (target.objectType === CampEnums.PLAYER && !target.vo.silent) MsgMgr.emit('CANSKILLCHANGE', target)
    },
  },
}

/** An end may set off hits and heals that end effects in turn, this very one among them: each ends once. */
export function removeEffect(vo: RoleVo, effect: SkillEffectVo, dispelled: boolean): void {
  if (!effect.held) return
  effect.held = false
  const { base } = effect
  const { view } = vo
  const ending = endings[base.effectType2]
  flog.log(dispelled ? '驱散效果' : '移除效果', view.name, base.id)

  // The counts drop before the hooks run, while the effect is still in the lists: a hook that
  // reads both sees them differ.
  tally(vo, base, -1)
  effect.source.vo.checkPassive60(base.id, view)
  ending?.whileShown?.(effect)
  view.buffEffect(base, false)
  const healthShare = healthShareToKeep(effect)
  ending?.onceHidden?.(effect)

  // Has to come before `forgetEffect`, which looks for a successor to `tempBuff` in `heldEffects`
  // and could otherwise pick this very effect.
  unfileEffect(vo, effect)
  forgetEffect(vo, effect)
  effect.recoverLater()
  // The old marks are kept for the comparison below: with two stuns, the end of one leaves
  // `isVertigo` set, and that alone does not send the fighter back to idle.
  const { isVertigo: wasStunned, isVertigo1: wasShocked } = vo
  rebuildState(vo)
  attributesChanged(vo, base, healthShare)
  ending?.onceGone?.(effect)

  vo.checkPassive345(PassiveKind.EffectEnded, base.id)
  const freed = (wasStunned && !vo.isVertigo) || (wasShocked && !vo.isVertigo1)
  if (freed && view.valid) view.idle()
}

export function clearStore(vo: RoleVo): void {
  // Whoever still points to one of these records must find it ended, so that a later
  // `removeEffect` returns at once instead of lowering the fresh counts below zero.
  for (const effect of vo.heldEffects) effect.held = false
  vo.buffs = {}
  vo.heldEffects = []
  vo._effectType1Counts = {}
  vo._effectType2Counts = {}
  vo._buffattdirty = true
  vo.tempBuff = vo.damageChangeBuff = undefined
  vo._absorbtype = vo.absorbhurts = vo.absorbHp = 0
  vo.type88TreatmentData = {}
  // The list is emptied before the first passive goes, so the walk runs over its own copy.
  for (const skill of vo._waitRemoveSkill.splice(0)) vo.removePassive(skill)
  endCharge(vo)
  rebuildState(vo)
}
