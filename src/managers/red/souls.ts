/*
 * Finds heroes who could put on a soul: the check of a hero walks his recorded slots and asks of
 * each whether it is empty while a fitting soul lies unworn.
 */
import { Feature } from '#enums/Feature.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import type { RedDotKey } from '../RedDotKeys.ts'
import { isMainHero, ownedHero } from './heroes.ts'

/** A slot of the hero is empty, and the player has a soul for it that nobody wears. */
export function heroSoulTypeWearRed(hero: Num | undefined, type: number): boolean {
  const { heroSoulMap, soulMap } = UserModel.instance
  // A missing hero, slot or item id reads as 0, which counts as empty.
  if ((heroSoulMap[hero ?? '']?.[type]?.itemId ?? 0) > 0) return false
  return Object.values(soulMap).some(
    ({ useHeroId, itemId }) => !(useHeroId > 0) && sameId(DBMgr.data.itemsDB[itemId]?.param[0], type),
  )
}

export function heroSoulRed(_key: RedDotKey, hero?: Num, mainOnly = false): boolean {
  if (!SceneModel.funOpen(Feature.SOULS) || !ownedHero(hero) || (mainOnly && !isMainHero(hero))) return false
  // A hero without an entry in `heroSoulMap` has no slots to walk, so he gets no badge whatever
  // souls lie unworn.
  const slots = Object.values(UserModel.instance.heroSoulMap[hero ?? ''] ?? {})
  return slots.some(({ type }) => heroSoulTypeWearRed(hero, type))
}
