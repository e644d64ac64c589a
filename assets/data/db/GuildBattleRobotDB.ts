import type { OpenRow, Rows } from '#model/db.ts'

/** A made-up opponent of the guild duel. */
export type GuildBattleRobotRow = OpenRow

export const rows: Rows<GuildBattleRobotRow> = {}
