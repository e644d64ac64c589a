import { DBMgr } from '#managers/DBMgr.ts'
import type { NewTreasure } from '#managers/tip/events.ts'
import { UserModel } from '#model/UserModel.ts'
import { TreasureReveal } from '#modules/gubao/TreasureReveal.ts'

/** Celebrates an active treasure that the player has for the first time. */
export class ActiveGuBaoGetTip extends TreasureReveal {
  override init(): void {
    this.openInTurn('ACTIVEGUBAOGETIP', this.showHandler)
  }

  private showHandler({ id, isShowFight, cb }: NewTreasure): boolean {
    const row = DBMgr.row('ActiveGubaoDB', id)
    if (!row) {
      // the popups that wait for this one still come
      cb?.()
      return false
    }
    const attributes = DBMgr.data.ActiveGubaoStarUpDB[UserModel.instance.getActiveGubaoStar(id) || 1]?.Attribute ?? []
    this.reveal({ row, attributes, description: DBMgr.row('SkillDB', row.skill)?.skillDes ?? '', isShowFight }, cb)
    return true
  }
}
