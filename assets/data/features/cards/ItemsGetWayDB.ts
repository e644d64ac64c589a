import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { place } from '../../itemWays.ts'
import { LIFETIME_CARD_WAY, PRIVILEGE_CARD_WAY } from '../../treasures/cardTreasures.ts'

/** A coupon for month cards is among the rewards of its third day. */
const FIRST_RECHARGE_WAY = 58_102

export const rows = [
  place(PRIVILEGE_CARD_WAY, '特权卡', Feature.PRIVILEGE_CARD, UIEnums.PRIVILEGECARDACTY),
  place(LIFETIME_CARD_WAY, '终身卡', Feature.WELFARE, UIEnums.PERMANENTCARACTY),
  place(FIRST_RECHARGE_WAY, '首充豪礼', Feature.FIRST_RECHARGE, UIEnums.FIRSTCHARGE),
]
