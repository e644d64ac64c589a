/*
 * Fills the notice board from the notices kept on Global.platform. GAMENOTICE calls open, which
 * draws what is there; with fresh set, it also asks the gateway, and the reply replaces the
 * notices and draws again. Choosing a title just changes the index and goes through fill once
 * more, so the titles and the text always come from the same pass.
 */
import { showChosen } from '#common/showChosen.ts'
import { Label, type Node, RichText, ScrollView } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { Layer } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { Global } from '#src/Global.ts'
import { rowsOf } from '../tips/cards.ts'
import { Dialog } from '../tips/Dialog.ts'

/** The tap that opens the board must not close it. */
const IGNORE_TAPS_MS = 100
const LOADING_TEXT = '正在获取公告，请稍候'

/**
 * Maps a backslash and a letter, as two typed characters, to the control character they spell.
 */
const escapes: Readonly<Record<string, string>> = { '\\t': '\t', '\\n': '\n', '\\b': '\b' }

/** The notices of the channel's gateway: titles on the left, the chosen one on the right. */
export class Notice extends Dialog {
  protected override layer = Layer.CANVAS
  private readonly entries = this.need('scrollView/view/content')
  private readonly lab_title = this.need('titleLayout/lab_title', Label)
  private readonly text = this.need('text', ScrollView)
  private readonly words = this.need('text/view/content/richtext', RichText)
  private readonly empty = this.need('empty')
  /**
   * A position in the list, not an id. It outlives closing, so the board reopens at the same
   * place.
   */
  private selected = 0

  override init(): void {
    this.hear('GAMENOTICE', this.open)
    const group = this.need('btn_denglu_yjjq')
    group.on('touchend', () => Global.platform?.addGroup(), this)
    group.active = false
  }

  private open(fresh = false): void {
    // Must be asked before show is called, as the board counts as shown from then on.
    if (!this.isShow) {
      setTimeout(() => {
        if (this.valid) this.tap('blackBg', this.hide)
      }, IGNORE_TAPS_MS)
    }
    this.show()
    if (Global.platform?.notices) this.fill()
    else if (!fresh) {
      // With nothing to draw yet, the board is shown but its node is switched off; fill switches
      // it on again when NOTICECMP comes.
      this.node.active = false
      this.hear('NOTICECMP', this.fill)
      TipMgr.showTip(LOADING_TEXT)
    }
    if (fresh) this.refresh()
  }

  private refresh(): void {
    const channel = Global.platform
    if (!channel) return
    Http.sendGateway(10201, { sId: channel.curserver?.id, platform: channel.channel }, notices => {
      // Stored before the check, so the notices are kept for the next opening even if this board
      // is gone.
      channel.notices = notices
      if (this.valid) this.fill()
    })
  }

  private fill(): void {
    this.node.active = true
    const notices = Object.values(Global.platform?.notices?.noticeMap ?? {})
    this.empty.active = !notices.length
    // If position 4 was chosen and just 3 notices are left, the first is shown. With none left,
    // title and text become empty.
    if (!notices[this.selected]) this.selected = 0
    const notice = notices[this.selected]
    for (const [i, entry] of rowsOf(this.entries, notices.length).entries()) this.showEntry(entry, notices[i]!.title, i)
    this.lab_title.text = notice?.title ?? ''
    // Typed escapes become real characters: a, backslash, n, b turns from four characters into
    // three.
    this.words.text = notice?.content.replace(/\\[tnb]/g, code => escapes[code] ?? code) ?? ''
    // A scroll still in motion is stopped first, so that it can't carry the new text away from the
    // top.
    this.text.stop()
    this.text.scrollTo('top')
  }

  private showEntry(entry: Node, title: string, index: number): void {
    showChosen(entry.need('lab', Label), title, index === this.selected)
    // A row may be drawn more than once. Without this, its listeners would pile up and old ones
    // would fire too.
    entry.off('touchend', undefined, this)
    entry.on('touchend', () => this.select(index), this)
  }

  private select(index: number): void {
    if (index === this.selected) return
    this.selected = index
    this.fill()
  }

  override hide(): void {
    super.hide()
    Global.platform?.btnSound()
  }
}
