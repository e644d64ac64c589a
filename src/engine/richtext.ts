import { Drawing } from './drawing.ts'
import type { SpriteFrame } from './frame.ts'

/** A run of one style on one line, or a picture; x and y are its left edge and its middle in the node's space. */
export interface Span {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly text: string
  readonly image: SpriteFrame | undefined
  readonly size: number
  readonly color: string
  readonly bold: boolean
  readonly underline: boolean
  readonly link: Link | undefined
}

/** A tap on the text calls the handler of this name, if its owner allows it. */
export interface Link {
  readonly handler: string
  readonly param: string
}

export class RichText extends Drawing {}
