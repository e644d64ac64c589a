/*
 * Collects a name, a flag and a notice and founds a guild with them. The flag is picked in another
 * window and comes back by event to `chooseFlag`; `create` checks the gold and the name before it
 * sends anything.
 */
import { EditBox, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { keepGuild } from '#modules/guild/membership.ts'
import { foundingCost } from '#modules/guild/rules.ts'
import { int } from '#utils/num.ts'

const NAME_LETTERS = { least: 2, most: 6 } as const

/** Where a player founds his own guild. */
export class GuildCreate extends UIBase {
  private readonly nameBox = this.need('name', EditBox)
  private readonly noticeBox = this.need('notice', EditBox)
  private readonly price = foundingCost()[1]
  private flag = 0

  override init(): void {
    this.popup = Entrance.POP
    this.nameBox.maxLength = int(DBMgr.setting('GUILD_NAME_LENGTH_LIMIT').split('|')[1])
    this.noticeBox.maxLength = int(DBMgr.setting('GUILD_NOTICE_LENGTH_LIMIT'))
    this.need('pulic_btn_yellow/num', Label).text = this.price
    // Replaces the initial 0, so there is a flag to send even if the player never picks one.
    this.chooseFlag(1)
    this.hear('GUILDFLAGCHANGEHANDLE', this.chooseFlag)
    this.tap('btn_common_xiao', () => UIMgr.show(UIEnums.GUILDFLAGCHANGE))
    this.tapRequest('pulic_btn_yellow', this.create)
    this.tap('dk_common_menhei80', this.hide)
  }

  private chooseFlag(flag: number): void {
    this.flag = flag
    this.need('icon_gonghui_ghtb', Sprite).src = `icon/${DBMgr.row('GuildIconDB', flag)?.icon}`
  }

  private create(): void {
    const name = this.nameBox.text
    if (!TipMgr.checkGold(this.price)) return
    // Both bounds are allowed: 2 and 6 letters pass, 1 and 7 are refused.
    if (name.length < NAME_LETTERS.least || name.length > NAME_LETTERS.most) {
      TipMgr.langTip(1348 /* 仙盟名字需为2到6个字 */)
      return
    }
    // An empty box sends the placeholder, the text the player sees there.
    const notice = this.noticeBox.text || this.noticeBox.placeholder
    Http.send(12504, { name, flag: this.flag, notice }, reply => {
      keepGuild(reply)
      // The window may be gone when the answer comes; the guild is kept and its main window opened
      // all the same.
      if (this.valid) this.hide()
      if (UIMgr.isShow(UIEnums.GUILDLIST)) UIMgr.hide(UIEnums.GUILDLIST)
      UIMgr.show(UIEnums.GUILDMAINUI)
    })
  }
}
