import { ExtensionType, extensions, type GlRenderingContext, type GlTexture, Texture, TextureSource } from 'pixi.js'
import type { Node } from '#engine'
import { type Piece, whole } from './mesh.ts'
import { Shelves } from './Shelves.ts'

export type Canvas2d = CanvasRenderingContext2D
export type Paint = (context: Canvas2d) => void

/** Device pixels for one design unit. */
export const density = { value: 1 }

/** How much finer than the device's pixels a picture is painted, up to which scale; 4 beyond. */
const grains = [
  { scale: 0.25, grain: 0.25 },
  { scale: 0.5, grain: 0.5 },
  { scale: 1.3, grain: 1 },
  { scale: 2.6, grain: 2 },
]

/**
 * Pixels for one unit of a node's picture: the device's own, and more where it is shown larger than it is. What is only
 * small for a moment, as windows that pop up, is painted for its full size; `stretch` is what lasts.
 */
export function dotsFor(node: Node, stretch = 1): number {
  const scale = Math.max(1, worldScale(node)) * stretch
  return density.value * (grains.find(one => scale <= one.scale)?.grain ?? 4)
}

/** By how much the longer of a node's axes is stretched. Every figure asks in every frame, so no matrices are made. */
export function worldScale(node: Node): number {
  let a = 1
  let b = 0
  let c = 0
  let d = 1
  for (let at: Node | undefined = node; at; at = at.parent) {
    const { scaleX, scaleY, angle } = at
    a *= scaleX
    b *= scaleY
    c *= scaleX
    d *= scaleY
    if (!angle) continue
    const cos = Math.cos((angle * Math.PI) / 180)
    const sin = Math.sin((angle * Math.PI) / 180)
    ;[a, b, c, d] = [cos * a - sin * b, sin * a + cos * b, cos * c - sin * d, sin * c + cos * d]
  }
  return Math.sqrt(Math.max(a * a + b * b, c * c + d * d))
}

/** Something painted, on the graphics card. */
export interface Print {
  readonly texture: Texture
  readonly piece: Piece
  end(): void
}

/** Browsers only take note of what is painted, and do the work in the frame that shows it, unless they are asked for a pixel. */
export const paintNow =
  (run: Paint): Paint =>
  context => {
    run(context)
    context.getImageData(0, 0, 1, 1)
  }

/** Small prints share sheets of this size, so that many are drawn in one go. */
const SHEET = 2048
const SMALL = 700
/** Graphics cards take no larger pictures everywhere. */
const MAX_TEXTURE_SIZE = 4096

/** Pixels of a sheet that wait for their way to the graphics card. Nothing of them is kept after it. */
class Sheet extends TextureSource {
  override uploadMethodId = 'sheet'
  readonly texture: Texture
  readonly shelves = new Shelves(SHEET)
  waiting: { x: number; y: number; canvas: HTMLCanvasElement }[] = []

  constructor(width: number, height: number, repeats: boolean) {
    super({ width, height, autoGarbageCollect: false, addressMode: repeats ? 'repeat' : 'clamp-to-edge' })
    this.texture = new Texture({ source: this })
  }

  put(canvas: HTMLCanvasElement, x: number, y: number): void {
    this.waiting.push({ x, y, canvas })
    this.update()
  }
}

const uploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'sheet' },
  id: 'sheet',
  upload(source: TextureSource, card: GlTexture, gl: GlRenderingContext): void {
    if (!(source instanceof Sheet)) return
    const { target, internalFormat, format, type } = card
    const { pixelWidth, pixelHeight, waiting } = source
    if (card.width !== pixelWidth) {
      gl.texImage2D(target, 0, internalFormat, pixelWidth, pixelHeight, 0, format, type, null)
      card.width = pixelWidth
      card.height = pixelHeight
    }
    for (const { x, y, canvas } of waiting) {
      gl.texSubImage2D(target, 0, x, y, format, type, canvas)
      // phones have little room for canvases and are slow to clear them away
      canvas.width = 0
    }
    source.waiting = []
  },
}

extensions.add(uploader)

let sheets: Sheet[] = []

/**
 * Paints a print of this size in design units; `run` paints in design units too, y downwards from the upper left. Texts
 * and figures bring empty edges of their own; tiles repeat beyond theirs.
 */
export function print(
  width: number,
  height: number,
  dots: number,
  run: Paint,
  kind: 'picture' | 'text' | 'figure' | 'tile' = 'picture',
): Print {
  const fit = Math.min(dots, MAX_TEXTURE_SIZE / width, MAX_TEXTURE_SIZE / height)
  const columns = Math.max(1, Math.ceil(width * fit - 0.01))
  const rows = Math.max(1, Math.ceil(height * fit - 0.01))
  const shared = kind !== 'tile' && columns <= SMALL && rows <= SMALL
  const edge = shared ? 1 : 0
  const canvas = document.createElement('canvas')
  canvas.width = columns + 2 * edge
  canvas.height = rows + 2 * edge
  const context = canvas.getContext('2d', { willReadFrequently: true })
  if (!context) throw new Error('the browser gives no canvas to paint on')
  context.save()
  context.beginPath()
  context.rect(edge, edge, columns, rows)
  context.clip()
  context.transform(columns / width, 0, 0, rows / height, edge, edge)
  run(context)
  context.restore()
  if (shared && kind === 'picture') drawOut(context)
  if (shared) return share(canvas)
  const sheet = new Sheet(columns, rows, kind === 'tile')
  sheet.put(canvas, 0, 0)
  return { texture: sheet.texture, piece: whole, end: () => sheet.texture.destroy(true) }
}

/** The outermost pixels once more around the picture: stretched, it must not show what lies beside it. */
function drawOut(context: Canvas2d): void {
  const { canvas } = context
  const { width, height } = canvas
  context.drawImage(canvas, 1, 0, 1, height, 0, 0, 1, height)
  context.drawImage(canvas, width - 2, 0, 1, height, width - 1, 0, 1, height)
  context.drawImage(canvas, 0, 1, width, 1, 0, 0, width, 1)
  context.drawImage(canvas, 0, height - 2, width, 1, 0, height - 1, width, 1)
}

function share(canvas: HTMLCanvasElement): Print {
  const { width, height } = canvas
  const { sheet, x, y } = placeFor(width, height)
  sheet.put(canvas, x, y)
  return {
    texture: sheet.texture,
    piece: { u0: (x + 1) / SHEET, v0: (y + 1) / SHEET, u1: (x + width - 1) / SHEET, v1: (y + height - 1) / SHEET },
    end() {
      sheet.shelves.give(x, y, width)
      if (sheet.shelves.used) return
      sheets = sheets.filter(one => one !== sheet)
      sheet.texture.destroy(true)
    },
  }
}

function placeFor(width: number, height: number): { sheet: Sheet; x: number; y: number } {
  for (const sheet of sheets) {
    const place = sheet.shelves.take(width, height)
    if (place) return { sheet, ...place }
  }
  const sheet = new Sheet(SHEET, SHEET, false)
  sheets.push(sheet)
  return { sheet, ...(sheet.shelves.take(width, height) ?? { x: 0, y: 0 }) }
}
