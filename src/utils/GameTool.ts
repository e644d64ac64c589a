import { changeServer } from './changeServer.ts'
import { checkVersion } from './checkVersion.ts'
import { emitToChangeItem } from './itemEvents.ts'
import { optData } from './optData.ts'
import { checkOpt, opt } from './patch.ts'
import { setRedDotImgByType } from './redDot.ts'
import { shareResult } from './shareResult.ts'
import { heroStar } from './stars.ts'

/** What many features share and what knows the game. */
export class GameTool {
  static optData = optData
  static checkOpt = checkOpt
  static opt = opt
  static emitToChangeItem = emitToChangeItem
  static checkVersion = checkVersion
  static shareResult = shareResult
  static setRedDotImgByType = setRedDotImgByType
  static heroStar = heroStar
  static changeServer = changeServer
}
