import type { PointAttribute } from '#managers/att/weights.ts'
import type { Links, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { ATTRIBUTE_UNITS, type Creature, coreItem, creatures, QUALITIES, releaseDrop } from '../creatures.ts'
import { halo } from '../skills/creatures.ts'

/** A creature: row 100 × group + 1 is the first of its group. */
export interface CreaturroleRow extends Partial<Record<`${PointAttribute}_data` | `${PointAttribute}_aptitude`, number>> {
  id: number
  name: string
  group: number
  actorID: string
  icon: string
  head: string
  card: string
  drawing: string
  /** Ten-thousandths: on the creatures' mountain, in a fight. */
  roleScale: number[]
  /** Pixels that it keeps behind its team. */
  distance: number
  /** How often it may use its skill in a fight. */
  time: number
  /** Share of its attributes that the heroes get, by quality, in ten-thousandths. */
  multiplying: number[]
  /** How fast it gathers, by quality, in ten-thousandths. */
  speed: number[]
  /** How often it may be lent for breeding, by quality. */
  matingtime: number[]
  /** Its core item. */
  starItem: number
  /** The kind of the world map's missions on which it can be sent, and the item with which it comes back. */
  dispatch: number
  rewardID: number
  /** What releasing it gives, by quality. */
  lostdropid: number[]
  activeIcon: string
  activeName: string
  haloIcon: string
  haloName: string
  passiveIcon: string
  passiveName: string
  backgroundTime: number[][]
  skillBackground: string[]
  backgroundCoordinate: number[][]
  /** Offset of its figure in the camp. */
  deviation_1: number[]
}

export const links: Links<CreaturroleRow> = { starItem: 'itemsDB', rewardID: 'itemsDB', lostdropid: 'dropDB' }

function rowOf(creature: Creature): CreaturroleRow {
  const { group, name, figure, skills, strengths } = creature
  const factors = Object.entries(ATTRIBUTE_UNITS).flatMap(([key, units]) => [
    [`${key}_data`, 1000 * units],
    [`${key}_aptitude`, strengths.some(strength => strength === key) ? 12_000 : 10_000],
  ])
  return {
    id: 100 * group + 1, name, group, actorID: figure, icon: `Creatur_${figure}`, head: `Creatur_${figure}`, card: `CreaturCard_${figure}`, drawing: figure,
    roleScale: [10_000, 9000], distance: 240, time: 3, multiplying: [2000, 2400, 2800, 3200, 3600, 4000],
    speed: [10_000, 11_000, 12_500, 14_500, 17_000, 20_000], matingtime: [2, 3, 4, 5, 6, 8],
    starItem: coreItem(creature), dispatch: 2, rewardID: coreItem(creature), lostdropid: QUALITIES.map(quality => releaseDrop(creature, quality)),
    activeIcon: skills.active.icon, activeName: skills.active.name, haloIcon: halo.icon, haloName: halo.name,
    passiveIcon: `spirit_${figure}_passive`, passiveName: skills.passive.name,
    backgroundTime: [[0, 1500], [0, 1500]], skillBackground: ['spirit_back', ''], backgroundCoordinate: [[0, 0], [0, 0]], deviation_1: [0, 0],
    ...Object.fromEntries(factors),
  }
}

export const rows: Rows<CreaturroleRow> = byId(creatures.map(rowOf))
