import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { PlayerFace } from '../messages.ts'

export interface OrePointRecord {
  point: number
  oreId?: number | null
  /** How far the ore lies towards the viewer's end of its line. */
  distance: number
  /** Its x on the map. */
  realDistance: number
  /** Who gathers it, with what, and until when, in milliseconds. */
  collectUId?: number | null
  collectUsername?: string | null
  collectCreaturNo?: number | null
  finishTime?: number | null
}

export type OreMap = ById<OrePointRecord>

export interface HomeRecord {
  oreMap?: OreMap | null
  /** Stationed creatures: those at rest, and all. */
  freeNum: number
  totalNum: number
  /** Gatherings that are left today. */
  extraNum: number
  userName: string
}

export type Gatherer = CreaturRecord & { uId: number }

export interface PointDetails {
  /** The player's stationed creatures. */
  creaturList?: Gatherer[] | null
  /** Who gathers the point now. */
  creatur?: Gatherer | null
  collectName?: string | null
  collectuId?: number | null
}

export interface NearbyHomeRecord extends PlayerFace {
  oreMap?: OreMap | null
}

export interface NearbyHomes {
  campUserOreResultList?: NearbyHomeRecord[] | null
  /** Milliseconds until the list may be refreshed. */
  refreshTime: number
}

export interface CampSlotRecord {
  point: number
  creatur: CreaturRecord
  /** While it gathers: until when, which ore, and in whose home. */
  finishTime?: number | null
  oreId?: number | null
  oreUserId?: number | null
}

export interface GatherLogRecord extends Omit<PlayerFace, 'userName'> {
  /** A `LogType`. */
  type: number
  oreId: number
  collectName: string
  finishTime: number
}

/** The slot that a creature is chosen for, and who holds it now. */
export interface CampPlace {
  upPos: number
  oldCreaturId?: number
}

export const RefreshWarning = { NONE: 1, RICH_ORES: 2 } as const

declare module '#types' {
  interface Messages {
    /** Hands over what has been gathered. */
    13708: { ask: object; answer: { itemMap?: ById<number> | null; shareResult?: GainResult } }
    13700: { ask: { uId: number }; answer: HomeRecord }
    /** New ores for the own home. */
    13701: { ask: object; answer: { oreMap?: OreMap | null } }
    13710: { ask: { uId: number; point: number; oreId: number }; answer: PointDetails }
    /** Sends a creature to a point of the home of `collectUId`. */
    13706: { ask: { creaturId: number; collectUId: number; collectPoint: number }; answer: object }
    13704: { ask: object; answer: NearbyHomes & { dayCollectNum: number; collectNum: number } }
    13705: { ask: object; answer: NearbyHomes }
    13702: { ask: object; answer: { robbedResultList?: CampSlotRecord[] | null; totalCollectNum: number } }
    /** Stations a creature. */
    13703: { ask: { creaturId: number; point: number; oldCreaturId?: number }; answer: object }
    /** Recalls one. */
    13709: { ask: { creaturId: number }; answer: object }
    13711: { ask: object; answer: { campCollectRecordList?: GatherLogRecord[] | null } }
  }
  interface Events {
    CREATURGATHERMAP: [home: number]
    /** Has the map enter a home. */
    CREATURGATHERSBMAP: [home: number]
    /** The player pays for new ores. */
    CREATURGATHERMAPRES: []
    CREATURGATHERINFOS: [point: { uid: number; itemData: OrePointRecord }]
    CREATURGATHERCAMP: [nothing: string]
    CREATURIDLESELECT: [place: CampPlace]
    /** A creature was stationed. */
    CREATURIDLESELECTITEMHANDLE: [owner: number]
    CREATURREFRESHTIP: [warning: { state: number }]
  }
}
