/*
 * Builds the bar from three sprites on the fighter and keeps it, with the seconds left and in
 * total, on the fighter's RoleVo. After showChargeBar, runCharge must be called with the elapsed
 * seconds; both it and interruptCharge finish through vo.xuliEnd.
 */
import { Node, Sprite, type SpriteMode } from '#engine'
import type { RoleVo } from '../../vos/RoleVo.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'

// The bar that runs out over a boss while it gathers strength for a skill.

const BACK_SIZE = [307, 15] as const
const FILL_SIZE = [300, 9] as const
const CAPTION_Y = 19

function addPicture(parent: Node, frame: string, mode: SpriteMode, size?: readonly [number, number]): Sprite {
  const sprite = parent.add(new Node(frame)).use(Sprite, { natural: !size, mode, src: `ui/game#${frame}` })
  if (size) sprite.node.resize(...size)
  return sprite
}

export function showChargeBar({ base, target, params: [above] }: SkillEffectVo): void {
  const { vo } = target
  // Without this a second charge would overwrite xuliNode, and the first bar would stay with no
  // reference left to destroy it.
  endCharge(vo)
  const bar = addPicture(target, 'dk_kldx_xulidi', 'sliced', BACK_SIZE).node
  bar.y = target.realHeight + above
  // Enemies are mirrored, and their children with them.
  if (!target.isOwn) bar.scaleX = -1
  vo.xuliNode = bar
  vo.xuliSp = addPicture(bar, 'dk_kldx_xulitiao', 'horizontal', FILL_SIZE)
  vo.xuliSp.node.scaleX = -1
  addPicture(bar, 'wz_kldx_xlsfz', 'simple').node.y = CAPTION_Y
  // From milliseconds to seconds: 3000 gives 3, and with 1.5 left the fill is 0.5.
  vo.chargeLeft = vo.chargeTotal = base.lifeCyclePar / 1000
}

export function runCharge(vo: RoleVo, dt: number): void {
  if (!vo.xuliSp) return
  vo.chargeLeft -= dt
  if (vo.chargeLeft > 0) vo.xuliSp.fill = vo.chargeLeft / vo.chargeTotal
  else vo.xuliEnd()
}

export function interruptCharge({ target }: SkillEffectVo): void {
  target.idle()
  target.vo.xuliEnd()
}

export function endCharge(vo: RoleVo): void {
  vo.xuliNode?.destroy()
  vo.xuliNode = vo.xuliSp = undefined
}
