/*
 * Binds the common fund page to the level fund's model and to the popup that sells its stages;
 * loading, drawing and choosing are inherited.
 */
import type { FundRow } from '#db/ActivityFundDB.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { FundPage } from './FundPage.ts'
import { GradeFundActyModel } from './GradeFundActyModel.ts'

export class GradeFundActy extends FundPage {
  protected readonly fund = GradeFundActyModel
  protected readonly shop = UIEnums.GRADEFUNDVIPBUY

  /** The rows of the stage that shows. */
  static get curActDataList(): readonly FundRow[] {
    return GradeFundActyModel.shownRows
  }

  protected override initSeting(): void {
    this.moduleName = UIEnums.GRADEFUNDACTY
  }
}
