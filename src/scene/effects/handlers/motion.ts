import { tween } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { roll } from '../../chance.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'
import { offsetOf } from '../params.ts'

// Effects that move their bearer. Speeds are pixels a frame.

/** How much farther a stronger hero knocks a weaker one at most. */
const MAX_POWER_FACTOR = 1.5

export function launch({ target, params: [backwards, upwards] }: SkillEffectVo): void {
  target.fly([backwards, upwards])
}

export function knockBack({ source, target, params: [backwards, upwards] }: SkillEffectVo): void {
  const toTheRight = !target.isOwn || target.scaleX < 0
  let vx = SkillModel.knockbackDis(toTheRight ? backwards : -backwards, target)
  const [stronger, weaker] = [source.vo.fight, target.vo.fight]
  if (stronger !== undefined && weaker !== undefined && stronger > weaker && SceneModel.isPvp) {
    vx *= Math.min(MAX_POWER_FACTOR, stronger / weaker)
  }
  target.hurtFly(vx, SkillModel.knockbackDis(upwards, target))
}

export function shock({ target, params: [chance, backwards, upwards] }: SkillEffectVo): void {
  if (roll() >= chance) return
  target.vo.isVertigo1 = true
  target.idle()
  target.hurtFly(-backwards * target.facing, upwards)
}

/** Draws the bearer right in front of the source. */
export function pull({ source, target, params: [ms] }: SkillEffectVo): void {
  const half = target.hitrect.width / 2
  const x = SceneModel.isNewOperation
    ? source.x - (source.halfWidth + half) * target.dir
    : source.front + half * source.facing
  target.idle()
  tween(target)
    .to(ms / 1000, { x })
    .start()
}

export function setDistance({ source, target, params: [distance, ms] }: SkillEffectVo): void {
  const x = source.x > target.x ? source.x - distance : source.x + distance
  tween(target)
    .to(ms / 1000, { x })
    .start()
}

/** Holds the bearer at an offset from the source for a time, then lets it drop. */
export function grab(effect: SkillEffectVo): void {
  const { source, target } = effect
  // Clones can't be moved, so nothing would ever let them go.
  if (target.vo.isImage) return
  const [dx, dy] = offsetOf(effect.text(0))
  const [, holdMs] = effect.params
  target.vo.hurtfly1 = true
  target.hurtFly1(source.x + (source.isOwn ? dx : -dx), source.y + dy, holdMs)
}
