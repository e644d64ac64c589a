/*
 * Ties the shared fund popup to the Guixu fund's model.
 */
import { FundPopup } from './FundPopup.ts'
import { GuiXuFundActyModel } from './GuiXuFundActyModel.ts'

export class GuiXuFundVipBuy extends FundPopup {
  protected readonly fund = GuiXuFundActyModel
}
