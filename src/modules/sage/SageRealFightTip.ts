/*
 * Tells the needed arena rank and the player's own, both taken from the event that opens it.
 * Cancelling and leaving for the arena both end in hide.
 */
import { RichText } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'

/** Tells that the player ranks too low in the arena for a seat, and leads there. */
export class SageRealFightTip extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('SAGEREALFIGHTTIP', ({ parameter, rankNum }) => {
      // Rank 0 means unranked and gives a text in place of the number.
      const rank = rankNum || DBMgr.getLang(1114 /* 未上榜 */)
      const own = `<color=#409a43>${rank}</c>`
      this.need('richtext', RichText).text = DBMgr.getLang(2257 /* 斗法台排名达到…方可挑… */, parameter, own)
    })
    this.tap('dk_common_menhei80', this.hide)
    this.tap('cancel', this.hide)
    this.tap('ok', this.openArena)
  }

  /**
   * Also closes the formation editor and the seat's window, so the challenge that was being
   * prepared does not stay open.
   */
  override hide(): void {
    super.hide()
    UIMgr.hide(UIEnums.NEWEMBATTLE)
    UIMgr.hide(UIEnums.SAGEINHERIT)
  }

  private openArena(): void {
    UIMgr.show(UIEnums.ARENA, () => {
      UIMgr.hide(UIEnums.SAGE)
      this.hide()
    })
  }
}
