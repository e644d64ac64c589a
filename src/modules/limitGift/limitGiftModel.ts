import type { Num } from '#types'
import { DBMgr } from '../../managers/DBMgr.ts'
import type { Row } from '../../model/db.ts'
import { sameId } from '../../utils/num.ts'

/** Gift offers that run out. */
export class limitGiftModel {
  /** The steps of an offer. */
  static getGiftList(gift: Num): Row<'TimeLimitedGiftDB'>[] {
    return Object.values(DBMgr.data.TimeLimitedGiftDB).filter(row => sameId(row.giftId, gift))
  }
}
