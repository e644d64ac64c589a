import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { type Answer, YesNo } from './YesNo.ts'

/** Warns that more of an item comes than the player can keep. */
export class LimitTip extends YesNo {
  override init(): void {
    this.listen('blackBg')
    this.hear('LIMITTIP', this.warn)
  }

  private warn(question?: { id: Num; cb?: Answer }): void {
    if (question)
      this.ask(
        DBMgr.getLang(1484 /* …即将达到上限，超出… */, DBMgr.row('itemsDB', question.id)?.name ?? ''),
        question.cb,
      )
  }
}
