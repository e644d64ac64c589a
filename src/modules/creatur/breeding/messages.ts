import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import type { CreatureReward, PlayerFace } from '../messages.ts'

/** A creature with the name of its owner. */
export type Parent = CreaturRecord & { userName: string }

export interface BreedingStateRecord {
  /** Of the pair. */
  applyId?: number
  creaturEggId?: number
  /** When the incubation began, in milliseconds. */
  incubateTime?: number | null
  /** The player's own creature, then its partner. */
  creaturList?: Parent[] | null
  /** Breedings begun today. */
  bornNum?: number
}

export interface OwnCreature extends CreaturRecord {
  uId: number
  /** How often it has been lent. */
  leaseNum?: number | null
  /** It has applications that the player has not seen. */
  redPoint: boolean
  /** 1 while it stands in a team. */
  upStage: number
}

export interface OwnCreatureListRecord {
  creaturList?: OwnCreature[] | null
  aotoAgree: boolean
  /** Lending rewards that are left. */
  extraRewardNum: number
}

export const CandidateState = { APPLY: 0, SELECT: 1, APPLIED: 2, CHOSEN: 3 } as const

export interface BreedingCandidateRecord extends Parent {
  currFightingValue: number
  /** A `CandidateState`. */
  autoState?: number | null
}

export interface BreedingApplicationRecord extends PlayerFace {
  id: number
}

export const Verdict = { AGREE: 1, REFUSE: 2 } as const

declare module '#types' {
  interface Messages {
    /** The state of the breeding house: all of it for type 1, only `incubateTime` for type 0. */
    13464: { ask: { type: number }; answer: BreedingStateRecord }
    /** The egg's time is over. */
    13472: { ask: object; answer: object }
    13450: { ask: object; answer: OwnCreatureListRecord }
    /** Puts a creature into the own slot. */
    13454: { ask: { creaturId: number; oldCreaturId?: number }; answer: object }
    13455: { ask: { creaturId: number }; answer: { creaturList?: BreedingCandidateRecord[] | null } }
    /** Applies for a partner, or takes it where its owner agrees to everybody. */
    13452: { ask: { creaturId: number; applyCreaturId: number }; answer: object }
    /** Begins the incubation. */
    13456: { ask: { applyId: number }; answer: { incubateTime: number; creaturEggId: number; bornNum: number } }
    /** Hatches the egg. */
    13457: { ask: { creaturEggId: number }; answer: { creaturMap?: ById<CreaturRecord> | null } }

    13451: { ask: { creaturId: number }; answer: { creaturApplyList?: BreedingApplicationRecord[] | null } }
    /** Answers one application with a `Verdict`. */
    13453: { ask: { applyId: number; state: number }; answer: CreatureReward }
    /** Agrees to all applications (1), or ignores them (0). */
    13465: { ask: { state: number }; answer: CreatureReward & { dealState?: boolean } }
    /** Switches the automatic agreement on (1) or off (0). */
    13463: { ask: { state: number }; answer: object }
    /** The applications for a creature were seen. */
    13473: { ask: { creaturId: number }; answer: object }
  }
  interface Events {
    /** An incubation has begun or ended. */
    CREAATURUPDATETIME: []
    /** A slot of the breeding house was filled. */
    CRECTURSELECTED: []
    CREATURAPPLYRECORDLOOK: [creature: number]
    /** An application was answered. */
    CREATURAPPLYITEMHANDLE: []
  }
}
