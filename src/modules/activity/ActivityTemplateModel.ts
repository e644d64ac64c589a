import { productOfActivity, yuanOf } from '#common/prices.ts'
import { Http } from '#koru/net/Http.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { Answer, Num } from '#types'
import { type BattleOrder, type PassStep, stepsOf, thresholdOf } from './battleOrder.ts'

type Total = [item: Num, count: number]

const NEW_ORDER: BattleOrder = { count: 0, rewardId: 0, rechargeRewardId: 0, recharge: false }
/** Which rewards `getAllReward` lists. */
const Rewards = { BOTH: 0, PAID: 1, FREE: 2 } as const

/** A pass that counts the fights of a mode: the steps of the one that was looked at last, and how far the player is. */
export class ActivityTemplateModel {
  static BattleOrder: BattleOrder = NEW_ORDER
  private static settings: Row<'BattleOrderTemplateGatherDB'> | undefined
  private static steps: readonly PassStep[] = []
  private static stepsActivity = 0

  static getWarOrderActyId(template: Num): number | undefined {
    return ActivityModel.getTemplateCurActivity(template)
  }

  /** The steps of a template's current activity, or of the one that a page shows. */
  static activityListArr(template: Num, activityId = this.getWarOrderActyId(template) ?? 0): readonly PassStep[] {
    this.setConfig(activityId)
    if (activityId !== this.stepsActivity) this.steps = stepsOf(activityId)
    this.stepsActivity = activityId
    return this.steps
  }

  /** The next special step from a place of the list on, or the last step. */
  static getSpecialReward(index: number): PassStep | undefined {
    return this.steps.slice(index).find(({ show }) => show === 1) ?? this.steps.at(-1)
  }

  static setConfig(activityId: number): void {
    this.settings = DBMgr.data.BattleOrderTemplateGatherDB[activityId]
  }

  static get config(): Row<'BattleOrderTemplateGatherDB'> | undefined {
    return this.settings
  }

  static getAllReward(which: number = Rewards.BOTH): Total[] {
    return Tool.mergeSameItems(
      this.steps.flatMap(({ reward1, reward2 }) => [
        ...(which === Rewards.PAID ? [] : reward1),
        ...(which === Rewards.FREE ? [] : reward2),
      ]),
    )
  }

  /** What the paid track brings at once. */
  static getBuyReward(): Total[] {
    const { count = 0 } = this.BattleOrder
    const reached = this.steps.filter(({ parameter }) => thresholdOf(parameter) <= count)
    return Tool.mergeSameItems(reached.flatMap(({ reward2 }) => reward2))
  }

  static getRechargeGiftConfig(): { price: number; id: number } {
    const id = productOfActivity(this.config?.ID ?? 0)
    return { price: yuanOf(id), id }
  }

  static sendWarOrderInfo(activityId: number): Promise<Answer<14035>> {
    return new Promise(resolve =>
      Http.send(14035, { activityId }, reply => {
        this.BattleOrder = reply.battleOrder
        resolve(reply)
      }),
    )
  }

  /** Claims all that waits and shows it; who has not bought the paid track sees what that would add. */
  static sendWarOrderReward(activityId: number): Promise<Answer<14036>> {
    return new Promise(resolve =>
      Http.send(14036, { activityId }, reply => {
        const { rewardMap } = reply
        if (!rewardMap) TipMgr.langTip(1910 /* 暂无可领取的奖励 */)
        else if (this.BattleOrder.recharge) TipMgr.modifyRewardDataTip(rewardMap)
        else TipMgr.showItems({ itemMap: rewardMap, itemMap2: this.getBuyReward(), param: { state: 2 } })
        resolve(reply)
      }),
    )
  }

  static sendWarOrderPay(activityId: number): Promise<Answer<14037>> {
    return new Promise(resolve => Http.send(14037, { activityId }, resolve))
  }
}

onOtherPlayer(() => {
  ActivityTemplateModel.BattleOrder = NEW_ORDER
})
