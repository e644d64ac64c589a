/*
 * Conditions for the summoning badges, drawn from ticket counts, the player's settings, server
 * flags and other badges; the entrance joins them.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { RedDotKeys as Key } from '../RedDotKeys.ts'
import { anyRed, count, flag } from './terms.ts'

/** Draws that are made at once. */
const TEN_DRAWS = 10

/** The player has the tickets for ten draws, and wants to be told. */
export function summonTenRed(): boolean {
  // With 9 tickets this is false whatever the setting; from 10 on, the setting alone decides.
  return count(ItemEnums.CHOUKA) >= TEN_DRAWS && UserModel.instance.getSelfSettingVal('callRed')
}

export function heroChoukaRed(): boolean {
  return anyRed(Key.CHOUKATEN) || flag(Key.CHOUKAFREE)
}

export function weaponSumRed(): boolean {
  return SceneModel.funOpen(Feature.ARTIFACT_SUMMON) && flag(Key.WEAPONSUMMON)
}

export function newHeroSummonRed(): boolean {
  return count(ItemEnums.LIMITDRAWTICKET) >= TEN_DRAWS && Boolean(UserModel.instance.newHeroActyCallRed.callRed)
}

export function summonEntranceRed(): boolean {
  // `WEAPONSUMMON` is asked here as a badge, while `weaponSumRed` reads the server's flag under
  // the same key.
  return heroChoukaRed() || anyRed(Key.RECOMMENDTEAM, Key.HEAVENLYGATESUMMON, Key.WEAPONSUMMON, Key.NEWHEROACTYSUMMON)
}
