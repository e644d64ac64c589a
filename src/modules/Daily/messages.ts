import type { ById, TaskRecord } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

interface Claim {
  ask: object
  answer: { addItemMap: ById<number>; shareResult?: GainResult }
}

export interface GuildTasks {
  taskGuildMap: ById<TaskRecord>
  weekPoints: number
  totalPoints: number
  guildMember: { position: number }
}

declare module '#types' {
  interface Messages {
    /** Claims all that is due: daily tasks, the day's boxes, achievements, and the current milestone of those. */
    10820: Claim
    10821: Claim
    11903: Claim
    11904: Claim
    14221: { ask: object; answer: GuildTasks }
    /** Claims the guild tasks that are due, or one milestone; `itemNumMap` holds the gains. */
    14222: {
      ask: { taskId?: number }
      answer: Partial<GuildTasks> &
        Pick<GuildTasks, 'taskGuildMap'> & { itemNumMap: ById<number>; shareResult?: GainResult }
    }
  }
}
