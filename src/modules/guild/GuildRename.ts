/*
 * Takes a new guild name, checks the fee and the length, and sends the request. The reply is
 * passed on as GUILDRENAMEHANDLE, by which the settings window updates its name.
 */
import { EditBox, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { renamingCost } from './rules.ts'

/** Where the leader gives his guild another name, for a fee. */
export class GuildRename extends UIBase {
  private readonly box = this.need('name', EditBox)
  /**
   * Read once per window, so the price on the button and the one checked are the same pair.
   */
  private readonly fee = renamingCost()

  override init(): void {
    this.popup = Entrance.POP
    this.need('pulic_btn_yellow/num', Label).text = this.fee[1]
    this.tapRequest('pulic_btn_yellow', this.rename)
    this.tap('dk_common_menhei80', this.hide)
  }

  private rename(): void {
    const name = this.box.text
    // The setting holds both limits in one string: "2|7" would give 2 and 7, both allowed. A
    // missing part counts as 0.
    const [shortest = 0, longest = 0] = DBMgr.setting('GUILD_NAME_LENGTH_LIMIT').split('|').map(Number)
    if (!TipMgr.checkItem(...this.fee)) return
    if (name.length < shortest || name.length > longest) {
      TipMgr.langTip(1343 /* 仙盟名字的长度不符合要… */)
      return
    }
    Http.send(12515, { name }, reply => {
      MsgMgr.emit('GUILDRENAMEHANDLE', reply)
      // The window may be gone when the reply comes; the event and the item counts must go through
      // regardless.
      if (this.valid) this.hide()
      UserModel.instance.updateItem(reply.itemNumMap)
    })
  }
}
