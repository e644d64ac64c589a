import { joinPreview, type PreviewEntry, previewAtOnce, previewEntry } from '#common/pass/previewRewards.ts'
import { Track } from '#common/pass/track.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Num } from '#types'
import {
  experienceOfAll,
  isRewardDue,
  levelsOf,
  type PassLevel,
  PassRow,
  WAR_ORDER_TEMPLATE,
  type WarOrder,
} from './warOrder.ts'

/** The battle pass: what its levels bring, and what of it the player can claim. */
export class WarOrderActivityModel {
  /** The server's last answer. */
  static s_warInfoMap: Partial<WarOrder> = {}
  /** The experience of the whole way to the last level. */
  static maxLvExp = 0
  static #rows: readonly PassLevel[] = []
  /** The activity that the rows belong to. */
  static #activityId: number | undefined

  static getWarOrderActyId(): number | undefined {
    return ActivityModel.getTemplateCurActivity(WAR_ORDER_TEMPLATE)
  }

  static get #lv(): number {
    return this.s_warInfoMap.lv ?? 0
  }

  /** The levels from 0 on, then the box. */
  static activityListArr(): readonly PassLevel[] {
    const activityId = this.getWarOrderActyId()
    if (activityId !== this.#activityId) {
      this.#activityId = activityId
      this.#rows = levelsOf(activityId)
      this.maxLvExp = experienceOfAll(this.#rows)
    }
    return this.#rows
  }

  static isCanGetReward(id: Num, track: number): boolean {
    const level = DBMgr.row('ActivityWarOrderDB', id)
    return !!level && isRewardDue(this.s_warInfoMap, level, track)
  }

  static isMaxLv(): boolean {
    const last = this.activityListArr().at(-2)
    return !!last && this.#lv >= last.warOrderLv
  }

  /** What the paid track brings at once. */
  static buyVipTopList(): [item: Num, count: Num][] {
    return previewAtOnce(this.activityListArr(), this.#lv, this.getWarOrderActyId())
  }

  /** All that the paid track holds. */
  static buyVipBottomList(): [item: Num, count: Num][] {
    const levels = this.activityListArr().filter(({ rewardType }) => rewardType === PassRow.LEVEL)
    return this.comSort(levels.flatMap(level => previewEntry(level, level.paidReward)))
  }

  static comSort(entries: readonly PreviewEntry[]): [item: Num, count: number][] {
    return joinPreview(entries)
  }

  static getBigRewardIndexArr(): number[] {
    return this.activityListArr().flatMap(({ mark }, index) => (mark ? index : []))
  }

  static #hasClaim = ({ id }: PassLevel) =>
    WarOrderActivityModel.isCanGetReward(id, Track.FREE) || WarOrderActivityModel.isCanGetReward(id, Track.PAID)

  /** The first level with something to claim, or else the current one. */
  static getCanGetIndex(): number {
    const index = this.activityListArr().findIndex(this.#hasClaim)
    return index < 0 ? this.#lv : index
  }

  static hasCanGetOneKey(): boolean {
    return this.activityListArr().some(this.#hasClaim)
  }
}
