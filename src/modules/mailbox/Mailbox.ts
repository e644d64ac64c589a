import { Button, Label, RichText, ScrollView, Toggle } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Answer } from '#types'
import { updateItems } from '#utils/itemCells.ts'
import { int } from '#utils/num.ts'
import {
  awaitsClaim,
  doneScore,
  isFinished,
  type ListedMail,
  needsAttention,
  sentText,
  showMailBadge,
} from './mails.ts'
import { E_MAIL_TYPE, type MailRecord } from './messages.ts'

export { E_MAIL_TYPE } from './messages.ts'
export const E_MAILPAGE_TYPE = { NORMAL: 1, IMPORTANT: 2 } as const
type Page = (typeof E_MAILPAGE_TYPE)[keyof typeof E_MAILPAGE_TYPE]

const { NORMAL, IMPORTANT } = E_MAILPAGE_TYPE
const PAGES = [NORMAL, IMPORTANT]
const TOGGLES = { [NORMAL]: 'normalPageToggle1', [IMPORTANT]: 'importantPageToggle2' } as const

/** Where sender and time stand under a body that leaves them room, and their gaps under a longer one. */
export const LETTER = { bodyHeight: 205, senderY: -230, timeY: -258, height: 270, senderGap: 10, timeGap: 1 } as const

/** The player's mails on two pages, one of them opened. The server owns them: nothing is kept after the window closes. */
export class Mailbox extends UIBase {
  private readonly list = this.need('bg/list', UIScrollView)
  private readonly pane = this.need('bg/neirong')
  private readonly claimAll = this.need('bg/yijianlingqu', Button)
  private readonly deleteAll = this.need('bg/yijianshanchu')

  private _mails: ById<ListedMail> = {}
  private _pageId: Page = NORMAL
  /** The shown page in the list's order; the same records as in `_mails`. */
  private _mailArr: ListedMail[] = []
  private _curIndex = 0
  /** The mail whose letter is on show. The selected one follows once it has been marked as read. */
  private shownId: number | undefined
  private hasChosenPage = false

  override init(): void {
    this.popup = Entrance.POP
    this.tap('bg/pulic_btn_close', this.hide)
    this.tapRequest(this.pane.need('fujian/lingqu'), this.lingquHandler)
    this.tapRequest(this.pane.need('shanchu'), this.mailReMove)
    this.tapRequest(this.claimAll.node, () => this.claimAll.interactable && this.yijianlingquHandler())
    this.tapRequest(this.deleteAll, this.yijianshanchuHandler)
    for (const page of PAGES) {
      this.toggleOf(page).node.on('toggled', ({ checked }) => checked && this.onClickSwichPage(page))
    }
    this.hear('CHOOSEMAIL', this.chooseHandler)
  }

  override start(): void {
    this.list.node.active = false
    this.claimAll.interactable = false
    this.request(11001, {}, this.rqstHandler)
  }

  /** The player goes on reading the mail that he has opened, at its place in the list; new ones come first. */
  override flushData(): void {
    this.request(11001, {}, ({ mails }) => {
      const opened = this.selected?.mailId
      if (!opened && !this.hasChosenPage) return void this.rqstHandler({ mails })
      this.mails = mails
      const listed = this.listedFromMap()
      this.showList([...this.mailSort().filter(mail => !listed.includes(mail)), ...listed])
      this.claimAll.interactable = !this.isRecv
      if (this.select(opened)) {
        const { selected } = this
        this.markSelection()
        if (selected && selected.mailId === this.shownId) this._mailContentView(selected)
      } else this.updateView()
    })
  }

  /** The mails of the shown page. What is assigned replaces those of both pages. */
  get mails(): ById<ListedMail> {
    return Object.fromEntries(this._siftMailDataByPage(this._pageId).map(mail => [mail.mailId, mail]))
  }

  set mails(mails: ById<MailRecord> | null) {
    this._mails = mails ?? {}
    this._refreshPageSwicthRed()
  }

