import { type Canvas, glow, type Ink, mix, sheer, wash } from '../brush.ts'
import { boundsOf, outline, stroked } from './outlines.ts'

// What figures are drawn with. A drawing is a list of layers, from back to front.

/** Colours of one figure by name: "robe", "skin", "hair". */
export type Dyes = Readonly<Record<string, string>>

export type Layer = (ctx: Canvas, dyes: Dyes) => void

/** A name of the figure's dyes, a colour as "#rrggbb", or two of them, "robe>trim", for a wash from top to bottom. */
export type Dye = string

const dyeOf = (dyes: Dyes, dye: Dye): string => dyes[dye] ?? dye

/** Shades turn cool and lights warm, as in a painting; that is livelier than black and white. */
export const shadeOf = (color: string): string => mix(color, '#2b1a3d', 0.36)
export const lightOf = (color: string): string => mix(color, '#fff4d4', 0.42)
export const lineOf = (color: string): string => mix(color, '#1d1212', 0.76)

const EVERYWHERE = 'M-200 -200H500V500H-200Z'

/** Fills what lies inside of the clip and outside of the outline when that is moved away. */
function crescent(ctx: Canvas, path: Path2D, x: number, y: number, color: Ink): void {
  const rest = new Path2D(EVERYWHERE)
  rest.addPath(path, { e: x, f: y })
  ctx.fillStyle = color
  ctx.fill(rest, 'evenodd')
}

interface Form {
  /** Width of the line around it. */
  readonly line?: number
  /** How far shade and light reach in from the edges. */
  readonly depth?: number
  /** The part of the outline that gets a line, where another limb joins on the rest. */
  readonly edge?: string
  /** It grows out of another limb: between these heights it comes out of nothing. */
  readonly root?: readonly [top: number, bottom: number]
}

let boldness = 1

/** Draws at a scale of the drawing. Small figures have bolder outlines, or they would lose them. */
export function drawAt(scale: number, draw: () => void): void {
  // in steps, since outlines are worked out once for each width
  boldness = scale < 0.7 ? 2 : scale < 1.2 ? 1.6 : 1
  draw()
  boldness = 1
}

/** A body with a rim, a shaded side and a lit one. What lies `on` it does not reach beyond its outline. */
export function form(
  dye: Dye,
  d: string,
  on: readonly Layer[] = [],
  { line = 0.9, depth = 4, edge, root }: Form = {},
): Layer {
  return (ctx, dyes) => {
    const rooted = (color: string): Ink => (root ? wash(ctx, [sheer(color, 0), color], ...root) : color)
    const [from = dye, to = from] = dye.split('>').map(name => dyeOf(dyes, name))
    const path = outline(d)
    const rim = lineOf(to)
    const bold = line * boldness
    ctx.lineJoin = ctx.lineCap = 'round'
    if (line && !edge) {
      ctx.fillStyle = ctx.strokeStyle = rim
      ctx.lineWidth = bold * 1.3
      ctx.stroke(path)
      // The line swells on the side away from the light.
      ctx.translate(-bold * 0.5, bold * 0.6)
      ctx.fill(path)
      ctx.translate(bold * 0.5, -bold * 0.6)
    }
    const { top, bottom } = boundsOf(d)
    ctx.fillStyle = from === to ? rooted(from) : wash(ctx, [from, from, to], top, bottom)
    ctx.fill(path)
    if (depth || on.length) {
      ctx.save()
      ctx.clip(path)
      if (depth) {
        const shade = shadeOf(to)
        crescent(ctx, path, depth, -depth * 0.5, rooted(sheer(shade, 0.34)))
        // small things need no second tone of shade
        if (depth > 2) crescent(ctx, path, depth * 0.45, -depth * 0.25, rooted(sheer(shade, 0.34)))
        crescent(ctx, path, -depth * 0.35, depth * 0.2, rooted(sheer(lightOf(from), 0.55)))
      }
      for (const layer of on) layer(ctx, dyes)
      ctx.restore()
    }
    if (edge) stroke(rim, edge, bold * 1.5, 'even')(ctx, dyes)
  }
}

