import type { OpenRow, Rows } from '#model/db.ts'

/** A hero of such an opponent. */
export type GuildBattleRobotHeroRow = OpenRow

export const rows: Rows<GuildBattleRobotHeroRow> = {}
