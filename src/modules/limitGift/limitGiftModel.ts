import type { Num } from '#types'
import { DBMgr } from '../../managers/DBMgr.ts'
import type { Row } from '../../model/db.ts'
import type { GiftOffer } from '../../model/LoginSnapshot.ts'
import { UserModel } from '../../model/UserModel.ts'
import { sameId } from '../../utils/num.ts'

/** Gift offers that run out. */
export class limitGiftModel {
  /** The steps of an offer. */
  static getGiftList(gift: Num): Row<'TimeLimitedGiftDB'>[] {
    return Object.values(DBMgr.data.TimeLimitedGiftDB).filter(row => sameId(row.giftId, gift))
  }

  /** Whether the next step of an offer is free. */
  static getGiftRedPoint(offer: GiftOffer | undefined): boolean {
    const next = offer && this.getGiftList(offer.giftId).find(({ sort }) => sort === offer.buyNum + 1)
    return next !== undefined && !next.pay && !next.nonPay[0]?.length
  }

  static getAllGiftRedPoint(): boolean {
    return Object.values(UserModel.instance.limimtGift).some(offer => this.getGiftRedPoint(offer))
  }
}
