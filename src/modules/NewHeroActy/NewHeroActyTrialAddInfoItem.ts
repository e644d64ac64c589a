/*
 * Draws one row of the bonus list and masks it while the player's featured hero has fewer stars
 * than it asks for.
 */
import { Component, RichText } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

const STAR_SIZE = 2

/** The bonus for a number of stars. */
export class NewHeroActyTrialAddInfoItem extends Component implements ListCell<Row<'newHeroActivityTrialAddDB'>> {
  /**
   * Read once, when the cell is created.
   */
  private readonly stars = UserModel.instance.heroMap[NewHeroActyModel.getCurMainRoleTb()?.id ?? 0]?.starLv ?? 0

  showItem({ star, describe }: Row<'newHeroActivityTrialAddDB'>): void {
    // A row with fewer than three lines empties the rest.
    for (const index of [0, 1, 2]) this.need(`attLbl${index}`, RichText).text = describe[index] ?? ''
    GameTool.heroStar(this.need('stars'), star, STAR_SIZE)
    // With 3 stars, the rows up to 3 are open and the row for 4 is masked.
    this.need('mask').active = this.stars < star
  }
}
