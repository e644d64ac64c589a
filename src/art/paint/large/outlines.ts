// Outlines are SVG paths, each read once. Where strokes run along them they have absolute M, L, H, V, Q and C, and
// the arcs of `oval`.

type Point = readonly [x: number, y: number]

/**
 * Keyed by the exact text of the path, so one more space makes a second entry. Nothing removes
 * entries.
 */
const outlines = new Map<string, Path2D>()

/**
 * Hands out the cached path itself. Callers may fill, stroke or clip with it but must not add to
 * it; crescent adds it to a fresh Path2D for that reason.
 */
export function outline(d: string): Path2D {
  let found = outlines.get(d)
  if (!found) {
    found = new Path2D(d)
    outlines.set(d, found)
  }
  return found
}

interface Bounds {
  readonly left: number
  readonly top: number
  readonly right: number
  readonly bottom: number
}

const bounds = new Map<string, Bounds>()

/** The box around an outline. */
export function boundsOf(d: string): Bounds {
  let found = bounds.get(d)
  if (!found) {
    // Measures sampled points on the curves, not control points, which can lie well outside. A
    // path without points gives an inverted box, from Infinity to -Infinity.
    const points = linesOf(d).flat()
    const across = points.map(([x]) => x)
    const heights = points.map(([, y]) => y)
    found = {
      left: Math.min(...across),
      top: Math.min(...heights),
      right: Math.max(...across),
      bottom: Math.max(...heights),
    }
    bounds.set(d, found)
  }
  return found
}

/** Straight pieces for a curve of this length; short ones need fewer. */
const stepsFor = (length: number): number => Math.min(18, Math.max(4, Math.ceil(length / 3)))

/** The lines of a path as points. Arcs are the halves of ovals. */
function linesOf(d: string): Point[][] {
  const lines: Point[][] = []
  let line: Point[] = []
  let [x, y] = [0, 0]
  const curve = (length: number, pointAt: (share: number) => Point) => {
    const steps = stepsFor(length)
    // Starts at 1 because the start of the curve is already the last point of the line.
    for (let i = 1; i <= steps; i++) line.push(pointAt(i / steps))
  }
  for (const [, command = '', rest = ''] of d.matchAll(/([A-Za-z])([^A-Za-z]*)/g)) {
    const values = (rest.match(/-?\d*\.?\d+/g) ?? []).map(Number)
    // Runs a command once for each full group of numbers, so L with four values draws two lines;
    // an incomplete group at the end is dropped.
    const take = (count: number, run: (...numbers: number[]) => void) => {
      for (let i = 0; i + count <= values.length; i += count) run(...values.slice(i, i + count))
    }
    const go = (toX: number, toY: number) => {
      ;[x, y] = [toX, toY]
      line.push([x, y])
    }
    // Each M opens a new line, so every part of a path later gets its own taper.
    if (command === 'M') {
      line = []
      lines.push(line)
      take(2, (a = 0, b = 0) => go(a, b))
    } else if (command === 'L') take(2, (a = 0, b = 0) => go(a, b))
    else if (command === 'H') take(1, (a = 0) => go(a, y))
    else if (command === 'V') take(1, (b = 0) => go(x, b))
    else if (command === 'a') {
      // Only the height and the step across are used: a4 4 0 1 0 8 0 bulges 4 down at its middle,
      // and the way back, with -8, bulges 4 up. The sweep flag is ignored, which does not matter
      // to the box of a whole oval.
      take(7, (_across, high = 0, _turn, _large, _sweep, a = 0) => {
        const side = high * Math.sign(a)
        const steps = stepsFor(Math.abs(a) * 2)
        for (let i = 1; i <= steps; i++) {
          const angle = (Math.PI * i) / steps
          line.push([x + (a / 2) * (1 - Math.cos(angle)), y + side * Math.sin(angle)])
        }
        x += a
      })
    } else if (command === 'Q') {
      take(4, (a = 0, b = 0, c = 0, e = 0) => {
        const [fromX, fromY] = [x, y]
        const length = Math.hypot(a - x, b - y) + Math.hypot(c - a, e - b)
        curve(length, share => [quadratic(share, fromX, a, c), quadratic(share, fromY, b, e)])
        ;[x, y] = [c, e]
      })
    } else if (command === 'C') {
      take(6, (a = 0, b = 0, c = 0, e = 0, f = 0, g = 0) => {
        const [fromX, fromY] = [x, y]
        // The way over the control points is never shorter than the curve, so the number of steps
        // errs on the fine side.
        const length = Math.hypot(a - x, b - y) + Math.hypot(c - a, e - b) + Math.hypot(f - c, g - e)
        curve(length, share => [cubic(share, fromX, a, c, f), cubic(share, fromY, b, e, g)])
        ;[x, y] = [f, g]
      })
    }
  }
  return lines
}

