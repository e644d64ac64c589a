import { fonts, gold, ink, paper } from '../style.ts'
import {
  box,
  type Canvas,
  darker,
  disc,
  letter,
  lighter,
  lit,
  mix,
  type Painter,
  rim,
  shape,
  sheer,
  wash,
} from './brush.ts'

/** A veil over everything behind; `size` is its opacity in percent. */
export const veil: Painter = (ctx, w, h, { color = ink.black, size = 80, variant = 0 }) => {
  const fill = sheer(color, size / 100)
  if (variant === 1) disc(ctx, w / 2, h / 2, Math.min(w, h) / 2, fill)
  else box(ctx, 0, 0, w, h, variant, fill)
}

/** A small angle in each corner, as on old window frames. */
function corners(ctx: Canvas, inset: number, w: number, h: number, length: number, color: string): void {
  ctx.strokeStyle = color
  ctx.lineWidth = 1.5
  ctx.beginPath()
  for (const [x, y, sx, sy] of [
    [inset, inset, 1, 1],
    [w - inset, inset, -1, 1],
    [w - inset, h - inset, -1, -1],
    [inset, h - inset, 1, -1],
  ] as const) {
    ctx.moveTo(x + length * sx, y)
    ctx.lineTo(x, y)
    ctx.lineTo(x, y + length * sy)
    ctx.moveTo(x + 4 * sx, y + length * 0.55 * sy)
    ctx.lineTo(x + 4 * sx, y + 4 * sy)
    ctx.lineTo(x + length * 0.55 * sx, y + 4 * sy)
  }
  ctx.stroke()
}

/** A sheet of paper. With `size` the window's head: a band of that height in the second colour. */
export const panel: Painter = (ctx, w, h, { color = paper.base, accent = paper.rim, size = 0, variant = 0 }) => {
  const light = lit(color)
  if (!size) {
    box(ctx, 0, 0, w, h, 8, wash(ctx, [light, color], 0, h))
    rim(ctx, 0, 0, w, h, 8, accent, 1.5)
    if (variant) {
      rim(ctx, 4, 4, w - 8, h - 8, 5, sheer(accent, 0.45), 1)
      corners(ctx, 7, w, h, 11, sheer(accent, 0.8))
    }
    return
  }
  box(ctx, 0, 0, w, h, 12, darker(accent, 0.45))
  box(ctx, 2, 2, w - 4, h - 4, 10, wash(ctx, [lighter(accent, 0.12), accent, darker(accent, 0.25)], 2, size))
  rim(ctx, 2, 2, w - 4, h - 4, 10, sheer(gold.light, 0.55), 1)
  box(ctx, 6, size, w - 12, h - size - 6, 5, wash(ctx, [light, color], size, h))
  rim(ctx, 6, size, w - 12, h - size - 6, 5, sheer(paper.rim, 0.9), 1)
}

/** A line of a list. */
export const row: Painter = (ctx, w, h, { color = paper.light, accent = paper.shade, variant = 0 }) => {
  box(ctx, 0, 0, w, h, 6, wash(ctx, [lit(color), color], 0, h))
  rim(ctx, 0, 0, w, h, 6, accent, variant ? 2 : 1)
  if (variant) rim(ctx, 3, 3, w - 6, h - 6, 4, sheer(accent, 0.4), 1)
}

/** Dark ground behind light text that fades to its sides; a round one with `variant` 1, only to the right with 2. */
export const plate: Painter = (ctx, w, h, { color = ink.black, size = 62, variant = 0 }) => {
  const full = sheer(color, size / 100)
  if (variant === 1) {
    box(ctx, 0, 0, w, h, Math.min(h / 2, 12), full)
    rim(ctx, 0, 0, w, h, Math.min(h / 2, 12), sheer(lighter(color, 0.5), 0.25), 1)
    return
  }
  box(ctx, 0, 0, w, h, 0, wash(ctx, [variant ? full : sheer(color, 0), full, full, full, sheer(color, 0)], 0, w, true))
}

/** From top to foot: one that can be chosen, the chosen one, one that is still locked. Only the chosen tab is gold. */
const UNDER_LIGHT_LETTERS = [
  ['#66879b', '#4e7085', '#40607a'],
  ['#dca24a', '#b97b29', '#96591a'],
  ['#8b877f', '#74706a', '#625e59'],
] as const
const UNDER_DARK_LETTERS = [
  ['#f1e6cc', '#e8dabb', '#dccba6'],
  ['#fff0c0', '#f7d483', '#e9b95a'],
  ['#d9d5cc', '#cbc6bb', '#bab4a8'],
] as const

