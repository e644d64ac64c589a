import { Label, type Node } from '#engine'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type HeldFloor, showHolders } from './holders.ts'
import { outmatches } from './rules.ts'
import { StoreyType } from './StoreyType.ts'

const [STRONG_ENOUGH_COLOR, TOO_WEAK_COLOR] = ['#629B49', '#c24f4f']

/** Fills what the panels of all towers share. Without a power the floor is cleared. */
export function showFloorPanel(panel: Node, tower: string, floor: HeldFloor & { layer: number }): void {
  panel.need('head/name', Label).text = tower
  panel.need('head/layer', Label).text = DBMgr.getLang(1580 /* 第…层 */, floor.layer)
  panel.need('head/boss').active = floor.type === StoreyType.BOSS
  showHolders(panel.need('enemies'), floor)
}

/** Also the races' towers take the Guixu tower's ratio for the colour. */
export function showRecommendedPower(panel: Node, power: number): void {
  const label = panel.need('power/num', Label)
  label.text = power
  label.node.color = outmatches(AttMgr.totalFight, power) ? STRONG_ENOUGH_COLOR : TOO_WEAK_COLOR
}
