import type { OpenRow, Rows } from '#model/db.ts'

/** A hero of such an opponent. */
export type GuixuRobotHeroRow = OpenRow

export const rows: Rows<GuixuRobotHeroRow> = {}
