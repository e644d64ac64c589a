import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import { EQUIPMENT_SLOTS } from '#model/equipSlots.ts'
import type { ById, EquipSlotRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { HeroSound } from './effects.ts'

interface EquipReply {
  itemNumMap: ById<number>
  updateHeroEquipList: EquipSlotRecord[]
}

declare module '#types' {
  interface Messages {
    /** Takes off the piece in a slot, or without a slot all six. */
    10504: { ask: { heroId: number; type: number | null }; answer: EquipReply }
    /** Puts pieces on; those that they replace go back into the bag. */
    10505: { ask: { heroId: number; itemIdList: readonly Num[] }; answer: EquipReply }
  }
}

export function equipRowOf(item: Num | undefined): Row<'EquipDB'> | undefined {
  return item && DBMgr.data.itemsDB[item]?.type === ItemTypeEnums.EQUIPMENT ? DBMgr.itemEquip(item) : undefined
}

export const scoreOf = (item: Num | undefined) => equipRowOf(item)?.score ?? 0

/** The items in the bag that fit a slot: the best first, and of equal ones the lowest id. */
export function piecesInBag(slot: number): string[] {
  return Object.entries(UserModel.instance.itemNumMap)
    .flatMap(([item, count]) => (count > 0 && equipRowOf(item)?.type === slot ? item : []))
    .sort((one, other) => scoreOf(other) - scoreOf(one))
}

/** For each slot the best piece in the bag, where it beats what the hero wears. */
export function betterPieces(worn: ById<EquipSlotRecord> = {}): number[] {
  return EQUIPMENT_SLOTS.flatMap(({ type }) => {
    const best = equipRowOf(piecesInBag(type)[0])
    const slot = worn[type]
    if (!best || !slot || (slot.itemId && scoreOf(slot.itemId) >= best.score)) return []
    return DBMgr.equipItem[best.equipId]?.id ?? []
  })
}

export function storeSlots(slots: readonly EquipSlotRecord[] | null | undefined): void {
  const { heroEquipMap } = UserModel.instance
  for (const slot of slots ?? []) heroEquipMap[slot.heroId] = { ...heroEquipMap[slot.heroId], [slot.type]: slot }
}

export function requestWear(heroId: number, itemIdList: readonly Num[], done: () => void): void {
  MsgMgr.emit('SOUND', HeroSound.EQUIP)
  Http.send(10505, { heroId, itemIdList }, storing(heroId, done))
}

export function requestTakeOff(heroId: number, type: number | null, done: () => void): void {
  MsgMgr.emit('SOUND', HeroSound.EQUIP)
  Http.send(10504, { heroId, type }, storing(heroId, done))
}

function storing(heroId: number, done: () => void): (reply: EquipReply) => void {
  return ({ itemNumMap, updateHeroEquipList }) => {
    UserModel.instance.updateItem(itemNumMap)
    storeSlots(updateHeroEquipList)
    AttMgr.updateFight(false)
    RedMgr.updateRed(RedMgr.HEROEQUIP, heroId)
    RedMgr.updateRed(RedMgr.EQUIPCP)
    done()
  }
}
