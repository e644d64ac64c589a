/*
 * Keeps the gift offers and rolling notices of the login record up to date. Both are changed in
 * place, and a notice's change is also sent out as an event.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { limitGiftModel } from '#modules/limitGift/limitGiftModel.ts'
import { write } from '#utils/patch.ts'
import type { ById, GiftOffer, LoopNotice } from '../LoginSnapshot.ts'
import type { UserModel } from '../UserModel.ts'

declare module '#types' {
  interface Events {
    ROLLNOTICEUPDATE: [change: { value: NoticeChange; loopNotice: LoopNotice }]
  }
}

/** A notice comes, changes or goes. */
export type NoticeChange = 1 | 2 | 3

/** The gift offers that still hold; the others are dropped. */
export function currentOffers({ info: { tlgMap }, servertime }: UserModel): ById<GiftOffer> {
  for (const [id, { giftId, endTime, buyNum }] of Object.entries(tlgMap)) {
    // An offer still holds at the very second of its `endTime`. With three gifts in its list it
    // goes once `buyNum` is 3. Deleting is fine here, as `Object.entries` made its list
    // beforehand.
    if (endTime < servertime || buyNum >= limitGiftModel.getGiftList(giftId).length) delete tlgMap[id]
  }
  return tlgMap
}

export function updateLoopNoticeMap(
  { loopNoticeMap }: UserModel,
  change: NoticeChange,
  loopNotice: LoopNotice | undefined,
): void {
  if (!loopNotice) return
  const { id } = loopNotice
  // A change to a notice that isn't held is treated as a new one, and listeners are told 1 instead
  // of 2.
  const value = change === 2 && !Object.hasOwn(loopNoticeMap, id) ? 1 : change
  if (value === 3) delete loopNoticeMap[id]
  else write(loopNoticeMap, `${id}`, loopNotice)
  MsgMgr.emit('ROLLNOTICEUPDATE', { value, loopNotice })
}

export function addOffers({ info: { tlgMap } }: UserModel, more: ById<GiftOffer>): void {
  for (const [id, offer] of Object.entries(more)) write(tlgMap, id, offer)
}
