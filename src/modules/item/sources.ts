/*
 * Turns an item's rows in ItemsGetWayDB into what the source windows show. waysOf finds the
 * sources, shopOffer works out the goods behind a shop source, and showItemHead and showPrice
 * write to nodes handed in by the window. Nothing is kept between calls, so a window calls them
 * again to show new counts.
 */
import { COST_ON_BUTTON, paintCost, smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { type Item, ownedCount } from '#modules/newbag/items.ts'
import { priceOf } from '#modules/shop/rules.ts'
import { ShopModel } from '#modules/shop/ShopModel.ts'

// What the two windows of item sources share.

export type Way = Row<'ItemsGetWayDB'>

/**
 * In showWay a type other than USE_ITEM and SHOP gets the go button.
 */
export const WayType = { PLACE: 1, USE_ITEM: 3, SHOP: 4 } as const

/**
 * Keeps the order of the item's own list and drops ids that have no row.
 */
export function waysOf({ ItemGetWay }: Item): Way[] {
  return ItemGetWay.flatMap(id => DBMgr.data.ItemsGetWayDB[id] ?? [])
}

/** The item itself, at the head of the window. */
export function showItemHead(item: Item, nodes: { holder: Node; name: Label; owned: Label; desc: Label }): ItemView {
  const view = ItemView.in(nodes.holder)
  view.id = item.id
  view.showtip = false
  nodes.name.text = item.name
  nodes.owned.text = `${DBMgr.getLang(1199 /* 拥有 */)}：${DBMgr.formatNum(ownedCount(item))}`
  nodes.desc.text = item.desc
  return view
}

/** What a source that is a shop sells, and how often still. */
export function shopOffer({ droptype2: [id = 0], desc }: Way) {
  const goods = DBMgr.row('ShopDB', id)
  const limit = goods?.limitQuantity ?? 0
  const left = ShopModel.instance.getLeftCountById(id)
  // Falls back to item 0 and amount 0 when there are no goods or they have no price; showPrice
  // then leaves the icon blank.
  const price: [item: number, amount: number] = (goods && priceOf(goods, UserModel.instance.guildSkillMap)) ?? [0, 0]
  // A limit of 0 means no limit. With limit 5 and 2 left, the goods are on sale and the text is
  // filled with 2 and 5; with 0 left they are sold out.
  return {
    id,
    left,
    price,
    isOnSale: !limit || left > 0,
    text: limit ? DBMgr.formatContent(desc, [left, limit]) : desc,
  }
}

export function showPrice(button: Node, [item, amount]: readonly [number, number]): void {
  button.need('itemIcon', Sprite).src = item ? smallIconOf(item) : ''
  button.need('itemCount', Label).text = amount
  paintCost(button.need('itemCount'), item, amount, COST_ON_BUTTON)
}
