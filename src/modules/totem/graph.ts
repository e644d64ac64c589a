import { SktBase } from '#common/SktBase.ts'
import { Node, type Point, Sprite } from '#engine'
import { type Hole, holesOf, isBig, type LitHoles, linkTarget, type TotemRow } from './rules.ts'

// The figure of a totem: its holes, and the lines between them.

/** The lengths at which the two kinds of line are drawn. */
const LINE_LENGTH = { lit: 150, unlit: 100 }
const SMALL_SCALE = 0.6
const TOUCH_SIZE = 50

export const LIGHT_EFFECT = 'effect/tutengdianliang'

export const scaleOf = (hole: Hole): number => (isBig(hole) ? 1 : SMALL_SCALE)

export function placeOf({ totemsCoordinate }: TotemRow, index: number): Point {
  const [x = 0, y = 0] = totemsCoordinate[index] ?? []
  return { x, y }
}

/** Draws the figure onto the totem's picture. */
export function drawGraph(picture: Node, totem: TotemRow, lit: LitHoles): void {
  const holes = holesOf(totem)
  for (const [index, hole] of holes.entries()) {
    const target = linkTarget(holes, hole)
    if (target !== undefined) picture.add(line(placeOf(totem, index), placeOf(totem, target), hole.ID in lit))
  }
  for (const [index, hole] of holes.entries()) {
    const { x, y } = placeOf(totem, index)
    picture.add(sprite(isBig(hole) ? 'btn_tt_dadian' : 'btn_tt_xiaodian')).place(x, y)
    if (!lit[hole.ID]) continue
    const light = picture.add(SktBase.create(LIGHT_EFFECT, true, 'xunhuan', false))
    light.place(x, y)
    light.scale = scaleOf(hole)
  }
}

/** Gives each hole a node "hole" + its index, which can be tapped. */
export function addTouchAreas(picture: Node, totem: TotemRow, choose: (index: number) => void): void {
  for (const index of holesOf(totem).keys()) {
    const { x, y } = placeOf(totem, index)
    const area = picture.add(new Node(`hole${index}`))
    area.place(x, y)
    area.resize(TOUCH_SIZE, TOUCH_SIZE)
    area.on('touchend', () => choose(index))
  }
}

function sprite(frame: string): Node {
  const node = new Node(frame)
  node.use(Sprite, { src: `ui/totem1#${frame}` })
  return node
}

/** Both kinds of line stand upright when they aren't turned. */
function line(from: Point, to: Point, isLit: boolean): Node {
  const [dx, dy] = [to.x - from.x, to.y - from.y]
  const node = isLit ? SktBase.create('effect/lianjie', true, '', false) : sprite('totems_light2')
  node.place(from.x + dx / 2, from.y + dy / 2)
  node.angle = (Math.atan2(dy, dx) * 180) / Math.PI - 90
  node.scaleY = Math.hypot(dx, dy) / (isLit ? LINE_LENGTH.lit : LINE_LENGTH.unlit)
  return node
}
