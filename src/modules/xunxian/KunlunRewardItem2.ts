/*
 * Draws one tollgate of the long list as a link in a chain, coloured by whether the highest
 * tollgate reached includes it, with its rewards beside it.
 */
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { num } from '#utils/num.ts'
import { KunlunModel } from './KunlunModel.ts'
import { placeOf, type Tollgate } from './rules.ts'

const [REACHED_OUTLINE, AHEAD_OUTLINE] = ['#8a5f1d', '#5b554c']

/** A tollgate on the long way up, with what passing it pays. */
export class KunlunRewardItem2 extends Component implements ListCell<Tollgate> {
  showItem({ id, normalReward }: Tollgate, index: number): void {
    const [place, reached] = [placeOf(id), placeOf(KunlunModel.raiseMaxPoint())]
    const label = this.need('lab', Label)
    label.text = place
    label.outline = reached >= place ? REACHED_OUTLINE : AHEAD_OUTLINE
    this.need('mark', Sprite).src = `ui/xunxian#dk_kldx_zs${reached >= place ? 1 : 2}`
    // The last row has no onward link. The length is set when the model first builds this list, so
    // that must come before any row is drawn.
    this.need('next').active = index < KunlunModel.normalRewardLength - 1
    this.need('next/bar').active = reached >= place
    this.need('previous').active = index > 0
    // Lit one place earlier than the onward bar: with 7 reached, row 7 lights both bars, row 8
    // this one alone and row 9 neither.
    this.need('previous/bar').active = reached >= place - 1
    fillRows(this.need('rewards'), normalReward, (slot, [item, count]) => {
      slot.need('icon', Sprite).src = `icon/${DBMgr.data.itemsDB[item]?.icon ?? ''}`
      slot.need('num', Label).text = DBMgr.formatNum(num(count))
    })
  }
}
