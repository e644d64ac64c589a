import type { Point } from '#engine'
import type { ById, LoginAdditionInfo, SoulRecord } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import type { PieceEmbedded, VesselAsk, VesselRaised } from '#modules/minghun/requests.ts'
import type { SoulChange } from './kinds.ts'
import type { SoulFilterRecord } from './lists.ts'

/** Item -> the count that was spent. */
export type Spent = ById<number>

/** What a one-key enhance has done. */
export interface OneFirmUpData {
  /** The hero's souls as they were before, by id. */
  soulMap: ById<SoulRecord>
  roleId: number
  /** His power before. */
  fight: number
  /** By soul. */
  expendMap: ById<Spent>
  /** The souls that something was spent on, in the order of their slots. */
  idList: number[]
}

/** A hero's slot records, by slot. */
export type SoulSlots = LoginAdditionInfo['heroSoulMap'][string]

type OneSoul = { id: number }
type Slot = { heroId: number; type: number }

declare module '#types' {
  interface Messages {
    /** Wear souls; take off that of a slot, or all. With other members they raise a soul vessel, and put a piece in. */
    10501: { ask: { heroId: number; equipIdList: number[] } | VesselAsk; answer: Partial<VesselRaised> }
    10502: { ask: { heroId: number; type?: number; equipId?: number }; answer: Partial<PieceEmbedded> }
    /** Refine; take or drop its result. */
    10510: { ask: OneSoul; answer: object }
    10511: { ask: OneSoul & { replace: boolean }; answer: object }
    /** Backtrace. */
    10512: { ask: OneSoul; answer: object }
    /** Transmute. */
    10513: { ask: { idList: number[] }; answer: { addItemNumMap: ById<number>; shareResult: GainResult } }
    /** Lock and unlock. */
    10514: { ask: OneSoul; answer: object }
    10515: { ask: OneSoul; answer: object }
    /** One attempt at the next level; attempts until a level, or the last one. */
    10516: { ask: OneSoul; answer: { success: boolean } }
    10517: { ask: { idList: number[]; lv?: number }; answer: { expendMap: ById<Spent> } }
    /** Cast souls for the slot `type`. */
    10518: { ask: { type: number; suitId: number; quality: number; num: number }; answer: { shareResult: GainResult } }
    /** Make the cast material of a quality from the one below. */
    10519: { ask: { quality: number; num: number }; answer: object }
  }

  interface Events {
    SOULLISTUPDATE: [change: { type: SoulChange; soulId?: number; roleId?: number }]
    /** A soul in the list of the hero's soul window was tapped. */
    SOULCHOOSE: [id: number]
    HEROSOULWEAR: [slot: Slot]
    HEROSOULDISBOARD: [slot: Slot]
    HEROSOULONEFIRMUPREFRESH: [data: OneFirmUpData]
    /** A soul in the transmutation window was tapped: style 1 among the candidates, 2 among the chosen ones. */
    SOULTRANSMUTATIONCHOOSE: [tap: { style: 1 | 2; id: number }]
    SOULCastHUOBIUPDATE: []

    // What the windows are opened with
    HEROSOULATTS: [hero: { id: number }]
    HEROSOULTIP: [souls: { curSoul?: SoulRecord; otherSoul?: SoulRecord; heroSoul: SoulSlots }]
    HEROSOULSORT: [record: SoulFilterRecord]
    HEROSOULBASEFILTER: [record: SoulFilterRecord]
    HEROSOULATTRFILTER: [record: SoulFilterRecord]
    SOULFILTER: [record: SoulFilterRecord]
    HEROSOULONEFIRMUP: [hero: { roleId: number; fight: number }]
    HEROSOULONEFIRMUPDETAILS: [data: OneFirmUpData]
    HEROSOULONEFIRMUPRES: [data: OneFirmUpData]
    SOULSUITEPREVIEW: [hero: number]
    SOULSUITETIP: [suite: { id: number; quality: number; wpos: Point }]
    SOULUPGRADE: [soul: OneSoul]
    SOULUPGRADESETING: [run: { soul: SoulRecord; cb: (level?: number) => void }]
    /** The soul as it was before the run. */
    SOULFASTUPGRADERES: [run: { soul: SoulRecord; consume: Spent }]
    SOULREFINE: [soul: OneSoul]
    SOULREFINETIP: [soul: OneSoul & { cb?: (replace: boolean) => void }]
    SOULREFINECONFIRMTIP: [question: { cb: () => void }]
    SOULBACKTRACE: [soul: OneSoul]
    SOULBACKTRACECONFIRMTIP: [question: { cb: () => void }]
  }
}
