import { EditBox } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'

/** Brings opponents into a test fight: each row takes the id of a wave or of a kind of robot. */
export class ChoosePass extends UIBase {
  override init(): void {
    this.layer = Layer.MAIN
    this.tap('blackBg', this.hide)
    for (const [kind, row] of this.need('list').children.entries()) {
      this.tap(row.need('add'), () => {
        MsgMgr.emit('CHOOSEPASS', kind, row.need('box', EditBox).text, row.find('box1', EditBox)?.text ?? '')
        this.hide()
      })
    }
  }
}
