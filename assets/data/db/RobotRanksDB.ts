import type { Rows } from '#model/db.ts'

/** An opponent that the arena makes up. */
export interface RobotRanksRow {
  id: number
  name: string
  image: string
  leaderGrade: number
  fightingCapacity: number
  /** Three rows of `RobotHeroDB`. */
  ranks: number[]
  /** Skill of its treasure. */
  epicExploitId: number
  userModel: number
}

export const rows: Rows<RobotRanksRow> = {
  1: { id: 1, name: '樵夫老陈', image: 'Head_traveller', leaderGrade: 3, fightingCapacity: 6630, ranks: [1, 2, 3], epicExploitId: 61101, userModel: 1 },
  2: { id: 2, name: '渡口船娘', image: 'Head_traveller', leaderGrade: 7, fightingCapacity: 8670, ranks: [4, 5, 6], epicExploitId: 61101, userModel: 1 },
  3: { id: 3, name: '山中猎户', image: 'Head_traveller', leaderGrade: 11, fightingCapacity: 10710, ranks: [7, 8, 9], epicExploitId: 61101, userModel: 1 },
  4: { id: 4, name: '云游道人', image: 'Head_traveller', leaderGrade: 15, fightingCapacity: 12750, ranks: [10, 11, 12], epicExploitId: 61101, userModel: 1 },
  5: { id: 5, name: '守关校尉', image: 'Head_traveller', leaderGrade: 19, fightingCapacity: 14790, ranks: [13, 14, 15], epicExploitId: 61101, userModel: 1 },
  6: { id: 6, name: '白衣剑客', image: 'Head_traveller', leaderGrade: 23, fightingCapacity: 16830, ranks: [16, 17, 18], epicExploitId: 61101, userModel: 1 },
}
