import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { ORNAMENT_SLOTS } from '#model/equipSlots.ts'
import type { LoginAdditionInfo, OrnamentRecord } from '#model/LoginSnapshot.ts'
import { int } from '#utils/num.ts'

// The workshop's arithmetic, for its windows and for the server.

type Recipe = Row<'EquipDB'>
type CountOf = (item: number) => number

/** What one piece takes, and the item that it becomes. */
export function partsOf(recipe: Recipe) {
  const [[currency = 0, price = 0] = [], [material = 0, needed = 0] = []] = recipe.composeItemsID.map(pair =>
    pair.map(one => int(one)),
  )
  return { product: DBMgr.equipItem[recipe.id]?.id ?? 0, currency, price, material, needed }
}

export function maxPieces(recipe: Recipe, countOf: CountOf): number {
  const { currency, price, material, needed } = partsOf(recipe)
  return Math.min(Math.floor(countOf(material) / needed), Math.floor(countOf(currency) / price))
}

/**
 * All that the held pieces and coins allow: the highest tier first, and new pieces are pushed up the tiers at once.
 * Answers by how much each item's count changes, the currency included.
 */
export function planOneKey(recipes: readonly Recipe[], countOf: CountOf): Map<number, number> {
  const changes = new Map<number, number>()
  const change = (item: number, by: number) => changes.set(item, (changes.get(item) ?? 0) + by)
  const forge = (recipe: Recipe): boolean => {
    const pieces = maxPieces(recipe, item => countOf(item) + (changes.get(item) ?? 0))
    if (pieces <= 0) return false
    const { product, currency, price, material, needed } = partsOf(recipe)
    change(currency, -pieces * price)
    change(material, -pieces * needed)
    change(product, pieces)
    return true
  }
  for (let lowest = recipes.length - 1; lowest >= 0; lowest--) recipes.slice(lowest).every(forge)
  return changes
}

export function gainsOf(changes: ReadonlyMap<number, number>): [item: number, count: number][] {
  return [...changes].filter(([, count]) => count > 0).sort(([a], [b]) => a - b)
}

const YIELD_SETTINGS = {
  fragments: { 5: 'ORANGE_HEROS_TRANSFORMED', 4: 'PURPLE_HEROS_TRANSFORMED', 3: 'BLUE_HEROS_TRANSFORMED' },
  artifacts: { 5: 'ORANGE_WARRIOR_DISINTEGRATES', 4: 'PURPLE_WARRIOR_DISINTEGRATES' },
} as const

export type Surplus = keyof typeof YIELD_SETTINGS

/** The currency that fragments or artifacts turn into. */
export function yieldItem(kind: Surplus): number {
  return int(DBMgr.setting(YIELD_SETTINGS[kind][5]).split('|')[1])
}

/** How much of it one of them brings; 0 for a quality that can't be converted. */
export function unitYield(kind: Surplus, { quality }: Row<'itemsDB'>): number {
  const setting = Object.entries(YIELD_SETTINGS[kind]).find(([key]) => int(key) === quality)?.[1]
  return setting ? int(DBMgr.setting(setting).split('|')[2]) : 0
}

const ORNAMENT_ITEMS = 12_000
const KINDS_PER_QUALITY = 100
export const ORNAMENTS_AT_ONCE = { min: 2, max: 5 } as const

export const ornamentItem = (configId: number) => ORNAMENT_ITEMS + configId
export const ornamentQuality = (configId: number) => Math.floor(configId / KINDS_PER_QUALITY)
export const firstOrnament = (quality: number) => KINDS_PER_QUALITY * quality + 1

/** The chance in ten-thousandths and the coins for so many ornaments of a quality. */
export function synthesisTerms(quality: number, count: number): { chance: number; coins: number } {
  const row = DBMgr.data.ornamentsDB[firstOrnament(quality)]
  return { chance: int(row?.synthesisProbability[count - 1]), coins: int(row?.synthesisConsume[count - 1]) }
}

/** So much of the progress item earns the reward ornament. */
export function milestone(): { item: number; threshold: number; reward: number } {
  const [item, threshold] = DBMgr.setting('ORNAMENTS_SYNTHESIS_REWARD_CONDITION').split('|')
  return { item: int(item), threshold: int(threshold), reward: int(DBMgr.setting('ORNAMENTS_SYNTHESIS_REWARD')) }
}

/** Those that may be melted, the plainest first. */
export function spareOrnaments({ ornamentsMap, heroEquipMap }: LoginAdditionInfo): OrnamentRecord[] {
  const worn = new Set(Object.values(heroEquipMap).flatMap(slots => ORNAMENT_SLOTS.map(slot => slots[slot]?.itemId)))
  const isSpare = ({ id, configId, isLock, useHeroId }: OrnamentRecord) =>
    !isLock && useHeroId <= 0 && !worn.has(id) && int(DBMgr.data.ornamentsDB[configId]?.synthesisResult) > 0
  return Object.values(ornamentsMap)
    .filter(isSpare)
    .sort((a, b) => a.configId - b.configId)
}

export function heroesWithAllStars({ heroMap }: LoginAdditionInfo): Row<'RoleDB'>[] {
  const finished = Object.values(heroMap).filter(({ roleId, starLv }) => starLv >= DBMgr.getRoleStarMax(roleId))
  return finished.flatMap(({ roleId }) => DBMgr.data.RoleDB[roleId] ?? [])
}
