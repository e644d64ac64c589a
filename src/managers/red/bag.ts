import { platform } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { RedDotKeys as Key } from '../RedDotKeys.ts'
import { SILENT_ITEM } from './items.ts'
import { anyRed, count, coversFor } from './terms.ts'

const OPENED_TYPES: readonly number[] = [ItemTypeEnums.CHEST, ItemTypeEnums.CHOICE_CHEST, ItemTypeEnums.EGG]
const EQUIPMENT_PAGE = 6
const ORNAMENTS = 5

const user = () => UserModel.instance
const itemsInHand = () => Object.keys(user().itemNumMap).flatMap(id => DBMgr.data.itemsDB[id] ?? [])

/** There is something to do with an item: it can be opened, hatched or put together. */
export function itemRed({ id, type, param }: Row<'itemsDB'>): boolean {
  if (id === SILENT_ITEM) return false
  if (type === ItemTypeEnums.PIECES) return count(id) >= num(param[0])
  return OPENED_TYPES.includes(type) && count(id) > 0
}

export function box(): boolean {
  return itemsInHand().some(item => item.type !== ItemTypeEnums.EGG && itemRed(item))
}

export function bagRed(): boolean {
  return box() || anyRed(Key.CREATURBAG)
}

/** A piece of equipment can be made into the next better one. */
export function equipCanCompose(): boolean {
  if (!SceneModel.checkFunction(UIEnums.WORKSHOPCOMPOSE, false)) return false
  return itemsInHand().some(({ id, bagType }) => {
    const next = bagType === EQUIPMENT_PAGE && count(id) > 0 && DBMgr.itemEquip(id)?.nextEquipId
    const better = next && DBMgr.itemEquip(next)
    return better && coversFor(Key.BAG, better.composeItemsID)
  })
}

/** Five free ornaments of a kind make one of the next. The last two kinds can't be put together. */
export function ornamentCanCompose(): boolean {
  const free: Record<number, number> = {}
  for (const { configId, useHeroId, isLock } of Object.values(user().ornamentMap)) {
    if (!useHeroId && !isLock) free[configId] = (free[configId] ?? 0) + 1
  }
  const kinds = Object.values(DBMgr.data.ornamentsDB).slice(0, -2)
  return kinds.some(({ id }) => (free[id] ?? 0) >= ORNAMENTS)
}

/** The workshop of skills is open, and the player hasn't been there yet on this device. */
export function workshopSkill(): boolean {
  const isKnown = platform.storage.get(`workshopskill${user().uId}`) === '1'
  return SceneModel.checkFunction(UIEnums.WORKSHOPSKILL, false) && !isKnown
}
