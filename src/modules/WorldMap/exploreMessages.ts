import type { ById } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { ExploreTeamRecord } from './messages.ts'
import type { WorldEvent } from './WorldMapScene.ts'

declare module '#types' {
  interface Messages {
    /** Collects the income of the exploration. */
    13512: { ask: object; answer: { awardItemMap: ById<number> | null; shareResult?: GainResult } }
    /** Puts a team together and sends it out. */
    13513: { ask: { id: number; heroId1: number; heroId2: number; heroId3: number }; answer: object }
    /** Chooses an answer in a tale. */
    13516: { ask: { id: number; option: number }; answer: object }
    /** Collects what a mission brought. */
    13517: { ask: { id: number }; answer: { awardMap: ById<number> | null } }
    /** Sends a hero, a creature or a treasure on a mission. */
    13519: { ask: { id: number; value: number }; answer: object }
  }
  interface Events {
    /** Opens the choice of a team's heroes. */
    WORLDEXPLOREHERO: [team: ExploreTeamRecord]
    /** The team that is being put together has changed. */
    WORLDEXPLOREHEROSETING: []
    /** A team was saved. */
    WORLDEXPLOREREFRESH: []
    /** Somebody was chosen for a mission. */
    WORLDDISPATCHFINISH: [id: number]
    WORLDHEROORGUBAOCHOOSE: [event: WorldEvent]
    WORLDDISPATCHCREATUR: [event: WorldEvent]
  }
}
