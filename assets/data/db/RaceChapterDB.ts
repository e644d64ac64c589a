import type { Links, Pair, StageRow } from '#model/db.ts'
import { byId } from '../byId.ts'
import { raceFloorRows } from '../features/towers/races.ts'

/** A floor of a race tower; its id is 1000 times its pagoda, and its layer. */
export interface RaceChapterRow extends Omit<StageRow, 'monsterWaveID'> {
  pagodaId: number
  layer: number
  /** The floors below and above it; 0 for none. */
  frontId: number
  postpositionId: number
  /** A race, and how many heroes of it the team needs. */
  condition: number[][]
  /** 1 monsters, 2 a made-up team. */
  type: number
  /** A wave, or a row of `GuixuRobotDB`. */
  RobotID: number
  /** Monsters with their levels. */
  MonsterinFormation: number[][]
  BattlePower: number
  /** The last pair is shown on the tower. */
  clearanceReward: Pair[]
  sceneSoundID: number
  powerVerity: number
}

export const links: Links<RaceChapterRow> = { pagodaId: 'RacePagodaDB', clearanceReward: 'pairs' }

export const rows = byId(raceFloorRows)
