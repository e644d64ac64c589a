/*
 * Raises soul vessels and embeds pieces in those at their top level. Both requests find the vessel
 * through `askedVessel`, check it before anything is paid or changed, and store a changed copy. A
 * piece's `useHeroId` and a vessel's `equipId` point at each other, so embedding updates both
 * sides.
 */
import type { SoulVesselRecord } from '#model/LoginSnapshot.ts'
import type { PieceEmbedded, VesselRaised } from '#modules/minghun/requests.ts'
import { isAtTop, levelRow, pieceRowOf, storeVessel, VESSEL_TYPES, vesselOf } from '#modules/minghun/vesselRules.ts'
import { ensure, owned, type Player, pay, whole } from './kit.ts'

// The rules of soul vessels. Two of their messages share their ids with those for worn souls.

interface Asked {
  heroId?: unknown
  type?: unknown
  equipId?: unknown
}

export function askedVessel({ info }: Player, { heroId, type }: Asked): SoulVesselRecord {
  return vesselOf(info, owned(info.heroMap, heroId).roleId, whole(type, 1, VESSEL_TYPES.length))
}

export function raiseVessel(player: Player, ask: Asked): VesselRaised {
  const vessel = askedVessel(player, ask)
  ensure(!isAtTop(vessel), '已满级')
  // The row of the present level holds the price: going from 4 to 5 pays that of 4.
  const { itemNumMap } = pay(player, levelRow(vessel.type, vessel.lv)?.requireLevelItemsID ?? [])
  return { itemNumMap, heroSoul: storeVessel(player.info, { ...vessel, lv: vessel.lv + 1 }) }
}

/** The piece leaves whoever held it, and the one that it replaces is free again. */
export function embedInVessel(player: Player, ask: Asked): PieceEmbedded {
  const { info } = player
  const vessel = askedVessel(player, ask)
  const piece = owned(info.itemEquipMap, ask.equipId)
  ensure(isAtTop(vessel), '命魂满级后才能融合魂玉')
  ensure(pieceRowOf(piece)?.type === vessel.type, '魂玉与命魂不符')
  const replaced = info.itemEquipMap[vessel.equipId]
  const isHeldByOther = piece.useHeroId > 0 && piece.useHeroId !== vessel.heroId
  // The piece's type was matched above, so its former holder has it in the vessel of this same
  // type.
  const emptied = isHeldByOther ? [{ ...vesselOf(info, piece.useHeroId, vessel.type), equipId: 0 }] : []
  // Must come before the next line: for a piece embedded here already, both are one record.
  if (replaced) replaced.useHeroId = 0
  piece.useHeroId = vessel.heroId
  return {
    heroSoulList: [...emptied, { ...vessel, equipId: piece.id }].map(one => storeVessel(info, one)),
    itemEquipMap: { ...(replaced && { [replaced.id]: replaced }), [piece.id]: piece },
  }
}
