/*
 * Gathers helpers from many small modules under one class, so that features reach them through a
 * single import. It holds no state and has no logic of its own; behaviour is changed in the module
 * a helper comes from.
 */
import { getRobotBaseID } from '#managers/db/robots.ts'
import { changeServer } from './changeServer.ts'
import { checkVersion } from './checkVersion.ts'
import { logtime, timeFormat, timestampToFormar } from './gameTexts.ts'
import { addHpbuff } from './hpBuffs.ts'
import { updateItems } from './itemCells.ts'
import { emitToChangeItem } from './itemEvents.ts'
import { optData } from './optData.ts'
import { checkOpt, opt } from './patch.ts'
import { setRedDotImgByType } from './redDot.ts'
import { coverScreen, itemFinishTween } from './screenTools.ts'
import { shareResult } from './shareResult.ts'
import { gubaoStar, heroStar, heroStar2 } from './stars.ts'
import { updateCreatur, updateTeaminfo, updateTeaminfo2 } from './teamInfo.ts'

/** What many features share and what knows the game. */
export class GameTool {
  /**
   * Each of these fields takes its function once, when the class is evaluated.
   */
  static optData = optData
  static checkOpt = checkOpt
  static opt = opt
  static emitToChangeItem = emitToChangeItem
  static checkVersion = checkVersion
  static shareResult = shareResult

  static updateItems = updateItems
  static updateTeaminfo = updateTeaminfo
  static updateTeaminfo2 = updateTeaminfo2
  static updateCreatur = updateCreatur
  static heroStar = heroStar
  static heroStar2 = heroStar2
  static gubaoStar = gubaoStar
  /**
   * The same function as `gubaoStar` under a second name, so a change to it reaches the callers of
   * both.
   */
  static visibleGuBaoStar = gubaoStar
  static addHpbuff = addHpbuff
  static setRedDotImgByType = setRedDotImgByType
  static itemFinishTween = itemFinishTween

  /** True keeps every touch from the whole screen. */
  static set allMask(covered: boolean) {
    // Acts at once on assignment. There is no getter, so reading `allMask` gives undefined.
    coverScreen(covered)
  }

  static getRobotBaseID = getRobotBaseID
  static timestampToFormar = timestampToFormar
  static timeFormat = timeFormat
  static get logtime(): string {
    // A getter, so the text is made anew at each read.
    return logtime()
  }

  static changeServer = changeServer
}
