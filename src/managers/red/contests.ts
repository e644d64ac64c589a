import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { EscortModel } from '#modules/escort/EscortModel.ts'
import { RedDotKeys as Key } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { anyFlag, count, flag } from './terms.ts'

// Bosses, and fights against other players.

/** The player has stamina for the labyrinth; once he was there in this run, only the server or a full store tells him. */
export function getHunDunRed(): boolean {
  if (!SceneModel.funOpen(Feature.CHAOS_LABYRINTH)) return false
  const isFresh = count(ItemEnums.SHENYU) > 0 && !ChaosLabyrinthModel.isEntered
  return getHunDunFullRed() || flag(Key.HUNDUN) || isFresh
}

export function getHunDunFullRed(): boolean {
  return ChaosLabyrinthModel.isFUllItem()
}

export function getHunDunDual(): boolean {
  return SceneModel.funOpen(Feature.CHAOS_LABYRINTH) && flag(Key.HUNDUNDUAL)
}

/** Off for the rest of the run once its window was open. */
export function arenaRed(): boolean {
  return !RedMgr.isClickArenaRed && flag(Key.ARENA)
}

/** The same for the free fights of the three teams. */
export function multiFreeRed(): boolean {
  return !RedMgr.isClickMultiRed && flag(Key.MULTIFREE)
}

export function multiRed(): boolean {
  return multiFreeRed() || anyFlag(Key.MULTIBOX, Key.MULTIREWARD)
}

export function competitionRed(): boolean {
  return arenaRed() || multiRed()
}

export function escortEntrance(): boolean {
  const isOpen = SceneModel.funOpen(Feature.ESCORT) && EscortModel.isOpenActivityTime()
  return isOpen && anyFlag(Key.ESCORTHASCOUNT, Key.ESCORTENDREWARD)
}
