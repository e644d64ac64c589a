/*
 * Puts the shared fund offer to use for the level fund.
 */
import { GradeFundVipBuy } from '#modules/growthFund/GradeFundVipBuy.ts'
import { FundOffer } from '#modules/growthFund/pieces.tsx'

export default <FundOffer use={GradeFundVipBuy} title="等级基金" />
