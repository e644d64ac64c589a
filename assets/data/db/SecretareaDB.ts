import type { Links, Rows } from '#model/db.ts'
import { areaRows } from '../features/bosses/secretAreas.ts'

/** A secret area. */
export interface SecretareaRow {
  ID: number
  /** 0 closes it for everybody. */
  lock: number
  unlockId: number
  /** Its card: a picture under "others", its name's under "icon", and a text. */
  bg: string
  nameImg: string
  desc: string
}

export const links: Links<SecretareaRow> = { unlockId: 'FunctionUnlockDB' }

export const rows: Rows<SecretareaRow> = Object.fromEntries(areaRows.map(row => [row.ID, row]))
