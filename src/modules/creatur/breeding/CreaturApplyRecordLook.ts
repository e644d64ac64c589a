/*
 * Lists the applications for one creature in a popup and loads them again after each answer. The
 * creature's id arrives with the opening message and is kept, because the later event carries
 * none. Closing the window tells the server that the applications were seen.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { showList } from '../cards.ts'

/** The applications for one of the player's creatures. */
export class CreaturApplyRecordLook extends UIBase {
  private creaturId = 0
  private hasApplications = false

  override init(): void {
    this.popup = Entrance.POP
    this.registerEvent()
  }

  registerEvent(): void {
    this.openOn('CREATURAPPLYRECORDLOOK', this.updateView)
    this.hear('CREATURAPPLYITEMHANDLE', this.itemBtnHadle)
    this.tap('dk_common_menhei80', this.hide)
  }

  unRegisterEvent(): void {
    MsgMgr.off('CREATURAPPLYITEMHANDLE', this.itemBtnHadle, this)
  }

  updateView(creaturId: number): void {
    this.creaturId = creaturId
    this.request(13451, { creaturId }, ({ creaturApplyList }) => {
      this.hasApplications = !!creaturApplyList?.length
      showList(this.need('scrollView', UIScrollView), this.need('empty'), creaturApplyList)
    })
  }

  itemBtnHadle(): void {
    this.updateView(this.creaturId)
  }

  override hide(): void {
    // Goes by the last reply: if a reload came back empty, nothing is reported.
    if (this.hasApplications) Http.send(13473, { creaturId: this.creaturId })
    this.unRegisterEvent()
    super.hide()
  }
}
