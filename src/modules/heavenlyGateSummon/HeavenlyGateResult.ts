/*
 * Plays the result of a gate draw and can make the same draw again without leaving the window. The
 * HEAVENLYGATERESULT event brings the kind of draw and its rewards; `fill` stores the kind, and
 * `updateView` empties the cells, waits, then fills them and reveals the buttons last. Another
 * draw comes back through `updateView`, after the popups for new heroes and artifacts. Effects are
 * chosen from `qualityMap`, which gathers fragment items as results come in, so a cell's item has
 * to be in it before its quality is looked up.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Skeleton } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { RewardTipData } from '#model/scene/rewards.ts'
import { spreadToEdges } from '#modules/summon/looks.ts'
import { offerReview } from '#modules/summon/pulls.ts'
import type { Events } from '#types'
import { playOnce } from '#utils/playOnce.ts'
import { type DropQuality, HeavenlyGateSummonModel as Model } from './HeavenlyGateSummonModel.ts'
import { drawResponseThen, GATE_BUTTONS, showGateCurrency } from './looks.ts'
import { type ShownReward, shownRewards, specialIdsOf } from './results.ts'
import { type GateKind, gatePrice } from './rules.ts'

const { blue, purple, orange } = GameEnum.ItemQualityEnum
/**
 * Cells start 0.35 s after the view is reset. In a ten-draw the last of ten cells starts 9 × 0.07
 * = 0.63 s later, at 0.98 s, well before the buttons at 0.35 + 1.5 = 1.85 s.
 */
const SECONDS = { beforeCells: 0.35, betweenCells: 0.07, beforeButtons: 1.5 }

/** Shows what came through the gate, and offers the same draw again. */
export class HeavenlyGateResult extends UIBase {
  protected override undisturbed = true
  /**
   * Holds more ids than there are wishes when heroes are among them: three hero cards give six, as
   * each card's fragments are added.
   */
  private readonly specialIds = specialIdsOf(Model.wishes)
  /**
   * The getter builds new arrays on each read, so what is pushed here stays with this window and
   * never reaches the model.
   */
  private readonly qualityMap = Model.dropQualityMap
  private callState: GateKind = 'one'
  private isAgainCall = false
  private timer = 0

  override init(): void {
    this.qualityMap[orange].push(...this.specialIds)
    this.openOn('HEAVENLYGATERESULT', this.fill)
    this.hear('COMMONITEMCHANGE', () => showGateCurrency(this.node))
    this.tap('btnConfirm', this.hide)
    this.tap('huobiItem/add', () => TipMgr.itemWay(ItemEnums.QIYUANLINGFU))
    for (const [kind, button] of GATE_BUTTONS) this.tapRequest(button, () => this.on_btnSummon_tap(kind))
    this.atEnd(() => TickerMgr.clearTimeout(this.timer))
    spreadToEdges(this.node, [], ['huobiItem'])
  }

  private fill({ callState, rewardData }: Events['HEAVENLYGATERESULT'][0]): void {
    this.callState = callState
    this.updateView(rewardData)
  }

  private showButtons(shown: boolean): void {
    this.need('btnConfirm').active = shown
    // Just the button for the draw on show comes back, which is why `on_btnSummon_tap` can leave
    // `callState` as it is.
    for (const [kind, button] of GATE_BUTTONS) this.need(button).active = shown && kind === this.callState
  }

  private updateView(rewardData: RewardTipData): void {
    const content = this.need(this.callState)
    // Cells of the previous result must go first, because the next rewards are filled in only
    // after the delay.
    for (const cell of content.children) cell.active = false
    content.active = true
    this.showButtons(false)
    showGateCurrency(this.node)
    playOnce(this.need('topEffect', Skeleton), 'animation')
    this.scheduleOnce(() => this.updateContentView(content, shownRewards(rewardData)), SECONDS.beforeCells)
  }

  private updateContentView(content: Node, rewards: readonly ShownReward[]): void {
    for (const [index, reward] of rewards.entries()) {
      // Rewards beyond the prepared cells are not shown.
      const cell = content.children[index]
      if (!cell) break
      // Fragments count as orange unless the pool lists them lower. This must precede the drawing
      // below, which looks the quality up; repeated entries do no harm to `includes`.
      if (reward.isFragments) this.qualityMap[orange].push(reward.item)
      cell.active = true
      for (const part of ['special', 'view', 'effect']) cell.need(part).active = false
      Object.assign(ItemView.in(cell.need('view')), { id: reward.item, num: reward.count })
      cell.need('view/name', Label).text = DBMgr.data.itemsDB[reward.item]?.name ?? ''
      if (this.callState === 'one') this.playerOneDrawEffect(cell, reward)
      else this.scheduleOnce(() => this.playerTenDrawEffect(cell, reward), index * SECONDS.betweenCells)
    }
    this.timer = TickerMgr.setTimeout(SECONDS.beforeButtons, () => this.allEffEndhandler())
  }

  /** The lowest one that lists it. */
  private getQualityByItemId(item: number): DropQuality | undefined {
    // The order matters for an item in several lists: a wish that is also among the blue entries
    // gets the blue effect, though `init` pushed it to orange.
    return [blue, purple, orange].find(quality => this.qualityMap[quality].includes(item))
  }

  private playerOneDrawEffect(cell: Node, { item, isFragments }: ShownReward): void {
    const quality = this.getQualityByItemId(item)
    cell.need('view').active = true
    if (isFragments) ItemView.in(cell.need('view')).transformDebrisEff()
    if (quality) this.drawEffectThen(cell, item, quality)
  }

  /** An item without a quality has no light to fly in on, and simply shows. */
  private playerTenDrawEffect(cell: Node, reward: ShownReward): void {
    const quality = this.getQualityByItemId(reward.item)
    const land = () => this.playerOneDrawEffect(cell, reward)
    // The flying light and the burst share one skeleton, so the burst waits in `land` until the
    // flight has ended.
    if (quality) playOnce(cell.need('effect', Skeleton), Model.flyEffectMap[quality], land)
    else land()
  }

  private drawEffectThen(cell: Node, item: number, quality: DropQuality): void {
    playOnce(cell.need('effect', Skeleton), Model.baoEffectMap[quality])
    cell.need('special').active = this.specialIds.includes(item)
  }

  private allEffEndhandler(): void {
    this.showButtons(true)
    offerReview()
  }

  private on_btnSummon_tap(kind: GateKind): void {
    const present = (rewardData: RewardTipData) => {
      // If this window was closed before the reply, the gate below still has to show its new counters.
      if (!this.valid) return void MsgMgr.emit('HEAVENLYGATESUMMONCALLOK')
      this.isAgainCall = true
      this.showButtons(false)
      drawResponseThen(
        rewardData,
        this.whileOpen(() => this.updateView(rewardData)),
      )
    }
    if (!Model.wishes.length) UIMgr.show(UIEnums.HEAVENLYGATEWISHLIST)
    else if (TipMgr.checkItem(...gatePrice(kind))) Model.draw(kind, present)
  }

  override hide(): void {
    super.hide()
    // The gate's counters are refreshed only if this window drew again, since they were already
    // brought up to date for the draw that opened it.
    if (this.isAgainCall) MsgMgr.emit('HEAVENLYGATESUMMONCALLOK')
  }
}