/** The outline of a plaque whose corners are cut out in quarter circles. */
function plaque(ctx: Canvas, inset: number, w: number, h: number, notch: number): void {
  const [left, top, right, bottom] = [inset, inset, w - inset, h - inset]
  ctx.beginPath()
  ctx.arc(left, top, notch, Math.PI / 2, 0, true)
  ctx.arc(right, top, notch, Math.PI, Math.PI / 2, true)
  ctx.arc(right, bottom, notch, -Math.PI / 2, Math.PI, true)
  ctx.arc(left, bottom, notch, 0, -Math.PI / 2, true)
  ctx.closePath()
}

/** A tab of a row or column of tabs: `variant` 1 is the chosen one, 2 a locked one. It is pale for dark letters with `size` 1. */
export const tab: Painter = (ctx, w, h, { variant = 0, size: isPale = 0, text }) => {
  const [top, middle, foot] = (isPale ? UNDER_DARK_LETTERS : UNDER_LIGHT_LETTERS)[variant] ?? UNDER_LIGHT_LETTERS[0]
  const isChosen = variant === 1
  box(ctx, 0, 0, w, h, 9, isChosen ? '#6b4014' : darker(foot, isPale ? 0.3 : 0.42))
  box(ctx, 1.5, 1.5, w - 3, h - 3, 7.5, wash(ctx, [top, middle, foot], 1.5, h - 1.5))
  if (isChosen) {
    rim(ctx, 1.5, 1.5, w - 3, h - 3, 7.5, isPale ? '#fffbe6' : '#ffe3a0', 1.5)
    plaque(ctx, 5, w, h, 5)
    ctx.strokeStyle = isPale ? sheer('#a8691c', 0.6) : sheer('#ffe9b4', 0.7)
    ctx.lineWidth = 1.2
    ctx.stroke()
  } else rim(ctx, 1.5, 1.5, w - 3, h - 3, 7.5, sheer('#ffffff', isPale ? 0.45 : 0.16), 1)
  if (!text) return
  const fill = isPale ? ink.base : '#fff6e2'
  letter(ctx, text, w / 2, h / 2, {
    size: h * 0.4,
    fill,
    rim: darker(foot, isPale ? 0 : 0.5),
    font: fonts.brush,
    within: w * 0.8,
  })
}

/** What somebody says; the tail points down on the left with `variant` 1, in the middle with 2. */
export const bubble: Painter = (ctx, w, h, { color = paper.light, accent = ink.soft, variant = 0 }) => {
  const tail = variant ? 10 : 0
  const at = variant === 2 ? w / 2 : 26
  ctx.beginPath()
  ctx.roundRect(1, 1, w - 2, h - 2 - tail, 12)
  if (tail) {
    ctx.moveTo(at - 9, h - 2 - tail)
    ctx.lineTo(at, h - 1)
    ctx.lineTo(at + 9, h - 2 - tail)
  }
  ctx.lineWidth = 3
  ctx.strokeStyle = accent
  ctx.stroke()
  ctx.fillStyle = color
  ctx.fill()
}

/** A thin line that runs out at both ends, with a lozenge in the middle. */
export const divider: Painter = (ctx, w, h, { color = paper.rim, variant = 0 }) => {
  const [clear, middle] = [sheer(color, 0), h / 2]
  box(ctx, 0, middle - 1, w, 2, 0, wash(ctx, [clear, color, color, color, clear], 0, w, true))
  if (!variant) return
  const size = Math.min(5, h / 2)
  shape(ctx, [
    [w / 2 - size * 1.6, middle],
    [w / 2, middle - size],
    [w / 2 + size * 1.6, middle],
    [w / 2, middle + size],
  ])
  ctx.fillStyle = color
  ctx.fill()
}

/** An empty frame around what is chosen or pointed at. */
export const choice: Painter = (ctx, w, h, { color = gold.base, variant = 0 }) => {
  const radius = variant ? w / 2 : 11
  rim(ctx, 0, 0, w, h, radius, sheer(color, 0.35), 6)
  rim(ctx, 1.5, 1.5, w - 3, h - 3, radius - 1.5, lighter(color, 0.45), 2.5)
}

/** Groove and filling of a progress bar: `variant` 1 is the filling. */
export const bar: Painter = (ctx, w, h, { color = ink.deep, variant = 0 }) => {
  const radius = h / 2
  if (variant) {
    box(ctx, 0, 0, w, h, radius, wash(ctx, [lighter(color, 0.42), color, darker(color, 0.16)], 0, h))
    if (h > 6) box(ctx, radius * 0.7, h * 0.16, w - radius * 1.4, h * 0.2, h * 0.1, sheer('#ffffff', 0.4))
    return
  }
  box(ctx, 0, 0, w, h, radius, sheer(color, 0.85))
  rim(ctx, 0, 0, w, h, radius, mix(color, gold.base, 0.4), Math.min(1.5, h / 6))
}
