import type { ById, TeamRecord } from '#model/LoginSnapshot.ts'
import type { ExpeditionHero } from '#model/scene/modes.ts'
import type { GainResult } from '#model/scene/rewards.ts'

/** Where a run stands. */
export interface Expedition {
  stamina: number
  /** Purchases of stamina so far. */
  buyStamina: number
  mapId: number
  nodeId: number
  /** A map that was entered from the main one, and the place there; 0 for none. */
  childMapId: number
  childNodeId: number
  /** Joined by ",". */
  strengthenIdList: string
  rewardIdList: string
}

/** What waits on a node. */
export interface NodeEvent {
  /** The node. */
  id: number
  eventId: number
  /** 0 while the node is there; any other value takes it off the map. */
  state: number
  /** Guards of a fight. */
  lineupId?: number
  /** What a node with stamina gives. */
  stamina?: number
  /** What a shop has, and what was bought there; joined by ",". */
  shopIdList?: string
  buyShopIdList?: string
  /** The blessings to choose from; joined by ",". */
  strengthenIdList?: string
}

export interface ExpeditionInfo {
  expedition: Expedition
  updateNodeList: NodeEvent[]
  mercenaryMap: ById<ExpeditionHero>
  team: TeamRecord
  /** Finished runs. */
  completeNum: number
}

type Counts = ById<number>

/** Health in ten-thousandths, by hero. */
interface Healed {
  heroIdToHpMap?: Counts | null
  mercenaryIdToHpMap?: Counts | null
}

export interface NodeAnswer extends Healed {
  expedition: Expedition
  updateNodeList: NodeEvent[]
  /** Who was hired. */
  expeditionMercenary?: ExpeditionHero
  strengthenIdList?: string
  itemNumMap?: Counts | null
  dropItemMap?: Counts | null
  shareResult?: GainResult
}

declare module '#types' {
  interface Messages {
    12001: { ask: object; answer: ExpeditionInfo }
    /** Claims a reward box. */
    12002: { ask: { id: number }; answer: { itemNumMap: Counts; expedition: Expedition } }
    /** Buys stamina. */
    12003: { ask: object; answer: { itemNumMap: Counts; expedition: Expedition } }
    /** Buys from the shop on which the piece stands. */
    12005: {
      ask: { id: number }
      answer: { itemNumMap?: Counts | null; updateNodeList: NodeEvent[]; dropItemMap: Counts }
    }
    /** Answers the event of a node, and steps onto it. */
    12007: { ask: { nodeId: number; roleId?: number; strengthenId?: number }; answer: NodeAnswer }
    /** Raises all the fallen. */
    12008: { ask: object; answer: Healed & { itemNumMap: Counts } }
    /** Wins a fight without fighting it. */
    12010: { ask: { nodeId: number }; answer: { itemNumMap?: Counts | null; dropItemMap: Counts } }
  }

  interface Events {
    /** The expedition has to be read anew. */
    UPDATEPENGLAI: []
  }
}
