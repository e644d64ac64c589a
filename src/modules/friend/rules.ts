import { DAY_MS, HOUR_MS, MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import type { PlayerBaseInfo, Players } from './messages.ts'

const WEEK_MS = 7 * DAY_MS

export const friendLimit = () => int(DBMgr.setting('FRIEND_LIMIT'))

/** The players of a reply's map, by ascending id. */
export function listOf(players: Players | undefined): PlayerBaseInfo[] {
  return Object.values(players ?? {}).sort((one, other) => one.uId - other.uId)
}

/** Whether the player may have another friend, as far as the client knows; a toast tells him if not. */
export function checkRoomForFriend(): boolean {
  const { friendNum } = UserModel.instance
  const isFull = friendNum !== undefined && friendNum >= friendLimit()
  if (isFull) TipMgr.langTip(1669 /* 好友数量已达上限 */)
  return !isFull
}

export const friendCountText = (friends: number) => `${DBMgr.getLang(1457 /* 好友 */)}:${friends}/${friendLimit()}`

/** Sorts those first who are online, and then those who left last. */
export function byPresence(one: PlayerBaseInfo, other: PlayerBaseInfo): number {
  if (one.online || other.online) return Number(!!other.online) - Number(!!one.online)
  return (other.offlineTime ?? 0) - (one.offlineTime ?? 0)
}

export function presenceText({ online, offlineTime = 0 }: PlayerBaseInfo): string {
  if (online) return DBMgr.getLang(1605 /* 在线 */)
  const seconds = Math.floor(UserModel.instance.servertime / SECOND_MS) - offlineTime
  const away = Math.max(1, seconds) * SECOND_MS
  if (away < HOUR_MS) return DBMgr.getLang(1671 /* …分钟前在线 */, Math.ceil(away / MINUTE_MS))
  if (away < DAY_MS) return DBMgr.getLang(1672 /* …小时前在线 */, Math.ceil(away / HOUR_MS))
  if (away < WEEK_MS) return DBMgr.getLang(1673 /* …天前在线 */, Math.ceil(away / DAY_MS))
  return DBMgr.getLang(1674 /* 很久没有上线了 */)
}

onReturnToLogin(() => {
  UserModel.instance.friendNum = undefined
})
