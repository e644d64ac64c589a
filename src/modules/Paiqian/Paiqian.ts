/*
 * Shows the board of dispatch tasks and carries out what its buttons ask for. `load` stores the
 * server's answer in the login snapshot, and `updateView` builds the shown list from there. The
 * cells report taps as events, which are turned into calls of `PaiqianModel` or, for a dispatch,
 * open the window where heroes are chosen; a started task comes back from there as `TASKDISPATCH`.
 * `keepsOrder` runs through all this: starting or claiming a task sets it so that the rest stay
 * put, while `rqstTask` and a refresh clear it and sort anew.
 */
import { Label } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { lockDuringRequest } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { PaiqianModel } from './PaiqianModel.ts'
import { busyHeroes, type DispatchTaskRecord, isFinished, missionOf } from './rules.ts'

declare module '#types' {
  interface Events {
    /** The buttons of a task's cell: dispatch, claim, speed up. */
    PAIQIANTASK: [task: DispatchTaskRecord]
    Paiqianrenwulingqu: [task: DispatchTaskRecord]
    PaiqianJiasu: [task: DispatchTaskRecord]
    /** A task was started. */
    TASKDISPATCH: [task: DispatchTaskRecord]
  }
}

/** A refresh asks first before it drops a task of so many stars. */
const PRECIOUS_STARS = 4
/**
 * Added to a task's stars, so the gaps must stay larger than any star count for the groups not to
 * mix.
 */
const SortGroup = { FINISHED: 1000, WAITING: 100, RUNNING: 0 } as const
/** Held by a refresh, which may be the last free one, and by a speed-up; also against a window that is reopened. */
const listLock = {}
/**
 * `updateView` takes these apart by position as free, ticket and gold, so the order matters.
 */
const REFRESH_BUTTONS = ['panel/btn_free', 'panel/btn_ticket', 'panel/btn_gold'] as const

/** The board of tasks that idle heroes can be sent on. */
export class Paiqian extends UIBase {
  private readonly list = this.need('panel/scrollView', UIScrollView)
  /** In the order shown; none before the server's first answer. */
  private tasks: DispatchTaskRecord[] | undefined
  /** The player has started or claimed a task since the list was sorted, and finds the others where they were. */
  private keepsOrder = false

  override init(): void {
    this.popup = Entrance.POP
  }

  override start(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('panel/btn_all', this.allHandler)
    for (const button of REFRESH_BUTTONS) this.tap(button, this.refreshHandler)
    this.tap('panel/tokens/add', this.add1Handler)
    this.tap('panel/tickets/add', this.add2Handler)
    this.tap('panel/gold/add', this.add3Handler)
    this.need('panel/btn_gold/cost/num', Label).text = DBMgr.setting('TASK_DISPATCH_REFRESH_COMDITIOM')
    this.hear('PAIQIANTASK', this.paiqianHandler)
    this.hear('Paiqianrenwulingqu', this.getRqst)
    this.hear('PaiqianJiasu', this.jiasuHandler)
    this.hear('TASKDISPATCH', this.taskDispatch)
    this.hear('UPDATEGOLD', this.updateHuobi)
    this.updateHuobi()
    this.rqstTask()
  }

  /**
   * Unlike `rqstTask` this leaves `keepsOrder` alone, so a flush does not move tasks away from
   * under the player.
   */
  override flushData(): void {
    this.load()
  }

  rqstTask(): void {
    this.keepsOrder = false
    this.load()
  }

  private load(): void {
    this.request(10803, {}, ({ taskDispatchMap, freeRefreshNum }) => {
      // Stored before `updateView`, which reads it back through `PaiqianModel.data`. A missing map
      // becomes an empty one because `Object.values` would throw on it.
      UserModel.instance.info.tDInfoResult = { taskDispatchMap: taskDispatchMap ?? {}, freeRefreshNum }
      this.updateView()
      RedMgr.updateRed(RedMgr.PQ)
    })
  }

  updateView(): void {
    const { taskDispatchMap, freeRefreshNum } = PaiqianModel.data
    const tasks = Object.values(taskDispatchMap).sort(this.taskSort)
    // Place in the list shown so far. A task that was not in it gets -1 and comes first; tasks
    // with equal places keep the order of `taskSort`, since sorting is stable.
    const placeOf = ({ id }: DispatchTaskRecord) => this.tasks?.findIndex(task => task.id === id) ?? 0
    this.showTasks(this.keepsOrder ? tasks.sort((a, b) => placeOf(a) - placeOf(b)) : tasks)
    // The number counts refreshes already used: with a limit of 3, two used still leave one free,
    // three do not.
    const isFree = freeRefreshNum < int(DBMgr.setting('TASK_DISPATCH_REFRESH_FREQUENCY'))
    const [free, ticket, gold] = REFRESH_BUTTONS
    // Just one of the three buttons is shown: free first, then the ticket if the player has one,
    // then gold.
    const offered = isFree ? free : UserModel.instance.getItemNum(ItemEnums.PAIQIANFU) > 0 ? ticket : gold
    for (const button of REFRESH_BUTTONS) this.need(button).active = button === offered
  }

  private showTasks(tasks: DispatchTaskRecord[]): void {
    this.tasks = tasks
    this.list.setDataList(tasks)
    this.need('panel/empty').active = tasks.length === 0
    // Brings the counts and the red dot of the claim-all button up to date whenever the list
    // changes.
    this.updateHuobi()
  }

