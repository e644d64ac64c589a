/*
 * Sets the shared fund page up for the Guixu fund by naming its model, shop and module. The list
 * getter follows the stage that the model holds as chosen.
 */
import type { FundRow } from '#db/ActivityFundDB.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { FundPage } from './FundPage.ts'
import { GuiXuFundActyModel } from './GuiXuFundActyModel.ts'

export class GuiXuFundActy extends FundPage {
  protected readonly fund = GuiXuFundActyModel
  protected readonly shop = UIEnums.GUIXUFUNDVIPBUY

  /** The rows of the stage that shows. */
  static get curActDataList(): readonly FundRow[] {
    return GuiXuFundActyModel.shownRows
  }

  protected override initSeting(): void {
    this.moduleName = UIEnums.GUIXUFUNDACTY
  }
}
