import { type Node, type Rect, ScrollView } from '#engine'

/** Lists come to rest around a node, and bring it back into view where it was scrolled away. */
export function reveal(node: Node): void {
  for (let up = node.parent; up; up = up.parent) {
    const scroll = up.get(ScrollView)
    if (!scroll) continue
    scroll.stop()
    const view = scroll.content.parent ?? up
    if (!holds(view.worldBounds, node.worldBounds)) scroll.scrollTo(node)
  }
}

/** Half a unit is no reason to move. */
const holds = (outer: Rect, inner: Rect): boolean =>
  inner.x > outer.x - 0.5 &&
  inner.y > outer.y - 0.5 &&
  inner.x + inner.width < outer.x + outer.width + 0.5 &&
  inner.y + inner.height < outer.y + outer.height + 0.5
