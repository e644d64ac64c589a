import { DBMgr } from '../../managers/DBMgr.ts'
import { UserModel } from '../../model/UserModel.ts'
import { num } from '../../utils/num.ts'

/** Rules of the escorts. */
export class EscortModel {
  /** Ships sail from the first of these hours to the second. */
  static get activityOpenRange(): [start: number, end: number] {
    const [start, end] = DBMgr.setting('ESCORT_TIME').split('|')
    return [num(start), num(end)]
  }

  static isOpenActivityTime(): boolean {
    const [start, end] = this.activityOpenRange
    const hour = new Date(UserModel.instance.servertime).getHours()
    return start <= hour && hour < end
  }
}
