import {
  type Align,
  type EditBox,
  type Label,
  type Outline,
  type Rect,
  type RichText,
  ruler,
  type SpriteFrame,
  type TextStyle,
  type VerticalAlign,
} from '#engine'
import { fontOf, setFont } from './fonts.ts'
import { stretched, trimmed } from './mesh.ts'
import { Pool } from './Pool.ts'
import { drawFrame } from './pictures.ts'
import { type Canvas2d, dotsFor, type Paint, type Print, print } from './prints.ts'
import type { View } from './View.ts'

/** A piece of a line in one style, or a picture in it: left edge and middle in the node's space, y upwards. */
interface Run {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly text: string
  readonly image?: SpriteFrame | undefined
  readonly style: TextStyle
  readonly color: string
  readonly underline?: boolean
  readonly outline?: Outline | undefined
}

/** Texts change all the time and are quickly written. */
const texts = new Pool<Print>(text => text.end(), 1)

/** Longer texts are spread over several textures of about this height. */
const BAND = 900
/** From the middle of a line down to where its letters stand, as a share of their size. */
const BASELINE = 0.37

export function drawLabel(view: View, label: Label): void {
  const { text, node, lines, lineHeight, style, align, valign, fit, rim: outline } = label
  if (!text) return
  const block = { lines, lineHeight, style, align, valign, color: node.color, outline }
  write(view, runsOf(block, node.box), fit === 'clip' ? node.box : undefined)
}

/** While it is edited, the browser's own field shows the text. */
export function drawEditBox(view: View, edit: EditBox): void {
  if (edit.editing) return
  const { text, node, lines, style, align, multiline } = edit
  const color = text ? node.color : edit.placeholderColor
  const valign = multiline ? 'top' : 'center'
  const block = { lines, lineHeight: lineHeightOf(style), style, align, valign, color } as const
  write(view, runsOf(block, node.box), node.box)
}

export function drawRichText(view: View, { spans, family: font }: RichText): void {
  write(
    view,
    spans.map(({ size, bold, ...span }) => ({ ...span, style: { font, size, bold } })),
  )
}

export const lineHeightOf = (style: TextStyle) => Math.round(style.size * 1.3)

interface Block {
  readonly lines: readonly string[]
  readonly lineHeight: number
  readonly style: TextStyle
  readonly align: Align
  readonly valign: VerticalAlign
  readonly color: string
  readonly outline?: Outline | undefined
}

const shares = { left: 0, top: 0, center: 0.5, right: 1, bottom: 1 } as const

function runsOf({ lines, lineHeight, style, align, valign, color, outline }: Block, box: Rect): Run[] {
  const top = box.y + box.height - (box.height - lines.length * lineHeight) * shares[valign]
  return lines.map((text, i) => {
    const width = ruler.width(text, style)
    const x = box.x + (box.width - width) * shares[align]
    return { x, y: top - (i + 0.5) * lineHeight, width, text, style, color, outline }
  })
}

function write(view: View, runs: readonly Run[], clip?: Rect): void {
  let from = 0
  for (let i = 0; i < runs.length; i++) {
    const next = runs[i + 1]
    if (next && runs[from]!.y - next.y < BAND) continue
    writeBand(view, runs.slice(from, i + 1), clip)
    from = i + 1
  }
}

function writeBand(view: View, runs: readonly Run[], clip: Rect | undefined): void {
  const dots = dotsFor(view.node)
  const area = areaOf(runs, dots)
  const images = new Map<SpriteFrame, Paint>()
  for (const { image } of runs) {
    const draw = image && drawFrame(view, image)
    if (image && !draw) return
    if (image && draw) images.set(image, draw)
  }
  const key = JSON.stringify(
    runs.map(r => [r.x - area.x, r.y - area.y, r.image?.src ?? r.text, r.style, r.color, r.underline, r.outline]),
  )
  const write = (context: Canvas2d) => {
    for (const run of runs) {
      const x = run.x - area.x
      const y = area.y + area.height - run.y
      const draw = run.image && images.get(run.image)
      if (draw) placeImage(context, run, x, y, draw)
      else writeRun(context, run, x, y, dots)
    }
  }
  const { texture, piece } = view.hold(
    texts.take(`${dots} ${key}`, () => print(area.width, area.height, dots, write, 'text')),
  )
  const mesh = clip ? trimmed(area, piece, onPixels(clip, area, dots)) : stretched(area, piece)
  if (mesh) view.put(texture, mesh)
}

/** Cut between two pixels, a text would be drawn a little beside its place, and blurred. */
function onPixels(clip: Rect, { x, y }: Rect, dots: number): Rect {
  const left = x + Math.round((clip.x - x) * dots) / dots
  const bottom = y + Math.round((clip.y - y) * dots) / dots
  const whole = (length: number) => Math.round(length * dots) / dots
  return { x: left, y: bottom, width: whole(clip.width), height: whole(clip.height) }
}

/** What the runs cover, with room for rims and for strokes that leave their place, in whole device pixels. */
function areaOf(runs: readonly Run[], dots: number): Rect {
  const pad = Math.ceil(Math.max(...runs.map(run => run.style.size * 0.15 + (run.outline?.width ?? 0))))
  const tall = (run: Run) => run.style.size * 0.6
  const x = Math.min(...runs.map(run => run.x)) - pad
  const y = Math.min(...runs.map(run => run.y - tall(run))) - pad
  const right = Math.max(...runs.map(run => run.x + run.width)) + pad
  const top = Math.max(...runs.map(run => run.y + tall(run))) + pad
  const whole = (length: number) => Math.ceil(length * dots) / dots
  const height = whole(top - y)
  return { x, y: top - height, width: whole(right - x), height }
}

/** From the left edge and the middle of the line on. */
function writeRun(context: Canvas2d, run: Run, x: number, middle: number, dots: number): void {
  const { text, style, color, outline } = run
  const y = Math.round((middle + style.size * BASELINE) * dots) / dots
  setFont(context, fontOf(style))
  // a canvas ignores a line width of 0, and would stroke with the last one
  if (outline?.width) {
    context.lineJoin = 'round'
    context.lineWidth = outline.width * 2
    context.strokeStyle = outline.color
    context.strokeText(text, x, y)
  }
  context.fillStyle = color
  context.fillText(text, x, y)
  if (run.underline) context.fillRect(x, y + style.size * 0.14, run.width, Math.max(1, style.size / 16))
}

function placeImage(context: Canvas2d, run: Run, x: number, middle: number, draw: Paint): void {
  const { height } = run.image!
  const scale = run.style.size / height
  context.save()
  context.translate(x, middle - (height * scale) / 2)
  context.scale(scale, scale)
  draw(context)
  context.restore()
}
