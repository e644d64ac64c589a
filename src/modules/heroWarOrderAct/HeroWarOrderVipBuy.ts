/*
 * Offers the paid track of the running pass with two strips of rewards and a price. onLoad hides
 * and shifts the parts, then start fills the strips and plays the entrance that brings them back.
 * flushData asks for the pass anew and either refreshes the offer or closes the window. A tap on
 * the buy button orders the track, and once the payment is through other windows hear of it by an
 * event.
 */
import { productOfActivity, showMoneyPrice } from '#common/prices.ts'
import { showRewardStrip } from '#common/rewardStrip.ts'
import { type Node, ScrollView, Skeleton, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { playThenLoop } from '#utils/playOnce.ts'
import { HeroWarOrderActModel } from './HeroWarOrderActModel.ts'

/** How far right of their places the lists begin. */
const SLIDE = 80

/** Sells the paid track, and shows what it brings at once and in all. */
export class HeroWarOrderVipBuy extends UIBase {
  private readonly startDelay = 0.2
  private readonly duration = 0.133
  /** Between the cells of a list. */
  private readonly delay = 0.0333
  private readonly fading = ['topNode', 'bottomNode', 'btnBuy', 'pulic_btn_close'].map(name => this.need(name))
  private readonly lists = [this.need('topNode/topScrollV'), this.need('bottomNode/bottomScrollV')]

  /** The one that the pass was made for when the offer opened. */
  private readonly hero = HeroWarOrderActModel.responseDataMap?.heroWarOrder.heroId

  private get activityId(): number | undefined {
    return HeroWarOrderActModel.getHeroWarOrderActyId()
  }

  override init(): void {
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('btnBuy', this.buy)
  }

  override onLoad(): void {
    for (const node of this.fading) node.opacity = 0
    // This shift is undone in playEntrance, which subtracts the same SLIDE.
    for (const list of this.lists) list.x += SLIDE
  }

  override start(): void {
    // Comes first, because the entrance fades in the cells that are in the strips at that moment.
    this.showOffer()
    this.playEntrance()
  }

  /** The next pass, if one has begun, first asks for a hero of its own. */
  override flushData(): void {
    const { activityId } = this
    if (!activityId) return void this.hide()
    this.request(14025, { activityId }, reply => {
      HeroWarOrderActModel.responseDataMap = reply
      // A window that opened without a hero stays open here, since there is no earlier choice to
      // compare with.
      if (this.hero && !reply.heroWarOrder.heroId) this.hide()
      else this.showOffer()
    })
  }

  private showOffer(): void {
    const rewards = [HeroWarOrderActModel.buyVipTopList(), HeroWarOrderActModel.buyVipBottomList()]
    for (const [index, list] of this.lists.entries()) showRewardStrip(list, rewards[index])
    if (this.activityId) showMoneyPrice(this.need('btnBuy'), productOfActivity(this.activityId))
  }

  private playEntrance(): void {
    playThenLoop(this.need('effectBg', Skeleton), '1', '2')
    for (const node of this.fading) this.fadeIn(node, this.startDelay)
    // The bottom list has already been shifted, so this is its own place again. Both lists glide
    // to this one x.
    const x = this.need('bottomNode/bottomScrollV').x - SLIDE
    for (const list of this.lists) {
      tween(list).delay(this.startDelay).to(this.duration, { x }).start()
      for (const [index, cell] of list.need('', ScrollView).content.children.entries()) {
        cell.opacity = 0
        // Cells follow each other: the first starts after 0.2 seconds, the fourth after about 0.3.
        this.fadeIn(cell, this.startDelay + index * this.delay)
      }
    }
  }

  private fadeIn(node: Node, delay: number): void {
    tween(node).delay(delay).to(this.duration, { opacity: 255 }).start()
  }

  private buy(): void {
    const close = this.whileOpen(this.hide)
    this.request(14028, { activityId: this.activityId ?? 0 }, ({ rechargeId, orderId }) =>
      TipMgr.rechargeCheckTip(rechargeId, orderId, () => {
        MsgMgr.emit('HEROWARORDERVIPBUYCB')
        close()
      }),
    )
  }
}
