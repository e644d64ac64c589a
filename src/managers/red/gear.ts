import { Feature } from '#enums/Feature.ts'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import type { Row } from '#model/db.ts'
import { EQUIPMENT_SLOTS } from '#model/equipSlots.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { DBMgr } from '../DBMgr.ts'
import { RedDotKeys as Key, type RedDotKey } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { isMainHero, isOpenFor, ownedHero } from './heroes.ts'
import { anyRed, count, covers, coversFor } from './terms.ts'

// What heroes wear and eat: artifacts, equipment and pills.

const user = () => UserModel.instance

const PILL_QUALITY = 5
/** Score of a slot without a piece. */
const EMPTY = -1

/** The hero's role and artifact, if he may have one. */
function artifactOf(hero: Num | undefined) {
  const owned = ownedHero(hero)
  const role = DBMgr.data.RoleDB[owned?.roleId ?? '']
  const weapon = user().weaponMap[hero ?? '']
  if (!owned || !weapon || !role?.weaponID.length || !isOpenFor(Feature.ARTIFACTS, owned)) return undefined
  return { owned, role, weapon }
}

/** His artifact can gain a level or, at the top of its order, break through. Only main heroes' artifacts can. */
export function weaponCanUp(_key: RedDotKey, hero?: Num, _mainOnly = false): boolean {
  const artifact = isMainHero(hero) ? artifactOf(hero) : undefined
  if (!artifact) return false
  const { role, weapon } = artifact
  if (!DBMgr.weaponLvUp(role.id, weapon.lv + 1)) return false
  const order = DBMgr.weaponorderUp(role.id, weapon.realmLv)
  const isLast = !DBMgr.weaponorderUp(role.id, weapon.realmLv + 1)
  if (order && !isLast && weapon.lv >= order.weaponLvLimit) return covers(order.orderUpItem)
  const level = DBMgr.weaponLvUp(role.id, weapon.lv)
  return level !== undefined && coversFor(Key.HERO, level.requireLevelItemsID)
}

/** His artifact can gain a star. */
export function weaponCanStarUp(_key: RedDotKey, hero?: Num, mainOnly = false): boolean {
  const artifact = mainOnly && !isMainHero(hero) ? undefined : artifactOf(hero)
  if (!artifact) return false
  const { owned, role, weapon } = artifact
  const step = weapon.starLv < role.weaponID.length - 1 && DBMgr.data.WeaponDB[role.weaponID[weapon.starLv] ?? '']
  if (!step || step.limitRoleStar > owned.starLv || step.limitLevel > user().userLv) return false
  return coversFor(Key.HERO, step.requireStarItemsID)
}

export function heroYiBaoRed(_key: RedDotKey, hero?: Num): boolean {
  const owned = ownedHero(hero)
  if (!owned || !isOpenFor(Feature.ARTIFACTS, owned)) return false
  RedMgr.roleId = hero
  return RedMgr.isRed(Key.YIBAOJC, hero) || RedMgr.isRed(Key.YIBAOQH, hero)
}

/** The items that are equipment: far fewer than a full bag holds. */
let equipmentItems: Row<'itemsDB'>[] | undefined

/** The score of the best piece in the bag for each slot: one look at the bag serves all slots. */
function bestPieces(): Map<number, number> {
  const best = new Map<number, number>()
  equipmentItems ??= Object.values(DBMgr.data.itemsDB).filter(({ type }) => type === ItemTypeEnums.EQUIPMENT)
  for (const item of equipmentItems) {
    const piece = count(item.id) > 0 && DBMgr.data.EquipDB[item.param[0] ?? '']
    if (piece && piece.score > (best.get(piece.type) ?? EMPTY)) best.set(piece.type, piece.score)
  }
  return best
}

/** The bag has a better piece for a slot of a main hero. */
export function batterEquip(hero: Num | undefined, slot: number, best = bestPieces()): boolean {
  const owned = isMainHero(hero) ? ownedHero(hero) : undefined
  const worn = user().heroEquipMap[hero ?? '']
  const feature = EQUIPMENT_SLOTS.find(({ type }) => type === slot)?.feature
  if (!owned || !worn || !feature || !isOpenFor(feature, owned)) return false
  const item = worn[slot]?.itemId
  return (best.get(slot) ?? EMPTY) > (item ? (DBMgr.itemEquip(item)?.score ?? EMPTY) : EMPTY)
}

export function heroBatterEquip(_key: RedDotKey, hero?: Num): boolean {
  if (!isMainHero(hero)) return false
  const best = bestPieces()
  return EQUIPMENT_SLOTS.some(({ type }) => batterEquip(hero, type, best))
}

export function heroEquip(key: RedDotKey, hero?: Num): boolean {
  RedMgr.isEquip = heroBatterEquip(key, hero)
  return RedMgr.isEquip || anyRed(Key.EQUIPCP)
}

/** He can eat one of the pills in the bag. */
export function heroPillRed(_key: RedDotKey, hero?: Num, mainOnly = false): boolean {
  const owned = mainOnly && !isMainHero(hero) ? undefined : ownedHero(hero)
  if (!owned || (DBMgr.data.RoleDB[owned.roleId]?.quality ?? 0) < PILL_QUALITY || !isOpenFor(Feature.PILLS, owned))
    return false
  const { roleId, starLv } = owned
  const tiers = DBMgr.roleAttributePill(roleId) ?? []
  const closed = tiers.findIndex(({ star }) => star > starLv)
  return tiers
    .slice(0, closed < 0 ? undefined : closed)
    .some(({ star, level }) =>
      level.some(([pill, limit]) => count(pill) > 0 && user().getRolePelletEatNum(roleId, star, pill) < Number(limit)),
    )
}
