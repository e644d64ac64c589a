export const SOUL_SLOTS = [1, 2, 3, 4, 5, 6] as const
export const SLOT_NAMES = ['命魂', '力魂', '外魂', '内魂', '天魂', '地魂'] as const

export const SOUL_QUALITIES = [1, 2, 3, 4, 5, 6] as const
export const QUALITY_NAMES = ['普通', '精良', '稀有', '史诗', '传说', '神话'] as const

/** Four souls of an attribute suite raise an attribute, two of a skill suite give a passive skill. */
export const SuiteType = { ATTRIBUTE: 1, SKILL: 2 } as const
export type SuiteType = (typeof SuiteType)[keyof typeof SuiteType]
export const SUITE_SLOTS: Readonly<Record<SuiteType, readonly number[]>> = { 1: [1, 2, 3, 4], 2: [5, 6] }

export const MAX_SUB_ATTRIBUTES = 4

/** The attributes of souls, with their names for the prefabs. */
export const MAIN_ATTRIBUTES = {
  hp: '生命',
  atk: '攻击',
  physicsDef: '物理防御',
  magicDef: '法术防御',
  hpPer: '生命加成',
  atkPer: '攻击加成',
  def: '防御',
  defPer: '防御加成',
  damagePer: '伤害增强',
  redPer: '伤害减免',
  IgnoDef: '忽视防御',
} as const
export type MainAttribute = keyof typeof MAIN_ATTRIBUTES

export const SUB_ATTRIBUTES = {
  hp: '生命',
  atk: '攻击',
  def: '防御',
  hpPer: '生命加成',
  atkPer: '攻击加成',
  defPer: '防御加成',
  crit: '暴击',
  critValuePer: '暴伤加成',
  resCrit: '暴击抵抗',
  hit: '命中',
  dodge: '闪避',
  block: '格挡',
} as const
export type SubAttribute = keyof typeof SUB_ATTRIBUTES

/** What the hero's soul window sums up. */
export const SUMMED_ATTRIBUTES = ['hp', 'atk', 'physicsDef', 'magicDef', 'damagePer', 'redPer', 'IgnoDef'] as const

/** What epic, legendary and mythic souls are cast from. */
export const CAST_MATERIALS = [166, 167, 168] as const
export const CAST_QUALITIES = [4, 5, 6] as const
/** Of souls in one cast, and of materials in one conversion. */
export const MAX_AT_ONCE = 99

/** Why the souls are other ones now. */
export const SoulChange = { REMOVED: 1, ADDED: 2, LOCK: 3, ATTRIBUTES: 4 } as const
export type SoulChange = (typeof SoulChange)[keyof typeof SoulChange]
