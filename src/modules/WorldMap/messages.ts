import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

/** Who has done most against a stronghold. */
export type StrongholdFirstRecord = RankedPlayer & { lv: number; damage: number }

/** The strongholds, which all players of a server wear down together, and what the player has done there. */
export interface WorldStrongholdData {
  /** The stronghold that is to be taken next. */
  maxShId: number
  /** How many attacks the player has ever made. */
  holdtotalNum: number
  /** What is left of each level; one without an entry is broken. */
  idToHpMap: ById<number>
  /** Strongholds whose course reward was claimed. */
  holdIdList?: number[] | null
  /** How often each hero has fought today. */
  heroChallengeMap?: ById<number> | null
  firstInfoMap?: ById<StrongholdFirstRecord> | null
  /** Attacks left today, and how many more can be bought. */
  residueNum: number
  residueBuyNum: number
  /** Levels whose box was claimed. */
  rewardIdList?: number[] | null
  /** Rows of `WorldfunctionDB` whose closing story was shown. */
  recordList?: number[] | null
}

export interface ExploreTeamRecord {
  id: number
  /** 0 for an empty place. */
  heroId1: number
  heroId2: number
  heroId3: number
  /** It is out exploring. */
  dispatch: boolean
  /** Hundredths of a percent by which it raises the income. */
  addition: number
}

/** An event on the map. */
export interface WorldEventRecord {
  id: number
  /** Row of `WorldOverallEventsDB`. */
  eventId: number
  /** Row of `WorldRegionDB`. */
  area: number
  locationX: number
  locationY: number
  /** The kind of mission, the id of who was sent on it, 0 for nobody, and when, in seconds. */
  dType: number
  dValue: number
  dStartTime: number
}

export interface WorldExploreData {
  /** The teams that are unlocked, by their row of `WorldTeamDB`. */
  exploreTeamMap: ById<ExploreTeamRecord>
  heroIdToIdMap: ById<number>
  exploreEventMap: ById<WorldEventRecord>
  /** By kind of mission: the ids that are out on one. */
  dispatchTypeToValueMap: ById<ById<number | boolean>>
  /** Income that waits to be collected. */
  earningeItemMap: ById<number>
  /** Seconds of exploring up to the last settlement, and when that was, in seconds. */
  onHookTime: number
  lastCalculateTime: number
}

export type StrongholdRank = RankedPlayer & { lv: number; rank: number; value1: number }

export interface StrongholdRanking {
  rankList: StrongholdRank[] | null
  userRank: number
  userValue1: number
}

export interface StrongholdLogEntry {
  name: string
  /** Row of `strongholdLevelDB`. */
  cpId: number
  damage: number
}

interface Reward {
  awardMap: ById<number> | null
  shareResult?: GainResult
}

declare module '#types' {
  interface Messages {
    13501: { ask: object; answer: WorldStrongholdData }
    /** The ranking of a stronghold, and its last attacks. */
    13504: { ask: { shId: number; start: number; end: number }; answer: StrongholdRanking }
    13505: { ask: { shId: number }; answer: { shLogInfoList: StrongholdLogEntry[] | null } }
    /** Claims the box of a broken level. */
    13506: { ask: { cpId: number }; answer: Reward }
    /** Buys attacks. */
    13507: { ask: { num: number }; answer: object }
    /** Claims the reward for a taken stronghold. */
    13508: { ask: { holdId: number }; answer: Reward }
    13511: { ask: object; answer: WorldExploreData }
    /** The link game that belongs to an event was played. */
    13518: { ask: { id: number; boxNum: number }; answer: object }
    /** The closing story of a feature won on the map was shown. */
    13520: { ask: { configId: number }; answer: object }
  }
}
