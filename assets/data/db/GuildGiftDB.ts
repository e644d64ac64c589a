import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { gifts } from '../features/guild/banquet.ts'

/** What a guest brings to a banquet. */
export interface GuildGiftRow {
  id: number
  name: string
  describe: string
  consume: Pair[]
  /** How many times he gets what the dish yields. */
  servings: number
}

export const links: Links<GuildGiftRow> = { consume: 'pairs' }

export const rows = byId<GuildGiftRow>(gifts)
