/*
 * Draws one tab of the preview list and turns a tap into a change of the shared selection. Each
 * cell compares its own index with the model's to show itself as chosen. A tap stores the index in
 * the model before it emits the event, which carries no index itself, so listeners would otherwise
 * redraw the old choice.
 */
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { FunPreviewModel as Model, type Preview } from './FunPreviewModel.ts'

declare module '#types' {
  interface Events {
    FUNPREVIEWTABCLICK: []
  }
}

export class FunPreviewTabItem extends Component implements ListCell<Preview> {
  private index = 0
  private isLocked = false

  override onLoad(): void {
    this.node.on('touchend', this.select, this)
  }

  showItem(preview: Preview, index: number): void {
    const { id, name, level, conditions } = preview
    const isOpen = Model.isOpenFunPreview(id)
    const isSelected = index === Model.curTabIdx
    this.index = index
    // Only a preview that is both closed and above the player's level is locked. At level 30, a
    // closed one for level 40 is locked, while a closed one for level 20 shows `notOpenFun` and
    // can be chosen.
    this.isLocked = !isOpen && !Model.isReached(preview)
    const shows = {
      lockedTab: this.isLocked,
      notOpenFun: !isOpen && !this.isLocked,
      funNameLbl: isOpen,
      imgGou: isOpen && Model.isClaimed(id),
      imgGray: !isSelected,
      selected: isSelected,
      red: Model.isTabRedPoint(id) || Model.isCanGetBoxReward(id),
    }
    for (const [part, active] of Object.entries(shows)) this.need(part).active = active
    this.need('lockedTab/layout/unlockLbl', Label).text = level + DBMgr.getLang(1351 /* 级开启 */)
    this.need('notOpenFun/descLbl', Label).text = conditions
    for (const label of ['notOpenFun/nameLbl', 'funNameLbl']) this.need(label, Label).text = name
    for (const label of ['notOpenFun/nameLbl', 'notOpenFun/descLbl', 'funNameLbl'])
      this.need(label).color = isSelected ? '#ffffff' : '#524c39'
  }

  private select(): void {
    if (this.index === Model.curTabIdx) return
    if (this.isLocked) return void TipMgr.langTip(2106 /* 功能尚未解锁 */)
    Model.curTabIdx = this.index
    MsgMgr.emit('FUNPREVIEWTABCLICK')
  }
}
