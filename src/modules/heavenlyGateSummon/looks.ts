import type { Node } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { RewardTipData } from '#model/scene/rewards.ts'
import { showButtonPrice, showHead, showPurse, showQuietItem } from '#modules/summon/looks.ts'
import { popupChain, popupsFor } from '#utils/popupChain.ts'
import { isHeroCard } from './HeavenlyGateSummonModel.ts'
import { gatePrice } from './rules.ts'

export const GATE_BUTTONS = [
  ['one', 'btnOne'],
  ['ten', 'btnTen'],
] as const

/** The purse and the prices of the two buttons below a node. */
export function showGateCurrency(holder: Node): void {
  const [shown] = gatePrice('one')
  showPurse(holder.need('huobiItem'), ItemEnums.QIYUANLINGFU)
  for (const [kind, button] of GATE_BUTTONS) showButtonPrice(holder.need(button), gatePrice(kind), shown)
}

/** A hero's card shows as his head, anything else as an item's cell. */
export function showWish(holder: Node, item: number | undefined): void {
  for (const shown of holder.children) shown.active = false
  if (!item) return
  if (isHeroCard(item)) showHead(holder, DBMgr.heroItemIdToRoleId(item))
  else showQuietItem(holder, item)
}

/** Presents the new heroes of a draw and then its new artifacts, one after the other. */
export function drawResponseThen({ newHeroList, newWeaponList }: RewardTipData, done: () => void): void {
  popupChain([...popupsFor(newHeroList, TipMgr.newheroTip), ...popupsFor(newWeaponList, TipMgr.newWeaponTip)], done)
}
