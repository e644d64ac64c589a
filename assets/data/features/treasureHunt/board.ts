import type { DropRow } from '#db/dropDB.ts'
import type { TreasureHuntingRow } from '#db/TreasureHuntingDB.ts'
import type { TreasureHuntingProbabilityRow } from '#db/TreasureHuntingProbabilityDB.ts'
import type { TreasureHuntingStoreyRow } from '#db/TreasureHuntingStoreyDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'

// The treasure hunt: a board of three rings, one inside the other, on every layer.

const { COIN, GOLD, HUANGJING, JINJUE, CHOUKA, JINGPO } = ItemEnums
const [HERO_EXP, BREAK_PILL, HOURGLASS, HERO_INVITATION, FRAGMENT_CHEST, TREASURE_CHEST] = [
  40001, 20500, 7023, 7024, 7030, 7040,
]

/** `activityType` of the hunt, under which its layers and odds are found. */
export const HUNT = 1
/** Tiles in each ring, from the outermost on. */
const RING_SIZES = [20, 12, 4]
const DOWN = 3
const UP = 1
/** By ring and place in it, clockwise from its upper left corner: arrows that lead to the next ring. */
const ARROWS: Record<string, number> = { '1:3': DOWN, '1:12': UP, '2:2': DOWN, '2:8': UP }
/** Tiles that open several others with them. */
const SPECIAL = ['1:8', '1:17', '2:5', '3:2']

export const huntTiles: TreasureHuntingRow[] = RING_SIZES.flatMap((size, ring) =>
  Array.from({ length: size }, (_, place) => {
    const [circle, at] = [ring + 1, `${ring + 1}:${place}`]
    return { id: 100 * circle + place + 1, circle, type: SPECIAL.includes(at) ? 1 : 0, direction: ARROWS[at] ?? 0 }
  }),
)

/** Item, count, and how likely it is among 10,000. */
type Chance = readonly [item: number, count: number, weight: number]

const POOLS: readonly (readonly Chance[])[] = [
  [
    [HUANGJING, 5, 3000],
    [COIN, 8000, 2500],
    [HERO_EXP, 1500, 2000],
    [BREAK_PILL, 8, 1200],
    [JINGPO, 8, 1000],
    [GOLD, 10, 300],
  ],
  [
    [HUANGJING, 12, 3000],
    [JINJUE, 1, 2000],
    [BREAK_PILL, 15, 1800],
    [HOURGLASS, 1, 1500],
    [GOLD, 20, 1200],
    [CHOUKA, 1, 500],
  ],
  [
    [JINJUE, 3, 3500],
    [HUANGJING, 30, 2500],
    [FRAGMENT_CHEST, 2, 2000],
    [GOLD, 50, 1500],
    [CHOUKA, 2, 500],
  ],
]

const FIRST_POOL = 56_501

/** Windows read the weight behind the one that the draw uses. */
export const huntDrops: DropRow[] = POOLS.map((chances, ring) => ({
  id: FIRST_POOL + ring,
  droptype: 0,
  itemid: chances.map(([item, count, weight]) => [item, count, weight, weight]),
}))

export const huntOdds: TreasureHuntingProbabilityRow[] = [
  { id: 1, activity: HUNT, randomReward: huntDrops.map(({ id }) => id) },
]

const LAYERS = 12
const GRAND_PRIZES: Record<number, Pair> = {
  3: [HERO_INVITATION, 1],
  6: [TREASURE_CHEST, 3],
  9: [HERO_INVITATION, 2],
  12: [CHOUKA, 20],
}

export const huntLayers: TreasureHuntingStoreyRow[] = Array.from({ length: LAYERS }, (_, index) => {
  const storey = index + 1
  const grand = GRAND_PRIZES[storey]
  const usual: Pair[] = [
    [GOLD, 50 + 10 * storey],
    [JINJUE, 2 + Math.floor(storey / 2)],
  ]
  return { id: storey, activity: HUNT, storey, reward: grand ? [grand, ...usual] : usual, show: grand ? 1 : 0 }
})
