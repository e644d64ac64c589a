import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { int } from '#utils/num.ts'

const SCROLL_DELAY_SECONDS = 0.1

/** The rewards of the guild's levels, and what each level brings. */
export class GuildLvReward extends UIBase {
  /** Whose rewards the player has claimed; claims keep it current. */
  static data: Answer<14219> | undefined

  private readonly list = this.need('scrollView', UIScrollView<number>)

  override init(): void {
    this.popup = Entrance.ZOOM
    for (const event of ['GUILDLVREWARDREFRESH', 'GUILDLVCHANGE'] as const) this.hear(event, () => this.list.flush())
    this.tap('dk_common_menhei80', this.hide)
    this.request(14219, {}, reply => {
      GuildLvReward.data = reply
      const levels = Object.keys(DBMgr.data.GuildLvDB).map(Number)
      this.list.setDataList(levels)
      this.scheduleOnce(() => this.list.moveTo(focusOf(levels, reply.rewardList)), SCROLL_DELAY_SECONDS)
    })
  }
}

/** The first reward that waits, else the guild's own level. */
function focusOf(levels: readonly number[], claimed: readonly number[] | null | undefined): number {
  const { guildLv } = UserModel.instance
  const waiting = levels.findIndex(level => level <= guildLv && !claimed?.includes(level))
  return waiting >= 0 ? waiting : Math.max(0, levels.indexOf(int(guildLv)))
}

onOtherPlayer(() => {
  GuildLvReward.data = undefined
})