/** A plain patch of colour. */
export const patch =
  (dye: Dye, d: string, opacity = 1): Layer =>
  (ctx, dyes) => {
    ctx.fillStyle = sheer(dyeOf(dyes, dye), opacity)
    ctx.fill(outline(d))
  }

/** How a stroke's width runs: thin at both ends, thin at its end, or hardly changing. */
export type Taper = 'both' | 'tail' | 'even'

/** Lines of a brush that swell and thin out. */
export const stroke =
  (dye: Dye, d: string, width: number, taper: Taper = 'both', opacity = 1): Layer =>
  (ctx, dyes) => {
    ctx.fillStyle = sheer(dyeOf(dyes, dye), opacity)
    ctx.fill(stroked(d, width, taper))
  }

/** Fine lines of one width, for patterns of many. */
export const hairlines =
  (dye: string, d: string, width: number, opacity: number): Layer =>
  (ctx, dyes) => {
    ctx.strokeStyle = sheer(dyeOf(dyes, dye), opacity)
    ctx.lineWidth = width
    ctx.stroke(outline(d))
  }

/** Folds of cloth: soft shade with a fine line along it. */
export const folds =
  (dye: Dye, d: string, width = 4, taper: Taper = 'tail'): Layer =>
  (ctx, dyes) => {
    const color = dyeOf(dyes, dye)
    ctx.fillStyle = sheer(shadeOf(shadeOf(color)), 0.4)
    ctx.fill(stroked(d, width, taper))
    ctx.fillStyle = sheer(lineOf(color), 0.7)
    ctx.fill(stroked(d, 0.7, taper))
  }

/** Where the light lies on ridges. */
export const ridges =
  (dye: Dye, d: string, width = 3): Layer =>
  (ctx, dyes) => {
    ctx.fillStyle = sheer(lightOf(dyeOf(dyes, dye)), 0.5)
    ctx.fill(stroked(d, width, 'both'))
  }

/** A light that fades out. */
export const shine =
  (dye: Dye, x: number, y: number, radius: number, opacity = 0.7): Layer =>
  (ctx, dyes) => {
    const color = dyeOf(dyes, dye)
    ctx.fillStyle = glow(ctx, x, y, radius, [sheer(color, opacity), sheer(color, opacity * 0.4), sheer(color, 0)])
    ctx.fillRect(x - radius, y - radius, 2 * radius, 2 * radius)
  }

/** A shadow that fades out. */
export const shadow = (x: number, y: number, radius: number, opacity: number): Layer =>
  shine('#2b1a3d', x, y, radius, opacity)

/** A soft shadow on the ground. */
export const groundShadow =
  (x: number, y: number, across: number, high: number): Layer =>
  ctx => {
    ctx.save()
    ctx.translate(x, y)
    ctx.scale(across, high)
    ctx.fillStyle = glow(ctx, 0, 0, 1, ['#1b171488', '#1b171466', '#1b171400'])
    ctx.fillRect(-1, -1, 2, 2)
    ctx.restore()
  }

/** A round jewel with its light. */
export const bead = (dye: Dye, x: number, y: number, radius: number): Layer => {
  const round = (at: number, up: number, r: number) =>
    `M${at - r} ${up}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`
  return form(
    dye,
    round(x, y, radius),
    [patch('#ffffff', round(x + radius * 0.25, y - radius * 0.35, radius * 0.28), 0.85)],
    {
      line: Math.min(0.8, radius * 0.3),
      depth: radius * 0.7,
    },
  )
}

/** Moves, turns and scales layers around a point. */
export const placed =
  (x: number, y: number, scale: number, angle: number, ...layers: readonly Layer[]): Layer =>
  (ctx, dyes) => {
    ctx.save()
    ctx.translate(x, y)
    ctx.rotate((angle * Math.PI) / 180)
    ctx.scale(scale, Math.abs(scale))
    for (const layer of layers) layer(ctx, dyes)
    ctx.restore()
  }
