/*
 * Draws one suite as a list row: its members, its bonus lines and the button that activates the
 * next step. The row keeps the suite it was last given, and the button, bound once in the
 * constructor, reads it at the moment of the tap. A reused row thus acts on the suite it now
 * shows.
 */
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import { GubaoItem, ListTab } from './GubaoItem.ts'
import { GubaoModel } from './GubaoModel.ts'
import { activateSuite } from './requests.ts'

const ACTIVE = { color: '#a9ff6a', dot: 'img_gubao_taozhuangdian' }
const INACTIVE = { color: '#c4c4c4', dot: 'img_common_dian2' }

export class GubaoSuiteItem extends Component implements ListCell<Row<'GubaoSuiteDB'>> {
  private _data: Row<'GubaoSuiteDB'> | undefined

  constructor() {
    super()
    onRequestTap(this.need('btnActive'), () => this._data && activateSuite(this._data.id))
  }

  showItem(suite: Row<'GubaoSuiteDB'>): void {
    this._data = suite
    this.need('nameLbl', Label).text = suite.suitename
    this.need('btnActive').active = GubaoModel.isCanActiveSuit(suite.id)
    for (const [index, slot] of this.need('suiteGroup').children.entries()) {
      const id = suite.number[index]
      // The row has a fixed set of slots; those beyond the number of members are hidden.
      slot.active = id !== undefined
      if (id !== undefined) slot.need('', GubaoItem).showItem({ id, tag: ListTab.COMPENDIUM, isNotGetVisb: true })
    }
    // Bonus lines are numbered from 1: the step at index 0 reads suiteAttribute1 and fills
    // attrLbl1 and imgDian1.
    for (const [index, star] of suite.suiteLevel.entries()) this.showBonus(suite, index + 1, star)
  }

  private showBonus(suite: Row<'GubaoSuiteDB'>, line: number, star: number): void {
    const [key = '', value] = suite[`suiteAttribute${line}`]?.[0] ?? []
    const activated = UserModel.instance.gubaoSuiteMap[suite.id]?.star ?? 0
    // Lights each step up to the star already taken. After the step for 3 stars, those for 1 and 3
    // are lit and one for 5 is not.
    const { color, dot } = activated >= star ? ACTIVE : INACTIVE
    const label = this.need(`attrGroup/attrLbl${line}`, Label)
    label.text = `${DBMgr.getLang(2316 /* 全部达到…星 */, star)}：${DBMgr.getLang(key)}+${AttMgr.formatValue(key, int(value))}`
    label.node.color = color
    this.need(`attrGroup/imgDian${line}`, Sprite).src = `ui/public#${dot}`
  }
}
