import { SceneModel } from '../SceneModel.ts'
import { lastingModes, lastOrderedMode, singleFightModes } from './orderedMode.ts'

export function clearSingleFightModes(): void {
  for (const mode of singleFightModes) SceneModel[mode] = undefined
  SceneModel.sphero = undefined
  SceneModel.isNewOperation = false
}

/**
 * A fight begins. Whichever way the player has left a mode whose field outlives its fights, the one that was ordered
 * since must not be run as that.
 */
export function dropAbandonedModes(): void {
  for (const mode of lastingModes) if (mode !== 'preface' && mode !== lastOrderedMode()) SceneModel[mode] = undefined
}

/** For a fight that is broken off: the next one must not take over its mode. */
export function clearAllModes(): void {
  clearSingleFightModes()
  for (const mode of lastingModes) SceneModel[mode] = undefined
  SceneModel.testModel = false
  SceneModel.worldbossharm = 0
}

/** Back to the login screen, perhaps out of a fight: the next one must not take over its mode, nor anything wait for it. */
export function leaveScene(): void {
  clearAllModes()
  SceneModel.scene = undefined
  SceneModel.running = false
  SceneModel.starting = false
  SceneModel.readyResult = false
  SceneModel.ending = false
  SceneModel.inGame = false
  SceneModel.fenShenData = {}
  SceneModel.skillnames = {}
  SceneModel.winCheckpoint = false
  SceneModel.backHangUp = false
  SceneModel.fightcd = 0
  SceneModel.funopenshow = false
  SceneModel.fcNotChapter = false
  SceneModel.backGuixu = false
}

/** Another player logs in: what windows kept of the last one's data goes. */
export function forgetScene(): void {
  SceneModel.atlas = undefined
  SceneModel.hangupdata = undefined
  SceneModel.guildInfo = undefined
  SceneModel.phonebind = undefined
  SceneModel.haveHeroList.length = 0
  SceneModel.herolist = []
  SceneModel.panelheroid = 0
  SceneModel.creaturTime = 0
  SceneModel.penglaiHerolist = {}
  SceneModel.penglaiBattleTeamData = {}
  SceneModel.penglaiStrengthenIdList = []
  SceneModel.hundunTempData = undefined
  SceneModel.multibuff = 0
  SceneModel.multidatacopy = undefined
  SceneModel.multirspd = undefined
  SceneModel.pvpResult = undefined
  SceneModel.qunxianJoinNum = undefined
  SceneModel.zandorJoinNum = undefined
  SceneModel.prevdata = undefined
  SceneModel.jumpData = undefined
  SceneModel.jumpPreUISave = undefined
  SceneModel.qiangtan_id = undefined
  SceneModel.isShowGoodCommentTip = false
  SceneModel.heroOccbtnOnRedForceHide = false
}
