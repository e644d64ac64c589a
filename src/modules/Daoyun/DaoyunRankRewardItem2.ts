/*
 * Shows one daily reward with its difficulty, the damage it asks for and its items, and claims on
 * a tap. showItem works out the stage from the model's info and dayHurt, so both must be current
 * before the cell is filled, and the tap goes by the stage kept then.
 */
import { markCell, Stage, stageOf } from '#common/claims.ts'
import { ItemView } from '#common/ItemView.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import type { Row } from '#model/db.ts'
import { fillRows } from '#utils/fillRows.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import { difficultyName } from './DaoyunRank.ts'
import { isDayRewardReached } from './rules.ts'

type DayReward = Row<'DaoYunDayRankRewardDB'>

/** A daily reward. Its cells claim it once the day's damage is enough. */
export class DaoyunRankRewardItem2 extends Component implements ListCell<DayReward> {
  private stage: Stage = Stage.UNDER_WAY

  override onLoad(): void {
    onRequestTap(this.need('rewards'), () => {
      if (this.stage === Stage.CLAIMABLE) this.claim()
    })
  }

  showItem(reward: DayReward): void {
    const { info, dayHurt } = DaoyunModel
    // Damage alone is not enough: while fightNumToday is 0 the reward counts as not reached.
    const isReached = Boolean(info?.fightNumToday) && isDayRewardReached(reward, info?.hard ?? 0, dayHurt)
    // Claims are kept as one number: with `achieve` at 3, the rewards with ids up to 3 are
    // claimed.
    this.stage = stageOf(isReached, (info?.achieve ?? 0) >= reward.id)
    this.need('hardImg', Sprite).src = `ui/Daoyun#dk_yslx_nandu${reward.hardId}`
    this.need('hardLbl', Label).text = difficultyName(reward.hardId)
    // hardPer counts hundredths of a percent, so 2550 reads "25.5%".
    this.need('perLbl', Label).text = `${reward.hardPer / 100}%`
    fillRows(this.need('rewards'), reward.hardReward, (slot, [id, num]) => {
      const cell = ItemView.in(slot)
      Object.assign(cell, { id, num, showtip: this.stage !== Stage.CLAIMABLE })
      markCell(cell, this.stage)
    })
  }

  private claim(): void {
    DaoyunModel.sendDaoyunRankReward().then(({ achieve }) => {
      // The request itself updates only currInfo. The cells read `info`, a separate copy, so it
      // needs the new value before REFRESHVIEW redraws them.
      if (DaoyunModel.info) DaoyunModel.info.achieve = achieve
      MsgMgr.emit('REFRESHVIEW', DaoyunModel.activityId)
      MsgMgr.emit('REFRESHLAB')
    })
  }
}
