import { type Node, Sprite, stopTweens, tween } from '#engine'
import { Global } from '#src/Global.ts'
import { screenEdge } from '#utils/screenEdges.ts'

// What the pieces of the HUD share. Its origin is the middle of the screen.

const SLIDE_SECONDS = 0.5

/** Long screens have a notch, of which everything at an edge keeps clear. */
export const notch = (): number => (Global.isLong ? Global.longdis : 0)
export const fromRight = (inset: number): number => screenEdge() - inset
export const fromLeft = (inset: number): number => -fromRight(inset)

/** Moves a piece in or out, whatever way it was on. */
export function slide(node: Node, goal: { x: number } | { y: number }, arrived?: () => void): void {
  stopTweens(node)
  tween(node)
    .to(SLIDE_SECONDS, goal, 'circOut')
    .call(() => arrived?.())
    .start()
}

/** Shows a frame of the battle's atlas; an empty name shows none. */
export function showFrame(node: Node, frame: string): void {
  node.need('', Sprite).src = frame && `ui/game#${frame}`
}

export function showIcon(node: Node, icon: string | undefined): void {
  node.need('', Sprite).src = icon ? `icon/${icon}` : ''
}
