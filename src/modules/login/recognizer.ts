import type { Point } from '#engine'
import { signs } from './signs.ts'

/** A point of a drawing, with the number of the stroke that it belongs to. */
export interface StrokePoint extends Point {
  readonly stroke: number
}

/** Every drawing is compared as a cloud of so many points. */
const COUNT = 32

const clouds = new Map<string, readonly Point[]>()

/** The name of the sign that a drawing looks most like, y running downwards. Nothing for a drawing without a line. */
export function recognize(drawing: readonly StrokePoint[]): string | undefined {
  const cloud = normalize(drawing)
  if (!cloud) return undefined
  let best = Number.POSITIVE_INFINITY
  let name: string | undefined
  for (const sign of Object.keys(signs)) {
    const away = distance(cloud, cloudOf(sign))
    if (away < best) [best, name] = [away, sign]
  }
  return name
}

function cloudOf(sign: string): readonly Point[] {
  let cloud = clouds.get(sign)
  if (!cloud) {
    const strokes = signs[sign] ?? []
    cloud = normalize(strokes.flatMap((points, stroke) => points.map(([x, y]) => ({ x, y, stroke })))) ?? []
    clouds.set(sign, cloud)
  }
  return cloud
}

/** The same number of points at even distances along the strokes, of one size and around one middle. */
function normalize(drawing: readonly StrokePoint[]): Point[] | undefined {
  const points = resample(drawing)
  if (!points) return undefined
  const xs = points.map(({ x }) => x)
  const ys = points.map(({ y }) => y)
  const size = Math.max(Math.max(...xs) - Math.min(...xs), Math.max(...ys) - Math.min(...ys))
  const middle = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length
  const [x, y] = [middle(xs), middle(ys)]
  return points.map(point => ({ x: (point.x - x) / size, y: (point.y - y) / size }))
}

function resample(drawing: readonly StrokePoint[]): Point[] | undefined {
  const lines = drawing.flatMap((to, i) => {
    const from = drawing[i - 1]
    const long = from?.stroke === to.stroke ? Math.hypot(to.x - from.x, to.y - from.y) : 0
    return from && long ? [{ from, to, long }] : []
  })
  const step = lines.reduce((sum, { long }) => sum + long, 0) / (COUNT - 1)
  const [first] = lines
  if (!first) return undefined
  const points: Point[] = [first.from]
  let before = 0
  for (const { from, to, long } of lines) {
    for (let at = step * points.length - before; at <= long && points.length < COUNT; at += step) {
      const share = at / long
      points.push({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share })
    }
    before += long
  }
  // rounding may swallow the last one
  while (points.length < COUNT) points.push(lines.at(-1)!.to)
  return points
}

/** How far two clouds are apart: the least that some matchings of their points cost, in both directions. */
function distance(one: readonly Point[], other: readonly Point[]): number {
  let least = Number.POSITIVE_INFINITY
  const step = Math.floor(Math.sqrt(COUNT))
  for (let from = 0; from < COUNT; from += step) {
    least = Math.min(least, match(one, other, from), match(other, one, from))
  }
  return least
}

/** Gives each point, from one on, the nearest that is still free. Early matches are surer and count more. */
function match(one: readonly Point[], other: readonly Point[], from: number): number {
  const free = [...other]
  let sum = 0
  for (let i = 0; i < COUNT; i++) {
    const { x, y } = one[(from + i) % COUNT]!
    let nearest = 0
    let least = Number.POSITIVE_INFINITY
    for (const [at, point] of free.entries()) {
      const away = Math.hypot(point.x - x, point.y - y)
      if (away < least) [least, nearest] = [away, at]
    }
    free.splice(nearest, 1)
    sum += least * (1 - i / COUNT)
  }
  return sum
}
