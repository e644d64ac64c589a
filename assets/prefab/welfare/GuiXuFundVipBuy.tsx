/*
 * Puts the shared fund offer to use for the Gui Xu fund.
 */
import { GuiXuFundVipBuy } from '#modules/growthFund/GuiXuFundVipBuy.ts'
import { FundOffer } from '#modules/growthFund/pieces.tsx'

export default <FundOffer use={GuiXuFundVipBuy} title="归墟基金" />
