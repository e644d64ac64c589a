import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { duelSpoils } from '../features/guild/duel.ts'

/** A lot that a guild duel brings to the guild's auction. */
export interface GuildBattleAuctionRewardRow {
  id: number
  /** Stars that the guild has to have taken for it; a victory counts as `VICTORY_STARS` more. */
  stars: number
  reward: Pair[]
  /** Gold of the first bid, and of buying it outright. */
  priceInit: number
  priceTotal: number
}

export const links: Links<GuildBattleAuctionRewardRow> = { reward: 'pairs' }

export const rows = byId<GuildBattleAuctionRewardRow>(duelSpoils)
