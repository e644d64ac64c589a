import type { Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { sageRobots } from '../features/pvp/sage.ts'

/** Who holds a sage seat before players do: row 10000 × seat + 1. */
export interface SageRobotsRow {
  id: number
  sageId: number
  hero: number[]
  skillId: number[]
  gubaoId: number
  FirstDifficulty: number
  LastDifficulty: number
  sceneImage: string
  battlePower: number
  powerVerity: number
  time: number
}

export const rows: Rows<SageRobotsRow> = byId(sageRobots)
