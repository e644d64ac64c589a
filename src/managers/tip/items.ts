import type { Num } from '#types'
import { ItemEnums } from '../../enums/ItemEnums.ts'
import { UIEnums } from '../../enums/UIEnums.ts'
import { UIMgr } from '../../koru/manager/UIMgr.ts'
import type { Pair } from '../../model/db.ts'
import { UserModel } from '../../model/UserModel.ts'
import { int, num } from '../../utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { TipMgr } from '../TipMgr.ts'

/** Whether the player has so many of an item. If not, `sources` shows him where it is to be had. */
export function checkItem(item: Num, count: Num, sources = true): boolean {
  const enough = UserModel.instance.getItemNum(item) >= num(count)
  if (!enough && sources) getItem(item)
  return enough
}

export function checkGold(count: Num, sources = true): boolean {
  return checkItem(ItemEnums.GOLD, count, sources)
}

/** Whether the player can pay a price. A pair without item or count ends it. */
export function checkItems(price: readonly Pair[], sources = true): boolean {
  const end = price.findIndex(([item, count]) => !num(item) || !num(count))
  return price.slice(0, end < 0 ? undefined : end).every(([item, count]) => checkItem(item, count, sources))
}

export function getItem(item: Num): void {
  if (DBMgr.row('itemsDB', item)) itemWay(item)
}

export function itemWay(item: Num): void {
  if (UserModel.instance.maxCheckpointId < int(DBMgr.setting('ACCESS_POP_UP'))) TipMgr.langTip(2033)
  else UIMgr.dispatch(UIEnums.ITEMWAY, 'ITEMWAY', item)
}
