/*
 * Draws one boss reward as claimed, ready to claim or not yet reached, and turns a tap on its
 * button into an event that the reward window answers.
 */
import { Button, Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import type { Row } from '#model/db.ts'
import { progressText } from '#modules/guixu/rules.ts'
import { GameTool } from '#utils/GameTool.ts'
import { RaceTowerModel } from './RaceTowerModel.ts'

/** A boss reward of a race's tower. */
export class RaceTowerRewardItem extends Component implements ListCell<Row<'RaceBossRewardDB'>> {
  private pagodaId = 0

  override onLoad(): void {
    onRequestTap(this.need('btn'), () => {
      // The tap is checked against the state that showItem set, so an unreached reward sends
      // nothing. The event names the tower and not the reward, because a claim covers whatever is
      // due in that tower.
      if (this.need('btn', Button).interactable) MsgMgr.emit('RACETOWERREWARDGET', this.pagodaId)
    })
  }

  showItem({ id, pagodaId, name, raceTowerId, BossReward }: Row<'RaceBossRewardDB'>): void {
    const highest = RaceTowerModel.getMaxStorey(pagodaId)
    const isClaimed = RaceTowerModel.awardIdList.includes(id)
    // Reaching the floor itself is enough: a reward for floor 10 is ready at a highest floor of
    // 10, not at 9.
    const isReached = highest >= raceTowerId
    this.pagodaId = pagodaId
    GameTool.updateItems(this.need('rewards'), BossReward)
    this.need('name', Label).text = name + progressText(highest, raceTowerId)
    this.need('claimed').active = isClaimed
    this.need('btn').active = !isClaimed
    this.need('btn', Button).interactable = isReached
    this.need('btn/lb', Label).text = isReached ? '领取' : '未完成'
  }
}
