/*
 * Fills one entry of the reward preview from its stage: number, headline name, items and progress
 * mark.
 */
import { Component, Label } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import { MainTask } from './MainTask.ts'
import { headlineOf, type Stage } from './stages.ts'

/** One stage in the preview of the main tasks' rewards. */
export class MainTaskRewardItem extends Component {
  showItem(stage: Stage): void {
    const { mainThreadId } = MainTask.data
    // With mainThreadId 3, stage 4 is marked as current, 1 to 3 as claimed, and 5 onwards get
    // neither mark.
    this.need('cur').active = stage.id === mainThreadId + 1
    this.need('geted').active = stage.id <= mainThreadId
    this.need('chapter', Label).text = DBMgr.getLang(1326 /* 阶段 */) + stage.id
    this.need('name', Label).text = headlineOf(stage).name
    GameTool.updateItems(this.need('content'), stage.rewardItemsId)
  }
}
