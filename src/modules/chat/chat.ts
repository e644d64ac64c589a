/*
 * Runs the chat window: it shows the lines that ChatMgr holds for the chosen channel and hands
 * what the player writes to the sending functions. The static channel decides what is visible, and
 * draw() brings the window in line with it. Events about new lines only make the window read
 * ChatMgr again. The private channel shows either the contact list or one conversation; its
 * partner is remembered across a switch of channel, so that the tab can reopen it. Opening a
 * conversation also moves its new lines to the device.
 */
import { showTab } from '#common/showChosen.ts'
import { DESIGN_WIDTH, EditBox, Label, stage, type TouchInfo } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Layer } from '#koru/ui/window.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import type { ChatContactRecord, ChatLineRecord, PrivateLineRecord } from '#managers/chat/messages.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { shorten } from '#utils/shorten.ts'
import { Conversations } from './Conversations.ts'
import { faces } from './faces.ts'
import { LineList } from './LineList.ts'
import { MAX_NAME_LETTERS } from './PrivateItem.ts'
import { Channel, NO_CONTACT, sendFace, sendText } from './sending.ts'

export type Line = ChatLineRecord | PrivateLineRecord
type Partner = Pick<ChatContactRecord, 'uId' | 'name'>

declare module '#types' {
  interface Events {
    /** Opens the chat window on the conversation with this player. */
    PRIVATECHATTOROLE: [partner: Partner]
  }
}

const MAX_UNREAD = 99

/** The chat window: the lines of the world and of the guild, and the private conversations. */
export class chat extends UIBase {
  /** The next window opens on the channel on which the last one closed. */
  static channel: Channel = Channel.WORLD

  private readonly input = this.need('shurukuang')
  private readonly box = this.need('shurukuang/editbox', EditBox)
  private readonly lines = this.need('UIScrollView', LineList<Line>)
  private readonly contacts = this.need('private/list1', UIScrollView<ChatContactRecord>)
  private readonly conversation = this.need('private/list2', LineList<Line>)
  private readonly conversationTab = this.need('private/tab2')
  private facePanel: faces | undefined
  private conversations: Conversations | undefined
  private partner: Partner | undefined
  /** Lines that came in the world while another channel was shown. */
  private worldnum = 0
  /** Lines that came while the player was reading older ones. */
  private news = 0

  override init(): void {
    this.layer = Layer.MAIN
    this.hear('PRIVATECHATTOROLE', this.showWith)
    this.hear('PRIVATECHATDATA', this.openConversation)
    this.hear('PRIVATECHAT', this.takePrivateLine)
    this.hear('WORLDCHAT', this.takeWorldLine)
    this.hear('GANGCHAT', () => this.takeLine(Channel.GUILD))
    this.hear('GUILDLEFT', () => this.redraw(Channel.GUILD))
    this.hear('WORLDCHATINIT', () => this.redraw(Channel.WORLD))
    this.hear('GANGCHATINIT', () => this.redraw(Channel.GUILD))
    this.hear('PRIVATECHATINIT', () => this.redraw(Channel.PRIVATE))
    // Channel and contact are read when the face is picked, so it goes to whatever is open at that
    // moment.
    this.hear('SELECTEDFACE', face => sendFace(face, chat.channel, this.contactId))

    this.tap('bg', this.hide)
    this.tap('btn_liaotian_guanbi', this.hide)
    for (const channel of Object.values(Channel)) this.tap(`cebian/btn${channel}`, () => this.chooseChannel(channel))
    this.tap('shurukuang/btn', this.send)
    this.box.node.on('editreturn', this.send, this)
    this.tap('shurukuang/face', this.swapFaces)
    this.tap('private/tab1', this.showContacts)
    this.tap('private/tab2', () => this.openConversation(this.partner))
    this.tap('private/tab2/close', this.closeConversation)
    this.tap('news', this.moveToNewest)
    // Scrolling back to the end by hand clears the count of unseen lines, just as a tap on the
    // notice does.
    this.lines.node.on('scrolling', () => this.lines.isAtEnd && this.showNews(0), this)
    // the window stands at the very edge of the screen, where a long one may have a notch
    if (Global.isLong) for (const part of this.node.children.slice(1)) part.x += Global.longdis
  }

  override show(): void {
    super.show()
    this.node.place(0.5 * (DESIGN_WIDTH - stage.width), 0)
    this.draw()
    this.request(12411, {}, ({ blackListBaseInfoMap }) => {
      ChatMgr.blacklist = blackListBaseInfoMap ?? {}
      // The blacklist only filters the contact list. If something else is open when the reply
      // comes, drawing again would take the player out of his conversation or throw the list back
      // to its newest line.
      if (this.contacts.node.activeInTree) this.draw()
    })
  }

  private showWith(partner: Partner): void {
    // The channel has to be set first: openConversation() ignores a partner while another channel
    // is chosen, and show() draws by it.
    chat.channel = Channel.PRIVATE
    this.show()
    this.openConversation(partner)
  }

  private get contactId(): number {
    return this.partner?.uId ?? NO_CONTACT
  }

  // --- channels

  private chooseChannel(channel: Channel): void {
    if (channel === chat.channel) return
    if (channel === Channel.GUILD && !UserModel.instance.inGang) {
      TipMgr.langTip(1339 /* 请先加入仙盟 */)
      return
    }
    chat.channel = channel
    this.draw()
  }

