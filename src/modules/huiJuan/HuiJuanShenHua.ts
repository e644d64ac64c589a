/*
 * Lists the myths and opens one at a time in a large view. The rows are filled once, in `init`; a
 * tap on one then does nothing, tells which chapter unlocks it, or fills the large view and lets
 * it grow. A tap on the large view puts it away.
 */
import type { PaintingRow } from '#db/PaintingDB.ts'
import { Label, type Node, Sprite, stopTweens, tween } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { HuiJuanModel } from './HuiJuanModel.ts'
import { ScrollPage } from './ScrollPage.ts'

const BLANK_PICTURE = 'ui/huijuan#dk_huijuan_shct4'
const GROW_SECONDS = 0.5

/** The page of the myths; an unlocked one can be seen large, with its tale. */
export class HuiJuanShenHua extends ScrollPage {
  protected override hasNewMarks = false
  private readonly largeView = this.need('big')

  override init(): void {
    super.init()
    const myths = HuiJuanModel.entriesOf(GameEnum.huiJuanEnum.godPicture)
    fillRows(this.need('scrollView/view/content'), myths, (cell, myth) => this.updateItem(cell, myth))
    this.tap(this.largeView, this.bigHide)
  }

  updateItem(cell: Node, myth: PaintingRow): void {
    // An entry without `paintIndex` is only announced, and its overlay says so; one that has it
    // but is locked gets the other text.
    const isShown = myth.paintIndex !== '' && HuiJuanModel.isUnlockPainting(myth.paintId)
    cell.need('picture', Sprite).src = isShown ? `painting/${myth.paintIndex}` : BLANK_PICTURE
    cell.need('name', Label).text = isShown ? myth.paintTitle : ''
    cell.need('overlay').active = !isShown
    cell.need('overlay/lb', Label).text = myth.paintIndex
      ? DBMgr.getLang(1504 /* 尚未解锁 */)
      : DBMgr.getLang(1502 /* 敬请期待 */)
    // No earlier handler is taken off here, which suits `init`, where each cell is filled once.
    cell.on('click', () => this.on_item_tap(myth))
  }

  on_item_tap({ paintId, paintIndex, paintCondition, bigPaintIndex, paintTitle, paintText }: PaintingRow): void {
    if (!paintIndex) return
    if (!HuiJuanModel.isUnlockPainting(paintId)) {
      // `paintCondition` is here the key of a checkpoint, and the tip names the chapter to which
      // that belongs.
      const chapter = DBMgr.row('ThreadCheckpointsDB', paintCondition)?.chapterId ?? ''
      TipMgr.langTip(1505 /* 主线第…章解锁 */, chapter)
      return
    }
    const view = this.largeView
    view.need('picture', Sprite).src = `painting/${bigPaintIndex}`
    view.need('name', Label).text = paintTitle
    view.need('text', Label).text = paintText
    view.active = true
    view.scale = view.opacity = 0
    // `bigHide` only deactivates the view, so a tween from an opening that was closed early may
    // still be under way and would disturb the new one.
    stopTweens(view)
    tween(view).to(GROW_SECONDS, { scale: 1, y: 0, opacity: 255 }, 'sineOut').start()
  }

  bigHide(): void {
    this.largeView.active = false
  }
}
