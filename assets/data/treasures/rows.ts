/*
 * Builds the table rows of the treasures from the treasure list: the treasures, their attributes,
 * their skills and the items for cards and fragments. Everything is computed once when the module
 * loads, from a few formulas instead of hand-written rows. Ids are derived from the treasure id,
 * which is how a row of one table points at rows of another. Order matters near the end: the item
 * rows read icon, quality and type back from `treasureRows`, so that constant must be filled
 * first.
 */
import type { GubaoAttritubeRow } from '#db/GubaoAttritubeDB.ts'
import type { GubaoRow } from '#db/GubaoDB.ts'
import type { GubaoSkillRow } from '#db/GubaoSkillDB.ts'
import type { ItemsRow } from '#db/itemsDB.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { TREASURE_CARD_OFFSET, TreasureKind } from '#enums/TreasureKind.ts'
import { byId } from '../byId.ts'
import { rechargeTreasures } from '../features/shelves/rechargeTreasures.ts'
import { allTreasures, ancients, Grade, specials, supremes, type Treasure } from './list.ts'

// The rows that every treasure has in the tables.

export const STARS = [1, 2, 3, 4, 5, 6, 7, 8]
/**
 * Level 0 has a row of its own, which makes 11 rows for each attribute of a treasure that can
 * level up.
 */
export const LEVELS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]

/** Rows of `ItemsGetWayDB`. */
export const Way = { SHOP: 21, TRADER: 12, DRAW: 40, RECHARGE_POINTS: 58300 } as const

export const cardItem = (id: number) => TREASURE_CARD_OFFSET + id
export const fragmentItem = (id: number) => 32_000 + id
/**
 * Shares the 32_000 block with the fragments, so a treasure id equal to 900 plus a quality would
 * clash with it.
 */
export const universalItem = (quality: number) => 32_900 + quality

/** `strength` multiplies the first values below; `fragments` make the treasure, and half as many stand for a duplicate. */
const grades = {
  green: { strength: 1, fragments: 20, color: '绿' },
  blue: { strength: 1.5, fragments: 30, color: '蓝' },
  purple: { strength: 2.25, fragments: 40, color: '紫' },
  orange: { strength: 3.25, fragments: 50, color: '橙' },
  red: { strength: 4.5, fragments: 60, color: '红' },
}
/**
 * Values at level 0 before `strength` is applied. An attribute named in `gives` needs an entry
 * here.
 */
const FIRST_VALUES = { hp: 32, atk: 4, physicsDef: 2, magicDef: 2 }
/**
 * Scaled and grown like the attributes: orange starts at 195 and gains ceil(29.25) = 30 a level.
 */
const FIRST_SCORE = 60
/** The shares of a first value that each level and each further star add. */
const LEVEL_GROWTH = 0.15
const STAR_GROWTH = 0.4

/**
 * The level is added to this id, so levels must stay below 100 and places below 10. Treasure 12
 * has its second attribute at level 3 in row 12_103.
 */
const attributeId = ({ id }: Treasure, place: number) => 1000 * id + 100 * place
/**
 * The last digit is the star, which leaves room for nine. Treasure 12 at star 8 uses skill 128.
 */
const skillId = ({ id }: Treasure, star = 1) => 10 * id + star

/**
 * `more` is spread last so that it can replace a default, such as the derived skill id or the zero
 * time. `attribute` points at the level 0 rows, and `skill` at star 1.
 */
function treasureRow(treasure: Treasure, type: number, more: Partial<GubaoRow> = {}): GubaoRow {
  const { id, key, name, grade, gives } = treasure
  const { fragments } = grades[grade]
  return {
    id,
    name,
    type,
    quality: Grade[grade],
    icon: `Gubao_${key}`,
    img: key,
    attribute: gives.map((_, place) => attributeId(treasure, place)),
    skill: skillId(treasure),
    debrisId: fragmentItem(id),
    synthesisNum: fragments,
    debrisReturnNum: fragments / 2,
    time: 0,
    typeIcon: [],
    ...more,
  }
}

/**
 * Supremes name their skill themselves, which is why `skillRows` makes none for them.
 */
export const treasureRows = byId([
  ...ancients.map(one => treasureRow(one, TreasureKind.ANCIENT)),
  ...supremes.map(one => treasureRow(one, TreasureKind.SUPREME, { skill: one.skill, typeIcon: one.tags })),
  ...specials.map(one => treasureRow(one, TreasureKind.SPECIAL, { time: one.time ?? 0 })),
])

