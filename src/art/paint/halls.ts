/*
 * Paints buildings and a stairway straight onto the canvas, the farther or lower parts first so
 * that later ones overlap them. A tower and a hall each repeat one storey in a loop that moves the
 * base line up and shrinks the width, and both call the roof painter to cap a storey. Heights and
 * widths within a storey are shares of its width, so a building keeps its proportions at another
 * size. The stairs stand apart: one helper turns a share of the way down into a height and a half
 * width, and paving, steps and posts all read from it.
 */
import { gold } from '../style.ts'
import { box, type Canvas, darker, disc, lighter, shape, sheer, wash } from './brush.ts'

const COLUMN = '#a03b2b'
const STONE = ['#fbf3e0', '#d8c8a6'] as const

/** A wide roof with eaves that turn up, a ridge, and rows of tiles. */
export function roof(ctx: Canvas, x: number, y: number, w: number, h: number, color: string): void {
  const half = w / 2
  const ridge = half * 0.56
  ctx.save()
  ctx.beginPath()
  ctx.moveTo(x - half, y - h * 0.34)
  ctx.quadraticCurveTo(x - ridge * 1.18, y - h * 0.3, x - ridge, y - h)
  ctx.lineTo(x + ridge, y - h)
  ctx.quadraticCurveTo(x + ridge * 1.18, y - h * 0.3, x + half, y - h * 0.34)
  ctx.quadraticCurveTo(x + half * 0.86, y + h * 0.08, x + half * 0.7, y)
  ctx.lineTo(x - half * 0.7, y)
  ctx.quadraticCurveTo(x - half * 0.86, y + h * 0.08, x - half, y - h * 0.34)
  ctx.fillStyle = wash(ctx, [lighter(color, 0.28), color, darker(color, 0.34)], y - h, y)
  ctx.fill()
  // Keeps the tile lines inside the outline just filled. The clip must end before the ridge beam
  // and its end knobs, since they rise above y - h and would be cut off.
  ctx.clip()
  // A width of 90 makes 10 rows and, as both ends count, 11 lines; at then runs from -1 at the
  // left edge to 1 at the right.
  const rows = Math.max(7, Math.round(w / 9))
  for (let i = 0; i <= rows; i++) {
    const at = (i / rows) * 2 - 1
    ctx.beginPath()
    ctx.moveTo(x + at * ridge, y - h)
    ctx.quadraticCurveTo(x + at * ridge * 1.1, y - h * 0.4, x + at * half * 0.98, y)
    ctx.strokeStyle = sheer(darker(color, 0.5), 0.35)
    ctx.lineWidth = Math.max(0.8, w * 0.006)
    ctx.stroke()
  }
  ctx.restore()
  box(ctx, x - ridge * 1.06, y - h * 1.12, ridge * 2.12, h * 0.17, h * 0.08, darker(color, 0.25))
  for (const side of [-1, 1]) disc(ctx, x + side * ridge * 1.04, y - h * 1.12, h * 0.1, gold.light)
}

/** A tower of storeys, each with its roof; the widest stands below. */
export function tower(
  ctx: Canvas,
  x: number,
  y: number,
  w: number,
  storeys: number,
  wall: string,
  tiles: string,
): void {
  let [top, wide] = [y, w]
  for (let i = 0; i < storeys; i++) {
    const high = wide * 0.34
    box(ctx, x - wide * 0.33, top - high, wide * 0.66, high, 0, wash(ctx, [darker(wall, 0.25), wall], top - high, top))
    box(ctx, x - wide * 0.07, top - high * 0.72, wide * 0.14, high * 0.72, 2, darker(wall, 0.6))
    for (const side of [-1, 1])
      box(ctx, x + side * wide * 0.27 - wide * 0.02, top - high, wide * 0.04, high, 0, '#8f3a2a')
    roof(ctx, x, top - high, wide, wide * 0.24, tiles)
    // Must come before the shrink, as it needs the old width. With w = 100 the walls rise 34 and
    // the next base lies 20 above them, while the roof is 24 high, so the next storey covers its
    // ridge.
    top -= high + wide * 0.2
    wide *= 0.78
  }
}

