import { captionedTimeLeft } from '#common/timeLeft.ts'
import { Component, Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { TOWER_EVENT } from '#modules/activity/targets.ts'

/** The button of the event around the tower, with the time that it still runs. */
export class TowerEventBadge extends Component {
  /** Closes the tower's windows for the event's. */
  makeWay: () => void = () => {}
  private activity: number | undefined

  override onLoad(): void {
    this.node.on('touchend', this.activityHandler, this)
  }

  /** Looks for the event anew; without one the badge is hidden. */
  initActivity(): void {
    this.activity = ActivityModel.getTemplateCurActivity(TOWER_EVENT)
    this.node.active = this.activity !== undefined
    this.unschedule()
    if (this.activity === undefined) return
    this.schedule(() => this.refreshActTiem(), 1)
    this.refreshActTiem()
  }

  /** A tab may sleep from one run into the next. */
  private refreshActTiem(): void {
    if (ActivityModel.getTemplateCurActivity(TOWER_EVENT) !== this.activity) {
      this.initActivity()
      return
    }
    const id = this.activity ?? 0
    const text = captionedTimeLeft(ActivityModel.activityEndRemainder(id) - 1, {
      caption: DBMgr.getLang(2148 /* 剩余时间 */),
    })
    this.need('lb', Label).text = text
  }

  private get secondsToClose(): number {
    return ActivityModel.activityCloseRemainder(this.activity ?? 0)
  }

  private activityHandler(): void {
    if (this.secondsToClose > 0) UIMgr.show(UIEnums.GUIXUACTIVITY, this.makeWay)
  }
}
