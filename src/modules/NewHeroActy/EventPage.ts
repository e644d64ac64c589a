import { Countdown } from '#common/Countdown.ts'
import { timeLeftText } from '#common/timeLeft.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { PAGE_Y } from './layout.ts'

/**
 * A page of the new-hero event, on an `<EventSheet>`. It stands in the event's window, which brings title and menu, or
 * opens as a window of its own; then it shows its own frame with the way back.
 */
export abstract class EventPage extends UIBase {
  override init(): void {
    this.tap('frame/title/btn_common_back', this.hide)
  }

  override onLoad(): void {
    const isWindow = this.uiname !== ''
    const frame = this.need('frame')
    frame.active = isWindow
    if (!isWindow) return
    this.node.y = PAGE_Y
    placeTitle(frame.need('title'))
  }

  override flushData(): void {
    this.start?.()
  }

  /** Lets "timeLbl" count down to the end of an activity. */
  protected countDown(activity: number, ended?: () => void): void {
    const end = ActivityModel.activityEndTime(activity) ?? 0
    Countdown.start(this.need('time/timeLbl'), end, { format: timeLeftText, roundDown: true, ended })
  }
}
