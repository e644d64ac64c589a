import type { Rows, StageRow } from '#model/db.ts'
import type { Num } from '#types'
import { byId } from '../byId.ts'
import { worldBossRows } from '../features/bosses/worldBoss.ts'

/** The world boss on one day of an activity. */
export interface WorldBOSSRow extends StageRow {
  act_id: number
  /** From 1 on; it picks the day's bonuses. */
  day: number
  name: string
  /** His figure on the event's screen, an effect. */
  actorID: string
  /** The boss and his level. */
  MonsterinFormation: Num[][]
  BattlePower: number
  powerVerity: number
  sceneSoundID: number
  /** Up to these player levels the heroes get the skill at the same place. */
  CompesitionLv: number[]
  CompesitionBuff: number[]
}

export const rows: Rows<WorldBOSSRow> = byId(worldBossRows)
