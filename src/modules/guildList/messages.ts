import type { GuildInfoRecord, GuildRecord } from '#model/scene/records.ts'

/** What the guild list shows. `applyList` changes with the player's applications. */
export type GuildOffer = Pick<GuildInfoRecord, 'guildList' | 'applyList' | 'exitTime'>

export interface GuildEntry {
  guild: GuildRecord
  /** The guild that is selected. */
  chooseId: number
  applyList: readonly number[]
}

declare module '#types' {
  interface Events {
    guildShoose: [guild: GuildRecord]
  }
}
