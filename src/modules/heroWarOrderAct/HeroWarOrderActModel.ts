import { joinPreview, type PreviewEntry, previewAtOnce, previewEntry } from '#common/pass/previewRewards.ts'
import { Track } from '#common/pass/track.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Pair, Row } from '#model/db.ts'
import type { TaskRecord } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { HERO_PASS_TEMPLATE, PASS_GROUP } from './kinds.ts'
import type { HeroPass } from './messages.ts'

export type Level = Row<'HeroWarOrderDB'>

/** A growth task as it is sorted. */
type Sortable = Pick<TaskRecord, 'progress' | 'state'> & { id: number }

/** With the beginning of the pass, which is level 0. */
const allLevels = (): readonly Level[] => DBMgr.heroWarOrderMap[PASS_GROUP] ?? []
/** Fragments of a hero who is still to be chosen. */
const isPlaceholder = (item: Num): boolean => num(item) === 0

/** The player's hero pass: what its levels bring, and what of it he can claim. */
export class HeroWarOrderActModel {
  /** The server's last answer. */
  static responseDataMap: HeroPass | undefined

  private static get lv(): number {
    return this.responseDataMap?.heroWarOrder.lv ?? 0
  }

  static getHeroWarOrderActyId(): number | undefined {
    return ActivityModel.getTemplateCurActivity(HERO_PASS_TEMPLATE)
  }

  /** A copy of the levels that bring something, with the fragments of the chosen hero. */
  static heroWarOrderTbs(): Level[] {
    const hero = DBMgr.data.RoleDB[this.responseDataMap?.heroWarOrder.heroId ?? 0]
    const withFragment = ([item, count]: Pair): Pair => [hero && isPlaceholder(item) ? hero.debrisItemsID : item, count]
    return allLevels()
      .slice(1)
      .map(level => ({
        ...level,
        freeReward: level.freeReward.map(withFragment),
        paidReward: level.paidReward.map(withFragment),
      }))
  }

  static isFullLevel(): boolean {
    return !!this.responseDataMap && this.lv >= (allLevels().at(-1)?.warOrderLv ?? 0)
  }

  /** Places of the big rewards among all levels, level 0 included. */
  static getBigRewardIndexArr(): number[] {
    return allLevels().flatMap(({ mark }, place) => (mark && place > 0 ? place : []))
  }

  static getHeroWarOrderTaskList(group: Num, type: number): Row<'HeroWarOrderTaskDB'>[] {
    return (DBMgr.heroWarOrderTaskMap[group] ?? []).filter(task => task.type === type)
  }

  static isCanGetReward(id: Num, track: number): boolean {
    const { heroWarOrder, commonMap, vipMap } = this.responseDataMap ?? {}
    const level = DBMgr.row('HeroWarOrderDB', id)
    if (!heroWarOrder || !commonMap || !vipMap || !level || heroWarOrder.lv < level.warOrderLv) return false
    return track === Track.FREE ? !commonMap[id] : !vipMap[id] && heroWarOrder.chargeState === 1
  }

  private static isClaimable = ({ id }: Level) =>
    this.isCanGetReward(id, Track.FREE) || this.isCanGetReward(id, Track.PAID)

  static hasCanGetOneKey(): boolean {
    return this.heroWarOrderTbs().some(this.isClaimable)
  }

  /** The first level with something to claim, or else the next one to reach. */
  static getCanGetIndex(): number {
    const place = this.heroWarOrderTbs().findIndex(this.isClaimable)
    return place < 0 ? this.lv : place
  }

  /** What the paid track brings at once. */
  static buyVipTopList(): [item: Num, count: Num][] {
    return previewAtOnce(this.heroWarOrderTbs(), this.lv, this.getHeroWarOrderActyId())
  }

  /** All that the paid track holds, but for fragments of nobody yet. */
  static buyVipBottomList(): [item: Num, count: Num][] {
    const rewards = this.heroWarOrderTbs().flatMap(level =>
      level.paidReward.filter(([item]) => !isPlaceholder(item)).flatMap(pair => previewEntry(level, [pair])),
    )
    return this.comSort(rewards)
  }

  static comSort(entries: readonly PreviewEntry[]): [item: Num, count: number][] {
    return joinPreview(entries)
  }

  /** What can be claimed comes first, what was claimed last. */
  static heroWarOrderTaskListSort(a: Sortable, b: Sortable): number {
    return weightOf(b) - weightOf(a)
  }
}

function weightOf({ id, progress, state }: Sortable): number {
  if (progress < num(DBMgr.row('TaskDB', id)?.parameter[0])) return 0
  return state ? -10 : 10
}
