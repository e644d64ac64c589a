/*
 * Ties the shared stage tab to the Guixu fund, with showsLocked on.
 */
import { FundStageTab } from './FundStageTab.ts'
import { GuiXuFundActyModel } from './GuiXuFundActyModel.ts'

export class GuiXuFundActyTabItem extends FundStageTab {
  protected readonly fund = GuiXuFundActyModel
  protected override readonly showsLocked = true
}
