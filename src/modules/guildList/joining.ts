import { twoUnitsText } from '#common/timeLeft.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GuildRecord } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { isFull } from '#modules/guild/rules.ts'
import { int } from '#utils/num.ts'

/** What a player without a guild can do about this one. */
export type Way = 'join' | 'full' | 'apply' | 'withdraw'

export function waysInto(guild: GuildRecord, applications: readonly number[]): Way[] {
  const full = isFull(guild)
  const hasApplied = applications.includes(guild.id)
  if (guild.joinCheck && hasApplied) return full ? ['full', 'withdraw'] : ['withdraw']
  if (full) return ['full']
  return [guild.joinCheck ? 'apply' : 'join']
}

/** Whether the player has left a guild too lately to join another one; he is told so. */
export function isCooling(exitTime = 0): boolean {
  if (!exitTime) return false
  const isFirstDay = SceneModel.getOpenSeverDay() <= 1
  const period = int(DBMgr.setting(isFirstDay ? 'GUILD_APPLY_COOLING_FIRST_TIME' : 'GUILD_APPLY_COOLING_TIME'))
  const left = period - (Math.floor(UserModel.instance.servertime / SECOND_MS) - exitTime)
  if (left <= 0) return false
  TipMgr.langTip(1748 /* 刚离开仙盟不久，暂时不… */, `${DBMgr.getLang(1463 /* 剩余时间 */)}:${twoUnitsText(left)}`)
  return true
}
