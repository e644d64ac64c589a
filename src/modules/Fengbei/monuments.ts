import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'

export interface MonumentInfo {
  /** The highest monument that is unlocked; 0 for none. */
  maxEpicExploitId: number
  /** The level of the blessing. */
  epicExploitLv: number
  /** The tasks of the next monument. */
  taskEpicExploitMap: ById<TaskRecord> | null
}

type Items = { itemNumMap: ById<number> | null }

declare module '#types' {
  interface Messages {
    11101: { ask: object; answer: MonumentInfo }
    /** Unlocks the next monument. */
    11102: { ask: object; answer: Items & Pick<MonumentInfo, 'epicExploitLv' | 'maxEpicExploitId'> }
    /** Raises the blessing. */
    11103: { ask: object; answer: Items & Pick<MonumentInfo, 'epicExploitLv'> }
    /** Claims the reward of a task. */
    11104: { ask: { id: number }; answer: Items & { taskEpicExploit: TaskRecord } }
  }
}

export function monumentSkill(monument: number): Row<'SkillDB'> | undefined {
  return DBMgr.data.SkillDB[DBMgr.data.EpicExploitDB[monument]?.skillID ?? 0]
}

export function monumentSkillIcon(monument: number): string {
  const skill = monumentSkill(monument)
  return skill ? `icon/${skill.skillIcon}` : ''
}

/** What it takes to leave a level of the blessing. An entry without a count costs nothing. */
export function blessingCost(level: number): Pair[] {
  const entries = DBMgr.data.EpicExploitLvUpDB[level]?.requireLevelItemsID ?? []
  return entries.filter(entry => entry.length >= 2)
}

export function hasNextBlessing(level: number): boolean {
  return level + 1 in DBMgr.data.EpicExploitLvUpDB
}
