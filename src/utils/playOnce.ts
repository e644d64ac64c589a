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

/** Plays an entrance and then goes on in a loop; `entered` hears the change. */
export function playThenLoop(
  effect: Skeleton,
  entrance: string,
  loop = `${entrance}_loop`,
  entered?: () => void,
): void {
  playOnce(effect, entrance, () => {
    effect.setAnimation(0, loop, true)
    entered?.()
  })
}
