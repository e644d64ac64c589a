import type { Num } from '#types'
import { Global } from '../../Global.ts'
import { DateUtil } from '../../koru/utils/DateUtil.ts'
import { DBMgr } from '../../managers/DBMgr.ts'
import { TipMgr } from '../../managers/TipMgr.ts'
import { KunlunModel } from '../../modules/xunxian/KunlunModel.ts'
import { int } from '../../utils/num.ts'
import type { Row } from '../db.ts'
import { UserModel } from '../UserModel.ts'
import { addDays } from './days.ts'
import type { GuildInfo } from './records.ts'

/** The ascent of Kunlun goes on by itself: no other fight may start, and no other music. */
export function istrusteeship(tell = false): boolean {
  const runs = KunlunModel.istrusteeship && KunlunModel.isAuto
  if (runs && tell) TipMgr.langTip(2210, '昆仑登仙')
  return runs
}

export function isRoleMaxStarLv(hero: Num): boolean {
  const owned = UserModel.instance.info.heroMap[hero]
  return owned !== undefined && !DBMgr.heroStarUp(hero, owned.starLv + 1)
}

/** The skill that a creature casts. */
export function getCreaturMainSkillId(group: Num, star = 1): number | undefined {
  return DBMgr.creaturStarUpMap[group]?.[star - 1]?.skill
}

/** Slots above this one have skills of a single level. */
const ACTIVE_SLOTS = 3

/** The active skill of a hero for so many cards, at the level that his stars give it. */
export function realskillid(
  slot: number,
  skill: number,
  cards: number,
  hero: { starLv: number } | undefined,
  role: Pick<Row<'RoleDB'>, 'id' | 'activeSkillLvGroupId'>,
): number {
  if (slot > ACTIVE_SLOTS) return skill
  const level = int(hero && DBMgr.heroStarUp(role.id, hero.starLv)?.skillLv[0], 1)
  return (role.activeSkillLvGroupId[cards - 1] ?? 0) + level - 1
}

const HIGH_VALUE_DAYS = 3

/** The button for players who paid much: from that payment on for three game days. */
export function isShowHeighValueBtn(): boolean {
  if (!Global.platform?.isOfficial || Global.audit) return false
  const { servertime, highValueUserCreateTime } = UserModel.instance
  return servertime < addDays(DateUtil.getBaseFiveOClockTime(highValueUserCreateTime), HIGH_VALUE_DAYS)
}

/** Keeps the player's own membership in step with what the server says of his guild. */
export function synchronizationGuildMember({ guild, guildMemberMap }: GuildInfo): void {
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
