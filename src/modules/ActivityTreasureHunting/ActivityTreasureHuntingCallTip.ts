/*
 * Turns the drop weights of the running hunt into percentages and lists them in one section for
 * each ring. It reads tables alone, so nothing is requested from the server.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Num } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { num } from '#utils/num.ts'
import { HUNT_TEMPLATE } from './rules.ts'

/**
 * The fourth value of a drop entry is its weight; the first two are item and count.
 */
const weightOf = (entry: readonly Num[]) => num(entry[3])

/** How likely each find is, by ring. */
export class ActivityTreasureHuntingCallTip extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('blackBg', this.hide)
  }

  override start(): void {
    const activity = DBMgr.data.activityDB[ActivityModel.getTemplateCurActivity(HUNT_TEMPLATE) ?? 0]
    const odds = DBMgr.treasureHuntingProbabilityMap[activity?.activityType ?? 0]?.[0]
    if (!odds) return
    // Sections and drops are matched by position: the first section shows randomReward[0], the
    // second randomReward[1].
    for (const [index, section] of this.need('content').children.entries()) {
      const entries = DBMgr.data.dropDB[odds.randomReward[index] ?? 0]?.itemid ?? []
      const total = entries.reduce((sum, entry) => sum + weightOf(entry), 0)
      fillRows(section.need('scrollView/view/content'), entries, (row, entry) => {
        Object.assign(ItemView.in(row.need('icon')), { id: entry[0] ?? 0, num: entry[1] ?? 0 })
        // A weight of 30 in a total of 400 gives "7.50%"; a total of 0 gives "0.00%" instead of a
        // division by zero.
        row.need('lab_1', Label).text = `${(total ? (100 * weightOf(entry)) / total : 0).toFixed(2)}%`
      })
    }
  }
}
