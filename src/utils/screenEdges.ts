import { DESIGN_WIDTH, type Node, stage } from '#engine'
import { Global } from '#src/Global.ts'

/** From the left edge to the middle of a `<PageTitle>`. */
const TITLE_INSET = 150

/** Longer than 17 to 9. */
export const isLongScreen = (): boolean => stage.height / stage.width < 9 / 17

/** How far from the middle the usable screen ends: long screens keep a margin for their notch. */
export function screenEdge(): number {
  return stage.width / 2 - (Global.isLong ? Global.longdis : 0)
}

/** How far what belongs to an edge moves outwards from its place in the design. */
export function edgeShift(): number {
  return Global.isLong ? screenEdge() - DESIGN_WIDTH / 2 : 0
}

export function placeTitle(title: Node): void {
  title.x = TITLE_INSET - screenEdge()
}

/** The same for the windows that move a fixed way beyond the margin. */
export function outwardShift(): number {
  return Global.isLong ? Global.longdis + 20 : 0
}
