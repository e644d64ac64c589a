import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { ChatMgr } from '#managers/ChatMgr.ts'
import { unformatted } from '#managers/chat/format.ts'
import type { ChatLineRecord } from '#managers/chat/messages.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { GuildInfoRecord } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer, Pushes } from '#types'
import { isOwnLuck, tellInTurn } from './ownLuck.ts'

declare module '#types' {
  interface Events {
    /** A line has come in the world, in the guild, or from the player that is named; or all lines so far. */
    WORLDCHAT: []
    WORLDCHATINIT: []
    GANGCHAT: []
    GANGCHATINIT: []
    PRIVATECHAT: [fId: number]
    PRIVATECHATINIT: []
    PRIVATECHATREADED: [fId: number]
    /** The player has joined a guild, or looks at his own. */
    GUILDADD: [guild?: GuildInfoRecord]
  }
}

/** From this type on the guild's news run over the screen. */
const GUILD_NEWS = 5

/** Opens the push channel and keeps the lines that all chat windows share. */
export function connectChat(): void {
  MsgMgr.on('CHATBACK', askMissed)
  ChatMgr.connect(Http.session, () => {
    ChatMgr.addRspd(12701, takeWorld)
    ChatMgr.send(12701)
    ChatMgr.addRspd(12702, addWorld)
    if (UserModel.instance.inGang) gangChatInit()
    preiveChatInit()
  })
}

export function preiveChatInit(): void {
  ChatMgr.addRspd(12706, takePrivate)
  ChatMgr.addRspd(12707, ({ fId }) => MsgMgr.emit('PRIVATECHATREADED', fId))
  ChatMgr.send(12706)
  ChatMgr.addRspd(12705, addPrivate)
}

/** Asks again for the lists: others have gone on talking while the channel was broken. */
function askMissed(): void {
  ChatMgr.send(12701)
  if (UserModel.instance.inGang) gangChatInit()
  ChatMgr.send(12706)
}

/** Also for whoever joins a guild later. */
export function gangChatInit(): void {
  ChatMgr.addRspd(12703, takeGuild)
  ChatMgr.send(12703)
  ChatMgr.addRspd(12704, addGuild)
}

function takeWorld({ chatWorldList }: Answer<12701>): void {
  tellInTurn(() => {
    ChatMgr.chats[1] = chatWorldList?.map(unformatted) ?? []
    MsgMgr.emit('WORLDCHATINIT')
  })
}

function addWorld({ chatWorld }: Pushes[12702]): void {
  const tell = () => {
    add(1, unformatted(chatWorld), 1)
    MsgMgr.emit('WORLDCHAT')
  }
  tellInTurn(tell, isOwnLuck(chatWorld))
}

function takeGuild({ chatGuildList }: Answer<12703>): void {
  ChatMgr.chats[2] = chatGuildList?.map(unformatted) ?? []
  MsgMgr.emit('GANGCHATINIT')
}

function addGuild({ chatGuild }: Pushes[12704]): void {
  add(2, unformatted(chatGuild), GUILD_NEWS)
  MsgMgr.emit('GANGCHAT')
}

function add(channel: 1 | 2, line: ChatLineRecord, news: number): void {
  if ((line.type ?? 0) >= news) TipMgr.paoma(line)
  ChatMgr.chats[channel] = [...(ChatMgr.chats[channel] ?? []), line]
}

/** Ids become keys of plain objects, where a text such as "__proto__" would reach their prototype. */
const isPlayerId = (id: unknown) => /^-?\d+$/.test(String(id))

function takePrivate({ fList, contentMap }: Answer<12706>): void {
  for (const friend of fList ?? []) {
    if (!isPlayerId(friend.uId)) continue
    const known = ChatMgr.chats[3][friend.uId] ?? []
    const latest = known.at(-1)?.sendTime ?? 0
    const waiting = Object.values(contentMap?.[friend.uId] ?? {}).filter(({ sendTime }) => sendTime > latest)
    ChatMgr.privates[friend.uId] = friend
    ChatMgr.chats[3][friend.uId] = [...known, ...waiting.map(unformatted)]
  }
  MsgMgr.emit('PRIVATECHATINIT')
}

function addPrivate({ chatPrivateContent: line, chatUserInfo }: Pushes[12705]): void {
  const { fId, sendTime } = line
  if (!isPlayerId(fId) || (chatUserInfo && !isPlayerId(chatUserInfo.uId))) return
  const known = ChatMgr.privates[fId]
  if (chatUserInfo) ChatMgr.privates[chatUserInfo.uId] = chatUserInfo
  else if (known) known.lastSendTime = sendTime
  ChatMgr.chats[3][fId] = [...(ChatMgr.chats[3][fId] ?? []), unformatted(line)]
  MsgMgr.emit('PRIVATECHAT', fId)
}
