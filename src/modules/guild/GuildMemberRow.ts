/*
 * Shows one guild member in a list row: office, fighting value, week's contribution, online state
 * and avatar. The row remembers the member it was last given, and its menu button sends that
 * member along with the button itself, so that the listener can place a menu beside it.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { GuildMemberRecord } from '#model/scene/records.ts'

export interface MemberRow {
  /** The player himself. */
  myInfo: GuildMemberRecord
  info: GuildMemberRecord
}

const OFFICE_COLORS: Readonly<Record<number, string>> = { 1: '#d84a4a', 2: '#926bb9', 3: '#71684e' }
const OFFLINE_COLOR = '#818181'
const ONLINE_COLOR = '#409a43'

/** A member of the player's guild. */
export class GuildMemberRow extends Component implements ListCell<MemberRow> {
  private member: GuildMemberRecord | undefined

  override onLoad(): void {
    const button = this.need('btn_gonghui_shezhi2')
    // The member is read at the tap, so one listener set up on load serves whichever member the
    // row shows by then. Before the first showItem the tap sends nothing.
    button.on('touchend', () => this.member && MsgMgr.emit('GUILDSETMEMBERSETTING', button, this.member))
  }

  showItem({ myInfo, info }: MemberRow): void {
    this.member = info
    const isOwn = info.uId === myInfo.uId
    this.need('', Sprite).src = `ui/Guild#${isOwn ? 'dk_gonghui_xuanzhong2' : 'dk_gonghui_weixuanzhong'}`
    const office = this.need('jab', Label)
    office.text = DBMgr.row('GuildPostDB', info.position)?.name ?? ''
    office.node.color = OFFICE_COLORS[info.position] ?? ''
    this.need('fight', Label).text = info.fightValue
    this.need('contribute', Label).text = info.weekContribute
    const state = this.need('state', Label)
    state.text = DBMgr.getLang(info.onlineState ? 1605 /* 在线 */ : 1606 /* 离线 */)
    state.node.color = info.onlineState ? ONLINE_COLOR : OFFLINE_COLOR
    // A lower position number is the higher office. A player at position 2 gets the button on rows
    // at 3, but not on those at 1 or 2; his own row has it too.
    this.need('btn_gonghui_shezhi2').active = isOwn || info.position > myInfo.position
    const { uId, userPic, userLv, userHeadsFrame, userHeadsFrameExt } = info
    const avatar = this.need('PlayerAvatar', PlayerAvatar)
    avatar.updateView(uId, userPic, userLv, userHeadsFrame, null, true, userHeadsFrameExt)
    this.need('TouXian', TouXian).updateView(info.tianDaoId, info.name)
  }
}
