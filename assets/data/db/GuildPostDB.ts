import type { Rows } from '#model/db.ts'

/** A post in a guild. */
export interface GuildPostRow {
  id: number
  name: string
  /** By how much its share of the guild's welfare is multiplied, in ten-thousandths. */
  wagesBonus: number
}

export const rows: Rows<GuildPostRow> = {
  1: { id: 1, name: '盟主', wagesBonus: 15_000 },
  2: { id: 2, name: '长老', wagesBonus: 12_000 },
  3: { id: 3, name: '盟众', wagesBonus: 10_000 },
}
