import type { Attribute } from '#db/AttritubeDB.ts'
import { log, type Sprite } from '#engine'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { OCCUPATIONS, RACES } from './sums.ts'

const scaled = ['hp', 'atk', 'physicsDef', 'magicDef', 'physicsDefPen', 'magicDefPen'] as const
const rolls = ['hit', 'dodge', 'crit', 'resCrit', 'block', 'resblock'] as const
const damageKinds = [
  ...(['', '_Physics', '_Magic', '_PVP', '_Giant'] as const),
  ...RACES.map(race => `_Racial${race}` as const),
  ...OCCUPATIONS.map(occupation => `_Occup${occupation}` as const),
]

/** The attributes that are shares, in hundredths of a percent; all others are plain numbers. */
export const percent: ReadonlySet<string> = new Set<Attribute>([
  ...scaled.flatMap(key => [`${key}Per`, `${key}Per_SUM`] as const),
  ...damageKinds.flatMap(kind => [`damagePer${kind}`, `redPer${kind}`] as const),
  ...rolls,
  'defPer',
  'critValuePer',
  'rescritValuePer',
  'vampireValuePer',
  'reboundValuePer',
  'atkSpeedPer',
  'moveSpeedPer',
  'IgnoDef',
  'salvageEffect',
  'recoveryEffect',
  'knockbackResistance',
])

/** What a hero's list of attributes shows, in this order. */
export const roleShowAttrList: readonly Attribute[] = [
  ...scaled,
  'IgnoDef',
  'hit',
  'dodge',
  'crit',
  'resCrit',
  'critValuePer',
  'rescritValuePer',
  'resblock',
  'block',
  'vampireValuePer',
  'reboundValuePer',
  'damagePer',
  'redPer',
  'salvageEffect',
  'damagePer_Physics',
  'damagePer_Magic',
]

/** Frames of "ui/public". */
export const attIcon: Readonly<ById<string>> = {
  hp: 'icon_common_shengming',
  atk: 'icon_common_gongji',
  physicsDef: 'icon_common_wlfy',
  magicDef: 'icon_common_fsfy',
  crit: 'icon_common_baoji',
  critValuePer: 'icon_common_bsjc',
  rescritValuePer: 'icon_common_bsjm',
  hit: 'icon_common_mingzhong',
  dodge: 'icon_common_shanbi',
  physicsDefPen: 'icon_common_wfct',
  magicDefPen: 'icon_common_ffct',
  resCrit: 'icon_common_bjdk',
  IgnoDef: 'icon_common_hsfy',
  damagePer_Physics: 'icon_common_wszq',
  block: 'icon_common_gedang',
  resblock: 'icon_common_poshi',
  reboundValuePer: 'icon_common_shft',
  vampireValuePer: 'icon_common_xixue',
  damagePer: 'icon_common_shjc',
  redPer: 'icon_common_shjm',
  atkPer: 'icon_common_gjjc',
  hpPer: 'icon_common_smjc',
  salvageEffect: 'icon_common_zlzq',
  recoveryEffect: 'icon_common_shouliao',
  def: 'icon_common_fy',
  defPer: 'icon_common_fyjc',
  defPen: 'icon_common_fyct',
  damagePer_Magic: 'icon_common_fszq',
}

/** The badge of each rating with the offset from which it holds; below them all lies "pinji01". */
const ratings = [
  [2500, 'pinji04'],
  [0, 'pinji03'],
  [-2500, 'pinji02'],
] as const

let names: ById<string> | undefined

/** The columns of the first row of `AttritubeDB` that have a text: all attributes that there are. */
export function attName(): Readonly<ById<string>> {
  if (names) return names
  names = {}
  for (const key of Object.keys(Object.values(DBMgr.data.AttritubeDB)[0] ?? {})) {
    const text = DBMgr.data.langDB[key]?.content
    if (key === 'id') continue
    if (text) names[key] = text
    else log.warn('找不到属性文字名', key)
  }
  return names
}

/** An attribute with its value, as windows show it: "攻击：20", "暴击：12.5%". */
export function formatAtt(attribute: string, value: Num): string {
  // Keys that only gear has, such as "def", are no columns but have a text all the same.
  const name = attName()[attribute] ?? DBMgr.data.langDB[attribute]?.content ?? ''
  return `${name}：${formatValue(attribute, value)}`
}

export function formatValue(attribute: string, value: Num): string {
  return percent.has(attribute) ? `${num(value) / 100}%` : `${value}`
}

export function setAttIcon(attribute: string, sprite: Sprite): void {
  sprite.src = `ui/public#${attIcon[attribute] ?? ''}`
}

/** Shows how a hero's attribute compares with the average. */
export function setAttQuality(attribute: Attribute, hero: Num, sprite: Sprite): void {
  const offset = DBMgr.data.RoleOffsetDB[hero]?.[attribute] ?? 0
  sprite.src = `ui/public#${ratings.find(([from]) => offset >= from)?.[1] ?? 'pinji01'}`
}
