import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { leaveFight } from '#scene/modes/exits.ts'

/** Stops a fight, and asks whether it goes on. Only that answer resumes it: a fight that is given up stays as it is. */
export class PauseView extends UIBase {
  override init(): void {
    this.layer = Layer.MAIN
    this.popup = Entrance.ZOOM
    for (const path of ['panel/btn1', 'panel1/btn1']) this.tap(path, this.exitHandler)
    for (const path of ['panel/btn2', 'panel/closeBtn', 'panel1/btn2']) this.tap(path, this.continueHandler)
    this.tap('panel1/btn3', this.resetHandler)
  }

  override show(): void {
    super.show()
    MsgMgr.emit('GAMEPAUSE')
    this.need('panel').active = !SceneModel.testModel
    this.need('panel1').active = SceneModel.testModel
  }

  continueHandler(): void {
    this.hide()
    MsgMgr.emit('GAMERESUME')
  }

  exitHandler(): void {
    leaveFight()
    this.hide()
  }

  close(): void {
    MsgMgr.emit('ENDGAME')
    this.hide()
  }

  /** A test fight starts anew, with another line-up. */
  resetHandler(): void {
    this.close()
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', { type: 1, isTest: true, cb: () => this.mainFight() })
  }

  private mainFight(): void {
    UIMgr.hide(UIEnums.NEWEMBATTLE)
    MsgMgr.emit('STARTGAME')
  }
}
