/*
 * Changes a fighter's scale, tint or role, and holds the counterpart that undoes each change.
 * resize and restoreSize share vo.originalScale, while restoreFigure runs the undoing steps
 * together.
 */
import { tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { WHOLE } from '#utils/num.ts'
import { EffectType } from '../../kinds.ts'
import type { RoleBase } from '../../RoleBase.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'

// Effects on their bearer's figure, and how each is undone.

const RESIZE_SECONDS = 0.2
const NO_TINT = '#FFFFFF'

function scaleTo(fighter: RoleBase, scale: number): void {
  // The horizontal scale carries the facing, or a mirrored fighter would be turned round.
  tween(fighter)
    .to(RESIZE_SECONDS, { scaleX: scale * fighter.facing, scaleY: scale })
    .start()
}

export function resize({ target, params: [share] }: SkillEffectVo): void {
  // Remembered once, so later resizes don't compound: from 0.8, half of WHOLE gives 0.4 each time,
  // even if an earlier tween is still running.
  target.vo.originalScale ||= target.scaleY
  scaleTo(target, (target.vo.originalScale * share) / WHOLE)
}

export function restoreSize({ target }: Pick<SkillEffectVo, 'target'>): void {
  const { originalScale, _hasEffectType } = target.vo
  // While a Resize is still marked as held, the figure keeps its present size.
  if (originalScale && !_hasEffectType[EffectType.Resize]) scaleTo(target, originalScale)
}

export function tint(effect: SkillEffectVo): void {
  effect.target.skt.node.color = `#${effect.text(0)}`
}

export function removeTint({ target }: Pick<SkillEffectVo, 'target'>): void {
  target.skt.node.color = NO_TINT
}

export function transform({ target, params: [roleId] }: SkillEffectVo): void {
  const role = DBMgr.row('RoleDB', roleId)
  if (!role) return
  target.vo.turnedrole = role
  target.turn()
}

export function endTransformation({ target }: SkillEffectVo): void {
  target.restore()
}

/** For a fighter whose effects were dropped without their ends. */
export function restoreFigure(target: RoleBase): void {
  removeTint({ target })
  restoreSize({ target })
  if (target.vo.turned) target.restore()
}