  /** Nothing on this page is left to read or to claim. */
  get isRecv(): boolean {
    return this._mailArr.every(isFinished)
  }

  private get selected(): ListedMail | undefined {
    return this._mailArr[this._curIndex]
  }

  private toggleOf(page: Page): Toggle {
    return this.need(`bg/toggles/${TOGGLES[page]}`, Toggle)
  }

  private _siftMailDataByPage(page: Page): ListedMail[] {
    return Object.values(this._mails).filter(mail => (mail.mailType === E_MAIL_TYPE.IMPORTANT) === (page === IMPORTANT))
  }

  private _refreshPageSwicthRed(): void {
    for (const page of PAGES) showMailBadge(this.toggleOf(page).need('red'), this._siftMailDataByPage(page))
  }

  // --- pages

  rqstHandler({ mails }: { mails: ById<MailRecord> }): void {
    this.mails = mails
    this._initCheckPage()
    this.updateView()
  }

  private _initCheckPage(): void {
    const page = [IMPORTANT, NORMAL].find(one => this._siftMailDataByPage(one).some(needsAttention)) ?? IMPORTANT
    this.toggleOf(page).checked = true
    this.setPage(page)
  }

  onClickSwichPage(page: Page): void {
    if (page === this._pageId) return
    this.hasChosenPage = true
    this.setPage(page)
    this.updateView()
  }

  private setPage(page: Page): void {
    this._pageId = page
    this.claimAll.node.active = page === NORMAL
    this.deleteAll.active = page === NORMAL
  }

  mailSort(): ListedMail[] {
    return Object.values(this.mails).sort(
      (one, other) => doneScore(one) - doneScore(other) || other.mailId - one.mailId,
    )
  }

  /** Sorts the page anew, and opens its first mail. */
  updateView(): void {
    this._curIndex = 0
    this.showList(this.mailSort())
    this.list.moveTo(0)
    this.readMail()
    this.claimAll.interactable = !this.isRecv
  }

  private showList(mails: ListedMail[]): void {
    this._mailArr = mails
    this.list.node.active = mails.length > 0
    this.list.setDataList(mails)
    this.need('bg/dk_common_juese').active = mails.length === 0
    this.need('bg/count', Label).text = `${mails.length}/${DBMgr.setting('MAIL_LIMIT')}`
  }

  // --- the opened mail

  chooseHandler(index: number): void {
    this._curIndex = index
    this.readMail()
  }

  readMail(): void {
    const mail = this.selected
    if (!mail) {
      this.pane.active = false
      return
    }
    this.markSelection()
    if (mail.isRead) this.showRead(mail.mailId)
    else this.request(11002, { mailId: mail.mailId }, () => this.markRead(mail.mailId))
  }

  /** Finds a mail again in a list that has changed; answers whether it is still there. */
  private select(id: number | undefined): boolean {
    const place = this._mailArr.findIndex(({ mailId }) => mailId === id)
    if (place >= 0) this._curIndex = place
    return place >= 0
  }

  private markSelection(): void {
    for (const mail of this._mailArr) mail.curIndex = this._curIndex
  }

  /** By its id, since another reply may have replaced the record meanwhile. */
  private markRead(mailId: number): void {
    const mail = this._mails[mailId]
    if (!mail) return
    mail.isRead = true
    if (!mail.reward) mail.isRecv = true
    this.showRead(mailId)
  }

  private showRead(mailId: number): void {
    this._refreshPageSwicthRed()
    this.scheduleOnce(() => {
      this.list.flush()
      if (this.selected?.mailId === mailId) this._mailContentView(this.selected)
    })
  }

