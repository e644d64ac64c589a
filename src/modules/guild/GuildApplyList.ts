/*
 * Lists the applicants fetched by `load` and sends the answer to one of them or to all. A row does
 * not know the window: its buttons emit an event with the applicant's id, which the window turns
 * into the same `answer` call that its own two buttons make. After a reply the local map is
 * trimmed and drawn again, and only taking in everyone needs a new fetch of the list.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GuildApplicantRecord } from './messages.ts'

const NAME_SIZE = 22

/** Who wants to join the guild, for its officers. */
export class GuildApplyList extends UIBase {
  private applyMap: ById<GuildApplicantRecord> = {}

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    this.tap('dk_common_menhei80', this.hide)
    // 12509 turns applicants away and 12508 takes them in. The events name one applicant by id;
    // the two buttons below pass none and so mean everyone.
    this.hear('guildRefuseApply', uId => this.answer(12509, uId))
    this.hear('guildIgoneApply', uId => this.answer(12508, uId))
    this.tapRequest('pulic_btn_green', () => this.answer(12509))
    this.tapRequest('pulic_btn_yellow', () => this.answer(12508))
    this.load()
  }

  override flushData(): void {
    this.load()
  }

  private load(): void {
    this.request(12507, {}, ({ applyMap }) => {
      this.applyMap = applyMap ?? {}
      this.draw()
    })
  }

  private draw(): void {
    const applicants = Object.values(this.applyMap)
    const limit = DBMgr.setting('GUILD_APPLY_QUANTITY_LIMIT_USER')
    this.need('pro', Label).text = `${DBMgr.getLang(1496 /* 申请人数： */)} ${applicants.length}/${limit}`
    this.need('scrollView', UIScrollView).setDataList(applicants)
    this.need('wu').active = !applicants.length
  }

  /** One applicant is named by the key of his record: a request without a valid id would concern them all. */
  private answer(id: 12508 | 12509, uId?: number): void {
    const isOne = uId !== undefined
    // Drops a second answer to someone already gone from the map, and an answer to all when nobody
    // is listed.
    if (isOne ? !this.applyMap[uId] : !Object.keys(this.applyMap).length) return
    Http.send(id, isOne ? { uId } : {}, () => {
      // Comes before the check for `valid`, since the guild has changed even if this list was
      // closed meanwhile.
      if (id === 12508) Http.send(12501, {}, reply => MsgMgr.emit('GUILDAPPLYLISTHANDLE', reply))
      if (!this.valid) return
      if (isOne) delete this.applyMap[uId]
      else this.applyMap = {}
      this.draw()
      // of all applicants only so many are taken as there are places
      if (!isOne && id === 12508) this.load()
    })
  }
}

export class GuildApplyItem extends Component implements ListCell<GuildApplicantRecord> {
  /**
   * The buttons read this when tapped, not when bound, so they act for the applicant shown last.
   */
  private uId = 0

  override onLoad(): void {
    onRequestTap(this.need('an_friend_jujue'), () => MsgMgr.emit('guildRefuseApply', this.uId))
    onRequestTap(this.need('an_friend_tongyi'), () => MsgMgr.emit('guildIgoneApply', this.uId))
  }

  showItem({ uId, name, userPic, userLv, userHeadsFrame, userHeadsFrameExt, tianDaoId }: GuildApplicantRecord): void {
    this.uId = uId
    const avatar = this.need('PlayerAvatar', PlayerAvatar)
    avatar.updateView(uId, userPic, userLv, userHeadsFrame, null, true, userHeadsFrameExt)
    const tag = this.need('TouXian', TouXian)
    tag.updateView(tianDaoId, name)
    tag.userNameFontSize = NAME_SIZE
  }
}
