/*
 * Sends a raise, an embedding or a taking out to the server and writes the answer into UserModel.
 * The callback runs last, because the window redraws from those records and would otherwise show
 * the old ones.
 */
import { Http } from '#koru/net/Http.ts'
import type { ById, SoulItemRecord, SoulVesselRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { storeVessel } from './vesselRules.ts'

/** Messages 10501 and 10502 also put on and take off a hero's souls; these are their members for vessels. */
export interface VesselAsk {
  heroId: number
  type: number
}
export interface VesselRaised {
  heroSoul: SoulVesselRecord
  itemNumMap: ById<number>
}
export interface PieceEmbedded {
  heroSoulList: SoulVesselRecord[]
  itemEquipMap: ById<SoulItemRecord>
}

declare module '#types' {
  interface Messages {
    /** Takes the piece out of a vessel. */
    10503: { ask: VesselAsk; answer: { heroSoul: SoulVesselRecord; itemEquip: SoulItemRecord } }
  }
}

export function requestRaise({ heroId, type }: VesselAsk, done: () => void): void {
  Http.send(10501, { heroId, type }, ({ heroSoul, itemNumMap }) => {
    // An answer without a heroSoul changes no vessel, but the item counts are still updated.
    store(heroSoul ? [heroSoul] : [], [])
    UserModel.instance.updateItem(itemNumMap)
    done()
  })
}

export function requestEmbed({ heroId, type }: VesselAsk, equipId: number, done: () => void): void {
  Http.send(10502, { heroId, type, equipId }, ({ heroSoulList, itemEquipMap }) => {
    store(heroSoulList ?? [], Object.values(itemEquipMap ?? {}))
    done()
  })
}

export function requestTakeOut({ heroId, type }: VesselAsk, done: () => void): void {
  Http.send(10503, { heroId, type }, ({ heroSoul, itemEquip }) => {
    // Both sides need storing: the vessel names its piece by equipId, and the piece names its hero
    // by useHeroId, which the picker's cells show.
    store([heroSoul], [itemEquip])
    done()
  })
}

function store(vessels: readonly SoulVesselRecord[], pieces: readonly SoulItemRecord[]): void {
  const { info, itemEquipMap } = UserModel.instance
  for (const vessel of vessels) storeVessel(info, vessel)
  for (const piece of pieces) itemEquipMap[piece.id] = piece
}
