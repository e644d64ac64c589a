import { type Component, type Node, type Point, type Sprite, tween } from '#engine'

/** The node's position plus those of all its ancestors: no scale, turn or anchor. */
export function convertToWorld(node: Node): Point {
  return convertNodePos(node, { x: node.x, y: node.y })
}

/** Adds the positions of all ancestors to the point. */
export function convertNodePos(node: Node, point: Point): Point {
  for (let up = node.parent; up; up = up.parent) {
    point.x += up.x
    point.y += up.y
  }
  return point
}

/** Scales the node so that its longer side measures `size`. */
export function scaleSp(node: Node, size: number): void {
  const longer = Math.max(node.width, node.height)
  if (longer > 0) node.scale = size / longer
}

/** Colours a node or a component's node; the "#" may be missing, and no colour means black. */
export function changeColor(target: Node | Component, color?: string): void {
  const node = 'node' in target ? target.node : target
  node.color = color ? `#${color.replace('#', '')}` : '#000000'
}

/** Shows a node as a dark silhouette, or as it is. */
export function changeCucoloris(node: Node, dark = true): void {
  node.color = dark ? '#000000' : '#ffffff'
  node.opacity = dark ? 100 : 255
}

export function changeGray(sprite: Sprite, grey: boolean): void {
  sprite.grey = grey
}

const STEP = 0.03

/** Swings the node up and down around its place, less and less, then calls `done`. */
export function shake(node: Node, seconds = 1, amplitude = 10, done?: () => void): void {
  const { y } = node
  const swings = Math.floor(seconds / STEP / 2)
  const moves = tween(node)
  for (let left = swings; left > 1; left--) {
    const reach = (amplitude * left) / swings
    moves.to(STEP, { y: y + reach }).to(STEP, { y: y - reach })
  }
  moves
    .to(STEP, { y })
    .to(STEP, { y })
    .call(() => done?.())
    .start()
}

export function clearContainer(node: Node): void {
  node.clear()
}