  private _mailContentView(mail: MailRecord): void {
    const { pane } = this
    const content = pane.need('letter/view/content')
    pane.active = true
    pane.need('title', Label).text = mail.mailTitle
    content.need('body', RichText).text = mail.mailText
    content.need('sender', Label).text = mail.sendName
    content.need('time', Label).text = sentText(mail)
    pane.need('fujian').active = !!mail.reward
    pane.need('fujian/lingqu').active = !mail.isRecv
    pane.need('shanchu').active = mail.isRecv
    updateItems(pane.need('fujian/items/view/content'), this.mailRewardtoMap(mail.reward), true, { geted: mail.isRecv })
    this.autoNeirong()
    if (mail.mailId !== this.shownId) pane.need('letter', ScrollView).scrollTo('top')
    this.shownId = mail.mailId
  }

  autoNeirong(): void {
    const content = this.pane.need('letter/view/content')
    const [body, sender, time] = [content.need('body'), content.need('sender'), content.need('time')]
    const isLong = body.height > LETTER.bodyHeight
    sender.y = isLong ? -body.height - LETTER.senderGap - sender.height / 2 : LETTER.senderY
    time.y = isLong ? sender.y - LETTER.timeGap - (sender.height + time.height) / 2 : LETTER.timeY
    content.height = isLong ? time.height / 2 - time.y : LETTER.height
  }

  /** Item -> count, with the counts of an item that is named several times added up. */
  mailRewardtoMap(reward: string): ById<number> {
    const pieces = reward ? reward.split(/[&:]/).map(piece => int(piece)) : []
    const items: ById<number> = {}
    for (let at = 0; at + 1 < pieces.length; at += 2) {
      const [item = 0, count = 0] = pieces.slice(at, at + 2)
      items[item] = (items[item] ?? 0) + count
    }
    return items
  }

  // --- claiming and deleting

  lingquHandler(): void {
    const claimed = this.selected
    if (!claimed || !awaitsClaim(claimed)) return
    const show = ({ mail }: Answer<11005>) => {
      TipMgr.showItems(this.mailRewardtoMap(claimed.reward))
      if (!this.valid) return
      this._mails[mail.mailId] = mail
      this.showList(this.listedFromMap())
      this.readMail()
    }
    // a server that refuses has something else in the mailbox than the player sees
    Http.send(11005, { mailId: claimed.mailId }, show, 0, this.whileOpen(this.flushData))
  }

  yijianlingquHandler(): void {
    const attachments = this._mailArr.filter(awaitsClaim).map(({ reward }) => reward)
    if (!attachments.length) {
      TipMgr.showTip(DBMgr.getLang(1272 /* 没有可领取的邮件 */))
      return
    }
    Http.send(11006, {}, ({ mails }) => {
      TipMgr.showItems(this.mailRewardtoMap(attachments.join('&')))
      if (!this.valid) return
      for (const mail of Object.values(mails ?? {})) this._mails[mail.mailId] = mail
      this.updateView()
      this._refreshPageSwicthRed()
    })
  }

  mailReMove(): void {
    // The pane may still show the mail before, while the selected one has not been opened yet.
    if (!this.selected?.isRecv) return
    this.request(11003, { mailId: this.selected.mailId }, ({ mails }) => {
      const selectedId = this.selected?.mailId
      this.mails = mails
      this.showList(this.listedFromMap())
      if (!this.select(selectedId)) this._curIndex = Math.min(this._curIndex, this._mailArr.length - 1)
      if (this.selected) {
        this.markSelection()
        this._mailContentView(this.selected)
        this.list.moveTo(this._curIndex)
      } else this.updateView()
    })
  }

  yijianshanchuHandler(): void {
    if (!this._mailArr.some(isFinished)) return
    this.request(11004, {}, ({ mails }) => {
      this.mails = mails
      this.updateView()
      TipMgr.langTip(1684 /* 已删除读过的邮件 */)
    })
  }

  /** The list in its present order, with the records that the map has now. */
  private listedFromMap(): ListedMail[] {
    return this._mailArr.flatMap(({ mailId }) => this._mails[mailId] ?? [])
  }
}
