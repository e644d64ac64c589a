import type { Links, Rows } from '#model/db.ts'
import { areaBossRows } from '../features/bosses/secretArea.ts'

/** A boss of the secret area, as he guards one stage. */
export interface SecretareaMonsterRow {
  id: number
  /** The group with which he guards a whole ladder of stages. */
  group: number
  /** The stage. */
  scID: number
  /** Monsters with their levels; the first one is shown. */
  MonsterinFormation: number[][]
  monsterWaveID: number[]
  /** Ten-thousandths of his figure's size. */
  proportion: number
  flip: number
  /** A hidden wave, or 0. */
  conceal: number
}

export const links: Links<SecretareaMonsterRow> = { scID: 'SecretareaCheckpointsDB', monsterWaveID: 'MonsterWaveDB' }

export const rows: Rows<SecretareaMonsterRow> = Object.fromEntries(areaBossRows.map(row => [row.id, row]))