function attributeRowsOf(treasure: Treasure, levels: readonly number[], stars: readonly number[]): GubaoAttritubeRow[] {
  // The step is rounded up before it is multiplied, so every level adds the same whole amount.
  // Orange hp starts at 32 * 3.25 = 104 and gains ceil(15.6) = 16 a level, reaching 264 at level
  // 10.
  const { strength } = grades[treasure.grade]
  const atLevel = (first: number, level: number) =>
    Math.round(first * strength) + level * Math.ceil(first * strength * LEVEL_GROWTH)
  // Totals for each star, not steps: star 1 adds 0, and orange hp gets 42 at star 2 and 294 at
  // star 8.
  const byStar = (first: number) => stars.map(star => (star - 1) * Math.ceil(first * strength * STAR_GROWTH))
  return treasure.gives.flatMap((key, place) =>
    levels.map(level => ({
      id: attributeId(treasure, place) + level,
      gradeAttribute: [[key, `${atLevel(FIRST_VALUES[key], level)}`]],
      starAttribute: byStar(FIRST_VALUES[key]),
      gradeScore: atLevel(FIRST_SCORE, level),
      starScore: byStar(FIRST_SCORE),
    })),
  )
}

/**
 * Specials get a single row for each attribute, at level 0 with a star bonus of 0, because they
 * have no further levels or stars here.
 */
export const attributeRows = byId([
  ...[...ancients, ...supremes].flatMap(one => attributeRowsOf(one, LEVELS, STARS)),
  ...specials.flatMap(one => attributeRowsOf(one, [0], [1])),
])

/**
 * An ancient has one skill row for each star. A special has just the star 1 id, the one its
 * treasure row refers to.
 */
export const skillRows = byId<GubaoSkillRow>([
  ...ancients.flatMap(one => STARS.map(star => ({ id: skillId(one, star), ...one.charm(star) }))),
  ...specials.map(one => ({ id: skillId(one), ...one.perk })),
])

const UNIVERSAL_FRAGMENT = 13
/**
 * Spread first by the items below, so their own fields win.
 */
const usual = { bagType: 1, effectPlay: '', quickUse: 0 }
const ways = { [TreasureKind.SUPREME]: [], [TreasureKind.ANCIENT]: [Way.DRAW], [TreasureKind.SPECIAL]: [Way.SHOP] }

/**
 * Makes the card and the fragment item of one treasure. Both carry the treasure id in `param`. It
 * relies on a row for the id in `treasureRows`.
 */
function itemsOf({ id, name, lore, ways: ownWays }: Treasure & { ways?: number[] }): ItemsRow[] {
  const { icon, quality, type, synthesisNum } = treasureRows[id]!
  const usualWays: number[] = ownWays ?? ways[type as keyof typeof ways]
  const isForPoints = rechargeTreasures.some(step => step.treasure === id)
  // The points way comes first and takes the place of the shop: [21] becomes [58300], while [40]
  // becomes [58300, 40].
  const ItemGetWay = isForPoints ? [Way.RECHARGE_POINTS, ...usualWays.filter(way => way !== Way.SHOP)] : usualWays
  const shared = { ...usual, icon, quality, param: [id], ItemGetWay }
  return [
    {
      ...shared,
      id: cardItem(id),
      name,
      type: ItemTypeEnums.GUBAO,
      type2text: '古宝',
      desc: lore,
      effectPlay: quality >= Grade.orange ? 'animation' : '',
    },
    {
      ...shared,
      id: fragmentItem(id),
      name: `${name}碎片`,
      type: ItemTypeEnums.GUBAODEBRIS,
      type2text: '古宝碎片',
      desc: `集齐${synthesisNum}片可唤醒${name}。`,
    },
  ]
}

/**
 * Needs `Grade` to list just the grade names as keys. A numeric enum would also yield its reverse
 * keys, which have no entry in `grades`.
 */
const universalItems = (Object.keys(Grade) as (keyof typeof Grade)[]).map((grade): ItemsRow => {
  const [id, { color }] = [universalItem(Grade[grade]), grades[grade]]
  return {
    ...usual,
    id,
    name: `${color}色万能碎片`,
    type: UNIVERSAL_FRAGMENT,
    type2text: '古宝碎片',
    quality: Grade[grade],
    icon: `Item_${id}`,
    desc: `炼化${color}色古宝时，可用作额外的碎片。`,
    param: [],
    ItemGetWay: grade === 'red' ? [] : [Way.DRAW, Way.SHOP],
  }
})

export const treasureItemRows = byId([...allTreasures.flatMap(itemsOf), ...universalItems])
