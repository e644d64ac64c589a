/*
 * Fills a popup with the robberies the server has on record, one row for each. When it starts it
 * sends request 14006, and the reply decides whether `wu` or the scroll list becomes visible. The
 * robberies then go to `showRobbery`, which fills the robber's avatar, title, power and time, and
 * nests a second list for what was taken.
 */
import { smallIconOf } from '#common/costs.ts'
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Label, type Node, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { EscortModel } from './EscortModel.ts'
import type { RobberyRecord } from './messages.ts'

const NAME = { size: 22, color: '#524c39' }

/** Who has robbed the player's ships, and what they took. */
export class EscortRecord extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.tap('public_btn_close', this.hide)
    // Both views stay hidden until the reply arrives, so an empty result isn't claimed before it
    // is known.
    this.need('wu').active = false
    this.need('scrollView').active = false
  }

  override start(): void {
    this.request(14006, {}, ({ recordList }) => {
      // A null list counts as no robberies and brings up `wu`.
      const robberies = recordList ?? []
      this.need('wu').active = !robberies.length
      this.need('scrollView').active = robberies.length > 0
      fillRows(this.need('scrollView/view/content'), robberies, showRobbery)
    })
  }
}

function showRobbery(row: Node, robbery: RobberyRecord): void {
  const { robUId, pic, lv, userHeadsFrame, userHeadsFrameExt, tianDaoId, name, robUFight, robTime, robReward } = robbery
  row.need('PlayerAvatar', PlayerAvatar).updateView(robUId, pic, lv, userHeadsFrame, null, true, userHeadsFrameExt)
  const tag = row.need('TouXian', TouXian)
  tag.updateView(tianDaoId, name)
  tag.userNameFontSize = NAME.size
  tag.userNameColor = NAME.color
  row.need('fight/power', Label).text = robUFight
  row.need('timeLbl', Label).text = DateUtil.dateFormat('Y-M-D h:m:s', robTime)
  const loot = EscortModel.convertStringToArray(robReward)
  fillRows(row.need('loot'), loot, (entry, [item, count], index) => {
    entry.need('icon', Sprite).src = smallIconOf(item)
    entry.need('num', Label).text = DBMgr.formatNum(count)
    // The separator shows after an entry unless it is the last: of three entries, indexes 0 and 1
    // have it and 2 does not.
    entry.need('comma').active = index < loot.length - 1
  })
}
