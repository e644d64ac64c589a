import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'

/** Rules of the escorts. */
export class EscortModel {
  /** Ships sail from the first of these hours to the second. */
  static get activityOpenRange(): [start: number, end: number] {
    const [start, end] = DBMgr.setting('ESCORT_TIME').split('|')
    return [num(start), num(end)]
  }

  /** How long a week's ranking still runs, all in milliseconds. */
  static getTimeUntilNextMondayFiveAM(time: number): number {
    return SceneModel.getEveryWeekRefreshTime(time) - time
  }

  static isOpenActivityTime(): boolean {
    const [start, end] = this.activityOpenRange
    const hour = new Date(UserModel.instance.servertime).getHours()
    return start <= hour && hour < end
  }
}
