import type { CallGodRecord } from '#modules/NewHeroActy/messages.ts'
import type { ActivityInfo, ById, TaskRecord } from '../LoginSnapshot.ts'

declare module '#types' {
  interface Messages {
    /** The day's tasks and the boxes of their points. */
    10809: { ask: object; answer: DailyTasks }
  }
}

export interface DailyTasks {
  taskDailyMap: ById<TaskRecord>
}

/** What holds for the activities as a whole. */
export interface CommonActivities {
  activityInfoList: ActivityInfo[]
  /** Beginner's packs bought, by `newBagDB` row. */
  buyNumMap: ById<number>
  /** Activities whose free box was opened today. */
  freeGiftActivityIdList: number[]
  /** Questionnaires answered, and what each activity gives for them. */
  surveyList: number[]
  surveyRewardMap: ById<[item: number, count: number][]>
}

/** What the client keeps of a player beside the login record. The next player starts with none of it. */
export class PlayerCache {
  /** Heroes of the line-up that was last put into a fight, and its leader. */
  battleList: string[] = []
  captainid = 0
  /** Hero -> chosen occupation skill. */
  talents: ById<number> = {}
  comActivityInfoMap: CommonActivities | undefined = undefined
  dailyDB: DailyTasks | undefined = undefined
  guildSkillMap: ById<{ activate: number; schedule: number }> | undefined = undefined
  /** Settings of the new-hero event's summons. */
  newHeroActyCallRed: Partial<CallGodRecord> = {}
  /** Unknown until the list of friends was drawn. */
  friendNum: number | undefined = undefined
  taskMultiDailyMap: ById<TaskRecord> | null = null
  /** The achievement that is next in each group. */
  achievements: TaskRecord[] | undefined = undefined
}
