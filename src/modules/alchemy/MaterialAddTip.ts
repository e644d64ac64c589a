/*
 * Lets the player set a count for one herb and previews the elements that would result. It opens
 * on an event that carries the sums without this herb, recalculates them at every change of the
 * count, and hands the confirmed herb and count on by another event. It leaves the places in
 * AlchemyModel as they are.
 */
import { ItemView } from '#common/ItemView.ts'
import { Stepper } from '#common/Stepper.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { UserModel } from '#model/UserModel.ts'
import { AlchemyModel } from './AlchemyModel.ts'
import { ELEMENTS_ON_PAPER, showElements } from './counts.ts'
import { elementOf } from './rules.ts'

declare module '#types' {
  interface Events {
    /** The elements that lie ready without the herb, and the herb. */
    MATERIALADDTIP: [choice: { elementValueList: number[]; curSelectId: number }]
    /**
     * The count is per refining, not for the whole series; AlchemyRoom puts it into the place
     * being filled.
     */
    MATERIALADDTIPCONFIRMTAP: [herbs: { id: number; selectCount: number }]
  }
}

export const HERB_STEPPER = { add: 'btnAdd', sub: 'btnCut', box: 'count' }

/** Asks how many pieces of a herb each refining shall take, and shows what they change. */
export class MaterialAddTip extends UIBase {
  private readonly count = new Stepper(this.node, HERB_STEPPER)
  private elements: number[] = []
  private herb = 0

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('MATERIALADDTIP', ({ elementValueList, curSelectId }) => {
      // Sums and herb are set before the count is reset, because onChange works from both.
      this.elements = elementValueList
      this.herb = curSelectId
      const cell = ItemView.in(this.need('itemNode'))
      cell.id = curSelectId
      this.need('name', Label).text = cell.base?.name ?? ''
      this.count.reset(UserModel.instance.getPanaceaNumById(curSelectId), 1)
    })
    this.count.onChange = count => {
      // Always starts from the sums received, so steps don't add up: 30 ready and 5 per piece give
      // 45 at a count of 3, and 40 after going back to 2.
      const sums = this.elements.map((sum, index) => sum + elementOf(this.herb, index) * count)
      showElements(this.need('elementNode'), sums, AlchemyModel._curNeedNumList, ELEMENTS_ON_PAPER)
      this.need('btnConfirm', Sprite).grey = count === 0
    }
    for (const name of ['dk_common_menhei80', 'btnCancel']) this.tap(name, this.hide)
    this.tap('btnConfirm', this.confirm)
  }

  private confirm(): void {
    // The grey button is only a sign; this check is what turns down a count of 0.
    if (this.count.value < 1) return
    MsgMgr.emit('MATERIALADDTIPCONFIRMTAP', { id: this.herb, selectCount: this.count.value })
    this.hide()
  }
}
