import { type Node, Sprite, stage, tween } from '#engine'

const backdrops = ['blackBg', 'black', 'dk_common_menhei80']

/** A soft pop, for small windows. */
export function popIn(node: Node, done?: () => void): void {
  node.opacity = 0
  node.scale = 0.9
  coverScreen(node, 2000, 1000)
  tween(node)
    .to(0.1, { opacity: 255, scale: 1.05 })
    .to(0.1, { scale: 0.98 })
    .to(0.06, { scale: 1 })
    .call(() => {
      // its picture may have come only in the meantime
      coverScreen(node, 2000, 1000)
      done?.()
    })
    .start()
}

/** A zoom, for windows and for panels inside them. */
export function zoomIn(node: Node, done?: () => void): void {
  node.opacity = 0
  node.scale = 0.5
  coverScreen(node, 3200, 1600)
  tween(node)
    .to(0.2, { opacity: 255, scale: 1.05 })
    .to(0.1, { scale: 1 })
    .call(() => {
      coverScreen(node, Math.max(1600, stage.width), Math.max(720, stage.height))
      done?.()
    })
    .start()
}

/** A dim backdrop, if it is the first child, must reach beyond the screen while the node is scaled. */
function coverScreen(node: Node, width: number, height: number): void {
  const first = node.children[0]
  const frame = first?.get(Sprite)?.frame
  if (first && frame && backdrops.includes(frame.name)) first.resize(width, height)
}
