import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'

export interface TreasurePotState {
  treasurePot: {
    /** `issue` of the pot's rows. */
    potId: number
    /** An entry for each day that was claimed. */
    receivedMap: ById<number>
  }
  /** Today, from 1 on. */
  receiveDay: number
  /** Today's reward is claimed. */
  receiveState: boolean
  /** Yuan paid today. */
  localPayNum: number
}

declare module '#types' {
  interface Messages {
    14650: { ask: object; answer: TreasurePotState }
    /** Claims the day's reward; a grand prize may come with it. */
    14651: {
      ask: { configId: number }
      answer: { dailyMap: ById<number>; grandMap?: ById<number>; shareResult?: GainResult }
    }
  }
  interface Events {
    /** The pot has paid out. */
    DAILYMUSTBUYEFF: []
  }
}
