import { EditBox, Label } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { limitToName, sendName, typedName } from '../rename/naming.ts'
import { isRenameFree, renamePrice } from '../rename/rules.ts'
import { Sheet } from './Sheet.ts'

/** Gives the player another name: the first times for free, then for a price. */
export class ChangeName extends Sheet {
  private readonly _param = renamePrice()
  private readonly _editBox = this.need('editbox', EditBox)
  private readonly _btnConfirm = this.need('btnConfirm')
  private readonly _btnFree = this.need('btnFree')

  override init(): void {
    super.init()
    limitToName(this._editBox)
    this._btnConfirm.need('num', Label).text = this._param[1]
    this._btnFree.active = isRenameFree(UserModel.instance.info.changeNameNum)
    this._btnConfirm.active = !this._btnFree.active
    for (const button of [this._btnFree, this._btnConfirm]) this.tapRequest(button, this.confirm)
  }

  private confirm(): void {
    const { info } = UserModel.instance
    const name = typedName(this._editBox)
    if (!name || (this._btnConfirm.active && !TipMgr.checkItem(...this._param))) return
    // Counted from before the request, since the reply's patch may have counted this rename already.
    const renamesDone = info.changeNameNum + 1
    sendName(name, () => {
      info.changeNameNum = renamesDone
      TipMgr.langTip(1579 /* 改名成功 */)
      if (this.valid) this.hide()
    })
  }
}
