/*
 * Draws one chat line into a list cell that shows one of three bodies. The channel and the
 * sender's id choose the body, then the text is formatted and measured, and the node's height is
 * set from the result. LineList reads that height right after the drawing to place the rows above,
 * so it has to be final when showItem() returns.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, type Node, RichText } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import type { Sender } from '#managers/chat/messages.ts'
import { UserModel } from '#model/UserModel.ts'
import { chat, type Line } from './chat.ts'
import { frameOf } from './PrivateItem.ts'
import { Channel } from './sending.ts'

const SYSTEM = 0
const MAX_TEXT_WIDTH = 340
const LINE_HEIGHT = { text: 22, faces: 55 } as const
/** By how much each is wider or higher than the text. */
const BUBBLE = { width: 20, height: 10, row: 100 } as const
const NOTICE = { height: 13, row: 33 } as const
const NAME = { size: 20, color: '#dee1e3' } as const

/** One line of the chat: another player's on the left, the player's own on the right, or the server's. */
export class ChatItem extends Component implements ListCell<Line> {
  private readonly left = this.need('left')
  private readonly right = this.need('right')
  private readonly sys = this.need('sys')

  showItem(line: Line): void {
    const isPrivate = chat.channel === Channel.PRIVATE && 'sendUId' in line
    // Private lines name their writer in sendUId, others in uId. With neither, the id falls back
    // to 0 and the line counts as the server's.
    const senderId = (isPrivate ? line.sendUId : line.uId) ?? SYSTEM
    const isOwn = senderId === UserModel.instance.uId
    // The look is written into the line itself, so a name once found is not looked up again at the
    // next drawing.
    if (isPrivate && !line.name) Object.assign(line, isOwn ? ownLook() : contactsLook(line.fId))

    const isSystem = line.uId === SYSTEM || senderId === SYSTEM
    this.sys.active = isSystem
    this.left.active = !isSystem && !isOwn
    this.right.active = !isSystem && isOwn
    if (isSystem) this.showNotice(line)
    else this.showWords(isOwn ? this.right : this.left, senderId, line)
  }

  private showNotice(line: Line): void {
    const text = this.sys.need('richtext', RichText)
    text.text = ChatMgr.format(line)
    this.sys.need('bg').height = text.node.height + NOTICE.height
    this.node.height = text.node.height + NOTICE.row
  }

  private showWords(body: Node, senderId: number, line: Line): void {
    const avatar = body.need('PlayerAvatar', PlayerAvatar)
    avatar.updateView(senderId, line.head, line.lv, line.userHeadsFrame, line.userTitle, true, line.userHeadsFrameExt)
    const tag = body.need('TouXian', TouXian)
    tag.updateView(line.tianDaoId, line.name ?? `${senderId}`)
    tag.userNameFontSize = NAME.size
    tag.userNameColor = NAME.color

    const text = body.need('richtext', RichText)
    // Cells are reused, so a cap left by an earlier line must go before this text is measured.
    // Only a text wider than 340 is capped, and its size is read after that, because wrapping
    // changes it.
    text.maxWidth = 0
    text.text = ChatMgr.format(line)
    text.lineHeight = line.face ? LINE_HEIGHT.faces : LINE_HEIGHT.text
    if (text.node.width > MAX_TEXT_WIDTH) text.maxWidth = MAX_TEXT_WIDTH
    const { width, height } = text.node
    // A text of 300 by 44 gets a bubble of 320 by 54 and a row 144 high.
    body.need('dk_liaotian_qipao1').resize(width + BUBBLE.width, height + BUBBLE.height)
    this.node.height = height + BUBBLE.row
  }
}

function ownLook(): Sender {
  const { userName, userPicId, userLv, userPicFrame, headTitle } = UserModel.instance
  return { name: userName, head: userPicId, lv: userLv, userHeadsFrame: userPicFrame, userTitle: headTitle }
}

/** Empty for a contact whom the server lists no more: his lines then show his id. */
function contactsLook(fId: number): Sender {
  const contact = ChatMgr.privates[fId]
  if (!contact) return {}
  return { name: contact.name, head: contact.userPic, lv: contact.userLv, userHeadsFrame: frameOf(contact) }
}
