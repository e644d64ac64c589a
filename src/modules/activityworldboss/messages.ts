import type { RankedPlayer } from '#common/ranking/places.ts'
import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'

declare module '#types' {
  interface Messages {
    /** Claims a tier of the player's damage. */
    13654: { ask: { configId: number }; answer: Claimed }
    /** Chooses the day's bonus. */
    13655: { ask: { buffId: number }; answer: object }
    /** Those who stand around the boss on the event's screen. */
    13656: { ask: object; answer: { heroList?: Bystander[] | null } }
    13657: { ask: object; answer: { taskBossDailyMap?: ById<TaskRecord> | null } }
    13658: { ask: { id: number }; answer: { updateTaskBossDailyList?: TaskRecord[] | null } }
    13659: { ask: object; answer: WorldBossInfo }
    /** Claims a tier of the server's highest damage. */
    13662: { ask: { config: number }; answer: Claimed }
    /** The rankings of a stage: the whole server's, and that of the player's group. */
    13651: { ask: { term: Num }; answer: WorldBossRanking }
    13660: { ask: { term: Num }; answer: WorldBossRanking }
  }
}

interface Claimed {
  rewardMap?: ById<number>
  shareResult?: object
  /** All that is claimed by now. */
  rewardList?: number[] | null
}

export interface Bystander {
  userName: string
  modelId: number
}

/** Where the player stands in the event. What he has none of may be missing. */
export interface WorldBossInfo {
  sortNum?: number
  groupSortNum?: number
  buffId?: number
  /** His best damage in one attempt. */
  harm?: number
  rewardList?: number[] | null
  /** The highest damage on the server, and who did it. */
  maxDamage?: number
  maxDamageUser?: { name: string; headTitle?: Num | null; headModel?: Num | null } | null
  topHarmRewardList?: number[] | null
  /** The screen adds it for the window of the server's rewards. */
  activityID?: number
}

/** One team of a player's best attempt; the first of them tells who he is. */
export type RankedTeam = ShownTeam & RankedPlayer & { damage?: number }

export interface WorldBossRanking {
  /** The best first; each entry holds the teams of one player. */
  recordFightValueList?: RankedTeam[][] | null
  sortNum?: number
  harm?: number
}
