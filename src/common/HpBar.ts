/*
 * Builds a bar from sprite pieces and shows a ratio as the width of a fill. Both setters hand
 * their ratio to one helper, which replaces any slide still running, so quick updates don't pile
 * up.
 */
import { Node, Sprite, type SpriteMode, stopTweens, tween } from '#engine'

export const HpBarKind = { Enemy: 0, Hero: 1, Ally: 2 } as const
export type HpBarKind = (typeof HpBarKind)[keyof typeof HpBarKind]

const FULL_WIDTH = 88
const SLIDE_SECONDS = 0.2

/** The health bar over a fighter; a hero's has a thin one for his shields above it. */
export class HpBar extends Node {
  readonly #fill: Node
  readonly #shieldBack: Node | undefined
  readonly #shieldFill: Node | undefined

  constructor(kind: HpBarKind) {
    super('HpBar')
    this.#addPiece('back', 'dk_zhandou_jsxt', 'sliced', 90, 10)
    const fill = kind === HpBarKind.Hero ? 'dk_zhandou_jsxtlv' : 'dk_zhandou_jsxthong'
    this.#fill = fromLeft(this.#addPiece('fill', fill, 'sliced', 84, 8), 0)
    // Other kinds stop here with both shield fields undefined, which makes progress2 do nothing
    // for them.
    if (kind !== HpBarKind.Hero) return
    this.#shieldBack = this.#addPiece('shieldBack', 'dk_zhandou_hujiatiao', 'simple', 90, 4)
    this.#shieldBack.y = 8
    this.#shieldFill = fromLeft(this.#addPiece('shieldFill', 'dk_zhandou_hujiatiao2', 'sliced', 0, 2), 9)
    this.#shieldBack.active = false
  }

  #addPiece(name: string, frame: string, mode: SpriteMode, width: number, height: number): Node {
    const piece = this.add(new Node(name))
    piece.use(Sprite, { natural: false, mode, src: `ui/game#${frame}` })
    piece.resize(width, height)
    return piece
  }

  /** Health, from 0 to 1. */
  set progress1(ratio: number) {
    slide(this.#fill, ratio)
  }

  /** Shield, from 0 to 1. */
  set progress2(ratio: number) {
    if (!this.#shieldBack || !this.#shieldFill) return
    // Only the back is hidden at 0; the fill is its sibling and still slides to zero width.
    this.#shieldBack.active = ratio > 0
    slide(this.#shieldFill, ratio)
  }
}

function fromLeft(fill: Node, y: number): Node {
  // Anchored at its left edge, x = -44, the fill changes width only on the right.
  fill.anchorX = 0
  fill.place(-FULL_WIDTH / 2, y)
  return fill
}

function slide(fill: Node, ratio: number): void {
  stopTweens(fill)
  // A ratio of 0.5 gives 44; NaN counts as 0, and above 1 the width stays 88.
  tween(fill)
    .to(SLIDE_SECONDS, { width: FULL_WIDTH * Math.min(ratio || 0, 1) })
    .start()
}
