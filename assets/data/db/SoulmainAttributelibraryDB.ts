/*
 * Builds one row per soul slot by pairing each name in `SLOT_NAMES` with the entry of `slots` at
 * the same position.
 */
import type { Rows } from '#model/db.ts'
import { type MainAttribute, SLOT_NAMES } from '#modules/HeroSoul/kinds.ts'

/** A soul slot. */
export interface SoulmainAttributelibraryRow {
  id: number
  partsname: string
  dec: string
  /** The main attributes that its souls can have. */
  weight: [key: MainAttribute, weight: number][]
}

/**
 * The order must follow `SLOT_NAMES`. The weights of each slot add up to 100, as in 50 + 25 + 25.
 */
const slots: Pick<SoulmainAttributelibraryRow, 'dec' | 'weight'>[] = [
  { dec: '主属性为生命或生命加成', weight: [['hp', 60], ['hpPer', 40]] },
  { dec: '主属性为攻击或攻击加成', weight: [['atk', 60], ['atkPer', 40]] },
  { dec: '主属性为物理防御、防御或防御加成', weight: [['physicsDef', 50], ['def', 25], ['defPer', 25]] },
  { dec: '主属性为法术防御、防御或防御加成', weight: [['magicDef', 50], ['def', 25], ['defPer', 25]] },
  { dec: '主属性为攻击加成、伤害增强或忽视防御', weight: [['atkPer', 40], ['damagePer', 30], ['IgnoDef', 30]] },
  { dec: '主属性为生命加成、防御加成或伤害减免', weight: [['hpPer', 40], ['defPer', 30], ['redPer', 30]] },
]

/**
 * Ids start at 1, so index 0 becomes row 1. A name without a slot would get no `dec` or `weight`,
 * and the `!` hides that from the type check.
 */
export const rows: Rows<SoulmainAttributelibraryRow> = Object.fromEntries(
  SLOT_NAMES.map((partsname, index) => [index + 1, { id: index + 1, partsname, ...slots[index]! }]),
)
