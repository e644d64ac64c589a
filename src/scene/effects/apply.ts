/*
 * Brings an effect onto a fighter and runs it. `applyEffect` finds the row and lets `admit` refuse
 * it, then either renews the record already held under that id or builds a new one.
 * `executeEffect` is the step that calls the type's handler. Handlers and passives may apply
 * further effects before the first call returns, so the code counts its nesting and checks again
 * for what may have changed meanwhile.
 */
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { tellOnce } from '#managers/db/notices.ts'
import type { Row } from '#model/db.ts'
import type { Num } from '#types'
import { EffectType } from '../kinds.ts'
import { PassiveKind } from '../passives/kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import { SkillEffectVo } from '../vos/SkillEffectVo.ts'
import { attributesChanged, healthShareToKeep } from './attributes.ts'
import { replaceSkill } from './handlers/state.ts'
import { beginLife, restartLife } from './lifeCycles.ts'
import { fileEffect, forgetEffect, markHeld, tally } from './store.ts'

/** Effects apply effects. A chain this deep is a circle in the tables, and is cut off as a whole. */
const MAX_DEPTH = 64
/**
 * Shared by all fighters, because a chain can pass from one to another and still be the same
 * circle.
 */
let depth = 0
let runaway = false

export function applyEffect(
  vo: RoleVo,
  id: Num,
  source: RoleBase,
  target: RoleBase,
  skill: Row<'SkillDB'> | undefined,
  num: number,
): void {
  // The outermost call sees depth 0, so the 65th nested one sees 64 and is refused. `runaway` then
  // stays set until the outermost call ends, which also stops side branches from starting anew
  // while the chain unwinds, and keeps the notice to one.
  if (depth >= MAX_DEPTH && !runaway) {
    runaway = true
    tellOnce(`技能效果循环触发：${id}`)
  }
  // Has to stay ahead of `depth++` and outside the `try`, or the `finally` would count down a call
  // that was never counted up.
  if (runaway || !vo.view.valid) return
  depth++
  try {
    const row = DBMgr.row('SkillEffectDB', source.vo.effectChange(id))
    if (!row || !admit(vo, row, source, skill)) return
    const held = vo.buffs[row.id]
    if (held) reapply(vo, held, source)
    else applyNew(vo, Object.assign(SkillEffectVo.create(), { base: row, source, target, skill, num }))
  } finally {
    depth--
    if (depth === 0) runaway = false
  }
}

export function executeEffect(vo: RoleVo, effect: SkillEffectVo): void {
  // A handler may run the same effect again. Restoring the earlier value keeps the inner run from
  // clearing the flag while the outer one is still at work.
  const wasActing = effect.acting
  effect.count++
  effect.acting = true
  vo._effectTypeFun[effect.base.effectType2]?.(effect)
  effect.acting = wasActing
}

/** The source's banner, the bearer's immunity and the marks; answers whether the effect gets through. */
function admit(vo: RoleVo, row: Row<'SkillEffectDB'>, source: RoleBase, skill: Row<'SkillDB'> | undefined): boolean {
  // Read before anything is marked. With 3 layers, a held effect at 2 stacks still shows the
  // banner and one at 3 does not. The banner comes before the immunity check, so an immune bearer
  // does not suppress it.
  const held = vo.buffs[row.id]
  const grows = !held || held.superpositionNum < (row.StackingLayers ?? 0)
  if (row.vfxSkillName && skill && grows && source.valid) source.skillShow(skill, row.vfxSkillName)
  if (vo.immuneEffect(row)) {
    flog.log('免疫效果', vo.view.name, row.id)
    return false
  }

  markHeld(vo, row.effectType2)
  // Counts root effects, not applications: two different ones make 2, while renewing a held one
  // adds nothing.
  if (row.effectType2 === EffectType.Root) {
    if (!held) vo.stopmove++
  } else if (vo.silent && vo.objectType === CampEnums.PLAYER) MsgMgr.emit('CANSKILLCHANGE', vo.view)
  return true
}

function applyNew(vo: RoleVo, effect: SkillEffectVo): void {
  const { base, source } = effect
  vo.view.buffEffect(base, true, 1)
  source.vo.checkPassive345(PassiveKind.EffectApplied, base.id)
  source.vo.checkP72(vo.view.camp, effect)
  vo.checkPassive51(effect)
  vo.checkPassive76(effect)
  vo.checkPassive75(effect)

  const rival = vo.buffs[base.id]
  if (rival) {
    // One of those passives has applied the same effect meanwhile, and a fighter holds each only once.
    effect.recovery()
    reapply(vo, rival, source)
    return
  }

  tally(vo, base, 1)
  // Must be read before the effect is filed and alters the maximum. At 500 of 1000 the share is
  // 0.5, so a new maximum of 1200 gives 600 health.
  const healthShare = healthShareToKeep(effect)
  const life = beginLife(effect)
  // Filed before it acts, so that its handler already finds it among the held effects. One that is
  // not stored is forgotten and recycled last, after the final use of its record.
  if (life.stored) fileEffect(vo, effect)
  start(vo, effect)
  if (life.actsAtOnce) vo.exeBuff(effect)
  attributesChanged(vo, base, healthShare)
  if (life.stored) return
  forgetEffect(vo, effect)
  effect.recovery()
}

/** What some types do as they arrive, whatever their life cycle. */
function start(vo: RoleVo, effect: SkillEffectVo): void {
  const type = effect.base.effectType2
  if (type === EffectType.BossRage) MsgMgr.emit('BOSSANGRY', effect)
  if (type === EffectType.ReplaceSkill) replaceSkill(effect)
  if (type === EffectType.Stun || type === EffectType.Banish) {
    vo.isVertigo = true
    vo.view.idle()
  }
}

/** The life cycle starts over; only a new stack acts. */
function reapply(vo: RoleVo, effect: SkillEffectVo, source: RoleBase): void {
  const { base } = effect
  restartLife(effect)
  // With 3 layers, 2 stacks become 3 and the effect acts; the next time only its life restarts.
  // Without a layer count the limit is 1.
  if (effect.superpositionNum < (base.StackingLayers ?? 1)) {
    effect.superpositionNum++
    vo.exeBuff(effect)
  }
  attributesChanged(vo, base)
  // Acting may have ended the effect, and its record is pooled, so the display and the passives
  // must not be given it then.
  if (!effect.held) return

  vo.view.buffEffect(base, true, effect.superpositionNum)
  vo.checkPassive4(base.id, effect.superpositionNum, vo.view)
  vo.checkPassive51(effect)
  vo.checkPassive76(effect)
  source.vo.checkP72(vo.view.camp, effect)
  vo.checkPassive75(effect)
}
