/*
 * Conditions for the world map's badges: stronghold rewards and attacks and exploration each have
 * their own, and the map's entrance shows when one of them, a further server flag or the escort's
 * badge does.
 */
import { Feature } from '#enums/Feature.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import { RedDotKeys as Key } from '../RedDotKeys.ts'
import { anyFlag, anyRed, flag } from './terms.ts'

export function worldstrongholdRed(): boolean {
  return SceneModel.funOpen(Feature.STRONGHOLDS) && flag(Key.WORLDSTRONGHOLDREWARD)
}

/** A stronghold can be attacked for free, and no attack is under way. */
export function worldstrongholdBattleRed(): boolean {
  // The flag comes first, so the map's scene is consulted only once a free attack is reported.
  return flag(Key.WORLDSTRONGHOLD_FREE_BATTLE) && WorldMapScene.instance.strongholdAckNum <= 0
}

export function worldExploreRed(): boolean {
  return anyFlag(Key.WORLDEXPLORE_TEAM, Key.WORLDEXPLORE_ONHOOK)
}

export function worldMapRed(): boolean {
  return (
    anyFlag(Key.WORLDMAP_COURSE, Key.WORLDADVENTUREDISPATCH, Key.WORLDADVENTUREFUll) ||
    worldExploreRed() ||
    worldstrongholdRed() ||
    worldstrongholdBattleRed() ||
    anyRed(Key.ESCORT)
  )
}
