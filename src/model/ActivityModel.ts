import { Http } from '#koru/net/Http.ts'
import { DAY_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import type { Row } from './db.ts'
import type { ActivityInfo } from './LoginSnapshot.ts'
import { SceneModel } from './SceneModel.ts'
import { UserModel } from './UserModel.ts'
import type { CommonActivities } from './user/PlayerCache.ts'

declare module '#types' {
  interface Messages {
    13201: { ask: object; answer: CommonActivities }
  }
}

type Activity = Row<'activityDB'>
type InfoTime = 'openTime' | 'endTime' | 'closeTime' | 'clearTime'

const NEVER = Number.MAX_VALUE
/** The ranks above it have no next target. */
const TOP_RANK = 4

/**
 * When activities open, end and close: rows of `activityDB` with the server's times. A template is what several of them
 * have in common, such as their window. Times are milliseconds of the server's clock.
 */
export class ActivityModel {
  /** Ended activities are still shown until they close. */
  static readonly activityStatueMap = { WAIT: 1, DONGING: 2, END: 3, CLOSE: 4 } as const

  /** Whether it is shown. */
  static activityIsValid(id: Num): boolean {
    const row = DBMgr.data.activityDB[id]
    if (!row || !this.isUnlockAct(id)) return false
    const now = UserModel.instance.servertime
    return this.activityOpenTime(id) <= now && now < (this.activityCloseTime(id) || NEVER)
  }

  /** Whether it runs. */
  static activityIsOpen(id: Num): boolean {
    const row = DBMgr.data.activityDB[id]
    if (!row || !this.isUnlockAct(id)) return false
    const now = UserModel.instance.servertime
    return isPermanent(row) || (this.activityOpenTime(id) <= now && now < (this.activityEndTime(id) ?? 0))
  }

  static isUnlockAct(id: Num): boolean {
    const feature = DBMgr.data.activityDB[id]?.unlockId ?? 0
    return feature <= 0 || SceneModel.funOpen(feature)
  }

  static activityOpenTime(id: Num): number {
    return timeOf(id, 'openTime') ?? NEVER
  }

  /** Like the next two it is absent when the server doesn't know the activity. */
  static activityEndTime(id: Num): number | undefined {
    return lastTime(id, 'endTime')
  }

  static activityCloseTime(id: Num): number | undefined {
    return lastTime(id, 'closeTime')
  }

  static activityClearTime(id: Num): number | undefined {
    return lastTime(id, 'clearTime')
  }

  /** On which game day since its opening it is, from 1 on. */
  static activityOpenDays(id: Num): number {
    const open = timeOf(id, 'openTime')
    return open === undefined ? 0 : SceneModel.diffDay(open, UserModel.instance.servertime, DBMgr.refreshHour)
  }

  /** Time since the beginning of the game day on which it opened. */
  static activityDuration(id: Num): number {
    const open = timeOf(id, 'openTime')
    if (open === undefined) return 0
    const start = new Date(open)
    if (start.getHours() < DBMgr.refreshHour) start.setDate(start.getDate() - 1)
    return UserModel.instance.servertime - start.setHours(DBMgr.refreshHour, 0, 0, 0)
  }

  /** Seconds, as the next two. */
  static activityEndRemainder(id: Num): number {
    return Math.floor(untilTime(this.activityEndTime(id)) / SECOND_MS)
  }

  static activityCloseRemainder(id: Num): number {
    return Math.floor(untilTime(this.activityCloseTime(id)) / SECOND_MS)
  }

  static activityOpentotalTime(id: Num): number {
    return Math.floor(((this.activityEndTime(id) ?? 0) - this.activityOpenTime(id)) / SECOND_MS)
  }

  static activieEndRemainderDay(id: Num): number {
    return daysOf(this.activityEndRemainder(id) * SECOND_MS)
  }

  static activityOpenRemainderTime(id: Num): number {
    return untilTime(this.activityOpenTime(id))
  }

  static activityOpenRemainderDay(id: Num): number {
    return daysOf(this.activityOpenRemainderTime(id))
  }

  static activityStatue(id: Num): number {
    const { WAIT, DONGING, END, CLOSE } = this.activityStatueMap
    const now = UserModel.instance.servertime
    if (now < this.activityOpenTime(id)) return WAIT
    if (now < (this.activityEndTime(id) ?? 0)) return DONGING
    return now < (this.activityCloseTime(id) ?? 0) ? END : CLOSE
  }

  /** The first activity of a template that is shown. */
  static getTemplateCurActivity(template: Num): number | undefined {
    return activitiesOf(template).find(({ id }) => this.activityIsValid(id))?.id
  }

  static isTemplateActivity(template: Num): boolean {
    return this.getTemplateCurActivity(template) !== undefined
  }

  static isOpeningAct(template: Num): boolean {
    return activitiesOf(template).some(({ id }) => this.activityIsOpen(id))
  }

  /** Whether all activities of a template are unlocked, and none runs. */
  static isEndAct(template: Num): boolean {
    return activitiesOf(template).every(({ id }) => this.isUnlockAct(id) && !this.activityIsOpen(id))
  }

  /** The activities that belong to the first one of a template. */
  static findActivityByTempId(template: Num): Activity[] {
    const first = activitiesOf(template)[0]?.id
    return Object.values(DBMgr.data.activityDB).filter(row => sameId(row.parentAId, first))
  }

  /** Another one follows it, or it comes again. */
  static isMultiple({ nextActivity, circulate }: Activity): boolean {
    return nextActivity > 0 || circulate > 0
  }

  /** Ranks of the world boss that are worth fighting for. */
  static get targetParam(): number[] {
    return DBMgr.setting('WORLDBOSSRANKTIPS')
      .split('|')
      .map(text => int(text))
  }

  /** Place in the rank list of the next such rank; -1 for none. */
  static getTargetRank(rank: number): number {
    return targetIndex(rank, this.targetParam)
  }

  static rqstActivityInfoList(): void {
    Http.send(13201, {}, reply => {
      UserModel.instance.activityInfoList = reply.activityInfoList ?? []
    })
  }
}

function isPermanent({ continuedTime }: Activity): boolean {
  return continuedTime === 0
}

function activitiesOf(template: Num): Activity[] {
  return DBMgr.activityTemplateMap[template] ?? []
}

function timeOf(id: Num, time: InfoTime): number | undefined {
  const info: ActivityInfo | undefined = UserModel.instance.getActivityInfo(id)
  return info && info[time] * SECOND_MS
}

/** Permanent activities have no last times. */
function lastTime(id: Num, time: InfoTime): number | undefined {
  const row = DBMgr.data.activityDB[id]
  return row && isPermanent(row) ? NEVER : timeOf(id, time)
}

function untilTime(time: number | undefined): number {
  return time === undefined ? 0 : time - UserModel.instance.servertime
}

/** Days that a time takes, begun ones included. */
function daysOf(milliseconds: number): number {
  return Math.max(0, Math.ceil(milliseconds / DAY_MS))
}

/** Place in a rank list of the nearest of these rising ranks that is better than the player's; -1 for none. */
export function targetIndex(rank: number, targets: readonly number[]): number {
  const target = rank > TOP_RANK ? targets.findLast(one => one < rank) : undefined
  return target === undefined ? -1 : target - 1
}
