import type { Skeleton } from '#engine'

/** Shows an effect and plays an animation of it; `then` hears its end, and no later one. */
export function playOnce(effect: Skeleton, animation: string, then?: () => void): void {
  effect.node.active = true
  effect.setCompleteListener(() => {
    effect.setCompleteListener()
    then?.()
  })
  effect.setAnimation(0, animation)
}
