/*
 * Lets the player pick one of two windows: a table ties each entry's button and red dot to the
 * window it opens, and a third entry only shows a tip.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'

/**
 * The first name is a node path, and the entry's badge must lie at `red` beneath it.
 */
const ENTRIES = [
  ['item1', UIEnums.DAILYCOPY, RedMgr.LILIAN],
  ['item2', UIEnums.GUIXU, RedMgr.GUIXU],
] as const

/** A choice between the daily dungeons and the tower. */
export class CopyList extends UIBase {
  override init(): void {
    this.tap('title/btn_common_back', this.hide)
    this.tap('item3', () => TipMgr.langTip(2147 /* 敬请期待 */))
    for (const [entry, window, badge] of ENTRIES) {
      this.tap(entry, () => UIMgr.show(window, this.whileOpen(this.hide)))
      RedMgr.bindRed(badge, this.need(`${entry}/red`), UIEnums.COPYLIST)
    }
  }
}
