import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

/** The bosses, and how guild and player stand with the one that was asked for. Maps go by boss. */
export interface GuildBossState {
  /** Milliseconds for which each is still open. */
  copyInfoMap: ById<number> | null
  /** Attempts that are left. */
  extraMap: ById<number> | null
  topCopyUserList?: { name: string; harm: number }[] | null
  /** The player's place by damage, and his best damage. */
  harmSort: number
  harm: number
  /** What a sweep repeats. */
  localMaxDamage: number
  /** Of the guild: place and points; of the points those that the player won. */
  guildRankNum?: number
  guildPoints?: number
  userpoints?: number
}

interface Leader {
  leaderId?: number
  leaderName?: string
  userPic?: number | string
  lv?: number
  userHeadsFrame?: number
  userHeadsFrameExt?: string | null
  tianDaoId?: number
}

export interface RankedGuild extends Leader {
  guildName: string
  /** Row of `GuildIconDB`. */
  guildFlag: number
  bossPoints: number
  userTitle?: number | null
  userModel?: number | null
}

export interface GuildBossRanking extends Leader {
  guildBossInfoList?: RankedGuild[] | null
  rankNum?: number
  guildPoints?: number
  guildName?: string
  guildFlag?: number
  /** The reward for yesterday's rank, where it was still due. */
  rewardMap?: ById<number> | null
  shareResult?: GainResult
}

/** A member's best fight against a boss. */
export interface DamageRecord extends Omit<ShownTeam, 'gbStarLv' | 'teamCreatur'> {
  uId: number
  userName: string
  userPic: number | string
  userLv: number
  userHeadsFrame: number
  userHeadsFrameExt: string | null
  tianDaoId: number
  fightValue: number
  damage: number
  teamCreatur?: { aptitudeId?: number } | null
  gbStarLv: number
}

export const RankDay = { TODAY: 1, YESTERDAY: 0 } as const

declare module '#types' {
  interface Messages {
    12522: { ask: { copyId: number }; answer: GuildBossState }
    /** Opens a boss. */
    12523: { ask: { copyId: number }; answer: object }
    /** Repeats the player's best damage. */
    12529: {
      ask: { copyId: number; copyType: number }
      answer: { rewardItemMap: ById<number> | null; shareResult?: GainResult }
    }
    12528: { ask: { istoday: number }; answer: GuildBossRanking }
    12524: { ask: { copyId: number }; answer: { recordFightValueList?: DamageRecord[] | null } }
  }
  interface Events {
    /** A boss was chosen; its place in the list. */
    GUILDBOSSTABHANDLE: [tab: { index: number }]
    GUILDBOSSREST: []
    GUILDBOSSFASTTIP: [sweep: { damage: number; copyId: number; cb: () => void }]
    GUILDBOSSRANKREWARD: [ranking: GuildBossRanking]
    GUILDHARMRANKS: [copyId: number]
  }
}
