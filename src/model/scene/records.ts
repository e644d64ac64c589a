import type { WindowId } from '#koru/ui/window.ts'
import type { EventName, Events, Num } from '#types'
import type { Row } from '../db.ts'
import type { ById } from '../LoginSnapshot.ts'
import type { ExpeditionResult } from './modes.ts'
import type { RewardRow } from './rewards.ts'

/** A hero of a fight as its result shows him. */
export interface FighterInfo {
  roleId: number
  lv: number
  star: number
  /** Its `id` is that of a hired hero in the expedition. */
  heroAttmap?: { id?: Num | true }
}

/** What the server says as a fight begins: above all what falls in it. */
export interface EnterData {
  itemNumMap?: ById<number> | null
  /** Of the secret area: waves that come, items of the win, and by hidden wave those of its boss's bar and death. */
  dropItemInfo?: {
    idList?: number[] | null
    winItemMap?: ById<number> | null
    hideDrop1?: ById<ById<number>[]> | null
    hideDrop2?: ById<ById<number>> | null
  }

  // What the end of the fight adds for the result window
  dropItem?: ById<number> | RewardRow[] | null
  gubaoMarkupType?: number
  /** Of the labyrinth. */
  shareResult?: object
  starList?: number[]
  /** Of the world boss. */
  validState?: number
  /** Of the trial: the damage of this fight, and the best so far. */
  hurt?: number
  harm?: number
  isCrossServer?: boolean
  data?: ExpeditionResult
}

/** The idle income of the main line; times are seconds. */
export interface HangUpData {
  startTime: number
  lastCalculateTime: number
  earningeItemMap: ById<number>
  /** On top of the usual limit. */
  extTimeLimit?: number
  /** Quick fights of today, paid and free. */
  fastNum: number
  freeFastNum: number
  /** More of them a day, free and paid. */
  extSweepFreeNum?: number
  extSweepUseNum?: number
}

export interface GuildRecord {
  id: number
  name: string
  /** Its banner, a row of `GuildIconDB`. */
  flag: number
  lv: number
  /** Gathered within the level. */
  exp: number
  /** The guild's pool of activity. */
  contribute: number
  /** The leader's name. */
  cdrName: string
  memberNum: number
  /** 0: players of any level may join. */
  joinLowestLv: number
  /** Whether an officer has to approve who joins. */
  joinCheck: boolean
  notice: string
  /** Places beyond those of its level. */
  expandLimit?: number
}

export interface GuildMemberRecord {
  uId: number
  name: string
  /** 1 leader, 2 vice-leader, 3 member: `Office` of the guild's rules. */
  position: number
  fightValue: number
  weekContribute: number
  /** 0 offline. */
  onlineState: number
  userPic: number
  userLv: number
  userHeadsFrame: number
  userHeadsFrameExt: string
  tianDaoId: number
}

/** The player's guild, or without one those that he can join. */
export interface GuildInfoRecord {
  guild?: GuildRecord
  /** By the players' `uId`. */
  guildMemberMap?: ById<GuildMemberRecord>
  guildList?: GuildRecord[]
  /** Guilds that haven't answered the player's application yet. */
  applyList?: number[]
  /** When the player last left a guild, in seconds. */
  exitTime?: number
}

/** State of the account's phone number. */
export interface PhoneBinding {
  status: number
  lastTime?: number
  awardTime?: number
}

/** Where a window leads back to. */
export type JumpData =
  | { type: 0; uiName: WindowId }
  | { type: 1; uiName: WindowId; msgName: EventName; data: Events[EventName][0] }
  | { type: 2; uiName: WindowId; data: number }

/** Places in the world boss's ranks, the player's and his group's. */
export interface BossRanks {
  sortNum: number
  groupSortNum: number
}

/** A labyrinth's rows while its window is closed. */
export interface LabyrinthRows {
  chaosLabyrinthCopyRewardTb: Row<'ChaosLabyrinthCopyRewardDB'>
  chaosLabyrinthCopyTb: Row<'ChaosLabyrinthCopyDB'>
}
