/*
 * Edits the guild's notice, entry level and way of joining on a private copy of the guild's
 * record. The record arrives with the GUILDSETTING event, and the handlers change the copy until
 * save sends it. Name and banner are changed in windows of their own, which report back by events
 * that this one hears. Handlers that need the copy do nothing to it before it has arrived.
 */
import { EditBox, Label, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { GuildRecord } from '#model/scene/records.ts'
import { int } from '#utils/num.ts'

/** The two ways to join, by the name of their option: freely, and with an officer's approval. */
const OPTIONS = { condition1: false, condition2: true } as const
const CHOSEN = { frame: 'dk_gonghui_xuanxiang1', color: '#e3faff' } as const
const OTHER = { frame: 'dk_gonghui_xuanxiang2', color: '#fff7dd' } as const

/** What the leader says about his guild. Nothing counts before it is saved. */
export class GuildSetting extends UIBase {
  /** The banner with which the banner window begins; it forgets it. */
  static curIconFlag: number | undefined

  private readonly notice = this.need('notice', EditBox)
  private readonly level = this.need('lv', EditBox)
  private readonly options = this.need('shenpi/dk_gonghui_xuanxiang')
  private guild: GuildRecord | undefined

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('GUILDSETTING', this.open)
    this.hear('GUILDRENAMEHANDLE', ({ guild }) => this.showName(guild.name))
    this.hear('GUILDFLAGCHANGEHANDLE', this.showFlag)
    this.notice.maxLength = int(DBMgr.setting('GUILD_NOTICE_LENGTH_LIMIT'))
    // Checks the typed level when editing ends, so the field goes back to a valid number before
    // anything else reads it.
    this.level.node.on('editend', this.readLevel, this)
    this.tap('shenpi/btn_gonghui_xuanxiang', this.switchOptions)
    for (const [option, joinCheck] of Object.entries(OPTIONS)) {
      this.tap(this.options.need(option), () => this.chooseCheck(joinCheck))
    }
    this.tapRequest('pulic_btn_yellow', this.save)
    this.tap('namekuang', () => UIMgr.show(UIEnums.GUILDRENAME))
    this.tap('btn_common_xiao', this.openFlags)
    this.tap('dk_common_menhei80', this.hide)
  }

  private open(guild: GuildRecord): void {
    // A copy, so that choosing an option or typing a level leaves the caller's record alone if the
    // window is closed without saving.
    this.guild = { ...guild }
    this.notice.text = guild.notice
    this.level.text = guild.joinLowestLv
    this.options.active = false
    this.showName(guild.name)
    this.showFlag(guild.flag)
    this.showCheck()
  }

  private showName(name: string): void {
    this.need('name', Label).text = name
  }

  private showFlag(flag: number): void {
    // Serves both the first drawing and the event from the banner window; the copy must follow,
    // because openFlags passes its flag on.
    if (this.guild) this.guild.flag = flag
    this.need('icon_gonghui_ghtb', Sprite).src = `icon/${DBMgr.row('GuildIconDB', flag)?.icon}`
  }

  private showCheck(): void {
    const text = this.guild?.joinCheck ? 1342 /* 需要审批 */ : 1341 /* 自由加入 */
    this.need('shenpi/lab', Label).text = DBMgr.getLang(text)
  }

  private switchOptions(): void {
    // The same tap opens and closes the list. The marks are worked out again each time, since
    // chooseCheck changes the copy without repainting the options.
    this.options.active = !this.options.active
    for (const [option, joinCheck] of Object.entries(OPTIONS)) {
      const { frame, color } = joinCheck === this.guild?.joinCheck ? CHOSEN : OTHER
      this.options.need(option, Sprite).src = `ui/Guild#${frame}`
      this.options.need(`${option}/lb`).color = color
    }
  }

  private chooseCheck(joinCheck: boolean): void {
    if (this.guild) this.guild.joinCheck = joinCheck
    this.options.active = false
    this.showCheck()
  }

  /** What is no number leaves the level as it was. */
  private readLevel(): void {
    if (!this.guild) return
    const level = Number.parseInt(this.level.text, 10)
    // A text that is no number parses to NaN, which fails this comparison, as a negative number
    // does. "12abc" gives 12, while "abc" and "-3" keep the former level; the next line then
    // writes the level that counts back into the field.
    if (level >= 0) this.guild.joinLowestLv = level
    this.level.text = this.guild.joinLowestLv
  }

  private openFlags(): void {
    // Set before the window is shown, because that window takes its starting banner from here.
    GuildSetting.curIconFlag = this.guild?.flag
    UIMgr.show(UIEnums.GUILDFLAGCHANGE)
  }

  private save(): void {
    // Reads the field once more, so that a level typed just before the tap is not missed if the
    // end of editing was not reported yet.
    this.readLevel()
    if (!this.guild) return
    const { joinCheck, joinLowestLv } = this.guild
    // Notice and joining rules are two requests sent as one. The replies are keyed by other
    // numbers than the requests, hence 2518 below for the guild.
    Http.mergeSend([12517, 12518], [{ notice: this.notice.text }, { joinCheck, joinLowestLv }], replies => {
      if (this.valid) this.hide()
      MsgMgr.emit('GUILDSETTINGHANDLE', replies[2518].guild)
    })
  }
}
