import type { Links, Pair, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { type Creature, coreItem, creatures, EGG, ORE_YIELDS } from '../creatures.ts'

/** An ore of the gathering map. */
export interface CreaturCollectingRow {
  id: number
  /** The creatures that make it more frequent and richer while they are stationed. */
  group: number
  level: number
  /** The first pair is what it yields. */
  item: Pair[]
  /** Ten-thousandths of a unit by which a creature of ordinary speed moves it in a second. */
  speed: number
  /** How often it appears. */
  weight: number
}

export const links: Links<CreaturCollectingRow> = { item: 'pairs' }

/** From level 1 on. The slowest creature needs one minute for the first and five for the last. */
const LEVELS = [
  { speed: 40_000, weight: 30, times: 1 },
  { speed: 24_000, weight: 30, times: 2 },
  { speed: 16_000, weight: 22, times: 3 },
  { speed: 10_000, weight: 12, times: 5 },
  { speed: 8000, weight: 6, times: 8 },
]

const oresOf = (creature: Creature) =>
  [...creature.ores, coreItem(creature)].flatMap((item, index) =>
    LEVELS.map(({ speed, weight, times }, steps): CreaturCollectingRow => {
      const [group, level] = [creature.group, steps + 1]
      const count = item === EGG ? Math.ceil(times / 2) : times * (ORE_YIELDS[item] ?? 1)
      return { id: 100 * group + 10 * (index + 1) + level, group, level, item: [[item, count]], speed, weight }
    }),
  )

export const rows: Rows<CreaturCollectingRow> = byId(creatures.flatMap(oresOf))
