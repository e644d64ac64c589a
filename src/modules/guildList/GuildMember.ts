/*
 * Shows a list of guild members in a popup window, sorted by office. The window doesn't fetch
 * anything: whoever sends `GUILDMENBER` supplies the members, and the handler turns that map into
 * a sorted array for the scroll view. Each row then looks up its own office name and colour from
 * the member's `position`.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GuildMemberRecord as Member } from '#model/scene/records.ts'

const OFFICE_COLORS: Readonly<Record<number, string>> = { 1: '#d95557', 2: '#926bb9', 3: '#71684e' }
const NAME_SIZE = 22

/** By office, then by combat power; equal ones by their id. */
export function byOffice(one: Member, other: Member): number {
  // Each `||` moves on only when the difference before it is 0. Position 1 with a fight value of
  // 500 comes before position 2 with 900, but among equal positions 900 comes before 500.
  return one.position - other.position || other.fightValue - one.fightValue || one.uId - other.uId
}

/** The members of any guild. */
export class GuildMember extends UIBase {
  override init(): void {
    this.layer = Layer.TOP
    this.popup = Entrance.ZOOM
    this.openOn('GUILDMENBER', this.open)
    this.tap('dk_common_menhei80', this.hide)
  }

  private open(members: ById<Member>): void {
    // A missing map gives an empty list, and `Object.values` makes a new array, so sorting leaves
    // the sender's map as it was.
    this.need('scrollView', UIScrollView<Member>).setDataList(Object.values(members ?? {}).sort(byOffice))
  }
}

export class GuildMemberItem extends Component implements ListCell<Member> {
  showItem({ uId, name, position, fightValue, userPic, userLv, userHeadsFrame, tianDaoId }: Member): void {
    const office = this.need('jab', Label)
    // A position without a row in the table leaves the office name empty instead of failing.
    office.text = DBMgr.row('GuildPostDB', position)?.name ?? ''
    office.node.color = OFFICE_COLORS[position] ?? ''
    this.need('fight', Label).text = fightValue
    this.need('PlayerAvatar', PlayerAvatar).updateView(uId, userPic, userLv, userHeadsFrame)
    const tag = this.need('TouXian', TouXian)
    tag.updateView(tianDaoId, name)
    tag.userNameFontSize = NAME_SIZE
  }
}
