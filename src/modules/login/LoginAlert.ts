import type { AlertLabels } from '#common/CntLoading.ts'
import { Label, type Node } from '#engine'

type Answer = (ok: boolean) => void

const WIDTH = 199
const HEIGHT = 65
/** Where the buttons stand when there are two. */
const TWO_BUTTONS_X = 120

/** The question that the login screen asks, over the game as well. */
export class LoginAlert {
  private readonly node: Node
  private readonly text: Label
  private readonly ok: Node
  private readonly cancel: Node
  private readonly hint: Node
  private answer: Answer | undefined
  /** It stays until it is answered or taken back. */
  private stays = false
  private closes = true

  constructor(node: Node, sound: () => void) {
    this.node = node
    this.text = node.need('lb', Label)
    this.ok = node.need('ok')
    this.cancel = node.need('cancel')
    this.hint = node.need('hint')
    const listen = (button: Node, ok: boolean) => {
      button.on('touchend', () => {
        sound()
        this.choose(ok)
      })
    }
    listen(this.ok, true)
    listen(this.cancel, false)
    node.need('dk_common_menhei80').on('touchend', () => this.hint.active && this.choose(false))
    node.active = false
  }

  /**
   * With labels the question stays after "ok", and without a second button a tap beside it is the other answer. Without
   * `closes` nothing takes it away.
   */
  show(text: string, answer?: Answer, labels?: AlertLabels, closes = true): void {
    this.answer = answer
    this.stays = labels !== undefined
    this.closes = closes
    this.text.text = text
    this.label(this.ok, labels?.ok ?? '确定', labels)
    this.label(this.cancel, labels?.cancel ?? '')
    this.cancel.active = Boolean(labels?.cancel)
    this.ok.x = labels?.cancel ? TWO_BUTTONS_X : 0
    this.hint.active = this.stays && closes && !labels?.cancel
    this.node.active = true
  }

  hide(): void {
    if (this.closes) this.node.active = false
  }

  private label(button: Node, text: string, { w = WIDTH, h = HEIGHT }: Partial<AlertLabels> = {}): void {
    button.resize(w, h)
    const label = button.need('lb', Label)
    label.node.resize(w - 20, h - 8)
    label.text = text
  }

  private choose(ok: boolean): void {
    const { answer } = this
    if (!ok || !this.stays) {
      this.answer = undefined
      this.hide()
    }
    answer?.(ok)
  }
}
