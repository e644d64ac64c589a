import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { WeaponSummonModel } from '#modules/weaponSummon/WeaponSummonModel.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'

/**
 * A reward as it is shown. A second copy of a card shows the card first and then the fragments that it turned into; of a
 * soul the last value is the player's own.
 */
export type RewardRow = [item: number, count: Num, fragments?: number, soul?: number]

/** Rewards as replies and tables have them: pairs, or counts by item, in one map or several. */
export type Rewards = readonly (readonly Num[] | Readonly<Record<string, Num>>)[] | Readonly<Record<string, Num>>

/** What a reply says of the cards and souls that it brought. */
export interface GainResult {
  /** With items in place of the hero when the player had him. */
  addHeroRetList?: readonly { roleId: number; additemNumMap?: object }[]
  addGubaoResultList?: readonly { id: number; addGubao?: object | boolean }[]
  addActiveGubaoResultList?: readonly { id: number; addActiveGubao?: object | boolean }[]
  addSoulResultList?: readonly { soul: { id: number; itemId: number } }[]
  /** Items that the player has for the first time. */
  addFirstItemIdList?: readonly number[]
}

/** What the reward windows show, one after the other: new heroes, treasures and artifacts, then all of it. */
export interface RewardTipData {
  rewardList: RewardRow[]
  newHeroList: number[]
  newGubaoList: number[]
  newWeaponList: number[]
  newActiveGubaoList: number[]
  /** Cards of which any further copy turns into fragments. */
  fromDebris: number[]
  specialRewardList?: RewardRow[]

  // Added where the windows are opened
  style?: number
  /** One of `gubaoMarkupType`. */
  markupType?: number
  isModify?: boolean
  cb?: () => void
  str?: string
}

/** A hero or a treasure in a reply. */
interface Card {
  id: number
  isNew: boolean
}

/** Heroes, treasures and active treasures come as cards. */
const CARDS: readonly number[] = [ItemTypeEnums.ROLE, ItemTypeEnums.GUBAO, ItemTypeEnums.ACTIVE_TREASURE]
/** Only heroes above this quality get a window of their own. */
const PURPLE = 4

export function modifyRewardData(
  rewards: Rewards | null | undefined,
  gains?: GainResult | null,
  special?: Rewards | null,
): RewardTipData {
  const result = gains ?? {}
  const data: RewardTipData = {
    rewardList: [],
    newHeroList: [],
    newGubaoList: [],
    newWeaponList: WeaponSummonModel.getNewWeaponList(result.addFirstItemIdList ?? []),
    newActiveGubaoList: [],
    fromDebris: [],
  }
  /** Answers those of these cards that are new, and notes the others. */
  const sortCards = (cards: readonly Card[]): number[] => {
    const added = cards.flatMap(({ id, isNew }) => (isNew ? id : []))
    // of a new card that comes twice, the first copy is still the new one
    const repeats = cards.filter(({ id }) => !added.includes(id))
    data.fromDebris.push(...repeats.flatMap(({ id }) => DBMgr.idToItemId(id) || []))
    return added
  }
  const { addHeroRetList: heroes, addGubaoResultList: gubao, addActiveGubaoResultList: active } = result
  const newHeroes = sortCards((heroes ?? []).map(hero => ({ id: hero.roleId, isNew: !hero.additemNumMap })))
  data.newHeroList = newHeroes.filter(id => (DBMgr.data.RoleDB[id]?.quality ?? 0) > PURPLE)
  data.newGubaoList = sortCards((gubao ?? []).map(({ id, addGubao }) => ({ id, isNew: !!addGubao })))
  data.newActiveGubaoList = sortCards((active ?? []).map(({ id, addActiveGubao }) => ({ id, isNew: !!addActiveGubao })))
  const souls = (result.addSoulResultList ?? []).map(({ soul }): RewardRow => [soul.itemId, 1, 0, soul.id])
  data.rewardList = rewards ? rowsOf(rewards, data.fromDebris, souls) : [...souls]
  if (special) data.specialRewardList = rowsOf(special, data.fromDebris, souls)
  return data
}

/** Takes the souls that it shows out of the list, and notes the cards. */
function rowsOf(rewards: Rewards, repeats: number[], souls: RewardRow[]): RewardRow[] {
  return pairsOf(rewards).flatMap(([item = 0, count = 0]): RewardRow[] => {
    const row = num(item) ? DBMgr.row('itemsDB', item) : undefined
    if (!row) return []
    const copies = <T>(make: () => T) => Array.from({ length: int(count) }, make)
    if (CARDS.includes(row.type)) return copies(() => cardRow(row.id, repeats))
    if (row.type === ItemTypeEnums.SOUL) return copies(() => takeSoul(row.id, souls)).flat()
    return [[row.id, count]]
  })
}

/** The entries of a reward in any of its forms. */
export function pairsOf(rewards: Rewards | null | undefined): (readonly Num[])[] {
  if (!rewards) return []
  if (isMap(rewards)) return Object.entries(rewards)
  return rewards.flatMap(entry => (entry && !isMap(entry) ? [entry] : pairsOf(entry)))
}

function isMap(value: object): value is Readonly<Record<string, Num>> {
  return !Array.isArray(value)
}

function cardRow(card: number, repeats: number[]): RewardRow {
  if (repeats.includes(card)) return [card, 1, DBMgr.itemToDebrisReturnNumber(card)]
  repeats.push(card)
  return [card, 1]
}

function takeSoul(item: number, souls: RewardRow[]): RewardRow[] {
  const at = souls.findIndex(([id]) => id === item)
  return at < 0 ? [] : souls.splice(at, 1)
}
