/*
 * Draws one calendar day from its row and the shared record in `SignInDaily.rsptData`, and claims
 * a reward on a tap. The cell changes no claim state itself: the reply to 14076 leads to
 * SIGNINSUCCESS, on which the calendar fetches a new record and refills its list.
 */
import { ItemView } from '#common/ItemView.ts'
import { Component, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SignInDaily } from './SignInDaily.ts'

type Day = Row<'SignInDailyDB'>

/** One day of the calendar. */
export class SignInDailyItem extends Component implements ListCell<Day> {
  private day: Day | undefined

  override onLoad(): void {
    onRequestTap(this.need('itemGet'), () => this.on_itemGet_tap())
  }

  showItem(day: Day): void {
    this.day = day
    this.updataView()
  }

  updataView(): void {
    const { day } = this
    if (!day) return
    const { signNum = 0, rewardList = [] } = SignInDaily.rsptData ?? {}
    const isClaimed = rewardList.includes(day.id)
    // With `signNum` 3 and `rewardList` [1, 2], day 3 is claimable, days 1 and 2 are claimed, and
    // day 4 gets the `next` mark.
    const isClaimable = !isClaimed && signNum >= day.id
    const [item = 0, count = 0] = day.reward[0] ?? []
    this.need('frame', Sprite).src = `ui/signLnDaily#dk_qiandao_kuang0${day.label > 0 ? 3 : 1}`
    Object.assign(ItemView.in(this.need('item')), { id: item, num: count, canGetEffect: isClaimable })
    this.need('chosen').active = isClaimable
    this.need('itemGet').active = isClaimable
    this.need('geted').active = isClaimed
    this.need('next').active = !isClaimed && day.id === signNum + 1
  }

  on_itemGet_tap(): void {
    // The request names no day, so the tapped cell has no say in which one is claimed.
    Http.send(14076, {}, ({ rewardMap }) => {
      TipMgr.modifyRewardDataTip(rewardMap)
      MsgMgr.emit('SIGNINSUCCESS')
    })
  }
}
