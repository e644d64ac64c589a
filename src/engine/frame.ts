import type { Rect } from './geometry.ts'
import type { Look } from './look.ts'

export type Borders = readonly [left: number, top: number, right: number, bottom: number]

/** One picture: an image of its own or a piece of an atlas. */
export class SpriteFrame {
  /** Its name in the atlas, or the last part of the image's path. */
  readonly name: string
  /** "icon/1001" for an image, "ui/public#btn_yellow" for a piece of an atlas. */
  readonly src: string
  readonly width: number
  readonly height: number
  readonly borders: Borders | undefined
  /** Where no picture file exists. */
  readonly look: Look | undefined
  /** Address of the picture file, and the frame's place in it. */
  readonly file: string | undefined
  readonly region: Rect | undefined

  constructor(src: string, of: Pick<SpriteFrame, 'width' | 'height'> & Partial<SpriteFrame>) {
    this.src = src
    this.name = src.slice(Math.max(src.lastIndexOf('#'), src.lastIndexOf('/')) + 1)
    this.width = of.width
    this.height = of.height
    this.borders = of.borders
    this.look = of.look
    this.file = of.file
    this.region = of.region
  }
}

/** Frames by name. */
export interface Atlas {
  readonly path: string
  frame(name: string): SpriteFrame | undefined
  /** All frames that are known so far, in the atlas's order. */
  readonly frames: readonly SpriteFrame[]
}
