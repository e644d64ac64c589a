/*
 * Switches the forge between its two panels, of which one is shown at a time. The page number is
 * the shared state: jump sets it, and updateView shows the matching panel, which redraws itself,
 * and hides the other.
 */
import { showChosen } from '#common/showChosen.ts'
import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { EquipCompose } from './EquipCompose.ts'
import { OrnamentCompose } from './OrnamentCompose.ts'
import { Workshop } from './Workshop.ts'

const ORNAMENT_PAGE = 2

/** The forge: equipment on its first page, ornaments on its second. */
export class WorkshopCompose extends Workshop {
  private readonly pages = [this.need('equip', EquipCompose), this.need('ornament', OrnamentCompose)]
  private page = 1

  override init(): void {
    super.init()
    // Pages count from 1, the array from 0. The argument keeps a count the player has lowered on
    // the equipment page.
    this.hear('COMMONITEMCHANGE', () => this.pages[this.page - 1]?.updateView(true))
    for (const page of [1, ORNAMENT_PAGE]) this.tap(`page${page}`, () => this.jump(page))
  }

  override start(): void {
    RedMgr.bindRed(RedMgr.EQUIPCP, this.need('page1/red'), UIEnums.WORKSHOPCOMPOSE)
    RedMgr.bindRed(RedMgr.ORNAMENTCP, this.need('page2/red'), UIEnums.WORKSHOPCOMPOSE)
    super.start()
  }

  override jump(page: number): void {
    // Any number other than 2 leads to the equipment page.
    this.page = page === ORNAMENT_PAGE ? page : 1
    if (this.isShow) this.updateView()
    this.show()
  }

  updateView(): void {
    for (const [index, panel] of this.pages.entries()) {
      const label = this.need(`page${index + 1}/lb`, Label)
      showChosen(label, label.text, index + 1 === this.page)
      if (index + 1 === this.page) panel.show()
      else panel.hide()
    }
  }
}
