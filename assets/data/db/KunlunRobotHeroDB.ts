import type { OpenRow, Rows } from '#model/db.ts'

/** A hero met on Kunlun. */
export type KunlunRobotHeroRow = OpenRow

export const rows: Rows<KunlunRobotHeroRow> = {}
