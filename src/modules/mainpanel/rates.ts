import { type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { num } from '#utils/num.ts'

export interface Rate {
  item: number
  amount: number
  /** The word for a minute, or for a day. */
  unit: string
}

export const RATES_A_MINUTE = 3

function rateOf(pair: Pair | undefined, unit: string): Rate | undefined {
  const [item, amount] = pair ?? []
  return num(item) ? { item: num(item), amount: num(amount), unit } : undefined
}

/** The four rates of idle income that windows show of a checkpoint: three a minute and one a day. Any may be missing. */
export function ratesOf(row: Row<'ThreadCheckpointsDB'> | undefined): (Rate | undefined)[] {
  const minute = DBMgr.getLang(1098 /* 分钟 */)
  const aMinute = Array.from({ length: RATES_A_MINUTE }, (_, index) => rateOf(row?.timeReward[index], minute))
  return [...aMinute, rateOf(row?.dayReward[0], DBMgr.getLang(1096 /* 天 */))]
}

export const rateText = ({ amount, unit }: Rate): string => `+${amount}/${unit}`

export function showRateIcon(node: Node, rate: Rate | undefined): void {
  const item = rate && DBMgr.data.itemsDB[rate.item]
  if (item) node.need('', Sprite).src = `icon/${item.icon}_xiao`
}
