import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { HeavenlyGateSummonModel as Model } from './HeavenlyGateSummonModel.ts'
import { GATE_SLOTS } from './rules.ts'

export const isWished = (item: number | undefined) => item !== undefined && Model.isWishListHero(item) > 0

/** Takes an item out of the edited wishes, or puts it into their lowest empty slot. */
export function toggleWish(item: number): void {
  const empty = GATE_SLOTS.find(slot => !Model.tempWishMap[slot])
  if (isWished(item)) delete Model.tempWishMap[Model.isWishListHero(item)]
  else if (empty) Model.tempWishMap[empty] = item
  else {
    TipMgr.langTip(2342 /* 心愿已满，请先取下一… */)
    return
  }
  MsgMgr.emit('HEAVENLYGATESETWISH')
}
