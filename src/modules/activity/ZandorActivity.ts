/*
 * Shows one group of goals along a road and claims their rewards, singly or all together.
 * ZandorActivityModel decides which group is shown, which goals are reached and which rewards
 * wait; updateView draws from it without a request. A claim writes the answer into the model and
 * into UserModel, then redraws, which may bring up a different group.
 */
import { Button, Label, type Node, RichText, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, HeroResult } from '#model/LoginSnapshot.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { updateItems } from '#utils/itemCells.ts'
import { checkpointsToGo } from './clearanceTip.ts'
import { HallPage } from './HallPage.ts'
import { ZandorActivityModel } from './ZandorActivityModel.ts'

declare module '#types' {
  interface Messages {
    /** Claims the reward of one goal of the clearance event; without an id those of all that were reached. */
    13205: {
      /**
       * Leaving the id out changes the meaning of the request, so it must never be dropped by
       * accident for a single goal.
       */
      ask: { activityId: number; id?: number }
      answer: {
        journeyMap: ById<boolean | number>
        addHeroRetList: HeroResult[]
        itemNumMap: ById<number>
        addRewardMap: ById<number>
        shareResult: GainResult
      }
    }
  }
}

type Goal = Row<'activityClearanceDB'>

/** The road behind the goals, in its own units: up to the first goal, and from one to the next. */
const ROAD = { start: 100, step: 426 }

/** Rewards for the checkpoints of the main line, six along a road. */
export class ZandorActivity extends HallPage {
  private readonly model = ZandorActivityModel.instance
  protected readonly curActivityId = this.model.activityID
  protected override readonly timeLabel = undefined
  /**
   * Slots and goals are paired by index; the handlers bound in init rely on this order.
   */
  private readonly slots = this.need('rewardNode').children
  private goals: readonly Goal[] = []

  override init(): void {
    super.init()
    this.tapRequest('btnOneKey', this.claimAll)
    for (const [index, slot] of this.slots.entries()) {
      // The goal is looked up at the tap, because updateView may have put another group behind the
      // same slots.
      this.tapRequest(slot.need('btnGet'), () => this.claim(this.goals[index]?.id))
    }
  }

  override start(): void {
    this.updateView()
  }

  private updateView(): void {
    const { model, slots } = this
    this.goals = model.getCurGroupData()
    // Compares ids, not checkpoints, so it relies on the ids rising in the order of the table.
    const passed = this.goals.filter(({ id }) => id <= model.achieveMaxId).length
    // With no goal passed the width is the 0 itself. One passed goal gives 100, and three give 100
    // + 426 * 2 = 952.
    this.need('imgBar').width = passed && ROAD.start + ROAD.step * (passed - 1)
    for (const [index, slot] of slots.entries()) {
      const goal = this.goals[index]
      // The last group can hold fewer goals than there are slots; the spare ones are hidden.
      slot.active = goal !== undefined
      if (goal) this.showGoal(slot, goal)
    }
    this.need('btnOneKey', Button).interactable = model.hasCanGetReward() !== undefined
    this.showCondition()
  }

  private showGoal(slot: Node, { id, name, reward }: Goal): void {
    const isClaimable = this.model.isCanGetReward(id)
    const isPassed = id <= this.model.achieveMaxId
    updateItems(slot.need('wupinlan'), reward)
    slot.need('effect').active = isClaimable
    slot.need('btnGet').active = isClaimable
    // The claimed map may still be absent, in which case no goal is marked as rewarded.
    slot.need('rewarded').active = !isClaimable && !!this.model.rewaredMap?.[id]
    slot.need('guanka/label', Label).text = name
    slot.need('imgTuBiao', Sprite).src = `ui/zandorRes#dk_vexo_jiedian${isPassed ? 2 : 1}`
  }

  private showCondition(): void {
    const line = this.need('conditionNode')
    line.active = !this.model.isAllGet()
    if (line.active) line.need('planeLbl', RichText).text = this.conditionText()
  }

  private conditionText(): string {
    const next = this.model.getNextRewardTb()
    // A waiting reward takes precedence over the next goal. The same text also serves when every
    // goal is reached and there is no next one.
    if (this.model.hasCanGetReward() || !next) return DBMgr.getLang(1480 /* 已有奖励可以领取，快… */)
    // Only the first item of the reward is named. An empty reward falls back to item 0 and count
    // 0.
    const [item = 0, count = 0] = next.reward[0] ?? []
    const prize = `${DBMgr.row('itemsDB', item)?.name ?? ''}x${count}`
    return DBMgr.getLang(1481 /* 再通关…关，可领取… */, checkpointsToGo(), prize)
  }

  private claimAll(): void {
    if (this.model.hasCanGetReward()) this.claim()
    else TipMgr.langTip(1482 /* 暂无可领取的奖励 */)
  }

  private claim(id?: number): void {
    const redraw = this.whileOpen(this.updateView)
    // Spreading false adds nothing, so without an id the key is absent rather than undefined. The
    // comparison with undefined lets an id of 0 through.
    const ask = { activityId: this.model.activityID, ...(id !== undefined && { id }) }
    Http.send(13205, ask, ({ journeyMap, addHeroRetList, itemNumMap, addRewardMap, shareResult }) => {
      // The model and the player's data are updated before redraw and the event, so whoever draws
      // next sees the claim. These updates do not depend on the page being open; only redraw is
      // bound to it.
      this.model.rewaredMap = journeyMap
      UserModel.instance.updateHero(addHeroRetList)
      UserModel.instance.updateItem(itemNumMap)
      TipMgr.modifyRewardDataTip(addRewardMap, shareResult)
      redraw()
      MsgMgr.emit('UPDATAZANDORACTIVITY')
    })
  }
}
