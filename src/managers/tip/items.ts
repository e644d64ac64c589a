import { log } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Purchases } from '#modules/shop/ShopModel.ts'
import type { Answer, Num } from '#types'
import type { ItemList } from '#utils/itemCells.ts'
import { int, num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import type { ActivityWare, BoxReward } from './events.ts'
import { equipTip, heroTip, ornamentPreviewTip } from './heroes.ts'
import { langTip } from './notices.ts'
import { gubaoDebrisTip, gubaoTip, medicinalMaterialTip } from './treasures.ts'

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
  if (DBMgr.data.itemsDB[item]) itemWay(item)
  else log.warn('找不到道具:', item)
}

/** Where an item is to be had. */
export function itemWay(item: Num): void {
  if (UserModel.instance.maxCheckpointId < int(DBMgr.setting('ACCESS_POP_UP')))
    langTip(2033 /* 通关第一关后可查看获… */)
  else UIMgr.dispatch(UIEnums.ITEMWAY, 'ITEMWAY', item)
}

type Item = Row<'itemsDB'>

/** Which window describes an item, by its type. What stands behind it is the item's first parameter. */
const windows: Readonly<Partial<Record<number, (item: Item) => void>>> = {
  [ItemTypeEnums.EQUIPMENT]: ({ id }) => equipTip(id),
  [ItemTypeEnums.ROLE]: ({ param: [hero = 0] }) => heroTip(hero),
  [ItemTypeEnums.GUBAO]: ({ param: [treasure = 0] }) => gubaoTip(treasure),
  [ItemTypeEnums.GUBAODEBRIS]: ({ id, param: [treasure = 0] }) => gubaoDebrisTip(id, treasure),
  [ItemTypeEnums.ORNAMEMT]: ({ id }) => ornamentPreviewTip(id),
  [ItemTypeEnums.HERB]: ({ id }) => medicinalMaterialTip(id),
}

/** Tells about an item in the window that suits it. */
export function itemTip(id: Num): void {
  const item = DBMgr.row('itemsDB', id)
  if (!item) return
  const open = windows[item.type]
  if (open) open(item)
  else UIMgr.dispatch(UIEnums.ITEMTIP, 'ITEMTIPSHOW', item.id)
}

/** What lies in a chest, beside the chest. */
export function BoxRewardTip(box: BoxReward): void {
  UIMgr.dispatch(UIEnums.BoxRewardTip, 'BOXREWARDTIP', box)
}

export function rewardPreview(reward: ItemList, lb = ''): void {
  UIMgr.dispatch(UIEnums.REWARDPREVIEW, 'REWARDPREVIEW', { reward, lb })
}

/** Lets the player select many things at once; the event "BATCHSELECTTICONFIRM" brings his choice. */
export function batchSelectTip(style = 1, selectedIds: number[] = []): void {
  UIMgr.dispatch(UIEnums.BATCHSELECTTI, 'BATCHSELECTTI', { style, selectedIds })
}

/** How many of a ware the player buys, `max` at most. */
export function buyItem(itemid: Num, shopid: Num, max: Num = 0, cb?: (purchases: Purchases) => void): void {
  UIMgr.dispatch(UIEnums.BUYITEM, 'BUYITEM', { itemid, shopid, max, cb })
}

/** The same in the shop of an event; `cb` gets the server's reply. */
export function activityShopBuyTip(actid: Num, shopdata: ActivityWare, cb?: (reply: Answer<14316>) => void): void {
  UIMgr.dispatch(UIEnums.ACTIVITYSHOPBUYTIP, 'ACTIVITYSHOPBUYTIP', { actid, shopdata, cb })
}

/** Opens chests whose owner chooses what is in them. */
export function openSelectBox(id: Num, num: number, cb?: () => void): void {
  UIMgr.dispatch(UIEnums.OPENSELECTBOX, 'OPENSELECTBOX', { id, num, cb })
}
