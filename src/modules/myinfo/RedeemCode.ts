import { EditBox } from '#engine'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { Sheet } from './Sheet.ts'

/** Half of a character can't be percent-encoded. */
const HALF_CHARACTERS = /\p{Surrogate}/gu

/** Hands a gift code to the channel, which tells the player what has become of it. */
export class RedeemCode extends Sheet {
  private readonly input = this.need('editbox', EditBox)
  private readonly clearButton = this.need('btnDel')

  override init(): void {
    super.init()
    this.input.node.on('edited', () => {
      this.clearButton.active = this.input.text !== ''
    })
    this.tap(this.clearButton, this.clear)
    this.tap('btnConfirm', this.redeem)
    this.clear()
  }

  private clear(): void {
    this.input.text = ''
    this.clearButton.active = false
  }

  private redeem(): void {
    const typed = this.input.text.trim()
    if (!typed) {
      TipMgr.langTip(1532 /* 请输入兑换码 */)
      return
    }
    // The SDK puts the code into an address as it comes.
    const code = encodeURIComponent(typed.replace(HALF_CHARACTERS, ''))
    const request = { sid: Global.platform?.curserver?.id, id: UserModel.instance.uId, code }
    Global.platform?.callSDK('consumeGiftCode', JSON.stringify(request))
    this.clear()
  }
}
