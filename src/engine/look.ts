/**
 * How a picture looks for which no file exists: data only, so that it works without a screen. The game decides it from
 * the path and the frame's name; the renderer draws it at first use.
 */
export interface Look {
  /** Which painter draws it: "panel", "button", "icon"... */
  readonly kind: string
  /** Main colour "#rrggbb". */
  readonly color?: string
  /** A second colour: rims, bars, clothes. */
  readonly accent?: string
  /** A character or a short text on it. */
  readonly text?: string
  /** Corner radius, thickness or the like, in design units. */
  readonly size?: number
  /** Picks among variants of one kind. */
  readonly variant?: number
}

export interface StandIn {
  readonly width: number
  readonly height: number
  readonly look: Look
  /** Address of a picture file that shows in its place. */
  readonly file?: string
  /** Widths of the rims that don't stretch when it is drawn sliced: left, top, right, bottom. */
  readonly borders?: readonly [number, number, number, number]
}
