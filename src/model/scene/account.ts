import { DateUtil } from '#koru/utils/DateUtil.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import { Global } from '#src/Global.ts'
import { SceneModel } from '../SceneModel.ts'
import { UserModel } from '../UserModel.ts'
import { addDays } from './days.ts'
import type { GuildInfoRecord } from './records.ts'

/** The ascent of Kunlun goes on by itself: no other fight may start, and no other music. */
export function istrusteeship(tell = false): boolean {
  const runs = KunlunModel.istrusteeship && KunlunModel.isAuto
  if (runs && tell) TipMgr.langTip(2210 /* …正在自动战斗，请先… */, '昆仑登仙')
  return runs
}

/** A fight has the screen. One that runs unattended leaves it to whatever else the player does. */
export function isWatchingFight(): boolean {
  return SceneModel.running && !istrusteeship()
}

/** The same from the moment on in which the fight is being prepared. */
export function isInFight(): boolean {
  return SceneModel.inGame && !istrusteeship()
}

const HIGH_VALUE_DAYS = 3

/** The button for players who paid much: from that payment on for three game days. */
export function isShowHeighValueBtn(): boolean {
  if (!Global.platform?.isOfficial || Global.audit) return false
  const { servertime, highValueUserCreateTime } = UserModel.instance
  return servertime < addDays(DateUtil.getBaseFiveOClockTime(highValueUserCreateTime), HIGH_VALUE_DAYS)
}

/** Keeps the player's own membership in step with what the server says of his guild. */
export function synchronizationGuildMember({ guild, guildMemberMap }: GuildInfoRecord): void {
  const user = UserModel.instance
  const own = guildMemberMap?.[user.uId]
  user.guildMember = guild
    ? {
        guild: guild.id,
        uId: own?.uId ?? user.uId,
        position: own?.position ?? 0,
        lv: guild.lv,
        contribute: guild.contribute,
      }
    : null
  user.guildLv = guild?.lv ?? 0
}
