import { type Node, type Point, ScrollView, stage } from '#engine'
import { middle } from '#src/dev/nodes.ts'
import { lineage } from '#src/engine/lineage.ts'
import { game } from '#test/game.ts'
import { describeScreen, main, pathOf, seen, touchedAt } from './screen.ts'

// All that the player does to the game is done here, with one finger.

/** Seconds from one touch to the next, as a brisk player takes them. */
export const BEAT = 0.6
const MOVES_IN_A_DRAG = 10
/** A list is dragged by at most this share of its size at a time. */
const DRAG_SHARE = 0.4
const REMEMBERED_TOUCHES = 8

const trail: string[] = []

function press(point: Point): void {
  const node = touchedAt(point)
  trail.push(node ? pathOf(node) : 'nothing')
  stage.touches.press(1, point.x, point.y)
}

export async function touch(at: Node | Point, seconds = BEAT): Promise<void> {
  const point = 'parent' in at ? middle(at) : at
  press(point)
  stage.touches.lift(1, point.x, point.y)
  await game.pass(seconds)
}

/** The finger rests before it lifts, so that nothing glides on. */
export async function drag(from: Point, to: Point): Promise<void> {
  press(from)
  for (let move = 1; move <= MOVES_IN_A_DRAG; move++) {
    const share = move / MOVES_IN_A_DRAG
    stage.touches.move(1, from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share)
    await game.pass()
  }
  await game.pass(BEAT)
  stage.touches.lift(1, to.x, to.y)
  await game.pass(BEAT)
}

/** Drags the list or the city in which a node lies, to bring that nearer to its middle. False where there is none. */
export async function scrollTowards(node: Node): Promise<boolean> {
  const list = lineage(node.parent).find(one => one.get(ScrollView))
  if (!list) return dragCity(node)
  const [from, goal] = [middle(list), middle(node)]
  const way = (distance: number, size: number) => Math.sign(distance) * Math.min(Math.abs(distance), size * DRAG_SHARE)
  const { horizontal, vertical } = list.need('', ScrollView)
  await drag(from, {
    x: from.x + (horizontal ? way(from.x - goal.x, list.width) : 0),
    y: from.y + (vertical ? way(from.y - goal.y, list.height) : 0),
  })
  return true
}

async function dragCity(building: Node): Promise<boolean> {
  if (!lineage(building).includes(seen(main('bg'))!)) return false
  const middleOfScreen = { x: stage.width / 2, y: stage.height / 2 }
  await drag(middleOfScreen, { ...middleOfScreen, x: stage.width - middle(building).x })
  return true
}

export const touchCount = () => trail.length

/** The error of a player who doesn't get on, with what he sees and what he did last. */
export function stuck(what: string): Error {
  const facts = [
    `Refused: ${game.server.refusals}`,
    `Warned: ${game.takeWarnings()}`,
    `Touched last:\n  ${trail.slice(-REMEMBERED_TOUCHES).join('\n  ')}`,
  ]
  return new Error([what, describeScreen(), ...facts].join('\n'))
}
