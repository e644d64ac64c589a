import { fontFiles } from '#art/style.ts'
import { Component, Mask, Node, RichText, Sprite, stage } from '#engine'
import { type ChatRecord, format } from '#managers/chat/format.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { mayLinesRun } from './runningLines.ts'

const HEIGHT = 41
/** Where the bar stands, above the middle of the screen. */
const BAR_Y = 250
/** The text comes in from here and leaves on the other side. */
const START = 420
const SECONDS = 6

/**
 * The marquee: a chat line runs by once, and the next ones wait for it. A story or a draw's results hide it, and it goes on
 * behind them. Lines that come during a fight are dropped, and so is one that still waits when it begins.
 */
export class PaoMa extends Node {
  static ins: PaoMa | undefined
  static running = false
  static list: ChatRecord[] = []

  readonly #text: RichText

  constructor() {
    super('PaoMa')
    this.resize(850, HEIGHT)
    this.use(Sprite, { natural: false, mode: 'sliced', src: 'ui/public#dk_paomadeng_tongzhi' })
    this.use(Run)
    const mask = this.add(new Node('mask'))
    mask.resize(800, HEIGHT)
    mask.use(Mask)
    const label = mask.add(new Node('label'))
    label.anchor(0, 0.5)
    this.#text = label.use(RichText, { size: 22, font: fontFiles.brush, atlas: 'ui/faces' })
  }

  static create(record: ChatRecord): void {
    if (SceneModel.isWatchingFight()) return
    if (PaoMa.running) {
      PaoMa.list.push(record)
      return
    }
    const text = format(record)
    if (!text) return
    PaoMa.running = true
    PaoMa.ins ??= new PaoMa()
    PaoMa.ins.#begin(text)
  }

  #begin(text: string): void {
    this.y = BAR_Y
    stage.canvas.add(this)
    this.#text.text = text
    this.#text.node.x = START
    this.move(0)
  }

  /** One frame of the run. */
  move(dt: number): void {
    const wasHidden = this.opacity === 0
    const isHidden = !mayLinesRun()
    this.opacity = isHidden ? 0 : 255
    const label = this.#text.node
    if (!isHidden) label.x -= ((2 * START + label.width) / SECONDS) * dt
    const isOver = label.x <= -START - label.width
    if (isOver || (wasHidden && SceneModel.isWatchingFight())) this.#next()
  }

  #next(): void {
    this.#end()
    while (!PaoMa.running && PaoMa.list.length) PaoMa.create(PaoMa.list.shift() ?? {})
  }

  #end(): void {
    PaoMa.running = false
    this.detach()
  }

  /** For the return to the login screen, where nobody chats. */
  static clearAll(): void {
    PaoMa.list = []
    if (PaoMa.ins) PaoMa.ins.#end()
  }
}

class Run extends Component {
  override update(dt: number): void {
    PaoMa.ins?.move(dt)
  }
}

onReturnToLogin(() => PaoMa.clearAll(), 'before')
