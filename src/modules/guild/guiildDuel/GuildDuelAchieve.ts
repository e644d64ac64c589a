/*
 * Works out how far each duel task has come and lists the tasks of the chosen tab by that
 * standing. A tab tap, a flush and the UPDATEPAYVIEW event all lead to showTab, which requests the
 * task records first unless isInit says that they have arrived. The standing is computed from the
 * model's task map each time, so a record changed in place counts at the next sort.
 */
import { Stage, stageOf } from '#common/claims.ts'
import { showEdgeTab } from '#common/showChosen.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'

/** Where a task stands in its list: what can be claimed comes first. */
const ORDER = { [Stage.CLAIMABLE]: 10, [Stage.UNDER_WAY]: 0, [Stage.CLAIMED]: -10 } as const

/** A task that the server doesn't name has not been begun. */
export function standingOfDuelTask(task: Row<'TaskDB'>) {
  const record = GuildDuelModel.taskGuildBattleMap[task.id]
  const [progress, need] = [record?.progress ?? 0, DBMgr.getTaskProNeed(task)]
  // A claimed state counts only with enough progress: at 3 of 5 both arguments are false, whatever
  // the record says.
  return { progress, need, stage: stageOf(progress >= need, progress >= need && record?.state) }
}

const orderOf = (task: Row<'TaskDB'>) => ORDER[standingOfDuelTask(task).stage]

/** The duel's tasks: the player's own, and those of his guild. */
export class GuildDuelAchieve extends UIBase {
  private type = 1
  private isInit = false

  override init(): void {
    for (const tab of this.need('menuBtns').children) this.tap(tab, () => this.showTab(Number(tab.name.at(-1))))
    this.hear('UPDATEPAYVIEW', () => this.showTab(this.type))
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    this.isInit = false
    this.showTab(this.type)
  }

  private showTab(type: number): void {
    this.type = type
    for (const tab of this.need('menuBtns').children) showEdgeTab(tab, 'lb', Number(tab.name.at(-1)) === type)
    if (this.isInit) {
      const tasks = GuildDuelModel.getGuildTaskList(type)
      this.need('scrollView', UIScrollView).setDataList(tasks.sort((one, other) => orderOf(other) - orderOf(one)))
      return
    }
    const showTasks = this.whileOpen(() => {
      // Set before showTab runs again, which would otherwise send another request instead of
      // filling the list.
      this.isInit = true
      this.showTab(this.type)
    })
    GuildDuelModel.sendGuildDuelTaskInfo().then(showTasks)
  }
}
