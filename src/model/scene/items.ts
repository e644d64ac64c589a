import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Num } from '#types'
import type { Row } from '../db.ts'
import { UserModel } from '../UserModel.ts'
import { funOpen } from './unlock.ts'

const user = () => UserModel.instance

/** Whether the player has come far enough to use an item, by the kind of its condition. */
const conditions: Readonly<Partial<Record<number, (wanted: number) => boolean>>> = {
  1: wanted => user().userLv >= wanted,
  2: wanted => user().maxCheckpointId >= wanted,
  /** The stronghold that is open; tips ask for one that is taken. */
  3: wanted => user().maxShId >= wanted,
  4: wanted => funOpen(wanted),
}

const conditionOf = ({ condition = 0 }: Row<'itemsDB'>) => conditions[condition]

export function itemCheckIsCanUse(item: Num, tell = true): boolean {
  const row = DBMgr.row('itemsDB', item)
  if (!row) return false
  const usable = conditionOf(row)?.(row.parameter ?? 0) ?? true
  if (!usable && tell) TipMgr.showTip(row.clew)
  return usable
}

/** Whether an item has a condition that is met; where it isn't, the bag shows what the item says about it. */
export function checkItemUseCondition(item: Num): boolean {
  const row = DBMgr.data.itemsDB[item]
  const wanted = row?.parameter ?? 0
  if (row?.condition === 3) return user().getWorldPassMaxShId >= wanted
  return row !== undefined && (conditionOf(row)?.(wanted) ?? false)
}

/** Whether the player has what a piece of equipment is made of. */
export function equipCanCompose(equip: Num): boolean {
  const row = DBMgr.row('EquipDB', equip)
  return row !== undefined && TipMgr.checkItems(row.composeItemsID, false)
}

/** Whether there is no room for another soul. */
export function checkSoulNumMax(tell = true): boolean {
  const full = DBMgr.soulBagMax <= Object.keys(user().soulMap).length
  if (full && tell) TipMgr.langTip(2046 /* 神魂背包已满，请先清… */)
  return full
}
