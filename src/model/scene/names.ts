import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'

type Ids = Readonly<Record<Num, number>>

const treasures: Ids = { 1: 1289, 2: 1290, 3: 1291 }
const treasureSkills: Ids = { 1: 1446, 2: 1447, 3: 1448 }
const clears: Ids = { 1: 1323, 2: 1324, 3: 1325 }
const races: Ids = { 1: 1435, 3: 1436, 4: 1437, 5: 1438, 6: 1439 }
const occupations: Ids = { 1: 1075, 2: 1076, 3: 1077, 4: 1192, 5: 1078 }
const qualities: Ids = { 2: 1160, 3: 1161, 4: 1162, 5: 1163, 6: 1164 }
/** So many of a ware in a day, a week, a month, or ever. */
const limits: Ids = { 1: 1864, 2: 1865, 3: 1866, 4: 2220 }

const named = (ids: Ids, key: Num): string | undefined => {
  const id = ids[key]
  return id === undefined ? undefined : DBMgr.getLang(id)
}
const texts = (ids: Ids) => Object.fromEntries(Object.entries(ids).map(([key, id]) => [key, DBMgr.getLang(id)]))

export function gubaoType(type: Num) {
  return named(treasures, type)
}

export function gubaoSkillType(type: Num) {
  return named(treasureSkills, type)
}

/** How a hero's cards are cleared. */
export function battleSymbol(clear: Num) {
  return named(clears, clear)
}

export function racialTypeName(race: Num) {
  return named(races, race)
}

let occupationTexts: Record<Num, string> | undefined
let qualityTexts: Record<Num, string> | undefined

export function occupationNames(): Record<Num, string> {
  occupationTexts ??= texts(occupations)
  return occupationTexts
}

export function qualityNames(): Record<Num, string> {
  qualityTexts ??= texts(qualities)
  return qualityTexts
}

/** What stands at a ware of which one may buy only so many. */
export function packBuyLimitLang(kind: Num, limit: Num, bought: Num): string {
  const id = limits[kind]
  return id ? DBMgr.getLang(id, `${bought}/${limit}`) : ''
}

/** A storey of the Guixu tower. */
export function guixuName(storey: Num): string {
  const pagoda = DBMgr.data.GuixuPagodaDB[Math.floor(int(storey) / 1000)]
  return pagoda ? `${pagoda.name}-${int(storey) % 1000}${DBMgr.getLang(1249 /* 层 */)}` : ''
}
