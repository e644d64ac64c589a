/*
 * Lets the player pick how many attacks to buy and pays for them. The offer that comes with the
 * opening event names the paying item, the price of one attack and a callback, while the counts
 * come from `WorldMapScene`. Each change of the number goes through `choose`, which keeps the
 * label, the total and its colouring in step, and `buy` sends whatever was chosen last.
 */
import { COST_ON_BUTTON, paintCost, smallIconOf } from '#common/costs.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { WorldMapRefreshEnum, WorldMapScene } from './WorldMapScene.ts'

/** Buys attacks on strongholds. */
export class WorldMapBuyTimeNumber extends UIBase {
  private offer!: Events['WORLDMAPBUYTIMENUMBER'][0]
  private max = 1
  private count = 1

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDMAPBUYTIMENUMBER', this.showOffer)
    this.tap('max1', () => this.choose(1))
    this.tap('max2', () => this.choose(this.max))
    this.tap('btn_common_jia', () => this.choose(Math.min(this.max, this.count + 1)))
    this.tap('btn_common_jian', this.takeOne)
    this.tapRequest('btnBuy', this.buy)
    for (const name of ['bg', 'close']) this.tap(name, this.hide)
  }

  private get held(): number {
    return UserModel.instance.getItemNum(this.offer.id)
  }

  override flushData(): void {
    this.showCounts()
    // `showCounts` has to run first because it sets `max`. A smaller `max` pulls the number down,
    // a larger one leaves the player's choice alone.
    this.choose(Math.min(this.count, this.max))
  }

  private showOffer(offer: Events['WORLDMAPBUYTIMENUMBER'][0]): void {
    this.offer = offer
    this.need('btnBuy/icon', Sprite).src = smallIconOf(offer.id)
    this.showCounts()
    this.choose(1)
  }

  private showCounts(): void {
    const { residueNum, residueBuyNum, buyLimitNum } = WorldMapScene.instance
    this.need('lb_2', Label).text = DBMgr.getLang(2081 /* 当前剩余挑战次数：{0} */, residueNum)
    this.need('lb_4', Label).text = DBMgr.getLang(2082 /* 今日剩余购买次数：{0} */, `${residueBuyNum}/${buyLimitNum}`)
    // Bounded by what the player can pay and by the purchases left, but at least 1. At a price of
    // 100 with 5 purchases left, 250 held gives 2 and 50 held still gives 1, so `buy` has to check
    // both limits again.
    this.max = Math.max(1, Math.min(Math.floor(this.held / this.offer.price), residueBuyNum))
  }

  private choose(count: number): void {
    this.count = count
    const total = count * this.offer.price
    const price = this.need('btnBuy/num', Label)
    this.need('lb_3', Label).text = count
    price.text = total
    paintCost(price.node, this.offer.id, total, COST_ON_BUTTON)
  }

  private takeOne(): void {
    if (this.count > 1) this.choose(this.count - 1)
    else TipMgr.langTip(1244 /* 至少选择1个 */)
  }

  private buy(): void {
    // Kept in locals so that the callback reports the number that was sent, even if another one is
    // chosen before the reply.
    const { offer, count } = this
    if (WorldMapScene.instance.residueBuyNum <= 0) {
      TipMgr.langTip(1493 /* 超过了可购买的次数 */)
      return
    }
    if (!TipMgr.checkItem(offer.id, count * offer.price)) return
    const close = this.whileOpen(this.hide)
    Http.send(13507, { num: count }, () => {
      TipMgr.langTip(1492 /* 购买成功 */)
      offer.cb(count)
      MsgMgr.emit('WORLDMAPREFRESH', WorldMapRefreshEnum.REFRESH_STRONGHOLDR_RED, UserModel.instance.maxShId)
      close()
    })
  }
}
