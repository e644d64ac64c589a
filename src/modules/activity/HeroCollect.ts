/*
 * Runs the hero collection page: a sorted list of tasks to claim and a bar of titles. start
 * fetches the task records into static data, and standingOf combines them with the task table for
 * page and cells alike. Cells report claim taps through an event; the page sends the claim, merges
 * the returned records and redraws list and bar together.
 */
import { Stage, sortByStage } from '#common/claims.ts'
import { showTierDot, spreadSlots } from '#common/TierTrack.ts'
import { Label, type Node, ProgressBar, Sprite } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { type Standing, standingOf } from '#modules/Daily/standing.ts'
import type { Events } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { showImage } from '#utils/showImage.ts'
import { type CollectionRecords, HERO_COLLECTION, Muster } from './collection.ts'
import { HallPage } from './HallPage.ts'

declare module '#types' {
  interface Events {
    /** The claim button of a task was tapped. */
    HEROCOLLECTTASKUPDATE: [claim: { id: number; target: Node }]
  }
}

/** Tasks around collecting heroes, and titles that the server gives at the event's end. */
export class HeroCollect extends HallPage {
  /** The records of all tasks; the cells read them too. */
  static data: { taskActivityMap: CollectionRecords } | undefined

  protected readonly curActivityId = HERO_COLLECTION
  protected override readonly timeLabel = 'lb_1'
  /**
   * A copy, so that reordering the tasks leaves the table's own array alone.
   */
  private tasks = [...(DBMgr.data.HeroMusterDB[Muster.TASKS]?.taskGroup1 ?? [])]
  private readonly list = this.need('scrollview', UIScrollView<number>)

  override init(): void {
    super.init()
    this.hear('HEROCOLLECTTASKUPDATE', this.claim)
  }

  override onLoad(): void {
    super.onLoad()
    // The static records outlive the page, so those of an earlier visit are dropped before new
    // ones arrive.
    HeroCollect.data = undefined
  }

  override start(): void {
    if (!ActivityModel.activityIsValid(HERO_COLLECTION)) return
    this.request(10811, {}, ({ taskActivityMap }) => {
      // Copied one level deep, because claim replaces single entries in this map.
      HeroCollect.data = { taskActivityMap: { ...taskActivityMap } }
      this.refresh()
    })
  }

  static standingOf(id: number): Standing | undefined {
    const task = DBMgr.data.TaskDB[id]
    return task && standingOf(task, HeroCollect.data?.taskActivityMap)
  }

  private refresh(): void {
    // A task without a row has no standing and is sorted as under way.
    this.tasks = sortByStage(this.tasks, id => HeroCollect.standingOf(id)?.stage ?? Stage.UNDER_WAY)
    this.list.setDataList(this.tasks)
    this.showMilestones()
  }

  private claim({ id, target }: Events['HEROCOLLECTTASKUPDATE'][0]): void {
    // Ignores taps before the records have arrived and on tasks that can't be claimed, such as a
    // second tap after a successful claim.
    if (!HeroCollect.data || HeroCollect.standingOf(id)?.stage !== Stage.CLAIMABLE) return
    this.request(10812, { id }, ({ updateTaskList }) => {
      // One claim can return several records. Each replaces the stored one, but reward text
      // appears only for those with a truthy state; the single refresh comes after all are merged.
      for (const record of updateTaskList) {
        if (HeroCollect.data) HeroCollect.data.taskActivityMap[record.taskId] = record
        const task = DBMgr.data.TaskDB[record.taskId]
        if (task && record.state) TipMgr.rewardFloatingText(task.rewardItemsId, target)
      }
      this.refresh()
    })
  }

  // --- titles

  /** Each title has an equal share of the bar. What counts is the progress of the first one that is not reached. */
  private showMilestones(): void {
    const { taskGroup1 = [], pic_name = [] } = DBMgr.data.HeroMusterDB[Muster.TITLES] ?? {}
    const titles = taskGroup1.flatMap((id, index) => {
      const standing = HeroCollect.standingOf(id)
      // The picture is picked by the position in taskGroup1, so dropping an id without a standing
      // doesn't shift the pictures of the titles after it.
      return standing ? { ...standing, picture: pic_name[index] ?? '' } : []
    })
    // With needs 10, 30 and 60 and progress 20, the second title is current and starts at 10. The
    // bar shows (1 + 10/20) / 3 = 0.5. When all are reached the last one stays current, and
    // progress 60 gives (2 + 1) / 3 = 1.
    const ahead = titles.findIndex(({ progress, need }) => need > progress)
    const current = ahead < 0 ? titles.length - 1 : ahead
    const { progress = 0, need = 1 } = titles[current] ?? {}
    const before = titles[current - 1]?.need ?? 0
    this.need('reward/progressBar', ProgressBar).progress =
      (current + (progress - before) / (need - before)) / titles.length
    this.need('reward/lb_progress', Label).text = progress
    const holder = this.need('reward/content')
    fillRows(holder, titles, (slot, title) => {
      showImage(slot.need('icon_chenghao', Sprite), `icon/${title.picture}`)
      slot.need('lb_num', Label).text = title.need
      // The dots compare with the current title's progress, the number shown in the label, rather
      // than with each title's own.
      showTierDot(slot.need('dian'), progress >= title.need, 'ui/HeroCollect')
    })
    // Comes after fillRows, so that the slots to be spread are already in place.
    spreadSlots(holder, holder.width)
  }
}
