import { platform, type Socket } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { type Reply, type ReplyData, readReply, replyId, requestFrame } from '#koru/net/protocol.ts'
import { flog } from '#koru/utils/flog.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Answer, Ask, MessageId, Pushes, PushId } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { format } from './chat/format.ts'
import { contentLen } from './chat/length.ts'
import type { ChatContactRecord, ChatLineRecord, PrivateLineRecord } from './chat/messages.ts'
import { takeNews } from './chat/pushes.ts'
import { DBMgr } from './DBMgr.ts'
import { applyChange } from './net/replies.ts'
import { TipMgr } from './TipMgr.ts'

declare module '#types' {
  interface Events {
    /** The push channel was broken, and is open again. */
    CHATBACK: []
  }
}

type Heard<K extends MessageId | PushId> = K extends PushId ? Pushes[K] : K extends MessageId ? Answer<K> : never
/** A callback for any frame; its parameter is typed where `addRspd` takes it. */
type Handler = (data: never) => void
type Timer = ReturnType<typeof setTimeout>

const HEARTBEAT_MS = 20_000
const RECONNECT_DELAY_MS = 100_000
/** In characters; a player's whole data is far from it. */
const MAX_FRAME_LENGTH = 1024 * 1024
/** A payment has arrived. From this id on, frames are the server's own news, and answer nobody. */
const PAID = 100001

/**
 * The push channel: the one lasting connection to the game server, through which chat, payments and notices come. When it
 * breaks it is tried again every 100 seconds.
 */
export class ChatMgr {
  static session = ''
  static socket: Socket | undefined
  static connecting = false
  private static _url: string | undefined
  private static _callback: (() => void) | undefined
  /** The next try to open it again. */
  private static _recon: Timer | undefined
  private static _heart: Timer | undefined

  /** Who waits for which frame, by the id under which it comes. */
  static list = new Map<number, readonly Handler[]>()
  /** The lines of the world (1) and of the guild (2), the oldest first; 3 has the private ones by the other player's id. */
  static chats: { 1?: ChatLineRecord[]; 2?: ChatLineRecord[]; 3: ById<PrivateLineRecord[]> } = { 3: {} }
  static privates: ById<ChatContactRecord> = {}
  static blacklist: ById<object> = {}
  /** When the player last wrote in each of the three, in milliseconds. */
  static readonly chatstime: Record<1 | 2 | 3, number> = { 1: 0, 2: 0, 3: 0 }
  private static _timelimit: readonly string[] | undefined

  static format = format
  static contentLen = contentLen

  /** A level, and the milliseconds between two lines of players up to it. */
  static get timelimit(): readonly string[] {
    this._timelimit ??= DBMgr.setting('CHAT_LEVELINTERVALTIME').split('|')
    return this._timelimit
  }

  static get connected(): boolean {
    return this.socket?.open ?? false
  }

  /** Opens the channel to the game server in use. `callback` runs once, when it is open. */
  static connect(session: string, callback?: () => void): void {
    this.session = session
    this._callback = callback
    // https gives wss: what players write must not travel in the clear
    this.create(Http.url.replace(/^http/, 'ws').replace('api/', ''))
  }

  private static create(url: string): void {
    if (this.connecting) return
    clearInterval(this._heart)
    this._url = url
    this.socket?.close()
    // a connection that was given up may still report
    const whileUsed = (run: () => void) => () => {
      if (this.socket === socket) run()
    }
    const lost = whileUsed(() => {
      this.connecting = false
      if (!this.connected) this.reconnect()
    })
    const socket = platform.connect(url, {
      open: whileUsed(() => this.opened()),
      message: text => whileUsed(() => this.message(text))(),
      error: lost,
      close: lost,
    })
    this.socket = socket
    this.connecting = true
  }

  private static opened(): void {
    this.connecting = false
    clearTimeout(this._recon)
    this._recon = undefined
    this._heart = setInterval(() => this.send(10003), HEARTBEAT_MS)
    // the server learns from the first frame whose connection it is, and sends nothing before
    this.send(10003)
    const callback = this._callback
    this._callback = undefined
    if (callback) callback()
    else MsgMgr.emit('CHATBACK')
  }

  private static reconnect(): void {
    const url = this._url
    if (!url || this._recon) return
    this._recon = setTimeout(() => {
      this._recon = undefined
      if (!this.connected) this.create(url)
    }, RECONNECT_DELAY_MS)
  }

  /** Answers whether it was sent: without a connection it is lost. */
  static send<K extends MessageId>(id: K, params?: Ask<K>): boolean {
    if (!this.socket?.open) {
      this.reconnect()
      return false
    }
    this.socket.send(requestFrame({ msgHead: { id, gameSessionKey: this.session }, data: { ...params } }))
    return true
  }

  /** Hears the answers to a message, or what others sent by it, until the return to the login screen. */
  static addRspd<K extends MessageId | PushId>(id: K, handler: (data: Heard<K> & ReplyData) => void): void {
    const key = replyId(id)
    const filed = this.list.get(key) ?? []
    if (!filed.includes(handler)) this.list.set(key, [...filed, handler])
  }

  static message(text: string): void {
    try {
      if (text.length > MAX_FRAME_LENGTH) throw new Error(`${text.length} characters are too many`)
      this.take(readReply(text))
    } catch (error) {
      flog.log('push channel error', error)
    }
  }

  private static take(frame: Reply): void {
    const { data } = frame
    if (data.ret !== 0) {
      TipMgr.showTip(data.message)
      return
    }
    const isNews = data.dataChange !== undefined || frame.msgHead.id >= PAID
    const { newerPatches } = Http.news.hear([frame], isNews)
    applyChange(data)
    this.tell(frame)
    for (const dataChange of newerPatches) applyChange({ ret: 0, dataChange })
  }

  private static tell({ msgHead: { id }, data }: Reply): void {
    GameTool.shareResult(data.shareResult)
    if (id === PAID) {
      MsgMgr.emit('RECHARGECB', data)
      return
    }
    takeNews(id, data)
    const handlers = this.list.get(id)
    if (!handlers) flog.log(`协议：${id}未注册处理`)
    for (const handler of handlers ?? []) Reflect.apply(handler, undefined, [data])
  }

  /** For the return to the login screen: nothing of this login is heard or tried again. */
  static clearAll(): void {
    clearInterval(this._heart)
    clearTimeout(this._recon)
    this._recon = undefined
    this._url = undefined
    this._callback = undefined
    this.connecting = false
    const { socket } = this
    this.socket = undefined
    socket?.close()
    this.list.clear()
    this.chats = { 3: {} }
    this.privates = {}
  }
}
