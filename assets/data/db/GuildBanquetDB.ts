import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { dishes } from '../features/guild/banquet.ts'

/** A dish of the guild banquet. */
export interface GuildBanquetRow {
  id: number
  name: string
  icon: string
  quality: number
  consume: Pair[]
  /** What the host gets at once, and a guest for his gift. */
  guestReward: Pair[]
  /** What each guest brings the host; an empty pair for nothing. */
  masterReward: (Pair | [])[]
}

export const links: Links<GuildBanquetRow> = { consume: 'pairs', guestReward: 'pairs' }

export const rows = byId<GuildBanquetRow>(dishes)
