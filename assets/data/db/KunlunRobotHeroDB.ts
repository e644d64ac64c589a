import type { OpenRow, Rows } from '#model/db.ts'
import type { RobotHeroRow } from './RobotHeroDB.ts'

/** A hero met on Kunlun. Further columns are attributes that he has on top. */
export type KunlunRobotHeroRow = OpenRow & RobotHeroRow

export const rows: Rows<KunlunRobotHeroRow> = {}
