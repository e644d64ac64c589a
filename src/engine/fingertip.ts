import type { Point } from './geometry.ts'
import { lineage } from './lineage.ts'
import type { Node } from './node.ts'

// A fingertip hides what it points at, and small buttons are easily missed by a little.

/** How far beside a button a fingertip may come down and still mean it. On a phone the last is about a millimetre. */
const FINGERTIP_REACH = [5, 10, 16]
const DIRECTIONS = Array.from({ length: 8 }, (_, k) => (k * Math.PI) / 4)

/** Whether `node` is drawn over `other`, or in it. */
function isInFrontOf(node: Node, other: Node): boolean {
  const [line, others] = [lineage(node).reverse(), lineage(other).reverse()]
  const fork = line.findIndex((at, depth) => at !== others[depth])
  const [branch, otherBranch] = [line[fork], others[fork]]
  if (!branch || !otherBranch) return !!branch
  const order = line[fork - 1]?.drawOrder ?? []
  return order.indexOf(branch) > order.indexOf(otherBranch)
}

/** Whether a tap on the node does something. What watches it on its way down, or only blocks it, doesn't count. */
const answersTap = (node: Node) =>
  lineage(node).some(up => up.hears('touchend', false) || up.hears('touchstart', false))

/** The pressed point itself where something there can be tapped, else the nearest on a button that it narrowly misses. */
export function meantBy(pressed: Point, nodeAt: (point: Point) => Node | undefined): Point {
  const touched = nodeAt(pressed)
  if (touched && answersTap(touched)) return pressed
  const around = FINGERTIP_REACH.flatMap(reach =>
    DIRECTIONS.map(angle => ({ x: pressed.x + reach * Math.cos(angle), y: pressed.y + reach * Math.sin(angle) })),
  )
  const meant = around.find(point => {
    const near = nodeAt(point)
    return near && answersTap(near) && (!touched || isInFrontOf(near, touched))
  })
  return meant ?? pressed
}