/** A hall of red columns with light behind its windows, one storey upon the other. */
export function hall(ctx: Canvas, x: number, y: number, w: number, storeys: number, tiles: string): void {
  box(ctx, x - w * 0.5, y - w * 0.045, w, w * 0.06, w * 0.01, wash(ctx, STONE, y - w * 0.045, y + w * 0.015))
  let [foot, wide] = [y - w * 0.045, w]
  for (let storey = 0; storey < storeys; storey++) {
    const high = wide * (storey ? 0.15 : 0.2)
    const body = wide * 0.76
    const top = foot - high
    box(ctx, x - body / 2, top, body, high, 0, wash(ctx, ['#6b3a26', '#8d5430'], top, foot))
    const bays = storey ? 5 : 7
    for (let i = 0; i < bays; i++) {
      const [left, room] = [x - body / 2 + (body * i) / bays, body / bays]
      // The bay counts are odd so that one bay falls in the middle: (7 - 1) / 2 = 3. Its opening
      // reaches the floor, as 0.18 + 0.82 = 1, where a window stops at 0.78.
      const isDoor = !storey && i === (bays - 1) / 2
      const light = isDoor ? ['#fff3c9', '#ffcf7a'] : ['#ffe3a1', '#e9a552']
      box(
        ctx,
        left + room * 0.18,
        top + high * (isDoor ? 0.18 : 0.28),
        room * 0.64,
        high * (isDoor ? 0.82 : 0.5),
        1,
        wash(ctx, light, top, foot),
      )
      if (!isDoor) box(ctx, left + room * 0.46, top + high * 0.28, room * 0.08, high * 0.5, 0, '#7a4428')
    }
    // One column more than there are bays, each centred on a border, as wide * 0.008 is half a
    // column. They come after the windows so that they stand in front.
    for (let i = 0; i <= bays; i++) {
      const left = x - body / 2 + (body * i) / bays - wide * 0.008
      box(
        ctx,
        left,
        top,
        wide * 0.016,
        high,
        0,
        wash(ctx, [darker(COLUMN, 0.3), COLUMN, lighter(COLUMN, 0.12)], top, foot),
      )
    }
    box(ctx, x - body / 2, top, body, high * 0.14, 0, darker(tiles, 0.35))
    roof(ctx, x, top + high * 0.06, wide, wide * 0.15, tiles)
    // Less than the roof's height of wide * 0.15, so the next storey hides the ridge below it.
    foot = top - wide * 0.1
    wide *= 0.76
  }
}

/** A stone way up, wide in front, with posts on both sides. */
export function stairs(ctx: Canvas, x: number, top: number, bottom: number, narrow: number, wide: number): void {
  // Height follows the share evenly, width its power of 1.5. From 20 to 100, a quarter of the way
  // down gives 20 + 80 * 0.125 = 30, so a half of 15.
  const at = (share: number) => [top + (bottom - top) * share, (narrow + (wide - narrow) * share ** 1.5) / 2] as const
  const side = (sign: number) =>
    Array.from({ length: 13 }, (_, i) => {
      const [y, half] = at(i / 12)
      return [x + sign * half, y] as const
    })
  // The left side runs down and the right one back up; without the reversal the outline would
  // cross itself.
  shape(ctx, [...side(-1), ...side(1).toReversed()])
  ctx.fillStyle = wash(ctx, ['#fbf1da', '#ecdcb9', '#d3c19b'], top, bottom)
  ctx.fill()
  const steps = 40
  for (let i = 1; i < steps; i++) {
    // The power crowds the steps towards the top, as distance does: step 10 of 40 lies at 0.125 of
    // the height, not at 0.25.
    const [y, half] = at((i / steps) ** 1.5)
    box(ctx, x - half, y, half * 2, 0.8 + (i / steps) * 2.6, 0, sheer('#8d7a58', 0.4))
  }
  const posts = 9
  for (const sign of [-1, 1]) {
    // From the top down, so that a nearer, larger post overlaps the one behind it. The same power
    // as for the steps sets the spacing.
    for (let i = 0; i <= posts; i++) {
      const [y, half] = at((i / posts) ** 1.5)
      const size = 2.5 + (i / posts) * 11
      const [left, up] = [x + sign * half - size / 2, y - size * 2]
      box(ctx, left, up, size, size * 2.2, size * 0.2, wash(ctx, STONE, up, y))
      disc(ctx, x + sign * half, up - size * 0.2, size * 0.48, gold.base)
    }
  }
}
