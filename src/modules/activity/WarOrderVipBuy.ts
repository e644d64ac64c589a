/*
 * Offers the paid track in a window that first draws from the answer already held in
 * WarOrderActivityModel, and asks the server itself only in flushData. Its parts slide or fade in
 * one after another. A completed purchase is announced by the event that also follows a claim,
 * which makes the battle pass page load again.
 */
import { productOfActivity, showMoneyPrice } from '#common/prices.ts'
import { showRewardStrip } from '#common/rewardStrip.ts'
import { Skeleton, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { playThenLoop } from '#utils/playOnce.ts'
import { WarOrderActivityModel } from './WarOrderActivityModel.ts'

/** Seconds after which each part comes in. */
const ENTRANCES = { topNode: 0.667, bottomNode: 0.73, pulic_btn_close: 0.75, btnBuy: 0.79 } as const
/**
 * The button comes last and is fully in after 0.79 + 0.166 = 0.956 seconds.
 */
const ENTRANCE_SECONDS = 0.166
/** How far left of their places the lists begin. */
const SLIDE = 50

/** Sells the paid track of the battle pass, and shows what it brings at once and in all. */
export class WarOrderVipBuy extends UIBase {
  private get activityId(): number | undefined {
    return WarOrderActivityModel.getWarOrderActyId()
  }

  override init(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('btnBuy', this.on_btnBuy_tap)
    for (const [name, delay] of Object.entries(ENTRANCES)) {
      const node = this.need(name)
      // The resting x is noted before the shift, as the tween must lead back to it: a list at 100
      // starts at 50 and returns to 100. Only the two names that end in Node slide; the others
      // merely fade.
      const { x } = node
      node.opacity = 0
      if (name.endsWith('Node')) node.x -= SLIDE
      tween(node).delay(delay).to(ENTRANCE_SECONDS, { x, opacity: 255 }).start()
    }
  }

  override start(): void {
    this.playBgEffect()
    this.updateView()
  }

  /** The next pass may have begun, which has no level yet. */
  override flushData(): void {
    const { activityId } = this
    if (!activityId) return void this.hide()
    this.request(13600, { activityId }, reply => {
      // Replaced before updateView, because the upper list depends on the level in this answer.
      WarOrderActivityModel.s_warInfoMap = reply
      this.updateView()
    })
  }

  private updateView(): void {
    this.updateTopRewardView()
    this.updateBottomRewardView()
    if (this.activityId) showMoneyPrice(this.need('btnBuy'), productOfActivity(this.activityId))
  }

  private updateTopRewardView(): void {
    showRewardStrip(this.need('topNode/topSv'), WarOrderActivityModel.buyVipTopList())
  }

  private updateBottomRewardView(): void {
    showRewardStrip(this.need('bottomNode/bottomSv'), WarOrderActivityModel.buyVipBottomList())
  }

  private playBgEffect(): void {
    playThenLoop(this.need('effectBg', Skeleton), '1', '2')
  }

  on_btnBuy_tap(): void {
    const { activityId } = this
    if (!activityId) return void TipMgr.langTip(1686 /* 本期战令已结束 */)
    // Only the closing is bound to the window. The event is emitted separately and first, since
    // the page has to show the bought track in any case.
    const close = this.whileOpen(this.hide)
    this.request(13603, { activityId }, ({ rechargeId, orderId }) =>
      TipMgr.rechargeCheckTip(rechargeId, orderId, () => {
        MsgMgr.emit('GETWARORDERREWARD')
        close()
      }),
    )
  }
}