  private redraw(channel: Channel): void {
    if (channel !== chat.channel) return
    // The lists come anew after a reconnect too, which must not take the player out of his conversation.
    if (this.conversation.node.activeInTree) this.openConversation(this.partner)
    else this.draw()
  }

  private draw(): void {
    // whoever was removed from his guild meanwhile is back in the world
    if (chat.channel === Channel.GUILD && !UserModel.instance.inGang) chat.channel = Channel.WORLD
    const { channel } = chat
    this.need('cebian/jian').y = this.need(`cebian/btn${channel}`).y
    for (const one of Object.values(Channel)) this.need(`cebian/lb${one}`, Label).outlined = one === channel
    this.lines.node.active = channel !== Channel.PRIVATE
    this.need('private').active = channel === Channel.PRIVATE
    // Turning to the world clears its count; on another channel the count so far is shown again.
    this.showWorldBadge(channel === Channel.WORLD ? 0 : this.worldnum)
    this.showNews(0)
    if (channel === Channel.PRIVATE) {
      this.showContacts()
      return
    }
    this.showInput(true)
    this.lines.setDataList(ChatMgr.chats[channel] ?? [])
  }

  private takeWorldLine(): void {
    if (chat.channel !== Channel.WORLD) this.showWorldBadge(this.worldnum + 1)
    this.takeLine(Channel.WORLD)
  }

  /** The list follows a new line, unless the player is reading older ones and it is not his own. */
  private takeLine(channel: typeof Channel.WORLD | typeof Channel.GUILD): void {
    if (channel !== chat.channel) return
    const lines = ChatMgr.chats[channel] ?? []
    // This is asked before extend(), which keeps the view where it is and so moves the end away
    // from a player who was reading there.
    const follows = this.lines.isAtEnd || lines.at(-1)?.uId === UserModel.instance.uId
    this.lines.extend(lines)
    if (follows) this.moveToNewest()
    else this.showNews(this.news + 1)
  }

  private moveToNewest(): void {
    this.lines.moveToEnd()
    this.showNews(0)
  }

  private showNews(count: number): void {
    this.news = count
    this.need('news').active = count > 0
    this.need('news/lb', Label).text = DBMgr.getLang(1345 /* 有…条新消息 */, count)
  }

  private showWorldBadge(count: number): void {
    // The kept number stops at 99, and from 99 on the badge reads 99+, while 98 still shows as 98.
    this.worldnum = Math.min(count, MAX_UNREAD)
    this.need('cebian/num').active = count > 0
    this.need('cebian/num/lb1', Label).text = count >= MAX_UNREAD ? `${MAX_UNREAD}+` : count
  }

  // --- private conversations

  private showContacts(): void {
    const listed = Object.values(ChatMgr.privates).filter(({ uId }) => !ChatMgr.blacklist[uId])
    this.showPrivatePage(false)
    // The latest conversation comes first, and the id settles equal times so that the order stays
    // the same between drawings. filter() has made a new array, so sorting in place does not touch
    // ChatMgr.
    this.contacts.setDataList(listed.sort((one, other) => other.lastSendTime - one.lastSendTime || one.uId - other.uId))
    // This must follow showPrivatePage(), which hides the sign for an empty list.
    this.need('private/wu').active = !listed.length
  }

  private openConversation(partner: Partner | undefined): void {
    // The tab hands over the remembered partner, which is undefined once the conversation has been
    // closed.
    if (!partner || chat.channel !== Channel.PRIVATE) return
    this.partner = partner
    this.conversationTab.active = true
    this.conversationTab.need('lb', Label).text = shorten(partner.name, MAX_NAME_LETTERS)
    this.showPrivatePage(true)
    this.conversations ??= new Conversations()
    // Storing comes before reading. If the device refuses the lines they stay in ChatMgr, from
    // where linesOf() still adds them to the view.
    this.conversations.storeNewLines(partner.uId)
    this.conversation.setDataList(this.conversations.linesOf(partner.uId))
  }

  private closeConversation(touch: TouchInfo): void {
    // The close button lies within the tab, whose own tap opens the conversation, so the touch
    // ends here.
    touch.stop()
    this.conversationTab.active = false
    this.partner = undefined
    this.draw()
  }

  private takePrivateLine(fId: number): void {
    if (fId !== this.contactId || !this.conversation.node.activeInTree) return
    // The contact's current record is preferred; the remembered partner, which may hold no more
    // than id and name, serves when there is none.
    this.openConversation(ChatMgr.privates[fId] ?? this.partner)
  }

  private showPrivatePage(isConversation: boolean): void {
    this.contacts.node.active = !isConversation
    this.conversation.node.active = isConversation
    this.need('private/wu').active = false
    this.showInput(isConversation)
    showTab(this.need('private/tab1'), !isConversation)
    showTab(this.conversationTab, isConversation)
  }

  // --- writing

  private showInput(isShown: boolean): void {
    this.input.active = isShown
    // An open face panel would otherwise outlast its input, and a face could still be picked from
    // the contact list.
    if (!isShown) this.facePanel?.hide()
  }

  private swapFaces(): void {
    // Built at the first use and then kept, since building it fills the pages and attaches
    // listeners to the cells.
    this.facePanel ??= new faces(this.need('faces'))
    this.facePanel.swap()
  }

  private send(): void {
    // A text that did not go out stays in the box, so the player can send it again.
    if (sendText(this.box.text, chat.channel, this.contactId)) this.box.text = ''
  }
}
