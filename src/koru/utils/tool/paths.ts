import type { Point } from '#engine'

export function getDis(x1: number, y1: number, x2: number, y2: number): number {
  return Math.hypot(x2 - x1, y2 - y1)
}

/** The direction from one point to another in degrees, counter-clockwise from the x axis. */
export function getTwoPointAngle(from: Point, to: Point): number {
  return (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI
}

/**
 * Start, control point and end of a curve. Kind 1 bends upwards halfway; any other kind swings out to the left or to the
 * right of both points, as chance has it.
 */
export function getTowBezierPointList(kind: number, from: Point, to: Point, offset = 0): [Point, Point, Point] {
  const middle = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 }
  const control =
    kind === 1
      ? { x: middle.x, y: from.y + offset }
      : { x: Math.random() < 0.5 ? Math.min(from.x, to.x) - offset : Math.max(from.x, to.x) + offset, y: middle.y }
  return [{ x: from.x, y: from.y }, control, { x: to.x, y: to.y }]
}

/** The point at share `t` of the quadratic curve. */
export function bessel(t: number, x0: number, y0: number, x1: number, y1: number, x2: number, y2: number): Point {
  const s = 1 - t
  return { x: s * s * x0 + 2 * s * t * x1 + t * t * x2, y: s * s * y0 + 2 * s * t * y1 + t * t * y2 }
}

export function straightLineFly(t: number, x0: number, y0: number, x1: number, y1: number): Point {
  return { x: x0 + (x1 - x0) * t, y: y0 + (y1 - y0) * t }
}
