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
  private readonly timeLabel = this.find('time/timeLbl') ?? this.need('timeLbl')
  /** The activity to whose end it counts down. */
  protected abstract readonly activityId: number

  override init(): void {
    this.tap('frame/title/btn_common_back', this.hide)
  }

  protected get isWindow(): boolean {
    return this.uiname !== ''
  }

  override onLoad(): void {
    const frame = this.need('frame')
    frame.active = this.isWindow
    if (!this.isWindow) return
    this.node.y = PAGE_Y
    placeTitle(frame.need('title'))
  }

  override start(): void {
    this.flushData()
  }

  /** The next run of the event may have begun. */
  override flushData(): void {
    const end = ActivityModel.activityEndTime(this.activityId) ?? 0
    Countdown.start(this.timeLabel, end, { format: timeLeftText, roundDown: true, ended: () => this.timeIsUp() })
    this.load()
  }

  /** Asks for what the page shows, and draws it. */
  protected abstract load(): void

  protected timeIsUp(): void {}
}
