import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'

export type Item = Row<'itemsDB'>

/** Values of `bagType`. */
export const BagPage = { ITEMS: 1, EQUIPMENT: 6, ARTIFACTS: 8, CREATURES: 9, PILLS: 10, SOULS: 11 } as const

/** No window uses or composes more at once. */
export const MAX_AT_ONCE = 99

export function isUsedByCount({ type }: Item): boolean {
  return type === ItemTypeEnums.CHEST || type === ItemTypeEnums.EGG || type === ItemTypeEnums.HOURGLASS
}

export function isChoiceChest({ type }: Item): boolean {
  return type === ItemTypeEnums.CHOICE_CHEST || type === ItemTypeEnums.HERO_CHEST
}

/** How many pieces one composition takes. */
export function piecesPerResult({ param: [pieces] }: Item): number {
  return pieces || 1
}

/** Skill books of creatures are counted in a map of their own. */
export function ownedCount({ id, type }: Item): number {
  const user = UserModel.instance
  return type === ItemTypeEnums.SKILL_BOOK ? (user.creaturSkillMap[id]?.num ?? 0) : user.getItemNum(id)
}

/** The items of a page that the player holds at least once. */
export function itemsOnPage(page: number): Item[] {
  return Object.entries(UserModel.instance.itemNumMap).flatMap(([id, count]) => {
    const item = DBMgr.data.itemsDB[id]
    return item?.bagType === page && count > 0 ? item : []
  })
}
