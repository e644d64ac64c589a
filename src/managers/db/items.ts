import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { ProductType } from '#enums/ProductType.ts'
import type { Row } from '#model/db.ts'
import { current } from '#model/user/current.ts'
import type { Num } from '#types'
import { num, sameId } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { tellOnce } from './notices.ts'

const { ROLE, GUBAO, ACTIVE_TREASURE } = ItemTypeEnums
const cardTypes: readonly number[] = [ROLE, GUBAO, ACTIVE_TREASURE]

/** The equipment behind an item. */
export function itemEquip(item: Num): Row<'EquipDB'> | undefined {
  const row = DBMgr.data.itemsDB[item]
  if (!row) tellOnce(`找不到item:${item}`)
  return row && DBMgr.data.EquipDB[row.param[0] ?? 0]
}

/** The fragment that a second copy of a card turns into; 1 for what is no card. */
export function itemToDebrisItemId(item: Num): number {
  const card = cardOf(item)
  return card ? ('debrisItemsID' in card ? card.debrisItemsID : card.debrisId) : 1
}

/** How many fragments that makes. */
export function itemToDebrisReturnNumber(item: Num): number {
  return cardOf(item)?.debrisReturnNum ?? 1
}

function cardOf(item: Num): Row<'RoleDB'> | Row<'GubaoDB'> | Row<'ActiveGubaoDB'> | undefined {
  const row = DBMgr.data.itemsDB[item]
  const id = row?.param[0] ?? 0
  if (row?.type === ROLE) return DBMgr.data.RoleDB[id]
  if (row?.type === GUBAO) return DBMgr.data.GubaoDB[id]
  if (row?.type === ACTIVE_TREASURE) return DBMgr.data.ActiveGubaoDB[id]
  return undefined
}

export function heroItemIdToRoleId(item: Num): number {
  return num(DBMgr.data.itemsDB[item]?.param[0])
}

let cards: Map<string, number> | undefined

/** The card of a hero, treasure or active treasure. */
export function idToItemId(id: Num): number | undefined {
  cards ??= new Map(
    Object.values(DBMgr.data.itemsDB)
      .filter(row => cardTypes.includes(row.type))
      .map(row => [String(row.param[0]), row.id]),
  )
  return cards.get(String(id))
}

const goods = {
  [ProductType.NEWBIE_GIFT]: 'newBagDB',
  [ProductType.CELEBRATION_GIFT]: 'SevenDaysGiftDB',
  [ProductType.PRICING]: 'PricingDB',
  [ProductType.TOP_UP]: 'MoneytopupDB',
  [ProductType.PACK]: 'packageDB',
  [ProductType.MONTH_CARD]: 'ActivityMonthlyCardDB',
} as const
type Goods = Row<(typeof goods)[keyof typeof goods]>

/** What a payment buys. */
export function recharge2Data(recharge: Num): Goods | undefined {
  const row = DBMgr.data.RechargeDB[recharge]
  const table = row && goods[row.type as keyof typeof goods]
  return table && DBMgr.data[table][row.parameter]
}

/** The voucher that applies to a payment: of those in hand the one that comes first. */
export function getRechargeDisCount(recharge: Num): Row<'RechargeDiscountDB'> | undefined {
  const owned = current.login?.loginAdditionInfo.itemNumMap ?? {}
  return Object.values(DBMgr.data.RechargeDiscountDB)
    .filter(row => sameId(row.realId, recharge))
    .sort((a, b) => b.priority - a.priority)
    .find(row => (owned[row.itemId] ?? 0) > 0)
}
