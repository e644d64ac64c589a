import type { Rows } from '#model/db.ts'
import { bodyOf } from '../body.ts'
import { ofHeroes, roleRow } from '../heroes/rows.ts'
import { monsterRoleRow, ofMonsters } from '../mainLine/monsterRows.ts'
import { type RowList, table } from '../table.ts'

/** Heroes, monsters and bosses. */
export interface RoleRow {
  id: number
  /** A hero's title, a monster's name. */
  name: string
  /** The short name. */
  alias: string
  /** 1 hero, 2 boss, 3 elite, 4 monster, 5 hidden, 7 waiting boss. */
  objectType: number
  /** 3 blue, 4 purple, 5 orange. */
  quality: number
  /** 1 gods, 3 men, 4 beasts, 5 ghosts, 6 demons. */
  racialType: number
  /** 1 strong man, 2 guard, 3 healer, 4 hunter, 5 mage. */
  occupation: number
  InitialStar: number
  maxStar: number
  /** First entry: 1 any clear, 2 triple clear, 3 chase. */
  battleSymbol: number[]
  heroSymbol: string[]
  /** Skeleton under "role/". */
  actorID: string
  /** Skeleton under "roleBig/". */
  actorIDBig: string
  icon: string
  card: string
  drawing: string
  voice: string
  gacha?: string
  fragment?: string
  qavatar?: string
  attritubeID: number
  baseSkillLvGroupId: number[]
  /** The first level of the skill for one, two and three cards. */
  activeSkillLvGroupId: number[]
  /** The first level of each passive skill. */
  passiveSkillLvGroupId: number[]
  professionbuff: number[]
  spOccupation: number[]
  /** `WeaponDB` row by star of the artifact; empty: no artifact. */
  weaponID: number[]
  weaponLvUpID: number
  weaponOrderUpID: number
  roleOrderUpID: number
  debrisItemsID: number
  /** Fragments that a second card turns into. */
  debrisReturnNum: number
  /** Fragments that make the hero. */
  synthesisNum: number
  /** Pixels. */
  range: number
  distance: number
  high: number[]
  hitPosOffset: number[]
  /** Ten-thousandths: idle strip, fight, line-up, duel. */
  roleScale: number[]
  /** Milliseconds between plain attacks. */
  AtkDormantDuration: number
  AIWaiTime: number[]
  knockbackRevise: number
  Electricshock: number
  deviation: number[]
  proportion: number
  MonsterDeviation?: number[]
  MonsterProportion?: number
  /** Lines about a monster, split at "|". */
  monsterCharacteristic?: string
  monsterTag?: number[]
  towards?: number[]
  /** His three rows of `TotemsDB`. */
  totemsId?: number[]
  /** The item that he brings back from a friend's mission on the world map. */
  adventureRewards?: number
  weaponStarItemsID?: number
}

const own: Rows<RoleRow> = {
  4001: {
    id: 4001, name: '黄巾力士', alias: '黄巾力士', objectType: 4, quality: 3, racialType: 1, occupation: 1, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'lishi', actorIDBig: 'lishi', icon: 'Hero_lishi', card: '', drawing: 'lishi', voice: '', attritubeID: 4001,
    baseSkillLvGroupId: [4001001], activeSkillLvGroupId: [], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 0,
    weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 80, distance: 200, ...bodyOf('lishi', 90, 135),
    roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 900, AIWaiTime: [300, 900], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, monsterCharacteristic: '听封神榜差遣的神将。|时辰一到便回天复命。', monsterTag: [],
  },
}

const ofFeatures = import.meta.glob<RowList<RoleRow>>('../features/*/RoleDB.ts', { eager: true, import: 'rows' })

export const rows = table<RoleRow>(
  'RoleDB',
  ofHeroes(roleRow),
  ofMonsters(monsterRoleRow),
  own,
  ...Object.values(ofFeatures),
)
