import type { Rows } from '#model/db.ts'

/** A guild's banner. */
export interface GuildIconRow {
  id: number
  /** Its picture under "icon/". */
  icon: string
  /** The guild level from which it can be chosen. */
  unlockingConditions: number
}

const banner = (id: number, unlockingConditions = 0): GuildIconRow => ({ id, icon: `guild_qi${id}`, unlockingConditions })

export const rows: Rows<GuildIconRow> = {
  1: banner(1), 2: banner(2), 3: banner(3), 4: banner(4), 5: banner(5, 2), 6: banner(6, 3),
  7: banner(7, 4), 8: banner(8, 5), 9: banner(9, 6), 10: banner(10, 7), 11: banner(11, 8), 12: banner(12, 10),
}
