/*
 * Offers the rows of `GuildIconDB` as banners and sends the chosen one. The choice starts from
 * `GuildSetting.curIconFlag`, which must therefore be set before the window is built. A tap only
 * moves the mark; nothing is sent before `confirm`, and success is announced by an event.
 */
import { Label, type Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { GuildSetting } from './GuildSetting.ts'

type Banner = Row<'GuildIconDB'>

/** The banners that a guild can choose from; higher levels open more. */
export class GuildFlagChange extends UIBase {
  private chosen = GuildSetting.curIconFlag
  /**
   * The handler asks for its banner at the moment of the tap, so it need not be bound again when
   * the cells are refilled.
   */
  private readonly cells = new BoundRows<Banner>(this.need('scrollView/view/content'), (cell, banner) =>
    cell.on('touchend', () => this.choose(banner())),
  )

  override init(): void {
    this.popup = Entrance.POP
    this.tapRequest('pulic_btn_yellow', this.confirm)
    this.tap('pulic_btn_green', this.hide)
    this.tap('dk_common_menhei80', this.hide)
    this.draw()
  }

  private draw(): void {
    this.cells.fill(Object.values(DBMgr.data.GuildIconDB), (cell, banner) => this.showBanner(cell, banner))
  }

  private showBanner(cell: Node, banner: Banner): void {
    cell.need('icon', Sprite).src = `icon/${banner.icon}`
    cell.need('xuanzhong').active = banner.id === this.chosen
    cell.need('hui').active = !isUnlocked(banner)
    cell.need('hui/lab', Label).text = DBMgr.getLang(1349 /* 仙盟…级解锁 */, banner.unlockingConditions)
  }

  private choose(banner: Banner): void {
    if (!isUnlocked(banner) || banner.id === this.chosen) return
    this.chosen = banner.id
    this.draw()
  }

  private confirm(): void {
    const flag = this.chosen
    // With neither a starting flag nor a choice there is nothing to send.
    if (flag === undefined) this.hide()
    else {
      Http.send(12516, { flag }, () => {
        // Emitted even if this window was closed meanwhile, since the change has been made.
        MsgMgr.emit('GUILDFLAGCHANGEHANDLE', flag)
        if (this.valid) this.hide()
      })
    }
  }

  override hide(): void {
    super.hide()
    // This static outlives the window; left set, it would become the starting choice of the next
    // one.
    GuildSetting.curIconFlag = undefined
  }
}

const isUnlocked = ({ unlockingConditions }: Banner) => UserModel.instance.guildLv >= unlockingConditions
