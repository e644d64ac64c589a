import { Blocker, Node, stage, stopTweens, tween } from '#engine'
import { ZOrder } from '#koru/ui/window.ts'

let cover: Node | undefined

/** Keeps every touch from the whole screen, until it is taken off again. */
export function coverScreen(covered: boolean): void {
  if (!cover?.valid) {
    if (!covered) return
    cover = new Node('allMask')
    cover.use(Blocker)
  }
  if (!covered) cover.detach()
  else if (!cover.parent) {
    cover.resize(stage.width * 2, stage.height * 2)
    cover.z = ZOrder.TOUCH_BLOCKER
    stage.canvas.add(cover)
  }
}

/** Lets something that can be taken wobble now and then. */
export function itemFinishTween(node: Node): void {
  if (!node.valid) return
  stopTweens(node)
  tween(node)
    .repeat(wobble =>
      wobble
        .delay(0.8)
        .to(0.1, { angle: 5 })
        .to(0.2, { angle: -12 })
        .to(0.2, { angle: 6 })
        .to(0.1, { angle: -5 })
        .to(0.1, { angle: 0 }),
    )
    .start()
}
