import { fontFiles } from '#art/style.ts'
import { Mask, Node, RichText, Sprite, stage, stopTweens, tween } from '#engine'
import { type ChatRecord, format } from '#managers/chat/format.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'

const HEIGHT = 41
/** Where the bar stands, above the middle of the screen. */
const BAR_Y = 250
/** The text comes in from here and leaves on the other side. */
const START = 420
const SECONDS = 6

/** The marquee: a chat line runs by once, and the next ones wait for it. Lines that come during a fight are dropped. */
export class PaoMa extends Node {
  static ins: PaoMa | undefined
  static running = false
  static list: ChatRecord[] = []

  readonly #text: RichText

  constructor() {
    super('PaoMa')
    this.resize(850, HEIGHT)
    this.use(Sprite, { natural: false, mode: 'sliced', src: 'ui/public#dk_paomadeng_tongzhi' })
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
    PaoMa.ins.#run(text)
  }

  #run(text: string): void {
    this.y = BAR_Y
    stage.canvas.add(this)
    const label = this.#text.node
    this.#text.text = text
    label.x = START
    tween(label)
      .to(SECONDS, { x: -START - label.width })
      .call(() => {
        this.#end()
        while (!PaoMa.running && PaoMa.list.length) PaoMa.create(PaoMa.list.shift() ?? {})
      })
      .start()
  }

  #end(): void {
    PaoMa.running = false
    stopTweens(this.#text.node)
    this.detach()
  }

  /** For the return to the login screen, where nobody chats. */
  static clearAll(): void {
    PaoMa.list = []
    if (PaoMa.ins) PaoMa.ins.#end()
  }
}

onReturnToLogin(() => PaoMa.clearAll(), 'before')
