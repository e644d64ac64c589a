import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'
import type { ShipRecord } from './messages.ts'

const [SUNDAY, MONDAY] = [0, 1]
/** Ships that set out within so many seconds of each other are near. */
const NEAR_SECONDS = 10

/** Rules of the escorts. */
export class EscortModel {
  /** The player has looked for a ship to rob; no badge reminds him of it any more. */
  static isRobbed = false

  /** Ships sail from the first of these hours to the second. */
  static get activityOpenRange(): [start: number, end: number] {
    const [start, end] = DBMgr.setting('ESCORT_TIME').split('|')
    return [num(start), num(end)]
  }

  /** How long a week's ranking still runs, all in milliseconds. */
  static getTimeUntilNextMondayFiveAM(time: number): number {
    return SceneModel.getEveryWeekRefreshTime(time) - time
  }

  static isOpenActivityTime(time = UserModel.instance.servertime): boolean {
    const [start, end] = this.activityOpenRange
    const hour = new Date(time).getHours()
    return start <= hour && hour < end
  }

  /** When the hours begin or end next. */
  static get nextTurn(): number {
    return Math.min(...this.activityOpenRange.map(hour => SceneModel.getNextRefreshTime(hour % 24)))
  }

  /** Sunday's game day, which ends on Monday morning. */
  static isDoubleRewardTime(time = UserModel.instance.servertime): boolean {
    const date = new Date(time)
    return date.getDay() === (date.getHours() < DBMgr.refreshHour ? MONDAY : SUNDAY)
  }

  /** "3:200&4:10" as pairs of item and count. */
  static convertStringToArray(rewards: string | undefined): [item: number, count: number][] {
    return (rewards ?? '')
      .split('&')
      .filter(Boolean)
      .map(pair => {
        const [item, count] = pair.split(':')
        return [num(item), num(count)]
      })
  }

  /** Whether one of the ships with the same goods has set out at nearly the same time. */
  static hasNearShip(ships: readonly ShipRecord[], { rewardsType, startTime = 0 }: ShipRecord): boolean {
    return ships.some(
      other =>
        other.rewardsType === rewardsType && Math.abs((other.startTime ?? 0) - startTime) / SECOND_MS <= NEAR_SECONDS,
    )
  }
}

onOtherPlayer(() => {
  EscortModel.isRobbed = false
})
