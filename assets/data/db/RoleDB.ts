import type { Pair, Rows } from '#model/db.ts'
import { ofHeroes, roleRow } from '../heroes/rows.ts'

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
  totemsId?: number
  adventureRewards?: Pair[]
  weaponStarItemsID?: number
}

export const rows: Rows<RoleRow> = {
  ...ofHeroes(roleRow),
  2001: {
    id: 2001, name: '狌狌', alias: '狌狌', objectType: 4, quality: 3, racialType: 4, occupation: 1, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'xingxing', actorIDBig: 'xingxing', icon: 'Monster_xingxing', card: '', drawing: 'xingxing', voice: '', attritubeID: 2001,
    baseSkillLvGroupId: [2001001], activeSkillLvGroupId: [], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 0,
    weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 80, distance: 200, high: [100, 120],
    hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 9000,
    monsterCharacteristic: '似猿而白耳，伏行人走。|群居，靠近后连番抓挠。', monsterTag: [],
  },
  2002: {
    id: 2002, name: '鸣蛇', alias: '鸣蛇', objectType: 4, quality: 3, racialType: 4, occupation: 5, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'mingshe', actorIDBig: 'mingshe', icon: 'Monster_mingshe', card: '', drawing: 'mingshe', voice: '', attritubeID: 2002,
    baseSkillLvGroupId: [2002001], activeSkillLvGroupId: [], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 0,
    weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 480, distance: 200, high: [100, 120],
    hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 9000,
    monsterCharacteristic: '四翼，其音如磬，见则大旱。|从远处喷吐热气。', monsterTag: [],
  },
  2003: {
    id: 2003, name: '朱厌', alias: '朱厌', objectType: 3, quality: 4, racialType: 4, occupation: 1, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'zhuyan', actorIDBig: 'zhuyan', icon: 'Monster_zhuyan', card: '', drawing: 'zhuyan', voice: '', attritubeID: 2003,
    baseSkillLvGroupId: [2003001], activeSkillLvGroupId: [2003011], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [],
    weaponLvUpID: 0, weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 80, distance: 200,
    high: [150, 180], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 5000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 9000,
    monsterCharacteristic: '白首赤足，见则大兵。|力大而急躁，会掀翻对手。', monsterTag: [],
  },
  2004: {
    id: 2004, name: '山臊', alias: '山臊', objectType: 4, quality: 3, racialType: 5, occupation: 1, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'shansao', actorIDBig: 'shansao', icon: 'Monster_shansao', card: '', drawing: 'shansao', voice: '', attritubeID: 2004,
    baseSkillLvGroupId: [2004001], activeSkillLvGroupId: [], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 0,
    weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 80, distance: 200, high: [100, 120],
    hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 9000,
    monsterCharacteristic: '人面独足，好夜行。|怕火光与爆竹。', monsterTag: [],
  },
  2005: {
    id: 2005, name: '蛊雕', alias: '蛊雕', objectType: 4, quality: 3, racialType: 4, occupation: 4, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'gudiao', actorIDBig: 'gudiao', icon: 'Monster_gudiao', card: '', drawing: 'gudiao', voice: '', attritubeID: 2005,
    baseSkillLvGroupId: [2005001], activeSkillLvGroupId: [], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 0,
    weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 480, distance: 200, high: [100, 120],
    hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 9000,
    monsterCharacteristic: '如雕而有角，音如婴儿。|从空中投下石块。', monsterTag: [],
  },
  2006: {
    id: 2006, name: '傲因', alias: '傲因', objectType: 3, quality: 4, racialType: 6, occupation: 5, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'aoyin', actorIDBig: 'aoyin', icon: 'Monster_aoyin', card: '', drawing: 'aoyin', voice: '', attritubeID: 2006,
    baseSkillLvGroupId: [2006001], activeSkillLvGroupId: [2006011], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [],
    weaponLvUpID: 0, weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 480, distance: 200,
    high: [150, 180], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 5000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 9000,
    monsterCharacteristic: '披褐而长舌，喜食人脑。|以邪术削弱对手。', monsterTag: [],
  },
  2007: {
    id: 2007, name: '土蝼', alias: '土蝼', objectType: 4, quality: 3, racialType: 4, occupation: 2, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'tulou', actorIDBig: 'tulou', icon: 'Monster_tulou', card: '', drawing: 'tulou', voice: '', attritubeID: 2007,
    baseSkillLvGroupId: [2007001], activeSkillLvGroupId: [], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 0,
    weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 80, distance: 200, high: [100, 120],
    hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 9000,
    monsterCharacteristic: '似羊四角，食人。|皮厚，不易击倒。', monsterTag: [],
  },
  2008: {
    id: 2008, name: '钦原', alias: '钦原', objectType: 4, quality: 3, racialType: 4, occupation: 4, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'qinyuan', actorIDBig: 'qinyuan', icon: 'Monster_qinyuan', card: '', drawing: 'qinyuan', voice: '', attritubeID: 2008,
    baseSkillLvGroupId: [2008001], activeSkillLvGroupId: [], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 0,
    weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 480, distance: 200, high: [100, 120],
    hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 9000,
    monsterCharacteristic: '大如鸳鸯，蜇鸟兽则死。|尾刺带毒。', monsterTag: [],
  },
  3001: {
    id: 3001, name: '猰貐', alias: '猰貐', objectType: 2, quality: 5, racialType: 6, occupation: 1, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'yayu', actorIDBig: 'yayu', icon: 'Monster_yayu', card: '', drawing: 'yayu', voice: '', attritubeID: 3001,
    baseSkillLvGroupId: [3001001], activeSkillLvGroupId: [3001011], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [],
    weaponLvUpID: 0, weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 150, distance: 200,
    high: [260, 260], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 0,
    Electricshock: 18000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 6000,
    monsterCharacteristic: '蛇身人面，本是天神，死而复生后凶性大发。|生命越低越狂躁，留好护盾。', monsterTag: [],
  },
  3002: {
    id: 3002, name: '凿齿', alias: '凿齿', objectType: 2, quality: 5, racialType: 6, occupation: 2, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'zuochi', actorIDBig: 'zuochi', icon: 'Monster_zuochi', card: '', drawing: 'zuochi', voice: '', attritubeID: 3002,
    baseSkillLvGroupId: [3002001], activeSkillLvGroupId: [3002011], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [],
    weaponLvUpID: 0, weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 150, distance: 200,
    high: [260, 260], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 0,
    Electricshock: 18000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 6000,
    monsterCharacteristic: '齿长三尺，形如凿，持盾与矛。|防御很高，用法术对付更快。', monsterTag: [],
  },
  3003: {
    id: 3003, name: '九婴', alias: '九婴', objectType: 2, quality: 5, racialType: 6, occupation: 5, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'jiuying', actorIDBig: 'jiuying', icon: 'Monster_jiuying', card: '', drawing: 'jiuying', voice: '', attritubeID: 3003,
    baseSkillLvGroupId: [3003001], activeSkillLvGroupId: [3003011], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [],
    weaponLvUpID: 0, weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 480, distance: 200,
    high: [260, 260], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 0,
    Electricshock: 18000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 6000,
    monsterCharacteristic: '九首，能喷水吐火，叫声如婴儿啼哭。|会攻击全体，注意治疗。', monsterTag: [],
  },
  3004: {
    id: 3004, name: '大风', alias: '大风', objectType: 2, quality: 5, racialType: 4, occupation: 4, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'dafeng', actorIDBig: 'dafeng', icon: 'Monster_dafeng', card: '', drawing: 'dafeng', voice: '', attritubeID: 3004,
    baseSkillLvGroupId: [3004001], activeSkillLvGroupId: [3004011], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [],
    weaponLvUpID: 0, weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 480, distance: 200,
    high: [260, 260], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 0,
    Electricshock: 18000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 6000,
    monsterCharacteristic: '鸷鸟，翼过之处屋舍尽毁。|会把人吹开，远程英雄更安全。', monsterTag: [],
  },
  3005: {
    id: 3005, name: '封豨', alias: '封豨', objectType: 2, quality: 5, racialType: 4, occupation: 1, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'fengxi', actorIDBig: 'fengxi', icon: 'Monster_fengxi', card: '', drawing: 'fengxi', voice: '', attritubeID: 3005,
    baseSkillLvGroupId: [3005001], activeSkillLvGroupId: [3005011], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [],
    weaponLvUpID: 0, weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 150, distance: 200,
    high: [260, 260], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 0,
    Electricshock: 18000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 6000,
    monsterCharacteristic: '巨大的野猪，长牙利爪，毁坏庄稼。|冲撞很重，前排要站稳。', monsterTag: [],
  },
  3006: {
    id: 3006, name: '修蛇', alias: '修蛇', objectType: 2, quality: 5, racialType: 4, occupation: 5, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'xiushe', actorIDBig: 'xiushe', icon: 'Monster_xiushe', card: '', drawing: 'xiushe', voice: '', attritubeID: 3006,
    baseSkillLvGroupId: [3006001], activeSkillLvGroupId: [3006011], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [],
    weaponLvUpID: 0, weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 480, distance: 200,
    high: [260, 260], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1400, AIWaiTime: [400, 1200], knockbackRevise: 0,
    Electricshock: 18000, deviation: [0, 0], proportion: 10000, MonsterDeviation: [0, 0], MonsterProportion: 6000,
    monsterCharacteristic: '长蛇，能吞象，三年而出其骨。|中毒会持续掉血，尽快解除。', monsterTag: [],
  },
  4001: {
    id: 4001, name: '黄巾力士', alias: '黄巾力士', objectType: 4, quality: 3, racialType: 1, occupation: 1, InitialStar: 1, maxStar: 1, battleSymbol: [1],
    heroSymbol: [], actorID: 'lishi', actorIDBig: 'lishi', icon: 'Hero_lishi', card: '', drawing: 'lishi', voice: '', attritubeID: 4001,
    baseSkillLvGroupId: [4001001], activeSkillLvGroupId: [], passiveSkillLvGroupId: [], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 0,
    weaponOrderUpID: 0, roleOrderUpID: 0, debrisItemsID: 0, debrisReturnNum: 0, synthesisNum: 0, range: 80, distance: 200, high: [90, 135],
    hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 900, AIWaiTime: [300, 900], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, 0], proportion: 10000, monsterCharacteristic: '听封神榜差遣的神将。|时辰一到便回天复命。', monsterTag: [],
  },
}
