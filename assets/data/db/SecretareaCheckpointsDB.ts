import type { Links, Pair, Rows, StageRow } from '#model/db.ts'
import { areaStageRows } from '../features/bosses/secretArea.ts'

/** A stage of the secret area. */
export interface SecretareaCheckpointsRow extends Pick<StageRow, 'time' | 'sceneImage'> {
  ID: number
  /** The area, and the race whose keepers guard it, from 1 to 5. */
  group: number
  type: number
  name: string
  /** Caption of its tab. */
  pointName: string
  /** 0 for always open, or 2, another stage and how many stars that must have. */
  precondition: number[]
  /** What its three stars are for, parted by "|". */
  precondition2: string
  /** What a victory gives, and what it may give beyond that. */
  dropshow: Pair[]
  dropshow1: Pair[]
  /** The cost of an attempt after the free ones. */
  expenditem: Pair[]
  BattlePower: number
  scenedesc: string
  /** The keepers who take turns, with their levels. */
  roleFormation: number[][]
  sceneSoundID: number[]
  powerVerity: number
  /** Kind and value of the goal. */
  wintype: number[]
  /** 1 and the items whose drop is celebrated: the boss drops what it gives. */
  winmanifestation: number[]
  /** Entries: 1 and occupations that are banned, 2 and skills. */
  scenebuff: number[][]
}

export const links: Links<SecretareaCheckpointsRow> = { dropshow: 'pairs', dropshow1: 'pairs', expenditem: 'pairs' }

export const rows: Rows<SecretareaCheckpointsRow> = Object.fromEntries(areaStageRows.map(row => [row.ID, row]))
