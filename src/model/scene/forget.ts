import { SceneModel } from '../SceneModel.ts'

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
  SceneModel.multidatacopy = undefined
  SceneModel.multirspd = undefined
  SceneModel.pvpResult = undefined
  SceneModel.qunxianJoinNum = undefined
  SceneModel.zandorJoinNum = undefined
  SceneModel.prevdata = undefined
  SceneModel.jumpData = undefined
  SceneModel.jumpPreUISave = undefined
  SceneModel.qiangtan_id = undefined
}
