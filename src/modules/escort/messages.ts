import type { ById } from '#model/LoginSnapshot.ts'
import type { HeroSheet, RivalTeamData } from '#model/scene/RivalTeam.ts'
import type { RankEntry, Ranking } from '#modules/rank/messages.ts'
import type { Num } from '#types'

/** A ship: the player's own, another player's or a made-up captain's. Times are in milliseconds. */
export interface ShipRecord {
  /** A row of `EscortDB`; below 0 a captain of `EscortrobotDB`. Absent before the first draw. */
  id?: number
  uId?: number
  name?: string
  /** It has been robbed. */
  rob?: boolean
  /** Absent until it sets out. */
  startTime?: number
  endTime?: number
  /** Its lane, from 1 on. */
  fairway?: number
  rewardsType?: number
  /** Power of a made-up captain's team, and of a player's. */
  fightValue?: number
  defFightValue?: number
  /** Of the own ship: what is still on board, as "3:200&4:10". */
  reward?: string
  robUIdList?: number[]
  refreshNum?: number
  /** The client marks the own one. */
  isMySelf?: boolean
}

/** The day's counts, and all ships that are under way. */
export interface EscortData {
  robNum: number
  escortNum: number
  /** Voyages ever begun. */
  totalEscortNum: number
  escort?: ShipRecord | null
  shipBaseInfoMap: ById<ShipRecord> | null
  shipRobotMap: ById<ShipRecord> | null
}

/** An attack on the own ship that has just come in; the share is in ten-thousandths. */
export interface VoyageAttack {
  name: string
  robRes: boolean
  robPro: number
}

export interface RobberyRecord {
  robUId: number
  pic: Num
  lv: number
  userHeadsFrame: number
  userHeadsFrameExt: string
  tianDaoId: number
  name: string
  robUFight: number
  robTime: number
  robReward: string
}

export interface EscortRankEntry extends RankEntry {
  lv?: number
}

type WeekRanking = Ranking & { rankList: EscortRankEntry[] | null; userValue1?: number }

/** A player's team as it is; of a made-up captain only his heroes. */
export type GuardTeam = Partial<RivalTeamData> & { ermMap?: ById<HeroSheet> }

declare module '#types' {
  interface Messages {
    14001: { ask: object; answer: EscortData }
    /** Draws a ship, takes the best one, and sets out. */
    14003: { ask: object; answer: { escort: ShipRecord } }
    14004: { ask: object; answer: { escort: ShipRecord } }
    14005: { ask: object; answer: { escort: ShipRecord; escortNum: number } }
    14006: { ask: object; answer: { recordList: RobberyRecord[] | null } }
    /** The own ship comes in. */
    14007: { ask: object; answer: { recordList: VoyageAttack[] | null; residueRewardMap: ById<number> | null } }
    /** Somebody's ship, its guards, and the attack on it. Made-up captains go by their ship's negative id. */
    14008: { ask: { uId: number }; answer: { robtime: number; robRewardMap: ById<number> | null } }
    14009: { ask: { uId: number }; answer: { heroList: HeroSheet[] | null; fightValue: number } }
    14010: { ask: { uId: number }; answer: GuardTeam }
    /** Last week's ranking. */
    14013: { ask: { minRank: number; maxRank: number }; answer: WeekRanking }
  }
  interface Events {
    ESCORTSHIPINFOTIP: [ship: ShipRecord]
    ESCORTSHIPPREVIEW: [ship: { shipId: number }]
    /** The player's ship has set out. */
    ESCORTSHIPSELECTDEPARTHANDLE: []
    /** A ship has come in. */
    ESCORTSUCESS: []
    /** The ships on the map are no longer what they were. */
    ESCORTREFRESH: []
  }
}
