/*
 * Shows daily tasks on one tab and ranking rewards on the other, with updateView as the single
 * place that draws the current tab. The tasks live in UserModel.taskMultiDailyMap, where null
 * means that they have to be requested. The ranks need no request: they come from a table and from
 * the info that the opening event brought.
 */
import { sortByStage, stageOf } from '#common/claims.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { Label, type Node } from '#engine'
import { TaskKind } from '#enums/TaskKind.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { bandOf } from '#utils/rankBands.ts'
import type { CompetitionMainInfo } from './messages.ts'

const Tab = { TASKS: 1, RANKS: 2 } as const

/** A tab's number is in its name: "btn1". */
const numberOf = ({ name }: Node) => Number(name.slice(3))

/**
 * A task counts as done once its progress reaches the needed amount; that and the state in its
 * record give the stage by which the list is sorted. A task without a record is passed on with
 * undefined progress and state.
 */
export function stageOfTask(task: Row<'TaskDB'>) {
  const record = UserModel.instance.taskMultiDailyMap?.[task.id]
  return stageOf(DBMgr.getTaskPro(task, record?.progress) >= DBMgr.getTaskProNeed(task), record?.state)
}

/** The competition's daily tasks, and what its ranking pays. */
export class CompetitionReward extends UIBase {
  private tab: number = Tab.TASKS
  private info: CompetitionMainInfo | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('COMPETITIONRESULT', this.showInfo)
    this.tap('dk_common_menhei80', this.hide)
    for (const button of this.need('cebian').children) this.tap(button, () => this.choose(numberOf(button)))
    // Redraws from the map as it stands; a new request goes out only if the map is null and the
    // tasks tab is chosen.
    this.hear('COMPETITIONTASK', this.updateView)
  }

  override show(): void {
    super.show()
    RedMgr.bindRed(RedMgr.MULTIREWARD, this.need('cebian/btn1/red'), UIEnums.COMPETITIONREARD)
  }

  override flushData(): void {
    // Dropping the map makes updateView load it again, at once on the tasks tab, or on the next
    // switch to it from the ranks.
    UserModel.instance.taskMultiDailyMap = null
    this.updateView()
  }

  override hide(): void {
    // Cleared on closing too, so the next opening doesn't show old progress.
    UserModel.instance.taskMultiDailyMap = null
    super.hide()
  }

  /** The window of a match's result shares the event. */
  private showInfo(info: Events['COMPETITIONRESULT'][0]): boolean {
    if (typeof info === 'number') return false
    this.info = info
    // The opener can choose the first tab with tag; without one it is the tasks.
    this.tab = info.tag ?? Tab.TASKS
    this.updateView()
    return true
  }

  private choose(tab: number): void {
    if (tab === this.tab) return
    this.tab = tab
    this.updateView()
  }

  updateView(): void {
    for (const button of this.need('cebian').children) showEdgeTab(button, 'lb', numberOf(button) === this.tab)
    this.need('tasks').active = this.tab === Tab.TASKS
    this.need('ranks').active = this.tab === Tab.RANKS
    if (this.tab === Tab.RANKS) this.showRanks()
    else if (UserModel.instance.taskMultiDailyMap) this.showTasks()
    else this.loadTasks()
  }

  private loadTasks(): void {
    this.request(13682, {}, ({ taskMultiDailyMap }) => {
      // Stored before drawing, because stageOfTask looks up progress and state in this map.
      UserModel.instance.taskMultiDailyMap = taskMultiDailyMap
      this.showTasks()
    })
  }

  private showTasks(): void {
    const tasks = DBMgr.taskType[TaskKind.COMPETITION] ?? []
    this.need('tasks/scrollVIew', UIScrollView).setDataList(sortByStage(tasks, stageOfTask))
  }

  private showRanks(): void {
    // A missing rank becomes 0, and anything below 1 is shown as unranked. Rank 5, for instance,
    // is put into text 1115, and bandOf picks the band whose rewards are listed.
    const rank = this.info?.currRank ?? 0
    const bands = Object.values(DBMgr.data.ArenaMultiRankingDB)
    this.need('ranks/scrollView', UIScrollView).setDataList(bands)
    this.need('ranks/my/rank', Label).text =
      rank < 1 ? DBMgr.getLang(1114 /* 未上榜 */) : DBMgr.getLang(1115 /* 第…名 */, rank)
    // Outside every band the list of the player's own rewards is empty.
    GameTool.updateItems(this.need('ranks/my/rewards'), bandOf(bands, rank)?.Reward ?? [])
  }
}
