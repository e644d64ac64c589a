import type { Attr, Links, Pair, Rows } from '#model/db.ts'

/** A level of a race's totem, counted by its place in the race. */
export interface RaceTotemAttributeRow {
  id: number
  /** Race. */
  type: number
  /** Six main attributes, then three special ones. */
  attribute: Attr[]
  /** What the step to the next level costs. */
  consumeItemsID: Pair[]
  /** The level at which the special ones rise next; 0 where that is the next level. */
  display: number
}

export const links: Links<RaceTotemAttributeRow> = { consumeItemsID: 'pairs' }

const TOP_LEVEL = 20
/** The special attributes rise once in so many levels. */
const SPECIAL_EVERY = 5
const mainPerLevel = { hp: 80, atk: 8, physicsDef: 4, magicDef: 4, physicsDefPen: 2, magicDefPen: 2 }
/** The third special attribute of each race. */
const gifts = { 1: 'redPer', 3: 'crit', 4: 'dodge', 5: 'vampireValuePer', 6: 'damagePer' }

function level(race: number, gift: string, lv: number): RaceTotemAttributeRow {
  const rises = Math.floor(lv / SPECIAL_EVERY)
  const nextRise = (rises + 1) * SPECIAL_EVERY
  const main = Object.entries(mainPerLevel).map(([key, each]): Attr => [key, `${each * lv}`])
  const special = ['hpPer', 'atkPer', gift].map((key): Attr => [key, `${150 * rises}`])
  return {
    id: 100 * race + lv, type: race, attribute: [...main, ...special], display: nextRise === lv + 1 ? 0 : nextRise,
    consumeItemsID: lv < TOP_LEVEL ? [[214, `${10 * (lv + 1)}`], [215, `${2 * (lv + 1)}`]] : [],
  }
}

export const rows: Rows<RaceTotemAttributeRow> = Object.fromEntries(
  Object.entries(gifts).flatMap(([race, gift]) => Array.from({ length: TOP_LEVEL + 1 }, (_, lv) => level(Number(race), gift, lv))).map(row => [row.id, row]),
)
