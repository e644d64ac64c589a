import { Label } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DAY, HOUR } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { RankBand } from '#managers/tip/events.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { num } from '#utils/num.ts'
import { EscortModel } from '../escort/EscortModel.ts'
import { ROOM } from './CommonRankRewardItem.ts'
import { Dialog } from './Dialog.ts'
import { fillRow } from './rewardList.ts'

/** The rewards of a ranking by rank, the player's own, and how long it still runs. */
export class CommonRankReward extends Dialog {
  protected override layer = Layer.POP
  private bands: readonly RankBand[] = []
  /** Seconds. */
  private left = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('COMMONRANKREWARD', this.ask, true)
    this.tap('dk_common_menhei80', this.hide)
  }

  private ask({ protocolId, sendParam, rewardTb, endTime }: Events['COMMONRANKREWARD'][0]): void {
    this.bands = Object.values(rewardTb)
    const { servertime } = UserModel.instance
    const left =
      endTime === undefined ? EscortModel.getTimeUntilNextMondayFiveAM(servertime) : endTime * 1000 - servertime
    this.left = Math.floor(left / 1000)
    const time = this.need('timeLbl', Label)
    time.text = countdown(this.left)
    const tick = () => {
      time.text = countdown(--this.left)
      if (this.left <= 0) this.unschedule(tick)
    }
    if (this.left > 0) this.schedule(tick, 1)
    this.show()
    Http.send(protocolId, sendParam, reply => {
      if (this.valid) this.rank('userRank' in reply ? Number(reply.userRank) : 0)
    })
  }

  /** Shows the table, and in it the player's place. */
  rank(own: number): void {
    const list = this.need('scrollView', UIScrollView)
    list.setDataList(this.bands)
    list.moveTo(0)
    this.need('my/rank/lab_rank', Label).text = own < 1 ? DBMgr.getLang(1114 /* 未上榜 */) : own
    const band = this.bands.findLast(({ ranking: [first, last] }) => num(first) <= own && own <= num(last))
    if (band) fillRow(this.need('my/rank/content'), band.Reward ?? band.reward, ROOM)
  }
}

/** How long a ranking still runs. */
export function countdown(seconds: number): string {
  if (seconds <= 0) return DBMgr.getLang(1464 /* 已结束 */)
  const [day, hour, minute, second] = [1096, 1109, 1106, 1099].map(id => DBMgr.getLang(id))
  const pattern = seconds > DAY ? `d${day}h${hour}` : seconds > HOUR ? `h${hour}m${minute}` : `m${minute}s${second}`
  return `${DBMgr.getLang(1697 /* 活动剩余时间 */)}：${DateUtil.secondsDateFormat(pattern, seconds)}`
}