  taskSort(a: DispatchTaskRecord, b: DispatchTaskRecord): number {
    return sortKey(b) - sortKey(a)
  }

  updateHuobi(): void {
    const user = UserModel.instance
    const limit = int(DBMgr.setting('TASK_DISPATCH_INTEGRAL_LIMIT'))
    this.need('panel/tokens/lb', Label).text = `${user.getItemNum(ItemEnums.CLUE)}/${limit}`
    this.need('panel/tickets/lb', Label).text = user.getItemNumFormat(ItemEnums.PAIQIANFU)
    this.need('panel/gold/lb', Label).text = user.getItemNumFormat(ItemEnums.GOLD)
    this.need('panel/btn_all/red').active = RedMgr.pqone()
  }

  paiqianHandler(task: DispatchTaskRecord): void {
    const mission = missionOf(task)
    if (!mission || !TipMgr.checkItem(...mission.consume)) return
    // Covers finished tasks too: their heroes stay busy until the claim takes the task out of the
    // map.
    const exclude = busyHeroes(PaiqianModel.data)
    // `exclude` is written onto the task object itself; no copy is made.
    UIMgr.dispatch(UIEnums.PAIQIANDETAILS, 'PAIQIANDETAILS', Object.assign(task, { exclude }))
  }

  /** The task keeps its place until the list is sorted again. */
  taskDispatch(started: DispatchTaskRecord): void {
    // -1 stands both for no list yet and for a task that is not in it; then nothing is replaced.
    const index = this.tasks?.findIndex(({ id }) => id === started.id) ?? -1
    this.keepsOrder = true
    if (index >= 0) this.tasks?.splice(index, 1, started)
    this.list.flush()
    this.updateHuobi()
  }

  getRqst(task: DispatchTaskRecord): void {
    // a task that was sped up but not claimed must not offer the speed-up again
    const refused = this.whileOpen(this.rqstTask)
    // The model drops the task from its data in either case; `whileOpen` concerns just the
    // display. A refusal loads the whole list again.
    PaiqianModel.claim(
      [task],
      this.whileOpen(() => this.removeTask(task)),
      refused,
    )
  }

  private removeTask(claimed: DispatchTaskRecord): void {
    // Has to be found out before the task is filtered away.
    const wasLast = this.tasks?.at(-1)?.id === claimed.id
    const left = this.tasks?.filter(({ id }) => id !== claimed.id) ?? []
    this.keepsOrder = true
    this.showTasks(left)
    // After the last of five tasks is claimed, the list moves to index 3, its new end.
    if (wasLast && left.length) this.list.moveTo(left.length - 1)
  }

  allHandler(): void {
    // Does nothing before the first answer has been shown.
    if (!this.tasks) return
    // Works on the stored tasks and the present server time, so a task that has just run out is
    // included even if its cell has not been redrawn.
    const finished = Object.values(PaiqianModel.data.taskDispatchMap).filter(task => isFinished(task, PaiqianModel.now))
    if (finished.length) PaiqianModel.claim(finished, this.whileOpen(this.rqstTask))
    else TipMgr.langTip(1112 /* 当前没有可领取的奖励 */)
  }

  refreshHandler(): void {
    // Started tasks do not count, because a refresh leaves them in place. Four stars are enough
    // for the question.
    const dropsPrecious = this.tasks?.some(task => !task.startTime && (missionOf(task)?.star ?? 0) >= PRECIOUS_STARS)
    if (dropsPrecious) TipMgr.alert(DBMgr.getLang(1154 /* 列表中有高星任务，确… */), ok => ok && this.refreshSqt())
    else this.refreshSqt()
  }

  refreshSqt(): void {
    // New tasks have no earlier place to keep, so the list is sorted afresh.
    const show = this.whileOpen(() => {
      this.keepsOrder = false
      this.updateView()
    })
    lockDuringRequest(listLock, () => PaiqianModel.refresh(show))
  }

  /**
   * The gold is checked after the player agrees, so a lack of it is noticed at that point and no
   * request goes out.
   */
  jiasuHandler(task: DispatchTaskRecord): void {
    const price = DBMgr.setting('TASK_DISPATCH_ACCELERAATE_CONSUME')
    TipMgr.alert(
      DBMgr.getLang(1153 /* 是否花费…仙玉立即完… */, price),
      ok => ok && TipMgr.checkGold(int(price)) && this.jiasuRqt(task),
    )
  }

  /**
   * The claim follows as soon as the speed-up is answered, so the player gets the rewards without
   * another tap.
   */
  jiasuRqt(task: DispatchTaskRecord): void {
    lockDuringRequest(listLock, () => PaiqianModel.speedUp(task, () => this.getRqst(task)))
  }

  add1Handler(): void {
    TipMgr.itemWay(ItemEnums.CLUE)
  }

  add2Handler(): void {
    TipMgr.itemWay(ItemEnums.PAIQIANFU)
  }

  add3Handler(): void {
    TipMgr.itemWay(ItemEnums.GOLD)
  }
}

/**
 * Finished with 2 stars gives 1002, waiting with 4 stars 104, running with 5 stars 5; `taskSort`
 * puts them in that order. A task without a row counts as having no stars.
 */
function sortKey(task: DispatchTaskRecord): number {
  const started = isFinished(task, PaiqianModel.now) ? SortGroup.FINISHED : SortGroup.RUNNING
  return (task.startTime ? started : SortGroup.WAITING) + (missionOf(task)?.star ?? 0)
}
