import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'

// A gift is a chain of products, which are taken one after the other.

export type Product = Row<'TimeLimitedGiftDB'>

/** A product's place in the list that shows two in a row. `dir` is where the arrow to it points, from the one before it. */
interface Place {
  setId: number
  dir?: 'right' | 'down' | 'left'
}
/** An odd chain ends with a place without a product. */
export type ChainEntry = Place & (Product | { sort?: undefined })

export function productsOf(giftId: Num): Product[] {
  return Object.values(DBMgr.data.TimeLimitedGiftDB).filter(row => sameId(row.giftId, giftId))
}

/** Winds a chain through its rows: to the right, down, to the left, down... A single product needs no list. */
export function layoutChain(products: readonly Product[], setId: number): ChainEntry[] {
  const chain: ChainEntry[] = products.map(product => ({ ...product, setId }))
  if (chain.length <= 1) return chain
  if (chain.length % 2) chain.push({ setId })
  for (let last = 3; last < chain.length; last += 4) chain.splice(last - 1, 2, chain[last]!, chain[last - 1]!)
  let isBack = false
  for (const entry of chain.slice(1)) {
    const isEven = entry.sort !== undefined && entry.sort % 2 === 0
    entry.dir = isEven ? (isBack ? 'left' : 'right') : 'down'
    if (isEven) isBack = !isBack
  }
  return chain
}

export const isFree = ({ pay, nonPay }: Product) => !pay && !nonPay[0]?.length

/** What a product brings. Its item 0 is the one that the gift features or, where there is a single product, a summon ticket. */
export function contentsOf({ giftId, commodity }: Product, setId: number): Pair[] {
  const { trendsData = 0 } = DBMgr.data.TimeLimitedGiftSetDB[setId] ?? {}
  const featured = productsOf(giftId).length > 1 ? trendsData : ItemEnums.CHOUKA
  return commodity.map(([item, count]) => [int(item) || featured, count])
}
