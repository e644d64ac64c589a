import { outline } from '../outlines.ts'
import { type Layer, placed } from '../pen.ts'

/** Copies of a drawing around a point, at even angles. */
export const around = (
  x: number,
  y: number,
  count: number,
  draw: (index: number) => readonly Layer[],
): readonly Layer[] =>
  Array.from({ length: count }, (_, index) => placed(x, y, 1, (index * 360) / count, ...draw(index)))

/** Width of the ink around a small picture, half of which shows. */
const RIM_WIDTH = 7

/** Small pictures have ink around the whole thing, as other icons do: the dye "rim", which large ones lack. */
export const rimmed =
  (...outlines: readonly string[]): Layer =>
  (ctx, { rim }) => {
    if (!rim) return
    ctx.lineJoin = ctx.lineCap = 'round'
    ctx.lineWidth = RIM_WIDTH
    ctx.strokeStyle = rim
    for (const d of outlines) ctx.stroke(outline(d))
  }
