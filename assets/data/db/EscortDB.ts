import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { escortRows } from '../features/pvp/escort.ts'

/** A kind of ship; the last one is the best. */
export interface EscortRow {
  id: number
  name: string
  quality: number
  /** Its picture in the atlas "ui/escort", and how large it is drawn in its popup. */
  image: string
  zoom: number
  /** Minutes that a voyage takes. */
  time: number
  rewards1: Pair[]
  /** How often one ship can be robbed. */
  robtime: number
  /** The sailing ship under "effect/", how far it is shifted in its node, and the node's size. */
  role: string
  Deviation: number[]
  high: number[]
  /** How high its picture stands where it arrives. */
  offset: number[]
  sceneImage: string
  sceneSoundID: number
  /** Seconds that a robbery may take. */
  loc?: number
}

export const links: Links<EscortRow> = { rewards1: 'pairs' }

export const rows: Rows<EscortRow> = byId(escortRows)
