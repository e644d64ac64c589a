import type { Rows } from '#model/db.ts'

/** An opponent of the three-team competition. */
export interface ArenaMultiRobotRow {
  id: number
  name: string
  image: string
  leaderGrade: number
  headsFrame: number
  /** Power of each team. */
  fightingCapacity: number[]
  ranks1: number[]
  ranks2: number[]
  ranks3: number[]
  /** Active treasure of each team. */
  epicExploitId1: number
  epicExploitId2: number
  epicExploitId3: number
}

export const rows: Rows<ArenaMultiRobotRow> = {
  1: {
    id: 1, name: '云游道人', image: 'Head_traveller', leaderGrade: 15, headsFrame: 1, fightingCapacity: [12750, 12750, 12750], ranks1: [19, 20, 21],
    ranks2: [22, 23, 24], ranks3: [25, 26, 27], epicExploitId1: 1, epicExploitId2: 2, epicExploitId3: 1,
  },
  2: {
    id: 2, name: '守关校尉', image: 'Head_traveller', leaderGrade: 23, headsFrame: 1, fightingCapacity: [16830, 16830, 16830], ranks1: [28, 29, 30],
    ranks2: [31, 32, 33], ranks3: [34, 35, 36], epicExploitId1: 1, epicExploitId2: 2, epicExploitId3: 1,
  },
  3: {
    id: 3, name: '白衣剑客', image: 'Head_traveller', leaderGrade: 31, headsFrame: 1, fightingCapacity: [20910, 20910, 20910], ranks1: [37, 38, 39],
    ranks2: [40, 41, 42], ranks3: [43, 44, 45], epicExploitId1: 1, epicExploitId2: 2, epicExploitId3: 1,
  },
}
