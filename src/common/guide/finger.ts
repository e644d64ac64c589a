import { type Node, type Point, Skeleton, stage } from '#engine'
import { Global } from '#src/Global.ts'

/** Room that the hand needs at the right and at the lower edge of the screen. */
const SIDE = 92
const LONG_SIDE = 162
const BELOW = 108

/** Puts the finger on a point, mirrored or from above where the screen ends. */
export function pointAt(finger: Node, { x, y }: Point): void {
  finger.place(x, y)
  finger.scaleX = x > stage.width / 2 - (Global.isLong ? LONG_SIDE : SIDE) ? -1 : 1
  finger.scaleY = 1
  const animation = y < BELOW - stage.height / 2 ? 'animation3' : 'animation'
  const hand = finger.children[0]?.need('', Skeleton)
  if (hand?.animation !== animation) hand?.setAnimation(0, animation, true)
}
