import type { Links, Rows } from '#model/db.ts'
import { skillTables } from '../skills/index.ts'

/**
 * One level of a skill; the levels of a skill have consecutive ids. Line n pairs entry n of `triggerConID`, `target`,
 * `effectID` and `CoolingTime`.
 */
export interface SkillRow {
  skillID: number
  /** 1 plain attack, 2 card skill, 3 passive, 4 instant, 5 treasure. */
  skillType: number
  skillLv: number
  skillName: string
  skillIcon: string
  /** What level 1 does. */
  skillDes: string
  /** What level 2 and up do. */
  skillDes2: string[]
  /** Row of `SkillVFXDB`. */
  action: number
  triggerConID: number[]
  target: number[]
  effectID: number[][]
  /** Milliseconds. */
  CoolingTime: number[]
  battlePower: number
  /** Follow-up skills of a second and third hit. */
  effectID2?: number
  effectID3?: number
  fieldType?: number
  collision?: string[]
  collisionEffect?: number[][]
  collisioncd?: number
  /** How many cards the last clear had; the fight writes it. */
  clearnum?: number
}

export const links: Links<SkillRow> = { action: 'SkillVFXDB', triggerConID: 'SkillConditionsDB', target: 'TargetDB', effectID: 'SkillEffectDB' }

export const rows: Rows<SkillRow> = skillTables.skills
