import { Layer, ZOrder } from '#koru/ui/window.ts'
import type { Events } from '#types'
import { YesNo } from './YesNo.ts'

/** Lies over everything, a story, the tutorial and a fight's curtain included: it may be the only way on. */
export class Alert extends YesNo {
  protected override layer = Layer.CANVAS
  private isFinal = false

  override init(): void {
    this.listen('dk_common_menhei80')
    this.node.z = ZOrder.ALERT
    this.hear('TIPALERT', this.alert)
  }

  /** The main screen sends nothing, so that the window is there when the first question comes. */
  private alert(question: Events['TIPALERT'][0]): void {
    if (!question || this.isFinal) return
    this.isFinal = question.isFinal ?? false
    this.ask(question.str, question.cb)
  }
}
