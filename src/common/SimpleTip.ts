import { fontFiles } from '#art/style.ts'
import { Node, RichText, Sprite, tween } from '#engine'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'

const WIDTH = 720
const HEIGHT = 41
/** Room for the text; a longer one takes several lines. */
const TEXT_WIDTH = 640
/** Where the latest toast stands, above the middle of the screen. */
const BASE = 200
const LIFETIME_MS = 1600

/** A toast: tells one thing for a moment and takes no touches. Older ones make room above the latest. */
export class SimpleTip extends Node {
  /** Those on the screen, the oldest first. */
  static all: SimpleTip[] = []

  readonly #text: RichText
  #timer: ReturnType<typeof setTimeout> | undefined

  constructor() {
    super('SimpleTip')
    this.resize(WIDTH, HEIGHT)
    this.use(Sprite, { natural: false, mode: 'sliced', src: 'ui/public#dk_common_tishi' })
    const label = this.add(new Node('label'))
    label.color = '#eaf4ff'
    this.#text = label.use(RichText, { size: 22, font: fontFiles.serif, align: 'center' })
  }

  /** A toast that has begun its life; whoever asks for it puts it on the screen at once. */
  static create(text: string): SimpleTip {
    const tip = ObjectPool.shift<SimpleTip>('SimpleTip') ?? new SimpleTip()
    tip.#begin(text)
    return tip
  }

  #begin(text: string): void {
    this.#write(text)
    SimpleTip.all = [...SimpleTip.all.filter(tip => tip.valid), this]
    SimpleTip.#stack()
    this.scale = 0
    tween<Node>(this).to(0.2, { scale: 1 }).start()
    // it has to outlive the end of a fight and the return to the login screen, and to go away by itself after them
    this.#timer = setTimeout(() => this.recovery(), LIFETIME_MS)
  }

  #write(text: string): void {
    this.#text.maxWidth = 0
    this.#text.text = text
    if (this.#text.node.width > TEXT_WIDTH) this.#text.maxWidth = TEXT_WIDTH
    this.height = Math.max(HEIGHT, this.#text.node.height + 12)
  }

  /** From the latest upwards, one on the other. */
  static #stack(): void {
    let y = BASE
    let below: SimpleTip | undefined
    for (const tip of SimpleTip.all.toReversed()) {
      if (below) y += (below.height + tip.height) / 2
      tip.place(0, y)
      tip.opacity = 255
      below = tip
    }
  }

  /** Ends its life, on time or early. */
  recovery(): void {
    clearTimeout(this.#timer)
    SimpleTip.all = SimpleTip.all.filter(tip => tip !== this)
    if (!this.valid) return
    this.detach()
    ObjectPool.push(this, 'SimpleTip')
  }
}
