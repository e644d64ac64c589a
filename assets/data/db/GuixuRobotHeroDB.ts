import type { OpenRow, Rows } from '../../../src/model/db.ts'

/** A hero of such an opponent. */
export type GuixuRobotHeroRow = OpenRow

export const rows: Rows<GuixuRobotHeroRow> = {}
