/*
 * Lists the day's tasks of the hunt, sorted by stage. The entries are shared with the list's
 * cells: a cell writes a successful claim into its entry and sends UPDATEHUANGCHAN, upon which the
 * list is drawn again. Sorting happens just on loading, so a claimed task keeps its place until
 * then.
 */
import { sortByStage } from '#common/claims.ts'
import { TaskKind } from '#enums/TaskKind.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { type Standing, standingOf, tasksOfKind } from '#modules/Daily/standing.ts'

/** The hunt's tasks of the day. */
export class ActivityTreasureHuntingTask extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<Standing>)
  private entries: Standing[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('blackBg', this.hide)
    this.hear('UPDATEHUANGCHAN', () => this.list.flush())
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.request(10813, {}, ({ taskMap }) => {
      this.entries = tasksOfKind(TaskKind.HUNT).map(task => {
        // a claim that is on its way writes into the entry
        const known = this.entries.find(entry => entry.task === task)
        // Writing into the known object instead of making a new one keeps it the same for the cell
        // that holds it.
        return Object.assign(known ?? {}, standingOf(task, taskMap))
      })
      this.list.setDataList(sortByStage(this.entries, ({ stage }) => stage))
    })
  }
}
