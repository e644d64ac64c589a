import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { activeEffects, SkillEffect } from '#modules/guild/rules.ts'
import { int, WHOLE } from '#utils/num.ts'

export type Goods = Row<'ShopDB'>
/** What the goods of every kind of shop have. */
export type Offer = Pick<Goods, 'id' | 'commodity' | 'price' | 'limitType' | 'limitQuantity'> & { type?: number }
export type GuildSkills = ById<{ activate: number }> | undefined

export const Limit = { NONE: 0, DAILY: 1, WEEKLY: 2, MONTHLY: 3, LIFETIME: 4 } as const
/** `type` of goods that need a guild level in place of the player's. */
export const GUILD_GOODS = 2
/** Values of `shopId`. */
export const ShopPage = { ARENA: 2, GUILD: 5, HEROES: 7, WEAPONS: 8 } as const

const ONE_RACE_A_DAY = 1

export function isLimited({ limitType, limitQuantity }: Offer): boolean {
  return limitType > 0 && limitQuantity > 0
}

/** Of one purchase; nothing for free goods. Guild goods are cheaper by the player's guild skills. */
export function priceOf(
  { price: [price], type }: Offer,
  guildSkills: GuildSkills,
): [item: number, amount: number] | undefined {
  if (!price || price.length < 2) return undefined
  const amount = int(price[1])
  const discount = type === GUILD_GOODS ? guildDiscount(guildSkills) : 0
  return [int(price[0]), Math.ceil(amount - (amount * discount) / WHOLE)]
}

function guildDiscount(skills: GuildSkills): number {
  return activeEffects(skills, SkillEffect.SHOP_DISCOUNT).reduce((sum, [share = 0]) => sum + share, 0)
}

export function goodsOf({ commodity: [first] }: Pick<Offer, 'commodity'>): Pair {
  return first ?? [0, 0]
}

/** The hero page offers one race a day. */
export function isOfferedOn({ shopId, way, parameter }: Goods, loopDay = 1): boolean {
  return shopId !== ShopPage.HEROES || !way || (way === ONE_RACE_A_DAY && int(parameter[0]) === loopDay)
}

/** What the weapon page's refresh costs. */
export function weaponRefreshCost(): [item: number, count: number] {
  return DBMgr.priceSetting('SHENCUI_SHOP_REFRESH')
}
