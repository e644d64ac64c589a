import type { Links, Pair, Rows } from '#model/db.ts'

/** A level of a guild. */
export interface GuildLvRow {
  id: number
  /** What the next level takes, from this one on. */
  experience: number
  memberLimit: number
  /** How much activity the guild's pool holds. */
  activeLimitGuild: number
  /** What the level brings. */
  describe: string[]
  /** Each member may claim it once. */
  gradeReward: Pair[]
}

export const links: Links<GuildLvRow> = { gradeReward: 'pairs' }

const level = (id: number, experience: number, describe: string[], ...gradeReward: Pair[]): GuildLvRow => ({
  id,
  experience,
  memberLimit: 18 + 2 * id,
  activeLimitGuild: 1500 + 500 * id,
  describe,
  gradeReward,
})

export const rows: Rows<GuildLvRow> = {
  1: level(1, 400, [], [31, 100]),
  2: level(2, 900, ['成员上限提升至22人', '开启第二重仙盟技艺与炼丹'], [31, 150]),
  3: level(3, 1800, ['成员上限提升至24人', '开启第三重仙盟技艺'], [4, 100]),
  4: level(4, 3000, ['成员上限提升至26人', '开启第四重仙盟技艺'], [5, 2]),
  5: level(5, 5000, ['成员上限提升至28人', '开启第五重仙盟技艺'], [31, 300]),
  6: level(6, 8000, ['成员上限提升至30人', '更多盟旗'], [4, 200]),
  7: level(7, 12_000, ['成员上限提升至32人', '更多盟旗'], [5, 5]),
  8: level(8, 17_000, ['成员上限提升至34人'], [31, 600]),
  9: level(9, 24_000, ['成员上限提升至36人'], [4, 500]),
  10: level(10, 0, ['成员上限提升至38人', '仙盟登顶四海'], [5, 10]),
}
