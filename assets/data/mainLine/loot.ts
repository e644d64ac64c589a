import { soulItemId } from '../souls.ts'
import type { Loot } from './chapter.ts'

// What the chapters give away, by name: Get.summons(3).

const some =
  (item: number) =>
  (count = 1): Loot => [item, count]

export const coins = some(3)
export const jade = some(4)
export const summons = some(5)
export const dispatchCharms = some(11)
export const hourglasses = some(7023)
export const invitations = some(7024)

// Heroes
export const scrollPages = some(39)
export const essence = some(78)
export const fragmentChests = some(7030)
export const marrow = some(79)
export const strengthPills = some(27011)
export const healthPills = some(27012)
export const greenOrnament = some(12301)
export const redOrnament = some(12401)

const Slot = { sword: 1, crown: 2, robe: 3, boots: 4, charm: 7, pendant: 8 } as const
const Grade = { green: 2, blue: 3, purple: 4, orange: 5 } as const

/** A piece of equipment for each hero of a team, unless a count is given. */
export const gear = (grade: keyof typeof Grade, slot: keyof typeof Slot, count = 3): Loot => [
  11000 + 100 * Slot[slot] + Grade[grade],
  count,
]

// Artifacts and totems
export const forgeCoins = some(228)
export const artifactCrystals = some(223)
export const destinyStones = some(214)
export const fortuneFruit = some(215)

// Treasures
export const heavenSeal = some(23001)
export const seaPearl = some(23002)
export const treasureDew = some(231)
export const primalCrystals = some(232)
export const treasureShards = some(7040)
export const treasureMaps = some(32)
export const jadeEssence = some(20)

// Creatures
export const eggs = some(5100)
export const fineEggs = some(7020)
export const spiritFruit = some(5001)
export const springWater = some(5003)

// Souls
/** The six of them make two suites. */
export const soul = (slot: 1 | 2 | 3 | 4 | 5 | 6): Loot => [
  slot <= 4 ? soulItemId(3, 4, slot) : soulItemId(16, 5, slot),
  1,
]
export const soulCrystals = some(163)
export const wishCharms = some(222)
