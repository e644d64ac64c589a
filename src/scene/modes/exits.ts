import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { currentMode, modeRules } from './index.ts'

// The ways out of a fight, for the result window and the pause window.

/** Back to where the fight was started. `close` closes the result window. */
export function goBack(win: boolean, close: () => void): void {
  SceneModel.winCheckpoint = false
  modeRules().back(win, close)
}

/** Opens the line-up for another try. False when the mode refuses, and the result window stays. */
export function retry(): boolean {
  const openFormation = () => UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', SceneModel.prevdata)
  const mode = currentMode()
  if (mode?.retry) return mode.retry(openFormation)
  openFormation()
  return true
}

/** The player leaves before the fight is decided. */
export function leaveFight(): void {
  SceneModel.worldbossharm = 0
  if (currentMode()?.leavingLoses) {
    MsgMgr.emit('PAUSEEXIETRESULT')
    return
  }
  modeRules().leave()
  MsgMgr.emit('ENDGAME')
  SceneModel.guixunwin = false
  SceneModel.testModel = false
}

/** The result window could not be loaded: the player goes where its back button leads. What he has won is his already. */
export function skipResult(win: boolean): void {
  goBack(win, () => {})
  MsgMgr.emit('ENDGAME')
}
