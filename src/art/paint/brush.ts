import type { Look } from '#engine'
import type { Motif } from './emblems.ts'
import type { Mood } from './moods.ts'
import type { Sign } from './signs.ts'

export type Canvas = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D

/** A look with what the engine need not know of. */
export interface PaintedLook extends Look {
  readonly motif?: Motif
  readonly sign?: Sign
  readonly mood?: Mood
  /** Paints over what the look's kind has painted. */
  readonly over?: Painter
}

/** Draws into a box whose upper left corner is 0, 0; y grows downwards. */
export type Painter = (ctx: Canvas, width: number, height: number, look: PaintedLook) => void

function channels(color: string): [number, number, number] {
  const value = Number.parseInt(color.slice(1, 7), 16)
  return [value >> 16, (value >> 8) & 255, value & 255]
}

/** Red, green and blue from 0 to 1, as a skeleton's tint takes them. */
export const tintOf = (color: string): number[] => channels(color).map(value => value / 255)

/** The colour a part of the way from one to the other. */
export function mix(from: string, to: string, share: number): string {
  const [a, b] = [channels(from), channels(to)]
  const sum = a.reduce((all, one, i) => all * 256 + Math.round(one + ((b[i] ?? 0) - one) * share), 1)
  return `#${sum.toString(16).slice(1)}`
}

export const darker = (color: string, share: number): string => mix(color, '#17120e', share)
export const lighter = (color: string, share: number): string => mix(color, '#fffaf0', share)

const isBright = (color: string) => channels(color)[1] > 130

/** The lit end of a surface: paper shines, dark grounds hardly do. */
export const lit = (color: string): string => lighter(color, isBright(color) ? 0.4 : 0.1)

/** The side of a cloud that the light doesn't reach: bluish on white ones, black on those of a storm. */
export const shadow = (color: string): string => mix(darker(color, 0.06), isBright(color) ? '#7f93b4' : '#17120e', 0.18)

/** The colour with an opacity of 0 to 1. */
export function sheer(color: string, opacity: number): string {
  return `${color.slice(0, 7)}${Math.round(Math.min(1, Math.max(0, opacity)) * 255)
    .toString(16)
    .padStart(2, '0')}`
}

/** A wash from top to bottom, or from left to right. Colours stand at even distances. */
export function wash(ctx: Canvas, colors: readonly string[], from: number, to: number, across = false): CanvasGradient {
  const gradient = across ? ctx.createLinearGradient(from, 0, to, 0) : ctx.createLinearGradient(0, from, 0, to)
  colors.forEach((color, i) => void gradient.addColorStop(i / Math.max(1, colors.length - 1), color))
  return gradient
}

export function glow(ctx: Canvas, x: number, y: number, radius: number, colors: readonly string[]): CanvasGradient {
  const gradient = ctx.createRadialGradient(x, y, 0, x, y, radius)
  colors.forEach((color, i) => void gradient.addColorStop(i / Math.max(1, colors.length - 1), color))
  return gradient
}

export type Ink = string | CanvasGradient

export function box(ctx: Canvas, x: number, y: number, w: number, h: number, radius: number, fill: Ink): void {
  ctx.beginPath()
  ctx.roundRect(x, y, Math.max(0, w), Math.max(0, h), Math.max(0, Math.min(radius, w / 2, h / 2)))
  ctx.fillStyle = fill
  ctx.fill()
}

/** A rim that lies wholly inside the given edge. */
export function rim(
  ctx: Canvas,
  x: number,
  y: number,
  w: number,
  h: number,
  radius: number,
  color: Ink,
  width = 1,
): void {
  const half = width / 2
  ctx.beginPath()
  ctx.roundRect(x + half, y + half, Math.max(0, w - width), Math.max(0, h - width), Math.max(0, radius - half))
  ctx.strokeStyle = color
  ctx.lineWidth = width
  ctx.stroke()
}

export function disc(ctx: Canvas, x: number, y: number, radius: number, fill: Ink): void {
  ctx.beginPath()
  ctx.arc(x, y, Math.max(0, radius), 0, Math.PI * 2)
  ctx.fillStyle = fill
  ctx.fill()
}

export function oval(ctx: Canvas, x: number, y: number, rx: number, ry: number, color: Ink): void {
  ctx.beginPath()
  ctx.ellipse(x, y, rx, ry, 0, 0, Math.PI * 2)
  ctx.fillStyle = color
  ctx.fill()
}

export function ring(ctx: Canvas, x: number, y: number, radius: number, color: Ink, width: number): void {
  ctx.beginPath()
  ctx.arc(x, y, Math.max(0, radius), 0, Math.PI * 2)
  ctx.strokeStyle = color
  ctx.lineWidth = width
  ctx.stroke()
}

/** Fills an outline that is written as an SVG path. */
export function fill(ctx: Canvas, path: string, color: Ink): void {
  ctx.fillStyle = color
  ctx.fill(new Path2D(path))
}

/** Draws a line that is written as an SVG path, with the caps and joins that the canvas has. */
export function line(ctx: Canvas, path: string, color: Ink, width: number): void {
  ctx.strokeStyle = color
  ctx.lineWidth = width
  ctx.stroke(new Path2D(path))
}

/** Straight lines through the points, closed. */
export function shape(ctx: Canvas, points: readonly (readonly [number, number])[]): void {
  ctx.beginPath()
  for (const [x, y] of points) ctx.lineTo(x, y)
  ctx.closePath()
}

/** Numbers from 0 to 1 that are the same for the same seed. */
export function dice(seed: number): () => number {
  let state = (seed * 2654435761) >>> 0 || 1
  return () => {
    state ^= state << 13
    state ^= state >>> 17
    state ^= state << 5
    state >>>= 0
    return state / 4294967296
  }
}

export interface Lettering {
  size: number
  fill: Ink
  font: string
  /** Colour and width of the rim around the letters. */
  rim?: string
  rimWidth?: number
  bold?: boolean
  /** Widest it may get; the letters shrink to fit. */
  within?: number
}

/** Writes a text around a point. */
export function letter(ctx: Canvas, words: string, x: number, y: number, style: Lettering): void {
  const { fill, font, rim: color, within = 0, bold = true } = style
  let { size } = style
  const setFont = () => (ctx.font = `${bold ? 'bold ' : ''}${size}px ${font}`)
  setFont()
  ctx.textAlign = 'center'
  ctx.textBaseline = 'alphabetic'
  let measured = ctx.measureText(words)
  if (within && measured.width > within) {
    size *= within / measured.width
    setFont()
    measured = ctx.measureText(words)
  }
  // the letters' own box is centred, not the line's, which leaves more room below than above
  const base = y + (measured.actualBoundingBoxAscent - measured.actualBoundingBoxDescent) / 2
  if (color) {
    ctx.lineJoin = 'round'
    ctx.lineWidth = style.rimWidth ?? size / 6
    ctx.strokeStyle = color
    ctx.strokeText(words, x, base)
  }
  ctx.fillStyle = fill
  ctx.fillText(words, x, base)
}
