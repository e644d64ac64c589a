import type { Links, Rows } from '#model/db.ts'

/** The odds of one tier of the hero summon, by its drop. The player reads them, and the server draws by them. */
export interface CallDesRow {
  id: number
  /** Percent. */
  probability1: number
}

export const links: Links<CallDesRow> = { id: 'dropDB' }

export const rows: Rows<CallDesRow> = {
  5201: { id: 5201, probability1: 68 },
  5202: { id: 5202, probability1: 27 },
  5203: { id: 5203, probability1: 5 },
}
