import type { Row } from '#model/db.ts'
import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'

/** What a fighter is built from. A pet's is its creature record with a camp and stars. */
export interface FighterData extends Partial<CreaturRecord> {
  /** Row of `RoleDB`; a pet has `creaturNo` instead. */
  roleId?: Num
  lv?: number
  star?: number
  /** Order level of a hero. */
  realmLv?: number
  camp: number
  /** Passive skill of the soul suite. */
  soulSuite?: Num
  /** Attributes from the server or a table, in place of the panel's. */
  heroAttmap?: Readonly<Partial<ById<Num | true>>>
  /** That map has gaps, which the panel's attributes fill. */
  heroAttmapHasGaps?: boolean
  /** Gains of attributes, in ten-thousandths. */
  attributeRates?: Readonly<ById<Num>>
  /** Attributes that come on top. */
  extraAtt?: Readonly<ById<Num>>
  /** Of monsters rows of `SkillDB`, of heroes rows of `ExpeditionStrengthenDB`. */
  passives?: readonly Num[]
  /** Passive skills that the world map grants. */
  maxworld?: { Blessings?: readonly Num[] }
  /** Passive skill of the world boss event. */
  worldBossBuff?: Num
  /** Further passive skills of a hero. */
  skills?: readonly Num[]
  /** What a weaker player's enemies gain; `index` is the band that applies. */
  supress?: Row<'BattlePowerSuppressDB'>
  /** The line-up's creature, which shares its attributes with the heroes. */
  creatur?: CreaturRecord
  /** That creature's attributes as the server has them. */
  creaturAttr?: Readonly<ById<number>>
}
