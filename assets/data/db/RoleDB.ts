import type { Pair, Rows } from '#model/db.ts'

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
  1001: {
    id: 1001, name: '射日神箭', alias: '后羿', objectType: 1, quality: 5, racialType: 3, occupation: 4, InitialStar: 3, maxStar: 12, battleSymbol: [1],
    heroSymbol: ['输出', '群伤', '灼烧'], actorID: 'houyi', actorIDBig: 'houyi', icon: 'Hero_houyi', card: 'HeroCard_houyi', drawing: 'houyi',
    voice: 'houyi_show', attritubeID: 1001, baseSkillLvGroupId: [1001001], activeSkillLvGroupId: [1001011, 1001021, 1001031],
    passiveSkillLvGroupId: [1001041, 1001051], professionbuff: [], spOccupation: [], weaponID: [10010, 10011, 10012, 10013, 10014, 10015],
    weaponLvUpID: 1000, weaponOrderUpID: 100, roleOrderUpID: 400, debrisItemsID: 31001, debrisReturnNum: 40, synthesisNum: 80, range: 620, distance: 740,
    high: [90, 155], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1200, AIWaiTime: [300, 900], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, -40], proportion: 10000,
  },
  1002: {
    id: 1002, name: '断首战神', alias: '刑天', objectType: 1, quality: 5, racialType: 6, occupation: 2, InitialStar: 3, maxStar: 12, battleSymbol: [2],
    heroSymbol: ['防护', '控制', '护盾'], actorID: 'xingtian', actorIDBig: 'xingtian', icon: 'Hero_xingtian', card: 'HeroCard_xingtian',
    drawing: 'xingtian', voice: 'xingtian_show', attritubeID: 1002, baseSkillLvGroupId: [1002001], activeSkillLvGroupId: [1002011, 1002021, 1002031],
    passiveSkillLvGroupId: [1002041, 1002051], professionbuff: [], spOccupation: [], weaponID: [10020, 10021, 10022, 10023, 10024, 10025],
    weaponLvUpID: 1000, weaponOrderUpID: 100, roleOrderUpID: 200, debrisItemsID: 31002, debrisReturnNum: 40, synthesisNum: 80, range: 90, distance: 210,
    high: [120, 170], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 900, AIWaiTime: [300, 900], knockbackRevise: 6000,
    Electricshock: 10000, deviation: [0, -40], proportion: 10000,
  },
  1003: {
    id: 1003, name: '填海灵鸟', alias: '精卫', objectType: 1, quality: 4, racialType: 4, occupation: 3, InitialStar: 2, maxStar: 9, battleSymbol: [1],
    heroSymbol: ['治疗', '增益'], actorID: 'jingwei', actorIDBig: 'jingwei', icon: 'Hero_jingwei', card: 'HeroCard_jingwei', drawing: 'jingwei',
    voice: 'jingwei_show', attritubeID: 1003, baseSkillLvGroupId: [1003001], activeSkillLvGroupId: [1003011, 1003021, 1003031],
    passiveSkillLvGroupId: [1003041, 1003051], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 1000, weaponOrderUpID: 100,
    roleOrderUpID: 300, debrisItemsID: 31003, debrisReturnNum: 20, synthesisNum: 40, range: 520, distance: 640, high: [90, 150], hitPosOffset: [0, 0],
    roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1200, AIWaiTime: [300, 900], knockbackRevise: 10000, Electricshock: 10000, deviation: [0, -40],
    proportion: 10000,
  },
  1004: {
    id: 1004, name: '逐日巨人', alias: '夸父', objectType: 1, quality: 4, racialType: 3, occupation: 1, InitialStar: 2, maxStar: 9, battleSymbol: [3],
    heroSymbol: ['输出', '突进'], actorID: 'kuafu', actorIDBig: 'kuafu', icon: 'Hero_kuafu', card: 'HeroCard_kuafu', drawing: 'kuafu', voice: 'kuafu_show',
    attritubeID: 1004, baseSkillLvGroupId: [1004001], activeSkillLvGroupId: [1004011, 1004021, 1004031], passiveSkillLvGroupId: [1004041, 1004051],
    professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 1000, weaponOrderUpID: 100, roleOrderUpID: 100, debrisItemsID: 31004,
    debrisReturnNum: 20, synthesisNum: 40, range: 90, distance: 210, high: [110, 170], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000],
    AtkDormantDuration: 900, AIWaiTime: [300, 900], knockbackRevise: 10000, Electricshock: 10000, deviation: [0, -40], proportion: 10000,
  },
  1005: {
    id: 1005, name: '广寒仙子', alias: '嫦娥', objectType: 1, quality: 5, racialType: 1, occupation: 5, InitialStar: 3, maxStar: 12, battleSymbol: [2],
    heroSymbol: ['输出', '减速'], actorID: 'change', actorIDBig: 'change', icon: 'Hero_change', card: 'HeroCard_change', drawing: 'change',
    voice: 'change_show', attritubeID: 1005, baseSkillLvGroupId: [1005001], activeSkillLvGroupId: [1005011, 1005021, 1005031],
    passiveSkillLvGroupId: [1005041, 1005051], professionbuff: [], spOccupation: [], weaponID: [10050, 10051, 10052, 10053, 10054, 10055],
    weaponLvUpID: 1000, weaponOrderUpID: 100, roleOrderUpID: 500, debrisItemsID: 31005, debrisReturnNum: 40, synthesisNum: 80, range: 560, distance: 680,
    high: [90, 155], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1200, AIWaiTime: [300, 900], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, -40], proportion: 10000,
  },
  1006: {
    id: 1006, name: '赐福镇宅', alias: '钟馗', objectType: 1, quality: 5, racialType: 5, occupation: 1, InitialStar: 3, maxStar: 12, battleSymbol: [3],
    heroSymbol: ['输出', '沉默'], actorID: 'zhongkui', actorIDBig: 'zhongkui', icon: 'Hero_zhongkui', card: 'HeroCard_zhongkui', drawing: 'zhongkui',
    voice: 'zhongkui_show', attritubeID: 1006, baseSkillLvGroupId: [1006001], activeSkillLvGroupId: [1006011, 1006021, 1006031],
    passiveSkillLvGroupId: [1006041, 1006051], professionbuff: [], spOccupation: [], weaponID: [10060, 10061, 10062, 10063, 10064, 10065],
    weaponLvUpID: 1000, weaponOrderUpID: 100, roleOrderUpID: 100, debrisItemsID: 31006, debrisReturnNum: 40, synthesisNum: 80, range: 90, distance: 210,
    high: [110, 170], hitPosOffset: [0, 0], roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 900, AIWaiTime: [300, 900], knockbackRevise: 10000,
    Electricshock: 10000, deviation: [0, -40], proportion: 10000,
  },
  1007: {
    id: 1007, name: '青丘狐女', alias: '女娇', objectType: 1, quality: 4, racialType: 4, occupation: 5, InitialStar: 2, maxStar: 9, battleSymbol: [1],
    heroSymbol: ['输出', '控制'], actorID: 'nvjiao', actorIDBig: 'nvjiao', icon: 'Hero_nvjiao', card: 'HeroCard_nvjiao', drawing: 'nvjiao',
    voice: 'nvjiao_show', attritubeID: 1007, baseSkillLvGroupId: [1007001], activeSkillLvGroupId: [1007011, 1007021, 1007031],
    passiveSkillLvGroupId: [1007041, 1007051], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 1000, weaponOrderUpID: 100,
    roleOrderUpID: 500, debrisItemsID: 31007, debrisReturnNum: 20, synthesisNum: 40, range: 560, distance: 680, high: [90, 155], hitPosOffset: [0, 0],
    roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1200, AIWaiTime: [300, 900], knockbackRevise: 10000, Electricshock: 10000, deviation: [0, -40],
    proportion: 10000,
  },
  1008: {
    id: 1008, name: '忘川摆渡', alias: '孟婆', objectType: 1, quality: 3, racialType: 5, occupation: 3, InitialStar: 1, maxStar: 6, battleSymbol: [2],
    heroSymbol: ['治疗', '净化'], actorID: 'mengpo', actorIDBig: 'mengpo', icon: 'Hero_mengpo', card: 'HeroCard_mengpo', drawing: 'mengpo',
    voice: 'mengpo_show', attritubeID: 1008, baseSkillLvGroupId: [1008001], activeSkillLvGroupId: [1008011, 1008021, 1008031],
    passiveSkillLvGroupId: [1008041, 1008051], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 1000, weaponOrderUpID: 100,
    roleOrderUpID: 300, debrisItemsID: 31008, debrisReturnNum: 10, synthesisNum: 20, range: 520, distance: 640, high: [90, 150], hitPosOffset: [0, 0],
    roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1200, AIWaiTime: [300, 900], knockbackRevise: 10000, Electricshock: 10000, deviation: [0, -40],
    proportion: 10000,
  },
  1009: {
    id: 1009, name: '镇路灵石', alias: '石敢当', objectType: 1, quality: 3, racialType: 1, occupation: 2, InitialStar: 1, maxStar: 6, battleSymbol: [1],
    heroSymbol: ['防护', '护盾'], actorID: 'shigandang', actorIDBig: 'shigandang', icon: 'Hero_shigandang', card: 'HeroCard_shigandang',
    drawing: 'shigandang', voice: 'shigandang_show', attritubeID: 1009, baseSkillLvGroupId: [1009001], activeSkillLvGroupId: [1009011, 1009021, 1009031],
    passiveSkillLvGroupId: [1009041, 1009051], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 1000, weaponOrderUpID: 100,
    roleOrderUpID: 200, debrisItemsID: 31009, debrisReturnNum: 10, synthesisNum: 20, range: 90, distance: 210, high: [120, 170], hitPosOffset: [0, 0],
    roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 900, AIWaiTime: [300, 900], knockbackRevise: 6000, Electricshock: 10000, deviation: [0, -40],
    proportion: 10000,
  },
  1010: {
    id: 1010, name: '山林暗影', alias: '魍魉', objectType: 1, quality: 4, racialType: 6, occupation: 4, InitialStar: 2, maxStar: 9, battleSymbol: [3],
    heroSymbol: ['刺杀', '中毒'], actorID: 'wangliang', actorIDBig: 'wangliang', icon: 'Hero_wangliang', card: 'HeroCard_wangliang', drawing: 'wangliang',
    voice: 'wangliang_show', attritubeID: 1010, baseSkillLvGroupId: [1010001], activeSkillLvGroupId: [1010011, 1010021, 1010031],
    passiveSkillLvGroupId: [1010041, 1010051], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 1000, weaponOrderUpID: 100,
    roleOrderUpID: 400, debrisItemsID: 31010, debrisReturnNum: 20, synthesisNum: 40, range: 620, distance: 740, high: [90, 155], hitPosOffset: [0, 0],
    roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1200, AIWaiTime: [300, 900], knockbackRevise: 10000, Electricshock: 10000, deviation: [0, -40],
    proportion: 10000,
  },
  1011: {
    id: 1011, name: '司风飞廉', alias: '风伯', objectType: 1, quality: 3, racialType: 1, occupation: 5, InitialStar: 1, maxStar: 6, battleSymbol: [2],
    heroSymbol: ['输出', '击退'], actorID: 'fengbo', actorIDBig: 'fengbo', icon: 'Hero_fengbo', card: 'HeroCard_fengbo', drawing: 'fengbo',
    voice: 'fengbo_show', attritubeID: 1011, baseSkillLvGroupId: [1011001], activeSkillLvGroupId: [1011011, 1011021, 1011031],
    passiveSkillLvGroupId: [1011041, 1011051], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 1000, weaponOrderUpID: 100,
    roleOrderUpID: 500, debrisItemsID: 31011, debrisReturnNum: 10, synthesisNum: 20, range: 560, distance: 680, high: [90, 155], hitPosOffset: [0, 0],
    roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 1200, AIWaiTime: [300, 900], knockbackRevise: 10000, Electricshock: 10000, deviation: [0, -40],
    proportion: 10000,
  },
  1012: {
    id: 1012, name: '试剑袁公', alias: '白猿', objectType: 1, quality: 3, racialType: 4, occupation: 1, InitialStar: 1, maxStar: 6, battleSymbol: [3],
    heroSymbol: ['输出', '闪避'], actorID: 'baiyuan', actorIDBig: 'baiyuan', icon: 'Hero_baiyuan', card: 'HeroCard_baiyuan', drawing: 'baiyuan',
    voice: 'baiyuan_show', attritubeID: 1012, baseSkillLvGroupId: [1012001], activeSkillLvGroupId: [1012011, 1012021, 1012031],
    passiveSkillLvGroupId: [1012041, 1012051], professionbuff: [], spOccupation: [], weaponID: [], weaponLvUpID: 1000, weaponOrderUpID: 100,
    roleOrderUpID: 100, debrisItemsID: 31012, debrisReturnNum: 10, synthesisNum: 20, range: 90, distance: 210, high: [110, 170], hitPosOffset: [0, 0],
    roleScale: [6000, 10000, 10000, 10000], AtkDormantDuration: 900, AIWaiTime: [300, 900], knockbackRevise: 10000, Electricshock: 10000, deviation: [0, -40],
    proportion: 10000,
  },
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
}