// One coordinate on a Bezier curve. Somebody has thousands of these points, so none of them makes any arrays.
const between = (share: number, from: number, to: number): number => from + (to - from) * share
const quadratic = (share: number, a: number, b: number, c: number): number =>
  between(share, between(share, a, b), between(share, b, c))
const cubic = (share: number, a: number, b: number, c: number, d: number): number =>
  between(share, quadratic(share, a, b, c), quadratic(share, b, c, d))

/**
 * Share of the full width at a share of the length, from 0 to 1. At its start, both has about
 * 0.15, tail 0.2 and even 0.36; tail ends at 0.
 */
const widths = {
  both: (share: number) => Math.sin(Math.PI * (0.03 + share * 0.94)) ** 0.8,
  tail: (share: number) => Math.min(1, share * 8 + 0.2) * (1 - share) ** 0.75,
  even: (share: number) => Math.min(1, 0.45 + 4 * Math.min(share, 1 - share)) * (0.8 + 0.2 * Math.sin(share * 9)),
}

const strokes = new Map<string, Path2D>()

/** The outline of a brush's strokes along a path. */
export function stroked(d: string, width: number, taper: keyof typeof widths): Path2D {
  // Width is part of the key, so every new width costs another outline; drawAt therefore changes
  // boldness in steps.
  const key = `${taper} ${width} ${d}`
  let found = strokes.get(key)
  if (!found) {
    found = new Path2D()
    for (const line of linesOf(d)) addStroke(found, line, share => (widths[taper](share) * width) / 2)
    strokes.set(key, found)
  }
  return found
}

function addStroke(path: Path2D, line: readonly Point[], halfWidth: (share: number) => number): void {
  const lengths = line.map(([x, y], i) => (i ? Math.hypot(x - line[i - 1]![0], y - line[i - 1]![1]) : 0))
  const total = lengths.reduce((sum, length) => sum + length, 0)
  // A single point or an empty line has no length to divide by and draws nothing.
  if (!total) return
  let run = 0
  const sides = line.map(([x, y], i) => {
    // Adds the same lengths in the same order as total, so the last share is exactly 1. Above 1,
    // tail would raise a negative number to a broken power and give NaN.
    run += lengths[i]!
    const [[fromX, fromY], [toX, toY]] = [line[Math.max(0, i - 1)]!, line[Math.min(line.length - 1, i + 1)]!]
    // The direction between both neighbours, turned by a right angle and cut to the half width.
    // Where the neighbours coincide, the 1 avoids a division by zero.
    const away = halfWidth(run / total) / (Math.hypot(toX - fromX, toY - fromY) || 1)
    const [across, along] = [(fromY - toY) * away, (toX - fromX) * away]
    return [x + across, y + along, x - across, y - along] as const
  })
  const start = sides[0]!
  path.moveTo(start[0], start[1])
  for (const [x, y] of sides) path.lineTo(x, y)
  // Goes down one side and back along the other, so the stroke becomes a closed area to fill.
  for (const [, , x, y] of sides.toReversed()) path.lineTo(x, y)
  path.closePath()
}
