/*
 * Lists the reward of each range of ranks and, below it, the one for the player's own guild. It
 * sends no request: the ranking comes with the opening event from `GuildBossRank`, and the rewards
 * come from the tables.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { GuildBossRanking } from './messages.ts'

/** What the ranks of the guilds bring, and what the player's guild gets for its own. */
export class GuildBossRankReward extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('GUILDBOSSRANKREWARD', this.showRewards)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showRewards({ rankNum }: GuildBossRanking): void {
    this.need('scrollView', UIScrollView).setDataList(Object.values(DBMgr.data.GuildCopyRankingDB))
    // Undefined when the rank earns nothing, which switches to the `noReward` part. A missing rank
    // is still written as 0 in the hidden part.
    const own = DBMgr.getGuildRankReward(rankNum)
    this.need('my/hasReward').active = own !== undefined
    this.need('my/noReward').active = !own
    this.need('my/hasReward/rank', Label).text = rankNum ?? 0
    GameTool.updateItems(this.need('my/hasReward/rewards'), own?.reward)
  }
}
