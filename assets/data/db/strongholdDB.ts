import type { Links, Pair } from '#model/db.ts'
import { byId } from '../byId.ts'
import { strongholdRows } from '../features/worldMap/strongholds.ts'

/** A stronghold of the world map. */
export interface StrongholdRow {
  id: number
  name: string
  /** First and last storey of the Guixu tower in which its blessing acts, the last one not included. */
  levelId: number[]
  /** Skills that the heroes get there. */
  Blessings: number[]
  /** The blessing in rich text, as the stronghold tells of it and as the tower does. */
  text1: string
  text2: string
  /** Frames of "ui/WorldMap": its name plate, and its picture with its scale. */
  picture: string
  rollCall: string
  norms: string
  /** What taking it brings: an icon of "ui/WorldMap", which has a smaller twin with a "0" behind its name, and a text. */
  illustrate: [icon: string, text: string][]
  /** For the course. */
  reward: Pair[]
}

export const links: Links<StrongholdRow> = { Blessings: 'SkillDB', reward: 'pairs' }

export const rows = byId(strongholdRows)
