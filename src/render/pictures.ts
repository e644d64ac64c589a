import { ImageSource, Texture } from 'pixi.js'
import { figureDrawings, isFine } from '#art/paint/figureDrawings.ts'
import { paint } from '#art/paint/index.ts'
import { log, type SpriteFrame } from '#engine'
import { Change, change } from '../engine/own.ts'
import { type Piece, whole } from './mesh.ts'
import { Pool } from './Pool.ts'
import { type Canvas2d, dotsFor, type Paint, type Print, paintNow, print } from './prints.ts'
import { printInTurn, type SlowPrint } from './slowPrints.ts'
import type { View } from './View.ts'

/** A picture file; the texture is there once it is loaded. */
interface File {
  readonly image: HTMLImageElement
  texture: Texture | undefined
  readonly loading: Promise<void>
}

/** A frame on the graphics card. */
export interface Picture {
  readonly texture: Texture
  readonly piece: Piece
}

/** Seconds for which a picture may be out of use: windows are often opened again. */
const MAX_UNUSED_SECONDS = 10
const files = new Pool<File>(file => file.texture?.destroy(true), MAX_UNUSED_SECONDS)
const looks = new Pool<Print>(look => look.end(), MAX_UNUSED_SECONDS)
const slowLooks = new Pool<SlowPrint<Print>>(look => look.end(), MAX_UNUSED_SECONDS)
const loading = new Set<Promise<void>>()

export const picturesAreComing = (): boolean => loading.size > 0

/** Waits for the files that are on their way, and for pictures that are painted in turn. */
export async function picturesLoaded(): Promise<void> {
  await Promise.all([...loading, figureDrawings.settled()])
}

function load(address: string): File {
  const image = new Image()
  image.crossOrigin = 'anonymous'
  image.src = address
  const arrive = () => {
    file.texture = new Texture({ source: new ImageSource({ resource: image }) })
  }
  const fail = (cause: unknown) => log.error(`the picture "${address}" could not be loaded`, cause)
  const file: File = { image, texture: undefined, loading: image.decode().then(arrive).catch(fail) }
  waitFor(file.loading)
  return file
}

/** Nobody takes a picture of the screen before it. */
export function waitFor(promise: Promise<void>): void {
  loading.add(promise)
  void promise.finally(() => loading.delete(promise))
}

/** Something that the view lacks. It is drawn again then, but not for what could not be had, or it would ask in each frame. */
export function redrawAfter(view: View, arrival: Promise<void>, isThere: () => unknown): void {
  view.coming.push(arrival)
  void arrival.then(() => isThere() && change(view.node, Change.content))
}

/** A picture that is painted in turn. */
function slowPictureFor(view: View, key: string, make: () => Print): Print | undefined {
  const slow = view.hold(
    slowLooks.take(key, isUsed => {
      const made = printInTurn(make, isUsed)
      waitFor(made.painting)
      return made
    }),
  )
  if (!slow.print) redrawAfter(view, slow.painting, () => slow.print)
  return slow.print
}

/** The file of a frame, if it is here. */
function fileFor(view: View, address: string): File | undefined {
  const file = view.hold(files.take(address, () => load(address)))
  if (file.texture) return file
  redrawAfter(view, file.loading, () => file.texture)
  return undefined
}

/** A picture that can't be painted stays empty. */
export function paintFrame({ src, look, width, height }: SpriteFrame, context: Canvas2d): void {
  try {
    if (look) paint(look, width, height, context)
  } catch (cause) {
    log.error(`the picture "${src}" could not be painted`, cause)
  }
}

/** What a view needs to show a frame, so many times larger than it is; `undefined` until it is loaded or painted. */
export function pictureFor(view: View, frame: SpriteFrame, stretch = 1): Picture | undefined {
  const { src, width, height, region } = frame
  if (!frame.file) {
    const dots = dotsFor(view.node, stretch)
    const key = `${src} ${dots}`
    const run: Paint = context => paintFrame(frame, context)
    if (frame.look && isFine(frame.look)) {
      return slowPictureFor(view, key, () => print(width, height, dots, paintNow(run)))
    }
    return view.hold(looks.take(key, () => print(width, height, dots, run)))
  }
  const file = fileFor(view, frame.file)
  if (!file?.texture) return undefined
  const { naturalWidth, naturalHeight } = file.image
  const piece = region && {
    u0: region.x / naturalWidth,
    v0: region.y / naturalHeight,
    u1: (region.x + region.width) / naturalWidth,
    v1: (region.y + region.height) / naturalHeight,
  }
  return { texture: file.texture, piece: piece ?? whole }
}

/** Paints a frame into a picture of its own, which then may repeat or hold several; nothing until its file is here. */
export function drawFrame(view: View, frame: SpriteFrame): Paint | undefined {
  const { width, height, region } = frame
  if (!frame.file) return context => paintFrame(frame, context)
  const file = fileFor(view, frame.file)
  if (!file) return undefined
  const { image } = file
  const { x, y, width: w, height: h } = region ?? { x: 0, y: 0, width: image.naturalWidth, height: image.naturalHeight }
  return context => context.drawImage(image, x, y, w, h, 0, 0, width, height)
}

/** A picture that repeats beyond its edges. */
export function tileFor(view: View, frame: SpriteFrame): Picture | undefined {
  const draw = drawFrame(view, frame)
  const { src, width, height } = frame
  const dots = dotsFor(view.node)
  return draw && view.hold(looks.take(`${src} ${dots} tile`, () => print(width, height, dots, draw, 'tile')))
}
