/*
 * Asks for confirmation of the picked hero and sends the choice to the server. The hero arrives
 * with the opening message and must be there before start puts his name into the text.
 */
import { RichText } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { HeroWarOrderActModel } from './HeroWarOrderActModel.ts'

/** Asks once more, as the pass stays with the hero whom the player chooses. */
export class HeroWarOrderActyChooseTip extends UIBase {
  private heroId = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('HEROWARORDERACTYCHOOSTIP', hero => {
      this.heroId = hero
    })
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnCancel', this.hide)
    this.tapRequest('btnConfirm', this.confirm)
  }

  override start(): void {
    this.need('nameLbl', RichText).text = DBMgr.getLang(
      1908 /* 你选择了… */,
      DBMgr.row('RoleDB', this.heroId)?.alias ?? '',
    )
  }

  private confirm(): void {
    const { heroId } = this
    const close = this.whileOpen(this.hide)
    Http.send(14029, { heroId }, () => {
      const pass = HeroWarOrderActModel.responseDataMap
      // Must come before the message and the badges: the pass page redraws at once from this
      // stored answer and would otherwise still find no hero.
      if (pass) pass.heroWarOrder.heroId = heroId
      MsgMgr.emit('HEROWARORDERACTYCHOOSTIPOK', heroId)
      for (const badge of [RedMgr.WELFARE, RedMgr.HEROWARORDERACT]) RedMgr.updateRed(badge)
      close()
    })
  }
}
