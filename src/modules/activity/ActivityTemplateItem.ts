/*
 * Draws one step of a pass and claims its rewards on a tap. showItem measures the step against the
 * progress in ActivityTemplateModel, and createReward turns the outcome into locked, claimable or
 * claimed cells. The list and the preview on the right both use it, and after a claim REFRESHVIEW
 * makes the page load the progress anew.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component, Label, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { lockDuringRequest } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { ActivityTemplateModel as Model } from './ActivityTemplateModel.ts'
import { activityOfStep, type PassStep, thresholdOf } from './battleOrder.ts'

/** Each half of a cell's bar. */
const HALF_BAR = 60

const limited = (share: number) => Math.min(1, Math.max(0, share))

/** A step of the pass with its free and its paid rewards. */
export class ActivityTemplateItem extends Component implements ListCell<PassStep> {
  private step: PassStep | undefined

  showItem(step: PassStep): void {
    const { gradeID, parameter, reward1, reward2, show } = step
    const { count = 0, rewardId, rechargeRewardId, recharge } = Model.BattleOrder
    const isAhead = count < this.getParameter(parameter)
    // Each track stores just the highest step claimed: with a rewardId of 5, the free rewards of
    // steps 1 to 5 count as claimed.
    const [isClaimed, isPaidClaimed] = [rewardId >= gradeID, !!recharge && rechargeRewardId >= gradeID]
    this.step = step
    this.need('lab', Label).text = `${this.getParameter(parameter)}次`
    this.setProgress()
    this.createReward(this.need('reward1'), reward1, isAhead, !isAhead && !isClaimed, isClaimed)
    const isLocked = isAhead || !recharge
    this.createReward(this.need('reward2'), reward2, isLocked, !isLocked && !isPaidClaimed, isPaidClaimed)
    this.need('specialImg').active = show > 0
  }

  /** The lower half of the bar fills on the way from half a step before to this one, the upper half on the way beyond. */
  setProgress(): void {
    const bar = this.find('progress')
    if (!bar || !this.step) return
    const { gradeID, parameter } = this.step
    const rows = DBMgr.data.BattleOrderTemplateDB
    const { count = 0 } = Model.BattleOrder
    const own = this.getParameter(parameter)
    const before = this.getParameter(rows[gradeID - 1]?.parameter ?? [])
    const next = rows[gradeID + 1]
    // With thresholds 10, 20 and 30, a count of 17 gives 2 × 0.7 − 1 = 0.4, a width of 24. At 12
    // the result is negative and is cut to 0 below. At 23 this half is full and the upper one is
    // at 3 / 5, so the width is 96.
    const lower = 2 * limited((count - before) / (own - before)) - 1
    // The last step has no next one to measure against, so its upper half fills at once when the
    // count passes the threshold.
    const upper = next ? limited((count - own) / ((this.getParameter(next.parameter) - own) / 2)) : Number(count > own)
    bar.width = HALF_BAR * (Math.max(0, lower) + upper)
  }

  getParameter(parameter: readonly number[]): number {
    return thresholdOf(parameter)
  }

  createReward(holder: Node, rewards: readonly Pair[], locked: boolean, claimable: boolean, claimed: boolean): void {
    // Cells are reused: spare ones are hidden, missing ones added, and children of other types
    // left alone.
    const cells = holder.children.filter(cell => cell instanceof ItemView)
    for (const spare of cells.slice(rewards.length)) spare.active = false
    for (const [index, [id, num]] of rewards.entries()) {
      const cell = cells[index] ?? holder.add(ItemView.create())
      const look = { id, num, lock2: locked, canGetEffect: claimable, geted: claimed, showtip: !claimable }
      Object.assign(cell, look, { active: true })
      // a cell forgets whom it told of a tap, and this one may be refused
      const claim = () => {
        cell.cb = claim
        lockDuringRequest(this.node, () => this.getRewardHandler())
      }
      cell.cb = claimable ? claim : undefined
    }
  }

  getRewardHandler(): void {
    if (!this.step) return
    // The activity is derived from the step itself, so the cell needs no link to the page.
    Model.sendWarOrderReward(activityOfStep(this.step.gradeID)).then(() => MsgMgr.emit('REFRESHVIEW', 0))
  }
}
