import { type Asset, assets, holders } from './assets.ts'
import { SpriteFrame } from './frame.ts'
import { copy } from './own.ts'
import { Shown } from './shown.ts'

/** Stretched, with fixed rims, repeated, or cut to a share. */
export type SpriteMode = 'simple' | 'sliced' | 'tiled' | 'horizontal' | 'vertical' | 'radial'

/** A picture. */
export class Sprite extends Shown {
  #frame: SpriteFrame | undefined
  #mode: SpriteMode = 'simple'
  #fill = 1
  #fillStart = 0
  #grey = false
  #additive = false
  #natural = true

  get frame(): SpriteFrame | undefined {
    return this.#frame
  }

  set frame(frame: SpriteFrame | undefined) {
    this.claim()
    this.#put(frame)
  }

  /** "icon/1001" for an image, "ui/public#btn_yellow" for a frame of an atlas. Loads it where that is needed. */
  get src(): string {
    return this.#frame?.src ?? ''
  }

  set src(src: string) {
    const current = this.claim()
    if (!src) this.#put(undefined)
    if (!src) return
    const [path = '', name] = src.split('#')
    const put = (asset: Asset<'image' | 'atlas'> | undefined) => {
      if (!asset || !current()) return
      holders.add(asset, this)
      const frame = asset.data instanceof SpriteFrame ? asset.data : asset.data.frame(name ?? '')
      if (frame) this.#put(frame)
    }
    assets.load(name === undefined ? 'image' : 'atlas', path, put)
  }

  #put(frame: SpriteFrame | undefined): void {
    if (frame === this.#frame) return
    this.#frame = frame
    if (frame && this.#natural) this.node.resize(frame.width, frame.height)
    this.redraw()
  }

  /** The node takes the picture's own size with each new picture. */
  get natural(): boolean {
    return this.#natural
  }

  set natural(natural: boolean) {
    this.#natural = natural
    if (natural && this.#frame) this.node.resize(this.#frame.width, this.#frame.height)
  }

  get mode(): SpriteMode {
    return this.#mode
  }

  set mode(mode: SpriteMode) {
    this.#mode = mode
    this.redraw()
  }

  /** Share that shows in the modes "horizontal", "vertical" and "radial"; below 0 shows nothing, above 1 all. */
  get fill(): number {
    return this.#fill
  }

  set fill(fill: number) {
    if (fill === this.#fill) return
    this.#fill = fill
    this.redraw()
  }

  /** Where the filled part begins: 0 left or bottom, 1 right or top; for "radial" the share of a turn from the right. */
  get fillStart(): number {
    return this.#fillStart
  }

  set fillStart(start: number) {
    this.#fillStart = start
    this.redraw()
  }

  get grey(): boolean {
    return this.#grey
  }

  set grey(grey: boolean) {
    if (grey === this.#grey) return
    this.#grey = grey
    this.redraw()
  }

  get additive(): boolean {
    return this.#additive
  }

  set additive(additive: boolean) {
    this.#additive = additive
    this.redraw()
  }

  override [copy](from: this): void {
    this.#natural = from.#natural
    // the picture of its prefab may still be on its way, and would come over this one
    if (from.#frame) this.claim()
    this.#frame = from.#frame
    this.#mode = from.#mode
    this.#fill = from.#fill
    this.#fillStart = from.#fillStart
    this.#grey = from.#grey
    this.#additive = from.#additive
  }
}
