import type { ById } from '#model/LoginSnapshot.ts'
import type { GuildInfoRecord, GuildMemberRecord, GuildRecord } from '#model/scene/records.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { GuildSkillStates } from './rules.ts'

/** A player who wants to join. */
export type GuildApplicantRecord = Pick<
  GuildMemberRecord,
  'uId' | 'name' | 'userPic' | 'userLv' | 'userHeadsFrame' | 'userHeadsFrameExt' | 'tianDaoId'
>

export interface GuildLogRecord {
  /** A row of `GuildjournalDB`. */
  type: number
  /** Milliseconds. */
  logTime: number
  /** JSON: see `LogParams`. */
  ext: string
}

/** Who did it, and what else the text of its kind names. */
export interface LogParams {
  uName1?: string
  uName2?: string
  position1?: number
  position2?: number
  gName1?: string
}

/** What a member has done for the guild. */
export interface Devotion {
  userId: number
  /** In place of `userId` where that is absent. */
  id?: number
  userName: string
  userPic: number
  userLv: number
  userHeadsFrame: number
  tianDaoId: number
  devotePoints: number
}

interface OfGuild {
  gId: number
}

declare module '#types' {
  interface Messages {
    12502: {
      ask: object
      answer: Required<Pick<GuildInfoRecord, 'guildList' | 'applyList'>> & Pick<GuildInfoRecord, 'exitTime'>
    }
    /** Finds guilds by their id or by a part of their name. */
    12503: { ask: { searchGuild: string }; answer: { guild: GuildRecord[] } }
    12504: { ask: { name: string; flag: number; notice: string }; answer: GuildInfoRecord }
    12505: { ask: object; answer: { guildLogList: GuildLogRecord[] } }
    /** Applies, and takes the application back. */
    12506: { ask: OfGuild; answer: object }
    12519: { ask: OfGuild; answer: object }
    /** Joins a guild that asks nobody. */
    12510: { ask: OfGuild; answer: object }
    12511: { ask: OfGuild; answer: { guildMemberMap: ById<GuildMemberRecord> } }
    12507: { ask: object; answer: { applyMap: ById<GuildApplicantRecord> | null } }
    /** Approves one applicant or all, and refuses them. */
    12508: { ask: { uId?: number }; answer: object }
    12509: { ask: { uId?: number }; answer: object }
    12512: { ask: { memberId: number; position: number }; answer: object }
    12513: { ask: { memberId: number }; answer: object }
    12514: { ask: object; answer: object }
    12515: { ask: { name: string }; answer: { guild: GuildRecord; itemNumMap: ById<number> } }
    12516: { ask: { flag: number }; answer: object }
    12517: { ask: { notice: string }; answer: object }
    12518: { ask: { joinCheck: boolean; joinLowestLv: number }; answer: { guild: GuildRecord } }
    12541: { ask: object; answer: { guildSkillMap: GuildSkillStates } }
    /** Studies a skill once. */
    12542: { ask: { id: number }; answer: object }
    /** Levels of the guild whose reward the player has claimed. */
    14219: { ask: object; answer: { rewardList: number[] } }
    14220: {
      ask: { lv: number }
      answer: { rewardList: number[]; rewardMap: ById<number>; shareResult?: GainResult }
    }
    /** The members' contributions of yesterday, and of this week. */
    14223: { ask: object; answer: { userDevoteMap?: ById<Devotion> | null } }
    14224: { ask: object; answer: { userDevoteMap?: ById<Devotion> | null } }
  }
}
