import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import type { Row } from '#model/db.ts'
import { EQUIPMENT_SLOTS } from '#model/equipSlots.ts'
import type { ById, EquipSlotRecord } from '#model/LoginSnapshot.ts'
import { DBMgr } from '../DBMgr.ts'

type Worn = ById<Pick<EquipSlotRecord, 'itemId'>>

const SUIT_EQUIPMENT_TYPES = EQUIPMENT_SLOTS.map(({ type }) => type)

/** The pieces that a hero wears, by slot. */
export function pieces(worn: Worn, slots: readonly (number | string)[] = Object.keys(worn)): Row<'EquipDB'>[] {
  return slots.flatMap(slot => {
    const item = worn[slot]?.itemId ?? 0
    return DBMgr.data.itemsDB[item]?.type === ItemTypeEnums.EQUIPMENT ? (DBMgr.itemEquip(item) ?? []) : []
  })
}

/** The piece whose suit gives the bonus for so many pieces: the weakest of them, with the best suits first. */
export function equipSuit(count: number, worn: Worn): Row<'EquipDB'> | undefined {
  const suited = pieces(worn, SUIT_EQUIPMENT_TYPES).filter(({ SuitId }) => SuitId > 0)
  return suited.sort(equipSuitSort)[count - 1]
}

export function equipSuitSort(one: Row<'EquipDB'>, other: Row<'EquipDB'>): number {
  return other.SuitId - one.SuitId
}
