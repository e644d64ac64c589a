import { ItemView } from '#common/ItemView.ts'
import { Label, type Node } from '#engine'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import type { Num } from '#types'
import { itemOf, type OwnTrade } from './rules.ts'

/** Writes what the records of the player and of his guild have in common. */
export function showTrade(row: Node, trade: Pick<OwnTrade, 'reward' | 'auctionTime'>, price: Num): void {
  const [item, count] = itemOf(trade)
  const cell = ItemView.in(row.need('wupin'))
  cell.id = item
  cell.num = count
  row.need('name', Label).text = cell.base?.name ?? ''
  row.need('time', Label).text = DateUtil.dateFormat('M月D日 h:m:s', trade.auctionTime)
  row.need('price', Label).text = price
}
