/*
 * Lists the reward bands of a ranking with a countdown, and marks which band the player falls
 * into. A message brings the table and the request to send; `ask` starts the countdown and shows
 * the window at once, and the list and the player's row follow when the reply reaches `rank`.
 */
import { Countdown } from '#common/Countdown.ts'
import { activityTimeLeft } from '#common/timeLeft.ts'
import { Label } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { RankBand } from '#managers/tip/events.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { num } from '#utils/num.ts'
import { EscortModel } from '../escort/EscortModel.ts'
import { REWARDS_WIDTH } from './CommonRankRewardItem.ts'
import { Dialog } from './Dialog.ts'
import { fillRow } from './rewardList.ts'

/** The rewards of a ranking by rank, the player's own, and how long it still runs. */
export class CommonRankReward extends Dialog {
  protected override layer = Layer.POP
  private bands: readonly RankBand[] = []
  /**
   * Kept so that `flushData` can repeat the whole question, request included.
   */
  private ranking: Events['COMMONRANKREWARD'][0] | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('COMMONRANKREWARD', this.ask, true)
    this.tap('dk_common_menhei80', this.hide)
  }

  override flushData(): void {
    if (this.ranking) this.ask(this.ranking)
  }

  private ask(ranking: Events['COMMONRANKREWARD'][0]): void {
    const { protocolId, sendParam, rewardTb, endTime } = ranking
    this.ranking = ranking
    this.bands = Object.values(rewardTb)
    const { servertime } = UserModel.instance
    // `endTime` comes in seconds, the server's time in milliseconds. A ranking without an end runs
    // until next Monday at five.
    const end =
      endTime === undefined ? servertime + EscortModel.getTimeUntilNextMondayFiveAM(servertime) : endTime * SECOND_MS
    Countdown.start(this.need('timeLbl'), end, { format: activityTimeLeft, roundDown: true })
    this.show()
    Http.send(protocolId, sendParam, reply => {
      // The window may be gone when the reply arrives. A reply without `userRank` counts as rank
      // 0, which `rank` shows as unranked.
      if (this.valid) this.rank('userRank' in reply ? Number(reply.userRank) : 0)
    })
  }

  /** Shows the table, and in it the player's place. */
  rank(own: number): void {
    const list = this.need('scrollView', UIScrollView)
    list.setDataList(this.bands)
    list.beginAt(0)
    this.need('my/rank/lab_rank', Label).text = own < 1 ? DBMgr.getLang(1114 /* 未上榜 */) : own
    // Both ends belong to the band: with bands 1-1, 2-3 and 4-10, rank 3 finds the second. Where
    // bands overlap, the later one wins.
    const band = this.bands.findLast(({ ranking: [first, last] }) => num(first) <= own && own <= num(last))
    fillRow(this.need('my/rank/content'), band?.Reward ?? band?.reward, REWARDS_WIDTH)
  }
}
