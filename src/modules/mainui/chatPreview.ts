/*
 * Previews the newest line of the world chat on the main screen and sends emotes from there.
 * initChat opens the channel that fills the shared lists in ChatMgr; updateChats reads them afresh
 * on each call and stores nothing. An emote takes its own way: faceHandler opens the panel, and
 * the SELECTEDFACE event brings the choice to selectedFace.
 */
import { RichText, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { faces } from '#modules/chat/faces.ts'
import { Channel, sendFace } from '#modules/chat/sending.ts'
import { Global } from '#src/Global.ts'
import type { MainUI } from '#src/MainUI.ts'
import { connectChat } from './chat.ts'

const NAME_COLOR = '#95ffe5'
const ON_LONG_SCREENS = { width: 400, linesWidth: 340, faceX: 380 } as const

export function bindChatPreview(screen: MainUI): void {
  const lines = screen._chat.need('chats')
  // All three rows start hidden; updateChats later turns on just the first.
  for (const line of ['item1', 'item2', 'item3']) lines.need(line).active = false
  lines.on('touchend', screen.chatHandler)
  screen._chat.need('face').on('touchend', screen.faceHandler)
}

export function initChat({ _chat: preview }: MainUI): void {
  if (Global.isLong) {
    preview.width = ON_LONG_SCREENS.width
    preview.need('chats').width = ON_LONG_SCREENS.linesWidth
    preview.need('face').x = ON_LONG_SCREENS.faceX
  }
  connectChat()
}

/** Shows the newest line of the world; one that comes during a fight waits for its end. */
export function updateChats(screen: MainUI): void {
  // Skips empty entries at the end of the list; a channel not yet loaded gives undefined and
  // leaves the preview as it is.
  const newest = ChatMgr.chats[Channel.WORLD]?.findLast(Boolean)
  // A line held back here is not queued: it appears when this is called again after the fight,
  // unless a newer one has come.
  if (!screen.valid || SceneModel.isWatchingFight() || !newest) return
  const line = screen._chat.need('chats/item1')
  const isSystem = newest.uId === 0
  // The name is escaped because the rich text would read a "<" in it as markup. System lines, with
  // uId 0, carry no sender.
  const sender = isSystem ? '' : `<color=${NAME_COLOR}>${RichText.escape(newest.name ?? '')}</color>:`
  screen._chat.need('chats/empty').active = false
  line.active = true
  ResMgr.loadSpriteFrame(
    'ui/main',
    isSystem ? 'bq_zhucheng_xitong' : 'bq_zhucheng_shijie',
    line.need('channel', Sprite),
  )
  // the preview has room for one line
  line.need('richtext', RichText).text = `${sender}${ChatMgr.format(newest)}`.replaceAll('\n', ' ')
}

export function chatHandler(): void {
  UIMgr.show(UIEnums.CHAT)
}

export function faceHandler(screen: MainUI): void {
  // The panel is built at the first tap and reused from then on.
  screen._faces ??= new faces(screen._chat.need('faces'))
  MsgMgr.on('SELECTEDFACE', screen.selectedFace)
  screen._faces.swap()
}

export function selectedFace(emote: number): void {
  // the chat window's own panel tells the same event, and its emote is the window's to send
  if (!UIMgr.isShow(UIEnums.CHAT)) sendFace(emote, Channel.WORLD)
}
