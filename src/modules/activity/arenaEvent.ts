import type { ById, TeamRecord } from '#model/LoginSnapshot.ts'
import type { ArenaRank } from '#modules/arena/messages.ts'
import type { Num } from '#types'

// What the page of the arena's event and the server agree on.

/** The event's template. */
export const ARENA_EVENT = 23

export interface ShownHero {
  roleId: Num
  lv: Num
  starLv: Num
}

/** A place of the arena's ladder. Without a player it is vacant. */
export interface ArenaEventRank extends ArenaRank {
  userLv?: number
  heroMap?: ById<ShownHero>
  team?: Pick<TeamRecord, 'gubaoId'>
  /** Stars of the team's treasure. */
  gbStarLv?: number
}

declare module '#types' {
  interface Messages {
    13210: {
      ask: { aId: number; minRank: number; maxRank: number }
      answer: { rankList: ArenaEventRank[] | null; userRank?: number }
    }
  }
}
