/*
 * Ties the shared fund popup to the grade fund's model.
 */
import { FundPopup } from './FundPopup.ts'
import { GradeFundActyModel } from './GradeFundActyModel.ts'

export class GradeFundVipBuy extends FundPopup {
  protected readonly fund = GradeFundActyModel
}
