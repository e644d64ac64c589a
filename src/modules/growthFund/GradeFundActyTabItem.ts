/*
 * Ties the shared stage tab to the grade fund's model.
 */
import { FundStageTab } from './FundStageTab.ts'
import { GradeFundActyModel } from './GradeFundActyModel.ts'

export class GradeFundActyTabItem extends FundStageTab {
  protected readonly fund = GradeFundActyModel
}
