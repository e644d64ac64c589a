import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type {
  ById,
  GubaoResult,
  HeroResult,
  LoginAdditionInfo,
  OrnamentRecord,
  SoulRecord,
} from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { entryOf } from './handlers.ts'
import type { Player } from './Player.ts'
import { Goal, progress } from './progress.ts'
import { ensure } from './refusal.ts'

/** A cost or a reward, as tables and replies have them: pairs of item and count, or counts by item. */
export type Items = readonly (readonly Num[])[] | Readonly<ById<Num>>

/** What a reply says of the gains that are more than a count. A feature's own kind of item may add a member. */
export interface ShareResult {
  addHeroRetList?: (HeroResult & { roleId: number })[]
  addGubaoResultList?: GubaoResult[]
  addActiveGubaoResultList?: { id: number; addActiveGubao?: LoginAdditionInfo['activeGubaoMap'][string] }[]
  addSoulResultList?: { soul: SoulRecord }[]
  addOrnamentsList?: OrnamentRecord[]
  /** Counted items that the player never had before. */
  addFirstItemIdList?: number[]
}

/** What most replies say of a reward. The last two are the player's own of this request, and follow later changes. */
export interface Reward {
  /** What was granted, by item. A card counts as itself, even where it turned into fragments. */
  rewardMap: ById<number>
  itemNumMap: ById<number>
  shareResult: ShareResult
}

/** Each of them may be a record of its own. */
const MAX_UNCOUNTED_AT_ONCE = 1000

/** Counts by item, of so many times these items. Tables write item 0 or count 0 for "nothing". */
export function sumItems(items: Items, times = 1): ById<number> {
  const sums: ById<number> = {}
  for (const [item, each] of Array.isArray(items) ? items : Object.entries(items)) {
    const total = Number(each) * times
    if (!Number(item) || total === 0) continue
    ensure(Number.isSafeInteger(total) && total > 0 && times > 0, '数量有误')
    sums[item] = (sums[item] ?? 0) + total
  }
  return sums
}

export function countOf({ info }: Player, item: Num): number {
  return info.itemNumMap[item] ?? 0
}

/** Sets a count without any of the effects of paying or granting. */
export function setCount(player: Player, item: Num, count: number): void {
  player.info.itemNumMap[item] = count
  player.itemNumMap[item] = count
}

export function canPay(player: Player, cost: Items, times = 1): boolean {
  return Object.entries(sumItems(cost, times)).every(([item, count]) => countOf(player, item) >= count)
}

/** Takes a cost so many times, or refuses the request and names what is short. */
export function pay(player: Player, cost: Items, times = 1): Pick<Reward, 'itemNumMap'> {
  for (const [item, count] of Object.entries(sumItems(cost, times))) {
    ensure(countOf(player, item) >= count, `${DBMgr.data.itemsDB[item]?.name ?? '道具'}不足`)
    setCount(player, item, countOf(player, item) - count)
    progress(player, Goal.SPEND_ITEM, count, Number(item))
  }
  return { itemNumMap: player.itemNumMap }
}

/** Gives a reward so many times. Experience raises the level; features say under `items` how their kinds are given. */
export function grant(player: Player, reward: Items, times = 1): Reward {
  const rewardMap = sumItems(reward, times)
  for (const [id, count] of Object.entries(rewardMap)) {
    const item = DBMgr.data.itemsDB[id]
    if (!item) throw new Error(`itemsDB has no row ${id}`)
    const giveOne = entryOf(player.turn, feature => feature.items?.[item.type])
    if (giveOne) {
      ensure(count <= MAX_UNCOUNTED_AT_ONCE, '数量过多')
      for (let given = 0; given < count; given++) giveOne(player, item)
    } else if (item.id === ItemEnums.EXP) addExperience(player, count)
    else addCounted(player, item.id, count)
    progress(player, Goal.GAIN_ITEM, count, item.id)
  }
  return { rewardMap, itemNumMap: player.itemNumMap, shareResult: player.shareResult }
}

/** Whether the player has such an item as a count in his bag. */
export function isCounted({ turn }: Player, item: Num): boolean {
  const row = DBMgr.data.itemsDB[item]
  return row !== undefined && row.id !== ItemEnums.EXP && !entryOf(turn, feature => feature.items?.[row.type])
}

/** Adds an entry to one of the lists of this request's `shareResult`. */
export function share<K extends keyof ShareResult>(
  { shareResult }: Player,
  list: K,
  entry: NonNullable<ShareResult[K]>[number],
): void {
  Object.assign(shareResult, { [list]: [...(shareResult[list] ?? []), entry] })
}

/** A second copy of a card turns into fragments; answers them by item. */
export function grantFragments(player: Player, card: Num): ById<number> {
  return grant(player, [[DBMgr.itemToDebrisItemId(card), DBMgr.itemToDebrisReturnNumber(card)]]).rewardMap
}

/** For the replies that say the player's level and experience; to be called after granting. */
export function levelOf({ info: { baseInfo } }: Player): { userLv: number; userExp: number } {
  return { userLv: baseInfo.userLv, userExp: baseInfo.userExp }
}

function addCounted(player: Player, item: number, count: number): void {
  if (player.info.itemNumMap[item] === undefined) share(player, 'addFirstItemIdList', item)
  const total = countOf(player, item) + count
  ensure(Number.isSafeInteger(total), '数量过多')
  setCount(player, item, total)
}

/** At the highest level the experience stops at that level's full bar. */
function addExperience(player: Player, experience: number): void {
  const { baseInfo } = player.info
  const levels = DBMgr.data.LeaderLvUpDB
  baseInfo.userExp += experience
  for (let level = levels[baseInfo.userLv]; level && baseInfo.userExp >= level.requirExp; ) {
    const next = levels[level.id + 1]
    baseInfo.userExp = next ? baseInfo.userExp - level.requirExp : level.requirExp
    if (!next) return
    baseInfo.userLv = next.id
    grant(player, next.reward)
    level = levels[baseInfo.userLv]
  }
}
