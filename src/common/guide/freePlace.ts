import { Label, type Node, type Point, type Rect, RichText, stage } from '#engine'

type Size = Pick<Rect, 'width' | 'height'>

/** How far a bubble keeps from what it is about. */
const GAP = 10
/** The places that are tried lie on a grid around the node, from its middle to the bubble's. */
const GRID = { step: 20, reach: 300 }
/** To the edge of the screen. */
const MARGIN = 20
/** Whatever is larger is a ground on which a bubble may lie. */
const MAX_BUTTON_AREA = 60_000

/**
 * Finds a place for a bubble near a node: the nearest where it covers nothing that a player reads or taps on this screen, or
 * else as little as possible. Answers how far the bubble's middle is from the node's.
 */
export function freePlace(node: Node, screen: Node, bubble: Size): Point {
  const { x, y, width, height } = node.worldBounds
  const middle = { x: x + width / 2, y: y + height / 2 }
  const own = { x: x - GAP, y: y - GAP, width: width + 2 * GAP, height: height + 2 * GAP }
  const things = [own, ...thingsIn(screen)]
  let best = { x: 0, y: 0, covered: Number.POSITIVE_INFINITY }
  for (const place of placesAround(middle, bubble)) {
    const box = boxAround(place, bubble)
    const covered = things.reduce((sum, thing) => sum + sharedArea(thing, box), 0)
    if (covered < best.covered) best = { x: place.x - middle.x, y: place.y - middle.y, covered }
  }
  return best
}

const boxAround = ({ x, y }: Point, { width, height }: Size): Rect => ({
  x: x - width / 2,
  y: y - height / 2,
  width,
  height,
})

/** Places that lie wholly on the screen, the nearest first. */
function placesAround(middle: Point, { width, height }: Size): Point[] {
  const offsets = Array.from({ length: (2 * GRID.reach) / GRID.step + 1 }, (_, n) => n * GRID.step - GRID.reach)
  const fits = (at: number, own: number, room: number) => at - own / 2 >= MARGIN && at + own / 2 <= room - MARGIN
  return offsets
    .flatMap(dx => offsets.map(dy => ({ x: middle.x + dx, y: middle.y + dy })))
    .filter(({ x, y }) => fits(x, width, stage.width) && fits(y, height, stage.height))
    .sort((one, other) => distance(one, middle) - distance(other, middle))
}

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y)

/** The boxes of all texts and buttons that can be seen. */
function thingsIn(node: Node): Rect[] {
  if (!node.active || !node.opacity) return []
  const inside = node.children.flatMap(thingsIn)
  return isThing(node) ? [node.worldBounds, ...inside] : inside
}

function isThing(node: Node): boolean {
  if (node.get(Label)?.text || node.get(RichText)?.text) return true
  return (node.hears('touchend') || node.hears('click')) && node.width * node.height < MAX_BUTTON_AREA
}

function sharedArea(one: Rect, other: Rect): number {
  const width = Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x)
  const height = Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y)
  return Math.max(0, width) * Math.max(0, height)
}
