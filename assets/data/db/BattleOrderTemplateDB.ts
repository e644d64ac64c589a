import type { Links, Pair, Rows } from '#model/db.ts'
import { passSteps } from '../features/battlePasses/templatePasses.ts'

/** A step of a pass that counts the fights of a mode. */
export interface BattleOrderTemplateRow {
  /** 1000 times the activity's id, and the step from 1 on. */
  gradeID: number
  /** The count that it asks for, which may follow after what is counted. */
  parameter: number[]
  reward1: Pair[]
  /** For those who have bought the paid track. */
  reward2: Pair[]
  /** 1: a special step, which is announced from afar. */
  show: number
}

export const links: Links<BattleOrderTemplateRow> = { reward1: 'pairs', reward2: 'pairs' }

export const rows: Rows<BattleOrderTemplateRow> = Object.fromEntries(passSteps.map(step => [step.gradeID, step]))
