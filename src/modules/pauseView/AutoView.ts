/*
 * Shows two switches for flags kept on SceneModel while the fight stands still. A tap stores the
 * opposite value and redraws from the model, so the window holds no state of its own.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { type AutoFlag, storeAutoFlag } from '#scene/hud/autoFlags.ts'
import { PausingWindow } from './PausingWindow.ts'

const KNOB_X = { on: 20, off: -17 }

/** Whether the treasure's ultimate and the creature's skill cast by themselves. */
export class AutoView extends PausingWindow {
  override init(): void {
    this.tap('closeBtn', this.hide)
    this.tap('btn', this.hide)
    this.bindSwitch('btn1', 'auto1')
    this.bindSwitch('btn2', 'auto2')
  }

  private bindSwitch(name: string, flag: AutoFlag): void {
    const draw = () => {
      this.need(`${name}/track`).x = SceneModel[flag] ? KNOB_X.on : KNOB_X.off
      this.need(`${name}/on`).active = SceneModel[flag]
    }
    this.tap(name, () => {
      // Has to come before draw, which reads the flag back from SceneModel.
      storeAutoFlag(flag, !SceneModel[flag])
      draw()
    })
    draw()
  }

  override hide(): void {
    super.hide()
    // Goes out after GAMERESUME, which the parent's hide emits.
    MsgMgr.emit('AUTOHIDE')
  }
}
