/*
 * Shows the next stage of the main tasks, lets the player claim its tasks and then the stage
 * itself, and previews the rewards of all stages. The task state lives in a static field that rqst
 * replaces with the server's answer and that claims patch in place; updateView draws from it. Both
 * kinds of claim end in claimed, which books the gains, announces the progress and redraws if the
 * window is still valid. A change to another player resets the state.
 */
import { Label, marks, type Node, Sprite, type TouchInfo } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { showImage } from '#utils/showImage.ts'
import { claimedTasks, headlineOf, type MainTasks, nextStage, type Stage, type TaskGains } from './stages.ts'

declare module '#src/engine/marks.ts' {
  interface Marks {
    /** The task that a row of the main tasks shows. */
    mainTask?: Row<'TaskDB'>
  }
}

export const TASK_BAR_WIDTH = 260
export const STAGE_BAR_WIDTH = 296

/**
 * Makes a fresh object on each call, because claims write into the state.
 */
const noTasks = (): MainTasks => ({ mainThreadId: 0, taskMainLineMap: {} })
/**
 * The tapped button sits directly in its row, and the row carries the task as a mark.
 */
const taskOf = ({ currentTarget: button }: TouchInfo) => button.parent && marks(button.parent).mainTask

/** The next stage of the main tasks, and a preview of all stages' rewards. */
export class MainTask extends UIBase {
  /**
   * Shared by all instances, so the state outlasts a closed window.
   */
  static data = noTasks()

  private readonly info = this.need('info')
  private readonly preview = this.need('reward')

  override init(): void {
    this.popup = Entrance.POP
    this.tap('bg', this.hide)
    this.tap('info/img', this.imgHandler)
    this.tap('info/btn_zhuxianrenwu_yulan', this.rewardHandler)
    this.tapRequest('info/get', this.maingetHandler)
    for (const name of ['bg', 'pulic_btn_close']) {
      this.tap(this.preview.need(name), () => {
        this.preview.active = false
      })
    }
  }

  override show(): void {
    super.show()
    this.rqst()
  }

  override flushData(): void {
    this.rqst()
  }

  rqst(): void {
    // Only the drawing depends on the window; the reply is stored and announced in either case.
    const draw = this.whileOpen(this.updateView)
    Http.send(12201, {}, tasks => {
      MainTask.data = tasks
      MsgMgr.emit('UPDATEMAINPRO', tasks)
      draw()
    })
  }

  updateView(): void {
    const { info } = this
    const stage = nextStage(MainTask.data)
    info.active = stage !== undefined
    this.need('empty').active = !stage
    if (!stage) return
    const { name, quality, count } = headlineOf(stage)
    info.need('chapter', Label).text = DBMgr.getLang(1326 /* 阶段 */) + stage.id
    info.need('name', Label).text = name
    info.need('num', Label).text = count > 1 ? `x${count}` : ''
    info.need('frame', Sprite).src = `ui/public#quality0${quality}`
    showImage(info.need('img', Sprite), `icon/${stage.icon}`)
    // Ids without a row in the table are dropped from the list.
    const tasks = stage.taskId.flatMap(id => DBMgr.row('TaskDB', id) ?? [])
    fillRows(info.need('scrollview/view/content'), tasks, (row, task) => this.showTask(row, task))

    const [claimed, all] = [claimedTasks(MainTask.data, stage), stage.taskId.length]
    info.need('get').active = claimed >= all
    info.need('pro').active = claimed < all
    info.need('pro/pro', Label).text = `${claimed}/${all}`
    // Three of eight tasks claimed give 296 * 3 / 8 = 111. Claimed tasks count here, not those
    // merely done.
    info.need('pro/bar').width = (STAGE_BAR_WIDTH * claimed) / all
  }

  private showTask(row: Node, task: Row<'TaskDB'>): void {
    // A row without a mark is new and gets its handlers once; a second fill would otherwise add
    // them again. The handlers look up the mark at the tap, so a reused row acts for the task it
    // shows now.
    if (!marks(row).mainTask) {
      onRequestTap(row.need('get'), touch => this.getHandler(touch))
      this.tap(row.need('go'), this.goHandler)
    }
    marks(row).mainTask = task
    const record = MainTask.data.taskMainLineMap?.[task.id]
    const [done, needed] = [DBMgr.getTaskPro(task, record?.progress), DBMgr.getTaskProNeed(task)]
    const isClaimed = Boolean(record?.state)
    row.need('name', Label).text = task.name
    row.need('pro', Label).text = `${done}/${needed}`
    // 3 of 4 give 260 * 0.75 = 195; progress beyond the need stays at the full width.
    row.need('bar').width = TASK_BAR_WIDTH * Math.min(done / needed, 1)
    GameTool.updateItems(row.need('content'), task.rewardItemsId)
    row.need('geted').active = isClaimed
    // Of the three states, claimed, ready and unfinished, exactly one shows.
    row.need('get').active = !isClaimed && done >= needed
    row.need('go').active = !isClaimed && done < needed
  }

  imgHandler(): void {
    const stage = nextStage(MainTask.data)
    if (stage) TipMgr.itemTip(headlineOf(stage).id)
  }

  maingetHandler(): void {
    // Held from before the request, since its rewards are shown after the reply has moved on to
    // the next stage.
    const stage = nextStage(MainTask.data)
    if (!stage) return
    Http.send(12202, { id: stage.id }, reply => {
      // Must come before claimed, whose redraw picks the next stage by this id.
      MainTask.data.mainThreadId = reply.mainThreadId
      this.claimed(reply, stage.rewardItemsId)
      // The next stage's tasks may be done already.
      if (this.valid) this.rqst()
    })
  }

  getHandler(touch: TouchInfo): void {
    const task = taskOf(touch)
    if (!task) return
    Http.send(12203, { id: task.id }, reply => {
      // Marking the record here spares a new request: the redraw in claimed already shows the task
      // as done with.
      const record = MainTask.data.taskMainLineMap?.[task.id]
      if (record) record.state = true
      this.claimed(reply, task.rewardItemsId)
    })
  }

  /**
   * The gains are booked even if the window has closed meanwhile; only the redraw needs it.
   */
  private claimed(gains: TaskGains, reward: Pair[]): void {
    const user = UserModel.instance
    user.updateGubaoMap(gains.addGubaoRetList)
    user.updateHero(gains.addHeroRetList)
    user.updateItem(gains.itemNumMap)
    MsgMgr.emit('UPDATEMAINPRO', MainTask.data)
    TipMgr.showItems(reward)
    if (this.valid) this.updateView()
    RedMgr.updateRed(RedMgr.MAINTASK)
  }

  goHandler(touch: TouchInfo): void {
    UserModel.instance.itemWay(taskOf(touch)?.getWayID ?? 0)
  }

  rewardHandler(): void {
    this.preview.active = true
    // Sorts a copy, so the shared table keeps its order. The method is passed without its object,
    // so it must not use this.
    this.preview.need('scrollview', UIScrollView).setDataList(DBMgr.taskThreadList.toSorted(this.sort))
  }

  /** Claimed stages go last. */
  sort(a: Stage, b: Stage): number {
    // With stage 3 as the last claimed, stages 1 to 5 come out as 4, 5, 1, 2, 3.
    const isClaimed = ({ id }: Stage) => Number(id <= MainTask.data.mainThreadId)
    return isClaimed(a) - isClaimed(b) || a.id - b.id
  }
}

// Without this reset, the next player would start with the tasks of the one before.
onOtherPlayer(() => {
  MainTask.data = noTasks()
})
