import type { Attr } from '#model/db.ts'
import type { ById, SoulRecord } from '#model/LoginSnapshot.ts'
import { suiteSuiteInfo } from '#model/scene/souls.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { type AttrMap, addMap, addPairs } from './sums.ts'

export type Soul = Pick<SoulRecord, 'itemId' | 'attr' | 'lv' | 'subAttrMap'>
/** Slot -> the id of the worn soul, 0 for none. */
export type SoulSlots = ById<{ itemId: number }>

/** Row ids of the two tables of values are so many times the quality, plus the level. */
const MAIN_ROWS = 1000
const SUB_ROWS = 100
/** The suite of the first four slots gives an attribute. */
const ATTRIBUTE_SUITE = 1

const qualityOf = (item: Num) => DBMgr.data.itemsDB[item]?.quality ?? 0

export function soulMainAttrValue(item: Num, attribute: string, level: Num): number {
  return columnOf(DBMgr.data.SoulEnhancementDB[MAIN_ROWS * qualityOf(item) + int(level)], attribute)
}

export function souSubAttrValue(item: Num, attribute: string, subLevel: Num): number {
  return columnOf(DBMgr.data.SoulsubEnhancementDB[SUB_ROWS * qualityOf(item) + int(subLevel)], attribute)
}

function columnOf(row: object | undefined, column: string): number {
  return Number(row && Reflect.get(row, column)) || 0
}

/** A soul's main attribute and its sub attributes. */
export function soulAttr({ itemId, attr, lv, subAttrMap }: Soul): AttrMap {
  const subs = Object.entries(subAttrMap ?? {}).map(([key, level]): Attr => [key, souSubAttrValue(itemId, key, level)])
  return addPairs({ [attr]: soulMainAttrValue(itemId, attr, lv) }, subs, num)
}

/** What the worn souls and their first suite give. */
export function heroSoulMapAttr(slots: SoulSlots | undefined, souls: ById<Soul> = {}): AttrMap {
  const sums: AttrMap = {}
  for (const { itemId } of Object.values(slots ?? {})) {
    const soul = itemId ? souls[itemId] : undefined
    if (soul) addMap(sums, soulAttr(soul))
  }
  const suite = heroSoulSuite1Attr(slots, souls)
  return addPairs(sums, suite && [suite], num)
}

export function myHeroSoulMapAttr(hero: Num): AttrMap {
  const { heroSoulMap, soulMap } = UserModel.instance
  return heroSoulMapAttr(heroSoulMap[hero], soulMap)
}

export function heroSoulSuite1Attr(slots: SoulSlots | undefined, souls: ById<Soul>): Attr | undefined {
  const { suiteId, quality } = suiteSuiteInfo(slots, souls, ATTRIBUTE_SUITE)
  return heroSoulSuite1QualityAttr(suiteId, quality)
}

export function heroSoulSuite1QualityAttr(suite: Num, quality: number): Attr | undefined {
  return DBMgr.data.SoulSuiteDB[suite]?.suiteAttribute[quality - 1]
}
