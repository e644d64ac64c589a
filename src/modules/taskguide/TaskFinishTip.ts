/*
 * Queues the ids that arrive with TASKFINISHTIP and shows a banner for each in turn. The end of
 * one banner's tween destroys it and starts the next, so `#isShowing` stays set along the whole
 * chain. Announced achievements are kept in device storage and filtered out of the queue.
 */
import { Label, log, type Node, platform, Skeleton, tween } from '#engine'
import { TaskKind } from '#enums/TaskKind.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'

const PREFAB = 'prefab/TaskFinishTip/TaskFinishTip'
const BANNER_Z = 99
const SECONDS = { delay: 0.1, fade: 0.3, stay: 1.5 }

/** Announces finished tasks, one banner after the other; an achievement only once on this device. */
export class TaskFinishTip {
  readonly #screen: Node
  /**
   * The user id keeps the records of several accounts on one device apart. This field must stay
   * above `#announced`, whose initializer reads it.
   */
  readonly #storageKey = `${UserModel.instance.uId}task_displayed_map`
  readonly #announced = readAnnounced(platform.storage.get(this.#storageKey))
  #queue: number[] = []
  #isShowing = false

  constructor(screen: Node) {
    this.#screen = screen
    this.#store()
    MsgMgr.on('TASKFINISHTIP', this.#enqueue, this)
  }

  #store(): void {
    platform.storage.set(this.#storageKey, JSON.stringify({ achievement: this.#announced }))
  }

  #enqueue(ids: Num[]): void {
    this.#queue.push(...ids.map(id => int(id)))
    if (!this.#isShowing) this.#showNext()
  }

  #showNext(): void {
    // Filtered anew before each banner, because an achievement queued twice is announced only when
    // its first banner appears. Other tasks are not recorded, so a repeated id gets a second
    // banner.
    this.#queue = this.#queue.filter(id => id in DBMgr.data.TaskDB && !this.#announced.includes(id))
    const task = DBMgr.data.TaskDB[this.#queue.shift() ?? '']
    // Set before the prefab loads, so that ids arriving meanwhile only join the queue instead of
    // starting a second chain.
    this.#isShowing = task !== undefined
    if (!task) return
    ResMgr.loadPrefab(
      PREFAB,
      prefab => this.#screen.valid && this.#show(this.#screen.add(ResMgr.instantiatePrefab(prefab)), task),
      () => {
        log.error(`资源加载失败：${PREFAB}`)
        this.#isShowing = false
      },
    )
  }

  #show(banner: Node, { id, name, typeTask }: Row<'TaskDB'>): void {
    const isAchievement = typeTask === TaskKind.ACHIEVEMENT
    // Recorded when the banner appears, not when it is queued, so a failed load leaves the
    // achievement free to be announced later.
    if (isAchievement) this.#announced.push(id)
    this.#store()
    banner.z = BANNER_Z
    banner.need('uiEft_rwwc', Skeleton).setAnimation(0, 'animation')
    for (const [label, text] of [
      ['title', isAchievement ? DBMgr.getLang(1519 /* 成就达成 */) : DBMgr.getLang(1520 /* 日常任务完成 */)],
      ['name', name],
    ] as const) {
      banner.need(label, Label).text = text
      banner.need(label).opacity = 0
      tween(banner.need(label)).delay(SECONDS.delay).to(SECONDS.fade, { opacity: 255 }).start()
    }
    // The banner lasts 0.1 + 0.3 + 1.5 = 1.9 seconds, of which the texts are fully visible for the
    // last 1.5.
    tween(banner)
      .delay(SECONDS.delay + SECONDS.fade + SECONDS.stay)
      .call(() => {
        banner.destroy()
        this.#showNext()
      })
      .start()
  }
}

/** A damaged record counts as none. */
function readAnnounced(stored: string | undefined): number[] {
  try {
    const { achievement } = JSON.parse(stored ?? '')
    return Array.isArray(achievement) ? achievement.map(Number) : []
  } catch {
    return []
  }
}
