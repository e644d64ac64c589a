import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { giftSets } from '../features/limitGifts/gifts.ts'

/** When a gift comes, for how long, and where it pops up. */
export interface TimeLimitedGiftSetRow {
  id: number
  /** Its products in `TimeLimitedGiftDB`. */
  giftId: number
  /** Kinds of `GiftTrigger`, all of which must have reached their entry in `parameter`. */
  triggerType: number[]
  parameter: number[]
  /** Nodes of which one has to be in the player's sight; any place will do without one. */
  showSystem: string[]
  /** The hero card or artifact that it features; 0 for none. */
  trendsData: number
  hours: number
  /** Days after which it may come again; 0 for never. */
  restDays: number
}

export const links: Links<TimeLimitedGiftSetRow> = { trendsData: 'itemsDB' }

export const rows = byId(giftSets)
