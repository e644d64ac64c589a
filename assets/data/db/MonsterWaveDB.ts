import type { Links, Rows } from '#model/db.ts'

/** A wave of monsters. */
export interface MonsterWaveRow {
  id: number
  /** Rows of `RoleDB`, with their levels and health bars at the same places. */
  monsterID: number[]
  monsterLevel: number[]
  monsterLifebar: number[]
  /** 1 plain, 2 not counted, 3 boss wave. */
  type: number
  /** 1: it drops in from above. */
  debut: number
  /** 1 and milliseconds: the next wave comes after that time. */
  appearType: number[]
  /** 1 and an offset: the camera turns to the boss. */
  camera: number[]
  /** Ten-thousandths. */
  appearChance: number
  skillid1?: number
  specialtype?: number[]
  droptime?: number
}

export const links: Links<MonsterWaveRow> = { monsterID: 'RoleDB' }

export const rows: Rows<MonsterWaveRow> = {
  1011: {
    id: 1011, monsterID: [2001, 2002], monsterLevel: [1, 1], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  1012: { id: 1012, monsterID: [3001], monsterLevel: [1], monsterLifebar: [3], type: 3, debut: 0, appearType: [0], camera: [1, 0], appearChance: 10000 },
  1021: {
    id: 1021, monsterID: [2001, 2004, 2002], monsterLevel: [2, 2, 2], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  1022: {
    id: 1022, monsterID: [2001, 2004, 2002, 2001], monsterLevel: [2, 2, 2, 2], monsterLifebar: [1, 1, 1, 1], type: 1, debut: 0, appearType: [0],
    camera: [0, 0], appearChance: 10000,
  },
  1031: {
    id: 1031, monsterID: [2004, 2005], monsterLevel: [3, 3], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  1032: {
    id: 1032, monsterID: [2004, 2005, 2004], monsterLevel: [3, 3, 3], monsterLifebar: [1, 1, 1], type: 1, debut: 1, appearType: [0], camera: [0, 0],
    appearChance: 10000,
  },
  1041: {
    id: 1041, monsterID: [2001, 2005, 2002], monsterLevel: [4, 4, 4], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  1042: {
    id: 1042, monsterID: [2001, 2005, 2002, 2001], monsterLevel: [4, 4, 4, 4], monsterLifebar: [1, 1, 1, 1], type: 1, debut: 0, appearType: [0],
    camera: [0, 0], appearChance: 10000,
  },
  1051: {
    id: 1051, monsterID: [2003, 2001], monsterLevel: [5, 5], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  1052: {
    id: 1052, monsterID: [3001, 2003], monsterLevel: [5, 5], monsterLifebar: [3, 1], type: 3, debut: 0, appearType: [0], camera: [1, 0],
    appearChance: 10000,
  },
  1061: {
    id: 1061, monsterID: [2005, 2004, 2002], monsterLevel: [6, 6, 6], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  1062: {
    id: 1062, monsterID: [2005, 2004, 2002, 2005], monsterLevel: [6, 6, 6, 6], monsterLifebar: [1, 1, 1, 1], type: 1, debut: 1, appearType: [0],
    camera: [0, 0], appearChance: 10000,
  },
  1071: {
    id: 1071, monsterID: [2004, 2007], monsterLevel: [7, 7], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  1072: {
    id: 1072, monsterID: [2004, 2007, 2004], monsterLevel: [7, 7, 7], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0, 0],
    appearChance: 10000,
  },
  1081: {
    id: 1081, monsterID: [2007, 2008, 2005], monsterLevel: [8, 8, 8], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  1082: {
    id: 1082, monsterID: [2007, 2008, 2005, 2007], monsterLevel: [8, 8, 8, 8], monsterLifebar: [1, 1, 1, 1], type: 1, debut: 0, appearType: [0],
    camera: [0, 0], appearChance: 10000,
  },
  1091: {
    id: 1091, monsterID: [2006, 2007], monsterLevel: [9, 9], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  1092: {
    id: 1092, monsterID: [2006, 2007, 2006], monsterLevel: [9, 9, 9], monsterLifebar: [1, 1, 1], type: 1, debut: 1, appearType: [0], camera: [0, 0],
    appearChance: 10000,
  },
  1101: {
    id: 1101, monsterID: [2008, 2007, 2006], monsterLevel: [10, 10, 10], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  1102: {
    id: 1102, monsterID: [3002, 2008], monsterLevel: [10, 10], monsterLifebar: [3, 1], type: 3, debut: 0, appearType: [0], camera: [1, 0],
    appearChance: 10000,
  },
  2011: {
    id: 2011, monsterID: [2001, 2002], monsterLevel: [11, 11], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  2012: {
    id: 2012, monsterID: [2001, 2002, 2001], monsterLevel: [11, 11, 11], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0, 0],
    appearChance: 10000,
  },
  2021: {
    id: 2021, monsterID: [2001, 2004, 2002], monsterLevel: [12, 12, 12], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  2022: {
    id: 2022, monsterID: [3003, 2001], monsterLevel: [12, 12], monsterLifebar: [3, 1], type: 3, debut: 0, appearType: [0], camera: [1, 0],
    appearChance: 10000,
  },
  2031: {
    id: 2031, monsterID: [2004, 2005], monsterLevel: [13, 13], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  2032: {
    id: 2032, monsterID: [2004, 2005, 2004], monsterLevel: [13, 13, 13], monsterLifebar: [1, 1, 1], type: 1, debut: 1, appearType: [0], camera: [0, 0],
    appearChance: 10000,
  },
  2041: {
    id: 2041, monsterID: [2001, 2005, 2002], monsterLevel: [14, 14, 14], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  2042: {
    id: 2042, monsterID: [3004, 2001], monsterLevel: [14, 14], monsterLifebar: [3, 1], type: 3, debut: 0, appearType: [0], camera: [1, 0],
    appearChance: 10000,
  },
  2051: {
    id: 2051, monsterID: [2003, 2001], monsterLevel: [15, 15], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  2052: {
    id: 2052, monsterID: [2003, 2001, 2003], monsterLevel: [15, 15, 15], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0, 0],
    appearChance: 10000,
  },
  2061: {
    id: 2061, monsterID: [2005, 2004, 2002], monsterLevel: [16, 16, 16], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  2062: {
    id: 2062, monsterID: [3005, 2005], monsterLevel: [16, 16], monsterLifebar: [3, 1], type: 3, debut: 0, appearType: [0], camera: [1, 0],
    appearChance: 10000,
  },
  2071: {
    id: 2071, monsterID: [2004, 2007], monsterLevel: [17, 17], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  2072: {
    id: 2072, monsterID: [2004, 2007, 2004], monsterLevel: [17, 17, 17], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0, 0],
    appearChance: 10000,
  },
  2081: {
    id: 2081, monsterID: [2007, 2008, 2005], monsterLevel: [18, 18, 18], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  2082: {
    id: 2082, monsterID: [3006, 2007], monsterLevel: [18, 18], monsterLifebar: [3, 1], type: 3, debut: 0, appearType: [0], camera: [1, 0],
    appearChance: 10000,
  },
  2091: {
    id: 2091, monsterID: [2006, 2007], monsterLevel: [19, 19], monsterLifebar: [1, 1], type: 1, debut: 0, appearType: [0], camera: [0], appearChance: 10000,
  },
  2092: {
    id: 2092, monsterID: [2006, 2007, 2006], monsterLevel: [19, 19, 19], monsterLifebar: [1, 1, 1], type: 1, debut: 1, appearType: [0], camera: [0, 0],
    appearChance: 10000,
  },
  2101: {
    id: 2101, monsterID: [2008, 2007, 2006], monsterLevel: [20, 20, 20], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  2102: {
    id: 2102, monsterID: [3006, 2008], monsterLevel: [20, 20], monsterLifebar: [3, 1], type: 3, debut: 0, appearType: [0], camera: [1, 0],
    appearChance: 10000,
  },
  9001: {
    id: 9001, monsterID: [2002, 2004, 2005], monsterLevel: [30, 30, 30], monsterLifebar: [1, 1, 1], type: 1, debut: 0, appearType: [0], camera: [0],
    appearChance: 10000,
  },
  9002: { id: 9002, monsterID: [3003], monsterLevel: [30], monsterLifebar: [3], type: 3, debut: 0, appearType: [0], camera: [0], appearChance: 10000 },
}
