/*
 * Shows one contact as a list cell and reports a tap on it as an event, which the chat window
 * answers by opening the conversation. The tap handler is attached once in onLoad() and reads
 * whichever contact showItem() put into the cell last, so a reused cell needs no new listener.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { Component, Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import type { ChatContactRecord } from '#managers/chat/messages.ts'
import { shorten } from '#utils/shorten.ts'

declare module '#types' {
  interface Events {
    /** The player wants to see his conversation with this contact. */
    PRIVATECHATDATA: [contact: ChatContactRecord]
  }
}

export const MAX_NAME_LETTERS = 12

export const frameOf = (contact: ChatContactRecord) => contact.userHeadsFrame ?? contact.userPicFrame

/** A contact of the private channel, with the number of his lines that wait to be read. */
export class PrivateItem extends Component implements ListCell<ChatContactRecord> {
  private readonly avatar = this.need('PlayerAvatar', PlayerAvatar)
  private readonly contactName = this.need('lb2', Label)
  private readonly badge = this.need('num')
  private contact: ChatContactRecord | undefined

  override onLoad(): void {
    this.need('btn').on('touchend', () => {
      if (this.contact) MsgMgr.emit('PRIVATECHATDATA', this.contact)
    })
  }

  showItem(contact: ChatContactRecord): void {
    // Lines leave ChatMgr.chats[3] once their conversation has been opened and stored on the
    // device, so a contact without an entry here has nothing waiting and counts 0.
    const waiting = ChatMgr.chats[3][contact.uId]?.length ?? 0
    this.contact = contact
    this.avatar.updateView(contact.uId, contact.userPic, contact.userLv, frameOf(contact))
    this.contactName.text = shorten(contact.name, MAX_NAME_LETTERS)
    this.badge.active = waiting > 0
    this.badge.need('lb1', Label).text = waiting
  }
}
