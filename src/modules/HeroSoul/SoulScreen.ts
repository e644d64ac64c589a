import { smallIconOf } from '#common/costs.ts'
import type { LangId } from '#db/langDB.ts'
import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'

/** A soul window that fills the screen, with its way back, its rules and a currency bar. Its prefab is a `<Screen>`. */
export abstract class SoulScreen extends UIBase {
  protected abstract readonly currencies: readonly number[]
  protected abstract readonly rules: LangId

  override init(): void {
    const head = this.need('dk_common_back')
    const rules = head.need('btn_common_xq')
    placeTitle(head)
    for (const name of ['rightpanel', 'huobi']) this.need(name).x += edgeShift()
    this.tap(head.need('close'), this.closeHandler)
    this.tap(rules, () => TipMgr.commonRuleTip(DBMgr.getLang(this.rules), rules))
    for (const [place, item] of this.currencies.entries()) {
      this.need(`huobi/icon${place}`, Sprite).src = smallIconOf(item)
      this.tap(`huobi/add${place}`, () => TipMgr.getItem(item))
    }
    // the player may have got items in a window above this one
    this.hear('HIDE', () => this.isShow && this.showCounts())
    this.showCurrencies()
  }

  protected closeHandler(): void {
    this.hide()
  }

  protected showCurrencies(): void {
    for (const [place, item] of this.currencies.entries()) {
      this.need(`huobi/lb_${place}`, Label).text = UserModel.instance.getItemNumFormat(item)
    }
  }

  override flushData(): void {
    this.showCounts()
  }

  /** Redraws all that depends on how many items the player has. */
  protected showCounts(): void {
    this.showCurrencies()
  }
}
