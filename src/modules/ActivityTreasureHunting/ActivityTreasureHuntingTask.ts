import { sortByStage } from '#common/claims.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { type Standing, standingOf, tasksOfKind } from '#modules/Daily/standing.ts'

/** The hunt's tasks of the day. */
export class ActivityTreasureHuntingTask extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<Standing>)

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('blackBg', this.hide)
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(10813, {}, ({ taskMap }) => {
      const entries = tasksOfKind(TaskKind.HUNT).map(task => standingOf(task, taskMap))
      this.list.setDataList(sortByStage(entries, ({ stage }) => stage))
    })
  }
}
