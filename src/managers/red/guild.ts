import { Feature } from '#enums/Feature.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { RedDotKeys as Key } from '../RedDotKeys.ts'
import { RedMgr } from '../RedMgr.ts'
import { anyFlag } from './terms.ts'

const KNOWN = 1

export function guildBoss(): boolean {
  return anyFlag(Key.GUILDBOSSBATTLE, Key.GUILDBOSSRANKREWARD)
}

/** The player has the herbs for a prescription that he knows. Off for the rest of the run once he was there. */
export function guildAlchemyRed(): boolean {
  if (!SceneModel.funOpen(Feature.ALCHEMY) || !RedMgr.isShowGuildAlchemyRed) return false
  const user = UserModel.instance
  return Object.values(DBMgr.data.CompoundDB).some(
    ({ id, material }) =>
      user.panaceaPrescriptMap[id]?.state === KNOWN &&
      material.every(([herb, wanted]) => user.getPanaceaNumById(herb) >= num(wanted)),
  )
}
