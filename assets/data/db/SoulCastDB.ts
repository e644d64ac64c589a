import type { Links, Pair, Rows } from '#model/db.ts'
import { CAST_MATERIALS, CAST_QUALITIES } from '#modules/HeroSoul/kinds.ts'

/** Four suites that can be cast at a quality. */
export interface SoulCastRow {
  id: number
  quality: number
  suit: number[]
  /** The difficulty of the labyrinth that has to be cleared. */
  copy: number
  /** The first pair is the cost of one soul. */
  soulCastIteam: Pair[]
}

export const links: Links<SoulCastRow> = { suit: 'SoulSuiteDB', copy: 'ChaosLabyrinthCopyRewardDB', soulCastIteam: 'pairs' }

/** By quality, the difficulty that each of the labyrinth's four parts asks for. */
const DIFFICULTIES = { 4: [1, 1, 1, 1], 5: [3, 3, 3, 3], 6: [6, 6, 6, 6] }

export const rows: Rows<SoulCastRow> = Object.fromEntries(CAST_QUALITIES.flatMap((quality, grade) =>
  DIFFICULTIES[quality].map((harder, part): SoulCastRow => ({
    id: 10 * quality + part + 1,
    quality,
    suit: [1, 3, 2, 4].map(suite => 4 * part + suite),
    copy: 100 * (part + 1) + harder,
    soulCastIteam: [[CAST_MATERIALS[grade]!, 20]],
  })),
).map(row => [row.id, row]))
