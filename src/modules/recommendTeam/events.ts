import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'

declare module '#types' {
  interface Events {
    /** With `isCanSetTeam` a line-up can be put into the team that is being edited. */
    RECOMMENDTEAM: [options?: { isCanSetTeam: boolean }]
    RECOMMENDTEAMTIP: [lineUp: OneKeyRecord]
    RECOMMENDTEAMSETONEKEY: [lineUp: OneKeyRecord]
  }
  interface Messages {
    /** How many of the recommended heroes and skills the player has; `sect` is the second page. */
    14070: { ask: object; answer: CollectionProgress & { sectNum: number; sectList: number[] } }
    /** Claims a reward for them. */
    14071: { ask: { configId: number }; answer: { rewardMap: ById<number> } }
    /** Gives the heroes of a line-up its skills. */
    14072: { ask: { recommendId: number }; answer: object }
  }
}

export interface CollectionProgress {
  activeNum: number
  /** The rewards that were claimed. */
  receivedList?: number[] | null
}

/** A recommended line-up, with those of its heroes and skills that the player has, in slot order. */
export interface OneKeyRecord {
  recommendTeamTb: Row<'RecommendTeamDB'>
  heroList: number[]
  skillList: number[]
}
