/*
 * Fills the blessing page for a given level: its present attributes, the step to the next level
 * and the price of that step, or the notice that the top is reached.
 */
import { costColor } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Skeleton } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { blessingCost, hasNextBlessing } from './monuments.ts'
import { showAttributes } from './panels.ts'

const COST_COLORS = { enough: '#5C4A33', short: '#ff0000' }
const COST_SCALE = 0.8

export function showBlessing(page: Node, level: number): void {
  // The top level is the one whose successor has no row in the table. The button, the arrow and
  // the next level then give way to the notice.
  const canRise = hasNextBlessing(level)
  const levelWord = DBMgr.getLang(1000 /* 级 */)
  page.need('fenbeijiachi', Skeleton).setAnimation(0, 'daiji', true)
  page.need('btn_jiachi_fengbei').active = canRise
  page.need('btn_jiachi_fengbei/red').active = RedMgr.fbCanUp()
  page.need('lb_1', Label).text = String(level)
  page.need('lb_2', Label).text = `${level}${levelWord}`
  page.need('lb_3', Label).text = `${level + 1}${levelWord}`
  page.need('full').active = !canRise
  for (const part of ['arrow', 'lb_3']) page.need(part).active = canRise
  showAttributes(page, DBMgr.data.EpicExploitLvUpDB[level]?.baseAttribute ?? [], n => {
    // In these rows lb_1 holds the value and lb_2 the name.
    const row = `shuxingjiacheng${n}`
    return [`${row}/fx01`, `${row}/lb_1`, `${row}/lb_2`]
  })
  fillRows(page.need('props'), blessingCost(level), (slot, [item, count]) => {
    Object.assign(ItemView.in(slot), { id: item, scale: COST_SCALE })
    // Reads as owned/needed, such as 5/20.
    slot.need('lb', Label).text = `${UserModel.instance.getItemNumFormat(item)}/${count}`
    slot.need('lb').color = costColor(item, count, COST_COLORS)
  })
}
