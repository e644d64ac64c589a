import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { DBMgr } from '../DBMgr.ts'
import type { RedDotKey } from '../RedDotKeys.ts'

export function occupationCanAty(_key: RedDotKey, talent: Num = 0): boolean {
  return SceneModel.isOccupationSkillCanUnlock(talent)
}

export function occupationCanUp(_key: RedDotKey, talent: Num = 0): boolean {
  return SceneModel.isOccupationSkillCanUp(talent)
}

/** A talent can be learned. */
export function occupationAty(): boolean {
  return Object.values(DBMgr.data.OccupationSkillsDB).some(({ id }) => SceneModel.isOccupationSkillCanUnlock(id))
}

/** A talent can gain a level. Whoever has seen it once in the talents' window isn't told again. */
export function occupationUp(): boolean {
  if (SceneModel.heroOccbtnOnRedForceHide) return false
  return Object.values(DBMgr.data.OccupationSkillsDB).some(({ id }) => SceneModel.isOccupationSkillCanUp(id))
}

export function occupationCanUpAty(): boolean {
  return occupationAty() || occupationUp()
}
