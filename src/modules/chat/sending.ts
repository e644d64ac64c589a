import { Feature } from '#enums/Feature.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'

export const Channel = { WORLD: 1, GUILD: 2, PRIVATE: 3 } as const
export type Channel = (typeof Channel)[keyof typeof Channel]

export const NO_CONTACT = -1

/** Sends what the player has typed, and answers whether it went out. `fId` is for the private channel. */
export function sendText(typed: string, channel: Channel, fId = NO_CONTACT): boolean {
  const content = typed.trim()
  if (!SceneModel.funOpen(Feature.CHAT, true) || !content) return false
  if (ChatMgr.contentLen(content) > int(DBMgr.setting('CHAT_TEXTLENGTH'))) {
    TipMgr.langTip(1344 /* 输入的内容太长了 */)
    return false
  }
  return sendInTime(channel, () => sendLine(content, channel, fId))
}

/** A face counts as a line of the world, on whichever channel it is sent. */
export function sendFace(face: number, channel: Channel, fId = NO_CONTACT): void {
  sendInTime(Channel.WORLD, () => sendLine(`{${face}}`, channel, fId))
}

/** Runs `send` unless the last line that counted for this channel was too recent. Answers whether the line went out. */
function sendInTime(countsFor: Channel, send: () => void): boolean {
  const [level = '', beginnersInterval = ''] = ChatMgr.timelimit
  const interval = UserModel.instance.userLv > int(level) ? DBMgr.setting('CHAT_INTERVALTIME') : beginnersInterval
  const now = Date.now()
  if (now - ChatMgr.chatstime[countsFor] < int(interval)) {
    TipMgr.langTip(1350 /* 说话太快了，歇一歇再… */)
    return false
  }
  // Without a connection this drops the line and starts the reconnect.
  send()
  if (ChatMgr.connected) ChatMgr.chatstime[countsFor] = now
  else TipMgr.langTip(3101 /* 聊天正在连接，请稍后… */)
  return ChatMgr.connected
}

function sendLine(content: string, channel: Channel, fId: number): void {
  if (channel === Channel.PRIVATE) ChatMgr.send(12705, { fId, content })
  else ChatMgr.send(channel === Channel.GUILD ? 12704 : 12702, { content })
}
