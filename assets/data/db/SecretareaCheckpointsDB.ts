import type { Rows, StageRow } from '#model/db.ts'

/** A stage of the secret area. */
export interface SecretareaCheckpointsRow extends Pick<StageRow, 'time' | 'sceneImage'> {
  ID: number
  group: number
  type: number
  name: string
  sceneSoundID: number[]
  /** Kind and value of the goal. */
  wintype: number[]
  /** 1 and the items whose drop is celebrated: the boss drops what it gives. */
  winmanifestation: number[]
  /** Entries: 1 and occupations that are banned, 2 and skills. */
  scenebuff: number[][]
}

export const rows: Rows<SecretareaCheckpointsRow> = {}
