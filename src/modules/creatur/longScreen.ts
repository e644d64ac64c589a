import { DESIGN_WIDTH, type Node, stage } from '#engine'
import { Global } from '#src/Global.ts'

const BEYOND_MARGIN = 20

/** On long screens what belongs to the left edge moves towards it, but never off the screen. */
export function moveToLeftEdge(...nodes: Node[]): void {
  if (!Global.isLong) return
  const shift = Math.min(Global.longdis + BEYOND_MARGIN, (stage.width - DESIGN_WIDTH) / 2)
  for (const node of nodes) node.x -= shift
}
