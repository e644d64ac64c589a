import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { PausingWindow } from './PausingWindow.ts'

/** Each switch with its usual state, and what its button reads while it is on and while it is off. */
const SWITCHES = [
  { button: 'btn1', field: 'testStand', usual: true, on: '否', off: '是' },
  { button: 'btn2', field: 'testEffect', usual: true, on: '关', off: '开' },
  { button: 'btn3', field: 'atkRect', usual: false, on: '关', off: '开' },
] as const

/** The switches of a test fight, and two ways to line its fighters up again. */
export class FastSet extends PausingWindow {
  override init(): void {
    for (const { button, field } of SWITCHES) {
      this.tap(button, () => {
        SceneModel[field] = !SceneModel[field]
        this.showSwitches()
      })
    }
    this.tap('btn4', () => MsgMgr.emit('RESETPOS1'))
    this.tap('btn5', () => MsgMgr.emit('RESETPOS2'))
    this.tap('reset', () => {
      for (const { field, usual } of SWITCHES) SceneModel[field] = usual
      this.showSwitches()
    })
    this.showSwitches()
  }

  private showSwitches(): void {
    for (const { button, field, on, off } of SWITCHES)
      this.need(`${button}/label`, Label).text = SceneModel[field] ? on : off
  }
}
