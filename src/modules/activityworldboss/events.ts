import type { Answer } from '#types'
import type { WorldBossInfo, WorldBossRanking } from './messages.ts'

/** Both rankings of a stage, as the window of their rewards gets them. */
export interface StageRankings {
  subRank: WorldBossRanking
  severRank: WorldBossRanking
}

/** Says that a bonus was chosen. */
export const BUFF_CHOSEN = 3655

declare module '#types' {
  interface Events {
    /** Opens the choice of the day's bonus; `buffId` is the one in force. */
    ACTIVITYWORLDBOSSBUFF: [offer: { buffId: number; day: number; stage: number }]
    ACTIVITYWORLDBUFFLISTEN: [choice: { type: typeof BUFF_CHOSEN; buffId: number }]
    ACTIVITYWORLDBOSSREWARD: [rankings: StageRankings]
    ACTIVITYWORLDBOSSSERVERREWARD: [info: WorldBossInfo]
    ACTIVITYBOSS_SERVER_REWARD_CHANGE: []
    /** From a row of the event's tasks: 0 leaves the list, 1 has claimed a reward. */
    ACTIVITYWORLDBOSSTASKREFRESH: [news: { type: 0 } | { type: 1; data: Answer<13658> }]
  }
}
