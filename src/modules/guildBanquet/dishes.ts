import { COST_ON_BUTTON, showCost } from '#common/costs.ts'
import { Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { Num } from '#types'

type Dish = Row<'GuildBanquetDB'>

/** Fills a `DishView`: the picture, the name, and what a guest gets. */
export function showDish(panel: Node, dish: Dish): void {
  panel.need('img_ghyh_caiping', Sprite).src = `icon/${dish.icon}`
  panel.need('name', Label).text = dish.name
  for (const [index, [item, count]] of dish.guestReward.entries()) {
    panel.need(`shouyi${index + 1}`, Label).text = nameOf(item)
    panel.need(`shouyi${index + 1}_value`, Label).text = `+${count}`
  }
}

export const nameOf = (item: Num): string => DBMgr.row('itemsDB', item)?.name ?? ''

/** Writes a price on a button. A fraction that a discount leaves is shown. */
export function showPrice(price: Node, [item, count]: readonly [item: number, count: number]): void {
  showCost(price, item, count, COST_ON_BUTTON)
  price.need('num', Label).text = `${Math.round(count * 100) / 100}`
}
