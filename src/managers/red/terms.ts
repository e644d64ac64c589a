import type { UIEnums } from '#enums/UIEnums.ts'
import type { Pair } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import type { RedDotKey } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { TipMgr } from '../TipMgr.ts'

// What the conditions of badges are made of.

/**
 * The condition of a badge. It is asked with the badge's key and, where one key serves many badges, with the hero, the
 * race or the skill that this one is about.
 */
export type Check = (key: RedDotKey, about?: Num) => boolean

/** The server says that there is something. */
export function flag(key: RedDotKey): boolean {
  return RedMgr.getServerRed(key)
}

export function anyFlag(...keys: RedDotKey[]): boolean {
  return keys.some(key => RedMgr.getServerRed(key))
}

/** One of these badges shows. */
export function anyRed(...keys: RedDotKey[]): boolean {
  return keys.some(key => RedMgr.isRed(key))
}

/** The window's feature opened, and the player hasn't been there yet. */
export function isNew(window: UIEnums): boolean {
  return RedMgr.openred.has(window)
}

export function count(item: Num): number {
  return UserModel.instance.getItemNum(item)
}

/** Whether the player can pay a price. */
export function covers(price: readonly Pair[]): boolean {
  return TipMgr.checkItems(price, false)
}

/** The same; from now on a badge is also due when the player has more or less of what the price takes. */
export function coversFor(badge: RedDotKey, price: readonly Pair[]): boolean {
  for (const [item] of price) RedMgr.needItems.set(String(item), badge)
  return covers(price)
}
