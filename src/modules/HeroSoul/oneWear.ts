import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, SoulRecord } from '#model/LoginSnapshot.ts'
import { SUITE_SLOTS, SuiteType } from './kinds.ts'
import { allSouls, ownedSoul } from './owned.ts'
import { qualityOf, slotOf, suiteOf } from './rules.ts'

/** Slot -> soul id. */
type Outfit = ById<number>

/** The better of two souls; of equal ones the first. */
export function soulCompare(a: number, b: number): number {
  const [one, other] = [ownedSoul(a), ownedSoul(b)]
  const lead = qualityOf(one) - qualityOf(other) || one.initAttrNum - other.initAttrNum || one.lv - other.lv
  return lead >= 0 ? a : b
}

/** The outfit that has the better soul in more slots; of equal ones the first. */
export function suiteCompare(a: Outfit, b: Outfit): Outfit {
  const slots = Object.entries(a)
  const won = slots.filter(([slot, id]) => soulCompare(id, b[slot] ?? id) === id).length
  return 2 * won >= slots.length ? a : b
}

/** Of the complete suites the recommended one, else the best. */
export function suiteMapBubbling(bySuite: ById<Outfit>, pieces: number, recommended = 0): Outfit | undefined {
  const isComplete = (outfit: Outfit = {}) => Object.keys(outfit).length >= pieces
  if (isComplete(bySuite[recommended])) return bySuite[recommended]
  const complete = Object.values(bySuite).filter(isComplete)
  return complete.length ? complete.reduce(suiteCompare) : undefined
}

function keepBest(outfit: Outfit, soul: SoulRecord): void {
  const slot = slotOf(soul)
  outfit[slot] = soulCompare(outfit[slot] ?? soul.id, soul.id)
}

function bestOutfit(souls: readonly SoulRecord[], type: SuiteType, recommended?: number): number[] {
  const bySuite: ById<Outfit> = {}
  const mixed: Outfit = {}
  for (const soul of souls) {
    const suite = suiteOf(soul)
    if (DBMgr.data.SoulSuiteDB[suite]?.type !== type) continue
    bySuite[suite] ??= {}
    keepBest(bySuite[suite], soul)
    keepBest(mixed, soul)
  }
  return Object.values(suiteMapBubbling(bySuite, SUITE_SLOTS[type].length, recommended) ?? mixed)
}

/** The best that a hero can wear without taking from another one, in the order of the slots. */
export function getOneWear(hero: number): number[] {
  const souls = allSouls().filter(({ useHeroId }) => !useHeroId || useHeroId === hero)
  const advice = DBMgr.data.SoulSuggestDB[hero]
  return [
    ...bestOutfit(souls, SuiteType.ATTRIBUTE, advice?.SoulType4[0]),
    ...bestOutfit(souls, SuiteType.SKILL, advice?.SoulType2[0]),
  ]
}
