import { Countdown } from '#common/Countdown.ts'
import { captionedTimeLeft } from '#common/timeLeft.ts'
import { DESIGN_WIDTH, type Node, ScrollView, stage } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DynamicMenu } from '#koru/ui/DynamicMenu.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Global } from '#src/Global.ts'
import { screenEdge } from '#utils/screenEdges.ts'

/** The tab group of the activity hall. */
const HALL_GROUP = 2
/** From the left edge of the screen to the middle of "cebian". */
const MENU_INSET = 230

/** A page of the activity hall, on a `<HallFrame>`: side menu, title and the time that its activity has left. */
export abstract class HallPage extends UIBase {
  /** The row of `activityDB` that the page shows; absent where the page was opened after its activity had gone. */
  protected abstract readonly curActivityId: number | undefined
  /** The label that counts down, if the page has one. */
  protected readonly timeLabel: string | undefined = 'timeLbl'
  /** The back button leads to the window that sent the player here. */
  protected readonly returnsToOpener: boolean = false

  override init(): void {
    this.tap('title/btn_common_back', this.goBack)
  }

  override onLoad(): void {
    this.need('cebian').x = MENU_INSET - screenEdge()
    this.showMenu()
    const chosen = this.menu.children.find(tab => tab.active && tab.need('selected').active)
    if (chosen) this.need('cebian/menueScrv', ScrollView).scrollTo(chosen)
    this.startCountdown()
  }

  private get menu(): Node {
    return this.need('cebian/menueScrv/view/content')
  }

  private showMenu(): void {
    new DynamicMenu(this.menu, this.curActivityId ?? 0, SceneModel.activityOPenList(HALL_GROUP), false)
  }

  private startCountdown(): void {
    if (!this.timeLabel) return
    Countdown.start(this.need(this.timeLabel), ActivityModel.activityEndTime(this.curActivityId ?? 0) ?? 0, {
      format: captionedTimeLeft,
      roundDown: true,
    })
  }

  /** A page whose run has ended goes on with the next one, be it the same activity's or another's. */
  override flushData(): void {
    this.showMenu()
    this.startCountdown()
    this.start?.()
  }

  /** Which of an event's sets of rows its activity uses; 0 without an activity. */
  protected get stage(): number {
    const activity = DBMgr.data.activityDB[this.curActivityId ?? 0]
    return activity ? activity.stage || 1 : 0
  }

  /** Binds a button at the right edge that opens a window in place of this page; its back button leads here again. */
  protected bindGoButton(name: string, window: WindowId): void {
    if (Global.isLong) this.need(name).x += (stage.width - DESIGN_WIDTH) / 2
    this.tap(name, () => UIMgr.show(window, this.whileOpen(this.makeWay)))
  }

  /** Hides the page for a window that is about to show, and records it as that window's way back. */
  protected makeWay(): void {
    const here = this.uiname as WindowId
    this.hide()
    SceneModel.jumpPreUISave = here
  }

  private goBack(): void {
    const opener = this.returnsToOpener && SceneModel.jumpPreUISave
    if (opener && opener !== this.uiname) UIMgr.show(opener, this.whileOpen(this.hide))
    else this.hide()
  }

  override hide(): void {
    if (this.returnsToOpener) SceneModel.jumpPreUISave = undefined
    super.hide()
  }
}
