import type { OpenRow, Rows } from '#model/db.ts'
import type { RobotHeroRow } from './RobotHeroDB.ts'

/** A hero of such an opponent. Further columns are attributes that he has on top. */
export type GuixuRobotHeroRow = OpenRow & RobotHeroRow

export const rows: Rows<GuixuRobotHeroRow> = {}
