import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import type { Rewards } from '#model/scene/rewards.ts'

/** The day's duel as the player's guild sees it. Times are milliseconds. */
export interface DuelInfo {
  /** A `Phase`. */
  status: number
  /** A `Part`. */
  gStatus: number
  /** Active members of the guild. */
  activeNum: number
  /** When matching, fighting and the fights themselves end. */
  showTime: number
  battleTime: number
  endTime: number
}

export interface DuelStrongholdRecord {
  /** Its holder; below 0 a row of `GuildBattleRobotDB`. */
  uId: number
  name: string
  /** Row of `HeadsModelDB`. */
  heroId: number
  fightValue: number
  /** Stars that it still holds. */
  starNum: number
}

/** Both guilds' strongholds, the foremost first. */
export interface DuelSides {
  selfSHList: DuelStrongholdRecord[] | null
  rivalSHList?: DuelStrongholdRecord[] | null
  selfStarNum: number
  rivalStarNum?: number | null
  rivalGuildName?: string | null
  rivalGuildFlag?: number | null
  /** How often the player has attacked with each hero, and in all. */
  heroChallengeMap?: ById<number> | null
  challengeNum: number
}

export interface DuelOpponent {
  guildBattleTeamInfo?: RivalTeamData | null
  rivalId: number
  /** Row of `GuildBattleRewardDB`. */
  rank: number
  name: string
  pic: number | string
  defWinNum: number
  /** The holder's power where one, two or three stars are fought for. */
  fightStart1: number
  fightStart2: number
  fightStart3: number
  challengeNum: number
  rStarNum: number
}

export interface DuelBattleRecord {
  recordTime: number
  starNum: number
  win: boolean
  /** Attacker and holder. */
  uId: number
  shId: number
  /** The guild whose records these are: its own attacks point to the right. */
  uGId: number
}

export interface DuelRecords {
  recordList: DuelBattleRecord[] | null
  userInfoMap: ById<{ uId: number; name: string; pic: number | string; gId: number }> | null
}

export interface DuelRankEntry {
  id: number
  name: string
  pic: number | string
  userHeadsFrame: number
  userHeadsFrameExt: string | null
  tianDaoId: number
  userTitle?: number | null
  userModel?: number | null
  /** Stars and challenge points. */
  value1: number
  value2: number
}

export interface DuelRanking {
  rankList: DuelRankEntry[] | null
  userRank?: number
  userValue1?: number
  userValue2?: number
}

declare module '#types' {
  interface Events {
    /** `activeInfo` of the model has gone on to another phase. */
    GUILDDUELPHASE: [phase: number]
    /** It is about another day's duel: the last one is over and done with. Told before the new one's phase. */
    GUILDDUELGONE: []
  }
  interface Messages {
    14710: { ask: object; answer: DuelInfo }
    14701: { ask: object; answer: DuelSides }
    14702: { ask: { rivalId: number; isRival: boolean }; answer: DuelOpponent }
    /** Records of one stronghold, of the player and of his guild. */
    14705: { ask: { shId: number }; answer: DuelRecords }
    14706: { ask: object; answer: DuelRecords }
    14707: { ask: object; answer: DuelRecords }
    /** The own guild's members and the rival's. */
    14708: { ask: object; answer: DuelRanking }
    14709: { ask: object; answer: DuelRanking }
    14711: { ask: object; answer: { taskGuildBattleMap: ById<TaskRecord> | null } }
    /** `itemNumMap` holds what was gained. */
    14712: { ask: { id: number }; answer: { itemNumMap?: ById<number> | null } }
    /** What the duel puts up for the guild's auction. */
    14713: { ask: object; answer: { rewardMapList: Rewards } }
  }
  interface Events {
    GUILDDUEL: []
    GUILDDUELINFO: [stronghold: ShownStronghold]
    GUILDDUELNOTICE: [stronghold: ShownStronghold]
  }
}

/** A stronghold's holder, and the battlefield on which it was tapped. */
export interface ShownStronghold {
  id: number
  dir: Side
}

/** Of the battlefield: also the direction into which it is drawn. */
export const Side = { RIVAL: 1, OWN: -1 } as const
export type Side = (typeof Side)[keyof typeof Side]
