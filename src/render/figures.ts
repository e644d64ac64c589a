import { isBareLimb, isFine } from '#art/paint/figureDrawings.ts'
import type { Point, Skeleton, SlotPose, SpineData, SpriteFrame } from '#engine'
import { colorWord, coverWord, swapped } from './color.ts'
import type { Piece } from './mesh.ts'
import type { Part } from './Part.ts'
import { type Lease, Pool } from './Pool.ts'
import { paintFrame, pictureFor, redrawAfter, waitFor } from './pictures.ts'
import { dotsFor, type Paint, type Print, paintNow, print, worldScale } from './prints.ts'
import { printAtOnce, printInTurn, type SlowPrint } from './slowPrints.ts'
import type { View } from './View.ts'

/** All painted pictures of a figure on one texture, so that it is drawn in one go; of each, where its corners lie. */
interface Sheet extends Print {
  readonly data: SpineData
  /** `null` where there is nothing to see. */
  readonly corners: ReadonlyMap<SpriteFrame, Float32Array | null>
}

type SheetLease = Lease<SlowPrint<Sheet>>

const sheets = new Pool<SlowPrint<Sheet>>(sheet => sheet.end(), 10)
/** What each view has shown last. */
const shown = new WeakMap<View, SheetLease>()

/** The fine lines of small figures need two dots for each pixel, or they break up where a limb is turned. */
const FINE_DOTS = 2
const MAX_SMALL_SHEET = 500
/** Below this scale so many dots are too many: lines break up since some are left out. */
const SHRUNK = 0.8

/** Empty edge around each picture: what is turned gets a soft outline from it. */
const EDGE = 1

export function drawFigure(view: View, skeleton: Skeleton): void {
  const { data, slots, node } = skeleton
  if (!data) return
  const sheet = sheetFor(view, data, dotsFor(node), worldScale(node) < SHRUNK ? 1 : FINE_DOTS)
  if (!sheet) return
  const tint = colorWord(node.color) & 0xffffff
  const cover = coverWord(skeleton.flashColor, skeleton.flash)
  for (const slot of slots) {
    if (!slot.frame) continue
    const part = partFor(view, slot, slot.frame, sheet)
    if (!part) continue
    part.tint = slot.tint === 0xffffff ? tint : product(swapped(slot.tint), tint)
    part.opacity = slot.opacity
    part.cover = cover
    part.snaps = false
  }
}

/** A figure that is painted anew, for another scale or window, shows as it was until then. */
function sheetFor(view: View, data: SpineData, dots: number, minDots: number): Sheet | undefined {
  const lease = sheets.take(`${data.name} ${dots} ${minDots}`, isUsed => printSheet(data, dots, minDots, isUsed))
  const slow = view.hold(lease)
  if (slow.print) {
    shown.set(view, lease)
    return slow.print
  }
  redrawAfter(view, slow.painting, () => slow.print)
  const before = shown.get(view)
  return before?.value.print?.data === data ? view.hold(before.share()).print : undefined
}

function partFor(view: View, slot: SlotPose, frame: SpriteFrame, sheet: Sheet): Part | undefined {
  const uvs = sheet.corners.get(frame)
  if (uvs === null) return undefined
  if (uvs) {
    const part = view.putCorners(sheet.texture, uvs, slot.additive)
    place(part.positions, slot, frame.width / 2 + EDGE, frame.height / 2 + EDGE)
    return part
  }
  const picture = pictureFor(view, frame)
  const part = picture && view.putCorners(picture.texture, cornersOf(picture.piece), slot.additive)
  if (part) place(part.positions, slot, frame.width / 2, frame.height / 2)
  return part
}

/** The corners of a picture of twice that size, in the order of `corners`. */
function place(positions: Float32Array, { matrix }: SlotPose, x: number, y: number): void {
  const { a, b, c, d, tx, ty } = matrix
  positions[0] = tx - a * x + c * y
  positions[1] = -ty + b * x - d * y
  positions[2] = tx + a * x + c * y
  positions[3] = -ty - b * x - d * y
  positions[4] = tx - a * x - c * y
  positions[5] = -ty + b * x + d * y
  positions[6] = tx + a * x - c * y
  positions[7] = -ty - b * x + d * y
}

function product(a: number, b: number): number {
  const channel = (shift: number) => Math.round((((a >> shift) & 255) * ((b >> shift) & 255)) / 255) << shift
  return channel(0) | channel(8) | channel(16)
}

const cornersOf = ({ u0, v0, u1, v1 }: Piece) => Float32Array.of(u0, v0, u1, v0, u0, v1, u1, v1)

function printSheet(data: SpineData, dots: number, minDots: number, isUsed: () => boolean): SlowPrint<Sheet> {
  const attachments = data.skins.flatMap(skin => skin.slots.flat())
  const frames = [...new Set(attachments.flatMap(({ frame }) => (frame?.look ? frame : [])))]
  if (!frames.some(({ look }) => look && isFine(look))) return printAtOnce(() => makeSheet(data, frames, dots))
  const sheet = printInTurn(() => makeSheet(data, frames, dots, minDots), isUsed)
  waitFor(sheet.painting)
  return sheet
}

function makeSheet(data: SpineData, frames: readonly SpriteFrame[], dots: number, minDots = 0): Sheet {
  const { width, height, places } = shelve(frames.filter(({ look }) => look && !isBareLimb(look)))
  const paintAll: Paint = context => {
    for (const [frame, { x, y }] of places) {
      context.save()
      context.translate(x, y)
      context.beginPath()
      context.rect(0, 0, frame.width, frame.height)
      context.clip()
      paintFrame(frame, context)
      context.restore()
    }
  }
  const fineDots = width > MAX_SMALL_SHEET ? dots : Math.max(minDots, dots)
  const sheet = print(width, height, fineDots, paintNow(paintAll), 'figure')
  const { u0, v0, u1, v1 } = sheet.piece
  const corners = new Map<SpriteFrame, Float32Array | null>(frames.map(frame => [frame, null]))
  for (const [frame, { x, y }] of places) {
    const u = (at: number) => u0 + ((u1 - u0) * at) / width
    const v = (at: number) => v0 + ((v1 - v0) * at) / height
    const right = x + frame.width + EDGE
    const bottom = y + frame.height + EDGE
    corners.set(frame, cornersOf({ u0: u(x - EDGE), v0: v(y - EDGE), u1: u(right), v1: v(bottom) }))
  }
  return { ...sheet, data, corners }
}

/** Puts pictures side by side on shelves, the highest first, so that all together are about a square. */
function shelve(frames: readonly SpriteFrame[]): { width: number; height: number; places: Map<SpriteFrame, Point> } {
  const gap = 2 * EDGE
  const area = frames.reduce((sum, frame) => sum + (frame.width + gap) * (frame.height + gap), 0)
  const width = Math.max(1, Math.sqrt(area) * 1.1, ...frames.map(frame => frame.width + gap))
  const places = new Map<SpriteFrame, Point>()
  let x = 0
  let y = 0
  let shelf = 0
  for (const frame of frames.toSorted((a, b) => b.height - a.height)) {
    if (x + frame.width + gap > width) {
      x = 0
      y += shelf
      shelf = 0
    }
    places.set(frame, { x: x + EDGE, y: y + EDGE })
    x += frame.width + gap
    shelf = Math.max(shelf, frame.height + gap)
  }
  return { width, height: Math.max(1, y + shelf), places }
}
