import { UIBase } from '#koru/ui/UIBase.ts'
import { GameTool } from '#utils/GameTool.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'

/** What an attack brings that is won, and a duel that is won or lost. */
export class GuildDuelReward extends UIBase {
  override start(): void {
    const rewards = GuildDuelModel.getReward()
    for (const [index, row] of this.need('layout').children.entries()) {
      GameTool.updateItems(row.need('reward'), rewards[index])
    }
  }
}
