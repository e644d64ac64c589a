/*
 * Checks the length of the player's report, sends it and closes the sheet once the answer is
 * there.
 */
import { EditBox } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { FEEDBACK_LENGTH } from './messages.ts'
import { Sheet } from './Sheet.ts'

/** A report of a problem, in the player's own words. */
export class Feedback extends Sheet {
  private readonly editbox = this.need('editbox', EditBox)

  override init(): void {
    super.init()
    this.tapRequest('btnPush', this.on_btnPush_tap)
  }

  on_btnPush_tap(): void {
    // Trimmed first, so blanks at the ends do not count; lengths equal to either limit pass.
    const content = this.editbox.text.trim()
    if (content.length < FEEDBACK_LENGTH.min) TipMgr.langTip(1533 /* 内容太短 */)
    else if (content.length > FEEDBACK_LENGTH.max) TipMgr.langTip(1534 /* 内容太长 */)
    else {
      Http.send(11406, { content }, () => {
        TipMgr.langTip(1535 /* 提交成功 */)
        // The sheet may have gone before the answer came; the tip appears all the same.
        if (this.valid) this.hide()
      })
    }
  }
}
