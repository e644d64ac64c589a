import { type Node, tween } from '#engine'

const SECONDS_EACH_WAY = 2.5

/** Lets a node rise by so many pixels and sink back, for good. */
export function float(node: Node, pixels: number): void {
  tween(node)
    .repeat(round =>
      round.by(SECONDS_EACH_WAY, { y: pixels }, 'sineInOut').by(SECONDS_EACH_WAY, { y: -pixels }, 'sineInOut'),
    )
    .start()
}
