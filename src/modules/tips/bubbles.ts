import { type Node, ScrollView, stage } from '#engine'

/** Distance that a bubble keeps from the edges of the screen. */
const MARGIN = 10

/** Gives a box the height that its text needs, and the part of it that scrolls the height `view`. */
export function resizeBox(box: Node, height: number, view: number): void {
  box.height = height
  for (const part of ['scrollView', 'scrollView/view']) box.need(part).height = view
  box.need('scrollView', ScrollView).scrollTo('top')
}

/** Moves a bubble of a window so far that all of it is on the screen. */
export function keepOnScreen(bubble: Node): void {
  const { x, y, width, height } = bubble.bounds
  const right = stage.width / 2 - MARGIN
  const top = stage.height / 2 - MARGIN
  bubble.x += Math.max(0, -right - x) - Math.max(0, x + width - right)
  bubble.y += Math.max(0, -top - y) - Math.max(0, y + height - top)
}
