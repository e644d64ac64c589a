import type { RankedPlayer } from '#common/ranking/places.ts'
import type { RivalEntry } from '#managers/db/robots.ts'
import type { Pair } from '#model/db.ts'
import type { ById, CreaturRecord, TaskRecord, TeamRecord } from '#model/LoginSnapshot.ts'
import type { CompetitionFight, SeriesResult } from '#model/scene/modes.ts'
import type { PlayerTeam } from '#model/scene/RivalTeam.ts'

/** Somebody whom the player may challenge. What he is called comes from his row if he is made up, and his id negative. */
export interface CompetitionRival extends RivalEntry {
  rivalId: number
  uId: number
  /** His place in the list, by which he is challenged. */
  location: number
  rank: number
  rivalScore: number
  rivalHeadsFrame?: number
  rivalHeadsFrameExt?: string
  tianDaoId: number
  /** Put in by the window: his slot shows the button to challenge, and not the one to sweep. */
  isCHallenge?: boolean
}

export interface CompetitionMainInfo {
  /** In milliseconds. */
  endTime: number
  /** Free challenges that are left today. */
  freeChallengeNum: number
  /** 0 for a player without a rank. */
  currRank: number
  score: number
  defFightValue: number
  /** The week's bonus, a row of `ArenaMultiBuffDB`. */
  buffCode: number
  rivalMap: ById<CompetitionRival>
  /** All series and sweeps ever. */
  totalNum: number
  seasonWinNum: number
  /** Claimed rows of `ArenaMultiCaseDB`. */
  seasonWinAwardIdList: number[]
  /** Put in by the client: the tab with which the reward window opens. */
  tag?: number
}

/** A team as the windows of the competition show it. */
export interface RecordedTeam {
  team: TeamRecord
  heroMap: ById<{ roleId: number; lv: number; starLv: number }>
  teamCreatur?: Pick<CreaturRecord, 'creaturNo' | 'quality'>
  fightValue: number
}

/** A team in the profile of a rival: its record, and beside that its heroes and its creature. */
export type ProfileTeam = TeamRecord &
  Pick<RecordedTeam, 'heroMap' | 'fightValue'> & { creatur?: RecordedTeam['teamCreatur'] }

export interface CompetitionRivalInfo extends RivalEntry {
  rivalId: number
  rivalHeadsFrame?: number
  tianDaoId?: number
  totalFightValue?: number
  /** A team that stays hidden is missing. */
  teamList?: (ProfileTeam | null)[]
}

export interface CompetitionRecord extends RivalEntry {
  id: number
  win: boolean
  /** In seconds. */
  addTime: number
  /** Without a sign. */
  varyScore: number
  rivalId: number
  rivalTianDaoId: number
  fightValue: number
}

export interface CompetitionRecordDetail {
  uId: number
  userName: string
  userPic: number | string
  userLv: number
  userHeadsFrame: number
  maxTianDaoId: number
  rivalId: number
  rivalName?: string
  rivalPic?: string
  rivalLv?: number
  rivalNameHeadsFrame?: number
  /** The player on the left has won. */
  win: boolean
  /** Team type -> 1 won, 0 lost, of the left side. */
  scoreMap: ById<number>
  /** The left side's three teams, then those of a real player on the right. */
  challengeMeMultiRecordList: RecordedTeam[]
  palyerScoreMap: ById<number>
  /** Without signs. */
  varyScoreMap: ById<number>
}

export type CompetitionRank = RankedPlayer & { uId: number; rank: number; score: number }

/** A series: the rival, his three teams, and their power. */
export type CompetitionMatchData = CompetitionFight & { base: CompetitionRival }

declare module '#types' {
  interface Events {
    COMPETITIONVS: [series: CompetitionMatchData]
    /** The series that has just ended, or one of the player's records. */
    COMPETITIONDETAILS: [record?: CompetitionRecordDetail]
    /** Rewards of daily tasks were claimed. */
    COMPETITIONTASK: []
  }
  interface Messages {
    /** Sweeps a rival. */
    13669: { ask: { location: number }; answer: object }
    13670: { ask: object; answer: CompetitionMainInfo }
    13672: {
      ask: { minRank: number; maxRank: number }
      answer: { rankList: CompetitionRank[] | null; userRank: number; userScore: number }
    }
    /** Draws other rivals. */
    13673: { ask: object; answer: { rivalMap: ById<CompetitionRival> } }
    /** Prepares a series. Nothing is charged before its result. */
    13674: { ask: { location: number }; answer: { multiStartChallengeResultList: PlayerTeam[] | null } }
    13675: { ask: { isWin: boolean; scoreMap: ById<number> }; answer: SeriesResult }
    13676: { ask: { id: number }; answer: CompetitionRecordDetail }
    /** Turns one of the three cards that follow a series or a sweep. */
    13677: { ask: { position: number }; answer: { rewardIdList: number[]; rewardMap: ById<number> } }
    /** Buys one of the other two. */
    13678: { ask: { id: number }; answer: { rewardMap: ById<number> } }
    /** Lets two teams change places. */
    13679: { ask: { teamType: number; replaceTeamType: number }; answer: { teamList: TeamRecord[] } }
    13680: { ask: { rivalId: number }; answer: CompetitionRivalInfo }
    13681: { ask: object; answer: { challengeMultiRivalRecordList: CompetitionRecord[] | null } }
    13682: { ask: object; answer: { taskMultiDailyMap: ById<TaskRecord> | null } }
    /** Claims the week's chests that are reached. */
    13685: { ask: object; answer: { reward: Pair[]; seasonWinAwardIdList: number[] } }
    /** Claims all daily tasks that are done. */
    13686: { ask: object; answer: { reward: Pair[]; taskMultiDailyList: TaskRecord[] } }
  }
}
