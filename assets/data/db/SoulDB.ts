import type { Attr, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { vesselPieces } from '../vesselPieces.ts'

/** A piece for a soul vessel. */
export interface SoulRow {
  id: number
  name: string
  star: number
  quality: number
  /** The vessel that it fits. */
  type: number
  /** The main attribute first. */
  attritube: Attr[]
}

export const rows: Rows<SoulRow> = byId(vesselPieces)
