/*
 * Draws one mail as a row and reports taps on it. Filling the row also stores its index, because a
 * tap sends that index with CHOOSEMAIL and not the mail; the mailbox then opens the entry at that
 * place. The index must therefore be the mail's place in the mailbox's present order.
 */
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { expiryText, type ListedMail, needsAttention, showMailBadge } from './mails.ts'
import { E_MAIL_TYPE } from './messages.ts'

declare module '#types' {
  interface Events {
    CHOOSEMAIL: [index: number]
  }
}

/** Each pair is for a mail that is still to be dealt with, and for one that is done. */
const ICONS = {
  normal: {
    parcel: ['icon_youjian_jl', 'icon_youjian_jlyl'],
    letter: ['icon_youjian_xinfen', 'icon_youjian_xinfendakai'],
  },
  important: {
    parcel: ['icon_youjian_tb1', 'icon_youjian_tb2'],
    letter: ['icon_youjian_xinfen1', 'icon_youjian_xinfendakai2'],
  },
} as const

/** A row of the mailbox's list. */
export class Mail extends Component {
  private index = 0

  constructor() {
    super()
    this.node.on('touchend', this.onClickHandler, this)
  }

  showItem(mail: ListedMail, index: number): void {
    this.index = index
    // Reading is not enough for a mail with a reward: read but unclaimed, it keeps its first icon.
    const isDone = mail.reward ? mail.isRecv : mail.isRead
    const icons = ICONS[mail.mailType === E_MAIL_TYPE.IMPORTANT ? 'important' : 'normal']
    const icon = icons[mail.reward ? 'parcel' : 'letter'][isDone ? 1 : 0]
    ResMgr.loadSpriteFrame('ui/mail', icon, this.need('tip_weiling_youxiang', Sprite))
    this.need('lb_1', Label).text = mail.mailTitle
    this.need('lb_2', Label).text = expiryText(mail, UserModel.instance.servertime)
    this.need('btn_down_youjian_youxiang').active = mail.isRead
    this.need('btn_up_youjian_youxiang').active = needsAttention(mail)
    // The mailbox copies its selected index to the listed mails, so a row is marked when its own
    // place equals that copy.
    this.need('dk_youjian_yjxz').active = mail.curIndex === index
    this.need('dk_youjian_ydmh').active = isDone
    // A list of one makes the badge speak for this row alone.
    showMailBadge(this.need('red'), [mail])
  }

  onClickHandler(): void {
    MsgMgr.emit('CHOOSEMAIL', this.index)
  }
}
