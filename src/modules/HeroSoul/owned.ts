import { TipMgr } from '#managers/TipMgr.ts'
import type { SoulRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { SOUL_SLOTS } from './kinds.ts'
import { hasPendingRefine, soulItem } from './rules.ts'

// The player's souls. Only the server's patches change them.

export const allSouls = (): SoulRecord[] => Object.values(UserModel.instance.soulMap)

export function ownedSoul(id: number): SoulRecord {
  const soul = UserModel.instance.soulMap[id]
  if (!soul) throw new Error(`The player has no soul ${id}`)
  return soul
}

export function wornSoul(hero: number, slot: number): SoulRecord | undefined {
  const user = UserModel.instance
  return user.soulMap[user.getHeroSoul(hero)?.[slot]?.itemId ?? 0]
}

/** In the order of their slots. */
export const wornSouls = (hero: number): SoulRecord[] => SOUL_SLOTS.flatMap(slot => wornSoul(hero, slot) ?? [])

/** Whether a pending refine bars changes of the soul. */
export function checkSoulRefine(id: number, tell = true): boolean {
  const soul = ownedSoul(id)
  const isPending = hasPendingRefine(soul)
  if (isPending && tell) TipMgr.langTip(1995 /* …还有未选择的洗练结… */, soulItem(soul).name)
  return isPending
}

/** The same for all souls of a hero. */
export const roleSoulFining = (hero: number): boolean => wornSouls(hero).some(({ id }) => checkSoulRefine(id))
