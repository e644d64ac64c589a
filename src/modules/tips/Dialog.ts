import { type Node, RichText, stage } from '#engine'
import type { EventName, Events } from '#types'
import { sizes } from '../../art/style.ts'
import { MsgMgr } from '../../koru/manager/MsgMgr.ts'
import { UIBase } from '../../koru/ui/UIBase.ts'

/** Height that the sheet has for a text as it comes. */
const ROOM = 120
/** Height from which on letters shrink, down to the smallest. */
const MOST = 460
const SMALLEST = 9
/** Distance of the lines, in sizes. */
const LINE = 1.5
/** Texts below this height stand in the middle of the sheet. */
const SHORT = 60

/** Base of the small windows that ask one thing or tell one thing; see `Question` in the kit for their prefabs. */
export abstract class Dialog extends UIBase {
  /** The layer that it opens in. Before there is a main screen, that is the whole screen. */
  protected layer = 'Canvas/MainUI/top'
  #deaf: (() => void)[] = []
  /** What the sheet has gained in height for its text. */
  #grown = 0

  /** Hears an event until the window ends, or only once. */
  protected hear<K extends EventName>(event: K, run: (this: this, ...values: Events[K]) => void, once = false): void {
    if (once) MsgMgr.once(event, run, this)
    else MsgMgr.on(event, run, this)
    this.#deaf.push(() => MsgMgr.off(event, run, this))
  }

  override unlisten(): void {
    super.unlisten()
    for (const end of this.#deaf) end()
  }

  protected tap(path: string, run: (this: this) => void): void {
    this.need(path).on('touchend', run, this)
  }

  override show(): void {
    this.container = stage.find(this.layer) ?? stage.canvas
    super.show()
  }

  /** Writes a text on the sheet, which grows with it: what stands above and below makes way. */
  protected write(path: string, words: string): void {
    const text = this.need(path, RichText)
    text.text = words
    text.size = sizes.body
    text.lineHeight = LINE * text.size
    while (text.node.height > MOST && text.size > SMALLEST) {
      text.size--
      text.lineHeight = LINE * text.size
    }
    text.align = text.node.height < SHORT ? 'center' : 'left'
    this.#grow(text.node, Math.max(0, text.node.height - ROOM) - this.#grown)
  }

  #grow(text: Node, more: number): void {
    const sheet = this.need('panel')
    for (const node of [...this.node.children, ...sheet.children]) {
      if (node !== sheet && node !== text) node.y += (Math.sign(node.y) * more) / 2
    }
    sheet.height += more
    this.#grown += more
  }
}
