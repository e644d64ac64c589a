// What the player has of a treasure, as cells and popups tell it.
import { TreasureKind } from '#enums/TreasureKind.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { addDays } from '#model/scene/days.ts'
import { UserModel } from '#model/UserModel.ts'
import { starPrice } from './rules.ts'

/** Later stars take no fragments of the treasure itself. */
export const LAST_FRAGMENT_STAR = 5

/** The own fragments that the treasure's next step takes, which is its activation at first; 0 for none. */
export function fragmentsNeeded(treasure: Row<'GubaoDB'>): number {
  const record = UserModel.instance.gubaoMap[treasure.id]
  return record ? (starPrice(treasure, record.starLv)?.own[1] ?? 0) : treasure.synthesisNum
}

/** "碎片：12/30": those held, against the activation or against the first step from `star` on that takes any. */
export function fragmentLine(treasure: Row<'GubaoDB'>, star: number): string {
  const user = UserModel.instance
  const grows = treasure.type !== TreasureKind.SPECIAL && user.gubaoMap[treasure.id] !== undefined
  let needed = grows ? 0 : treasure.synthesisNum
  for (let step = star; !needed && step <= LAST_FRAGMENT_STAR; step++) needed = starPrice(treasure, step)?.own[1] ?? 0
  return `${DBMgr.getLang(1207 /* 碎片 */)}：${user.getItemNumFormat(treasure.debrisId)}${needed ? `/${needed}` : ''}`
}

/** Only for a treasure that the player has for a limited time. */
export function expiryOf(treasure: Row<'GubaoDB'>): { hasExpired: boolean; daysLeft: number } | undefined {
  const { gubaoMap, servertime } = UserModel.instance
  const expireTime = gubaoMap[treasure.id]?.expireTime
  if (!treasure.time || !expireTime) return undefined
  const today = addDays(SceneModel.getEveryDayRefreshTime(), -1)
  const lastDay = new Date(expireTime).setHours(DBMgr.refreshHour, 0, 0, 0)
  return { hasExpired: expireTime <= servertime, daysLeft: Math.round((lastDay - today) / DAY_MS) }
}
