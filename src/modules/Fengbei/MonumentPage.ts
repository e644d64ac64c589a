/*
 * Keeps two layers for the monument: one stands in view, the other waits beside it until a change
 * slides it in. draw puts both layers in place, fills the buttons and one of two panels, and
 * remembers how much mist is shown. slide moves only the layers and leaves the old one out of
 * view, so a draw has to follow once it reports arrival. lowerMist starts from the remembered
 * mist, so it belongs before the draw that counts the new claim.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Skeleton, Sprite, tween } from '#engine'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { TaskRecord } from '#model/LoginSnapshot.ts'
import { fillRows } from '#utils/fillRows.ts'
import { playOnce } from '#utils/playOnce.ts'
import type { MonumentInfo } from './monuments.ts'
import { frame, showGifts, showSkill } from './panels.ts'

/** Mist hides a locked monument, and each claimed task lifts a quarter of it. */
const MIST = { full: 100, perTask: 25 }
const SLIDE = { distance: 1600, seconds: 0.5, rest: 0.01 }
const REWARD = { x: -140, scale: 0.8 }

/**
 * A null map gives an empty list, which draw then counts as all claimed.
 */
export const tasksOf = (info: MonumentInfo): TaskRecord[] => Object.values(info.taskEpicExploitMap ?? {})

/** Shows one monument: the tasks of the next one to be unlocked, or the skill of one that stands. */
export class MonumentPage {
  readonly node: Node
  readonly buttons: readonly Node[]
  readonly taskRows: readonly Node[]
  readonly #current: Node
  readonly #incoming: Node
  #mist = MIST.full

  constructor(node: Node) {
    this.node = node
    this.buttons = node.need('btn').children
    this.taskRows = node.need('leftkuang/items').children
    this.#current = node.need('bg')
    this.#incoming = node.need('bg1')
  }

  draw(info: MonumentInfo, selected: number): void {
    const { node } = this
    const next = info.maxEpicExploitId + 1
    const tasks = tasksOf(info)
    const isNext = selected === next
    const allClaimed = tasks.every(task => task.state)
    this.#showButtons(next, selected, allClaimed)
    this.#current.x = 0
    this.#incoming.x = SLIDE.distance
    // With four tasks of which one is claimed this is 100 - 25 * 1 = 75. A monument that stands,
    // or is still locked further on, gets 0.
    this.#mist = isNext ? MIST.full - MIST.perTask * tasks.filter(task => task.state).length : 0
    showMonument(this.#current, selected, this.#mist)
    node.need('name', Sprite).src = `icon/${DBMgr.data.EpicExploitDB[selected]?.nameArtFont}`
    for (const hint of ['activity', 'fengbeijihuo']) node.need(hint).active = isNext && allClaimed

    const [taskPanel, skillPanel] = [node.need('leftkuang'), node.need('jinengxiangqing')]
    taskPanel.active = isNext
    skillPanel.active = !isNext
    showGifts(isNext ? taskPanel : skillPanel, selected)
    if (isNext) fillRows(taskPanel.need('items'), tasks, showTask)
    else showSkill(skillPanel, selected)
  }

  /**
   * With next = 3, monuments 1 to 3 show their own buttons and 4 onwards the lock, even when a
   * locked one is selected. The red dot marks only the next monument, once its tasks are claimed.
   */
  #showButtons(next: number, selected: number, allClaimed: boolean): void {
    for (const [index, button] of this.buttons.entries()) {
      const monument = index + 1
      const state = monument === selected ? 'down' : 'up'
      button.need('', Sprite).src = frame(
        monument > next ? 'img_suo_fengbei' : `btn_${state}_fengbei0${monument}_fengbei`,
      )
      button.need('red').active = monument === next && allClaimed
    }
  }

  slide(info: MonumentInfo, monument: number, forward: boolean, arrived: () => void): void {
    const distance = forward ? SLIDE.distance : -SLIDE.distance
    const open = monument === info.maxEpicExploitId + 1 ? tasksOf(info).filter(task => !task.state).length : 0
    // draw parks this layer on the right, so a backward slide has to move it to -1600 first.
    this.#incoming.x = distance
    showMonument(this.#incoming, monument, MIST.perTask * open)
    tween(this.#current).to(SLIDE.seconds, { x: -distance }).start()
    tween(this.#incoming)
      .to(SLIDE.seconds, { x: 0 })
      .call(() => {
        // The old layer is out of view by now. It takes on the same monument so that nothing
        // changes on screen when draw brings it back to x = 0.
        showMonument(this.#current, monument, MIST.perTask * open)
        TickerMgr.setTimeout(SLIDE.rest, arrived)
      })
      .start()
  }

  lowerMist(done: () => void): void {
    // the player may have turned to a monument that stands while the claim was on its way
    if (!this.#mist) return void done()
    const mist = this.#current.need('zhongjing', Skeleton)
    // The name joins the mist before and after the claim, such as "75dao50". The field itself
    // stays as it is until draw counts the tasks again.
    playOnce(mist, `${this.#mist}dao${this.#mist - MIST.perTask}`, done)
  }
}

function showMonument(layer: Node, monument: number, mist: number): void {
  layer.need('icon', Sprite).src = `icon/${DBMgr.data.EpicExploitDB[monument]?.image}`
  layer.need('zhongjing', Skeleton).setAnimation(0, `${mist}daiji`, true)
}

function showTask(row: Node, { taskId, progress, state }: TaskRecord): void {
  const task = DBMgr.row('TaskDB', taskId)
  if (!task) return
  const [done, needed] = [DBMgr.getTaskPro(task, progress), DBMgr.getTaskProNeed(task)]
  const isDone = done >= needed
  const [item = 0, count = 0] = task.rewardItemsId[0] ?? []
  row.need('lb_1', Label).text = task.name
  row.need('lb_2', Label).text = `${done}/${needed}`
  // Progress of 3/5 scales the bar to 0.6. Anything at or past the goal stays at 1, which also
  // avoids dividing by a goal of 0.
  row.need('bar').scaleX = isDone ? 1 : done / needed
  row.need('bar', Sprite).src = frame(isDone ? 'pro_jindu02_fengbei' : 'pro_jindu01_fengbei')
  Object.assign(ItemView.in(row), { id: item, num: count, ...REWARD })
  row.need('cmp').active = !!state
  row.need('btn_lingqu_fengbei').active = !state && isDone
  // The stamp and the two buttons share one place, and these three conditions exclude each other,
  // so exactly one is visible.
  row.need('btn_qianwang_fengbei').active = !state && !isDone
}
