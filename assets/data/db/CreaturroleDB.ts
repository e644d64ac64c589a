import type { Rows } from '#model/db.ts'

type Share = 'hp' | 'atk' | 'physicsDef' | 'magicDef' | 'physicsDefPen' | 'magicDefPen'

/** A creature: row 100 × group + 1 is the first of its group. */
export interface CreaturroleRow extends Partial<Record<`${Share}_data` | `${Share}_aptitude`, number>> {
  id: number
  name: string
  group: number
  actorID: string
  icon: string
  head: string
  card: string
  drawing: string
  /** Ten-thousandths: idle strip, fight. */
  roleScale: number[]
  /** Pixels that it keeps behind its team. */
  distance: number
  /** How often it may use its skill in a fight. */
  time: number
  /** Share of its attributes that the heroes get, by quality, in ten-thousandths. */
  multiplying: number[]
  speed: number[]
  matingtime: number[]
  starItem: number
  lostdropid: number[]
  activeIcon: string
  activeName: string
  haloIcon: string
  haloName: string
  passiveIcon: string
  passiveName: string
  backgroundTime: number[][]
  skillBackground: string[]
  backgroundCoordinate: number[][]
  deviation_1: number[]
}

export const rows: Rows<CreaturroleRow> = {
  101: {
    id: 101, name: '白泽', group: 1, actorID: 'baize', icon: 'Creatur_baize', head: 'Creatur_baize', card: 'CreaturCard_baize', drawing: 'baize',
    roleScale: [6000, 9000], distance: 240, time: 3, multiplying: [1000, 1500, 2000, 2600, 3300], speed: [10, 12, 15, 19, 24],
    matingtime: [3600, 5400, 7200, 10800, 14400], starItem: 5010, lostdropid: [801, 801, 802, 802, 803], activeIcon: 'spirit_baize', activeName: '通晓万物',
    haloIcon: 'spirit_halo', haloName: '灵光', passiveIcon: 'spirit_passive', passiveName: '灵性', backgroundTime: [[0, 1500], [0, 1500]],
    skillBackground: ['spirit_back', ''], backgroundCoordinate: [[0, 0], [0, 0]], deviation_1: [0, 0], hp_data: 30000, hp_aptitude: 10000, atk_data: 30000,
    atk_aptitude: 10000, physicsDef_data: 30000, physicsDef_aptitude: 10000, magicDef_data: 30000, magicDef_aptitude: 10000, physicsDefPen_data: 30000,
    physicsDefPen_aptitude: 10000, magicDefPen_data: 30000, magicDefPen_aptitude: 10000,
  },
  201: {
    id: 201, name: '毕方', group: 2, actorID: 'bifang', icon: 'Creatur_bifang', head: 'Creatur_bifang', card: 'CreaturCard_bifang', drawing: 'bifang',
    roleScale: [6000, 9000], distance: 240, time: 3, multiplying: [1000, 1500, 2000, 2600, 3300], speed: [10, 12, 15, 19, 24],
    matingtime: [3600, 5400, 7200, 10800, 14400], starItem: 5020, lostdropid: [801, 801, 802, 802, 803], activeIcon: 'spirit_bifang', activeName: '衔火',
    haloIcon: 'spirit_halo', haloName: '灵光', passiveIcon: 'spirit_passive', passiveName: '灵性', backgroundTime: [[0, 1500], [0, 1500]],
    skillBackground: ['spirit_back', ''], backgroundCoordinate: [[0, 0], [0, 0]], deviation_1: [0, 0], hp_data: 30000, hp_aptitude: 10000, atk_data: 30000,
    atk_aptitude: 10000, physicsDef_data: 30000, physicsDef_aptitude: 10000, magicDef_data: 30000, magicDef_aptitude: 10000, physicsDefPen_data: 30000,
    physicsDefPen_aptitude: 10000, magicDefPen_data: 30000, magicDefPen_aptitude: 10000,
  },
}
