/*
 * Lists the rewards for beating a number of stages and lets the player claim them. A cell's button
 * only emits its reward; the window hears that, sends the request and, on the answer, updates the
 * model, redraws the list and tells its listeners. The cells judge by the model what can be
 * claimed, so the model has to be changed before the redraw.
 */
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { updateItems } from '#utils/itemCells.ts'
import { HunDunModel as Model } from './HunDunModel.ts'
import { type AreaReward, beatenStages, listedRewards } from './rules.ts'

/** What beaten stages earn beside their own rewards. */
export class HunDunReward extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<AreaReward>)

  override init(): void {
    this.popup = Entrance.POP
    this.tap('dk_common_menhei80', this.hide)
    this.hear('HUNDUNITEMGET', this.claim)
    this.showRewards()
  }

  private showRewards(): void {
    this.list.setDataList(listedRewards(Model.secretareaId, Model.secretareaMap, Model.rewardIdList))
    this.list.moveTo(0)
  }

  private claim(reward: AreaReward): void {
    const redraw = this.whileOpen(this.showRewards)
    Http.send(12304, { id: reward.id }, ({ id, dropNumMap, shareResult, itemNumMap }) => {
      TipMgr.modifyRewardDataTip(dropNumMap, shareResult)
      // The set keeps an id from being listed twice if it is already there.
      Model.rewardIdList = [...new Set([...Model.rewardIdList, id])]
      UserModel.instance.updateItem(itemNumMap)
      redraw()
      MsgMgr.emit('UPDATEHUNDUNREWARD')
    })
  }
}

export class HunDunRewardItem extends Component implements ListCell<AreaReward> {
  private reward: AreaReward | undefined

  override onLoad(): void {
    // The reward is read at the touch, so a cell that has since been given another one claims
    // that.
    this.need('btnGet').on('touchend', () => this.reward && MsgMgr.emit('HUNDUNITEMGET', this.reward))
  }

  showItem(reward: AreaReward): void {
    const beaten = beatenStages(Model.secretareaMap)
    // With 4 beaten and a par of 5 this is false; from 5 on it is true until the id is among the
    // claimed ones.
    const canClaim = beaten >= reward.par && !Model.rewardIdList.includes(reward.id)
    this.reward = reward
    this.need('name', Label).text = `${reward.name}(${beaten}/${reward.par})`
    updateItems(this.need('rewards'), reward.Reward)
    this.need('btnGet').active = canClaim
    this.need('btnUnfinished').active = !canClaim
  }
}
