import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'

export interface Drops {
  dropItemMap: ById<number>
  shareResult?: GainResult
}

declare module '#types' {
  interface Messages {
    /** Uses so many of an item. */
    10301: { ask: { itemId: number; itemNum: number }; answer: Drops }
    /** Opens chests to choose from: the picks by position from 1 on, or by hero card. */
    10307: { ask: { itemId: Num; positionMap: ById<number> }; answer: Drops }
    10309: { ask: { itemId: Num; heroMap: ById<number> }; answer: Drops }
    /** Puts pieces together so many times. */
    10308: { ask: { itemId: number; synNum: number }; answer: Drops }
  }
  interface Events {
    /** The bag's contents have changed behind its back. */
    UPDATENEWBAG: []
  }
}

export type Item = Row<'itemsDB'>

/** Values of `type` in `itemsDB` that the bag does something with. */
export const BagItem = {
  CHEST: 7,
  ARTIFACT: 14,
  CHOICE_CHEST: 15,
  PIECES: 17,
  SKILL_BOOK: 19,
  EGG: 20,
  HOURGLASS: 23,
  HERO_CHEST: 24,
} as const

/** Values of `bagType`. */
export const BagPage = { ITEMS: 1, EQUIPMENT: 6, ARTIFACTS: 8, CREATURES: 9, PILLS: 10, SOULS: 11 } as const

/** No window uses or composes more at once. */
export const MAX_AT_ONCE = 99

export function isUsedByCount({ type }: Item): boolean {
  return type === BagItem.CHEST || type === BagItem.EGG || type === BagItem.HOURGLASS
}

export function isChoiceChest({ type }: Item): boolean {
  return type === BagItem.CHOICE_CHEST || type === BagItem.HERO_CHEST
}

/** How many pieces one composition takes. */
export function piecesPerResult({ param: [pieces] }: Item): number {
  return pieces || 1
}

/** Skill books of creatures are counted in a map of their own. */
export function ownedCount({ id, type }: Item): number {
  const user = UserModel.instance
  return type === BagItem.SKILL_BOOK ? (user.creaturSkillMap[id]?.num ?? 0) : user.getItemNum(id)
}

/** The items of a page that the player holds at least once. */
export function itemsOnPage(page: number): Item[] {
  return Object.entries(UserModel.instance.itemNumMap).flatMap(([id, count]) => {
    const item = DBMgr.data.itemsDB[id]
    return item?.bagType === page && count > 0 ? item : []
  })
}

export function useItem({ id }: Item, count: number, done: () => void): void {
  Http.send(10301, { itemId: id, itemNum: count }, showingDrops(done))
}

export function composeItem({ id }: Item, times: number, done: () => void): void {
  Http.send(10308, { itemId: id, synNum: times }, showingDrops(done))
}

/** The reward shows even if the window that asked is gone. */
export function showingDrops(done: () => void): (reply: Drops) => void {
  return ({ dropItemMap, shareResult }) => {
    TipMgr.modifyRewardDataTip(dropItemMap, shareResult)
    RedMgr.updateRed(RedMgr.BAG)
    done()
  }
}
