import type { HttpRequest } from '#engine'
import type { Answer, Ask, GatewayMessages, MessageId } from '#types'
import { isRecent } from '#utils/isRecent.ts'
import { MsgMgr } from '../manager/MsgMgr.ts'
import { flog } from '../utils/flog.ts'
import { CryptoUtil } from './CryptoUtil.ts'
import { encrypts } from './EncryptsEnums.ts'
import { noHooks } from './hooks.ts'
import type { Merged, MergedAsk } from './merged.ts'
import { nextMoment } from './moments.ts'
import { News } from './News.ts'
import { Pending } from './Pending.ts'
import {
  addressQuery,
  type MergedReply,
  mergedQuery,
  type Reply,
  type ReplyData,
  type Request,
  readMergedReply,
  readReply,
  replyId,
  requestQuery,
} from './protocol.ts'
import { Recovery } from './Recovery.ts'
import { askFor, currentReason, Reason } from './reasons.ts'
import { type Call, type Callback, LOGIN, type Origin, PAYMENT_CHECK, Waiting } from './Waiting.ts'

declare module '#types' {
  interface Events {
    /** The connection is lost, or answers again. */
    NETERROR: [lost: boolean]
    /** The gateway did not answer a message. */
    GATEWAYLOST: [id: number]
    /**
     * A reply has been stored and handed to who asked. Both moments are of `nextMoment`. An outdated one may have put an old
     * state in place of what the client had heard since.
     */
    REPLIED: [asked: number, arrived: number, isOutdated: boolean]
  }
}

interface SendParam extends Origin {
  id: number
  params: object
  callback?: Callback
  count: number
  errorcb?: Callback
  /** The repeat of a single post. */
  isPost?: boolean
  /** Of what must not get lost, see `insist`. */
  lost?: () => void
}

/** Several messages in one request. */
interface MergedParam extends Origin {
  method: 'GET' | 'POST'
  ids: readonly number[]
  paramsList: readonly (object | undefined)[]
  callback?: Callback
  count: number
  errorCallback?: Callback
}

/** What becomes of a request. */
interface Outcome<T> {
  answered(reply: T): void
  /** There was no answer; or one that can't be read, and the server may well have done what was asked. */
  lost(unanswered: boolean): void
}

/** Single posts are plain but for these. */
const secretPosts: ReadonlySet<number> = new Set([10002, 10004])

/** Does nothing; its reply only tells what has changed. */
const KEEP_ALIVE = 13712
/** Each page begins elsewhere: one that is loaded anew, or beside another, must not repeat the other's numbers. */
const FIRST_NUMBER = Math.floor(Math.random() * 2 ** 32) * 2 ** 20
/** The same question within this time is a double tap. */
const REPEAT_TIME = 1000

const isOk = (status: number) => status >= 200 && status < 300
const isAnswer = (status: number) => isOk(status) || status === 500
const encrypt = (text: string) => CryptoUtil.encrypt(text)
const isGood = ({ data }: Reply) => data.ret === 0
const originNow = (): Origin => ({ asked: nextMoment(), reason: currentReason() })
const questionOf = (ids: readonly number[], params: unknown) => ids.join(',') + JSON.stringify(params)

/**
 * The one way to the channel's gateway and to the game server. A reply changes the kept data first; then the callback of
 * its request runs with the reply's `data`, or the error callback with the whole failed reply.
 */
export class Http {
  /** Base addresses; both end in "api/". */
  static gateway = ''
  static url = ''
  static gatesession = ''
  static session = ''
  /** Milliseconds of silence after which a request is lost. */
  static timeout = 15_000
  static readonly list = new Waiting()
  /** When the requests in flight were sent, by their question. */
  static readonly rqsts = new Map<string, number>()
  /** The latest `send`, or the latest that got lost; nothing once it is answered. */
  static sendparam: SendParam | undefined
  /** Hears the return codes of failed posts. */
  static errCallBack: ((code: number) => void) | undefined
  /** The game puts its own in at its start. */
  static hooks = noHooks

  static readonly news = new News()

  private static readonly pending = new Pending()
  private static readonly recovery = new Recovery(this.pending, (lost, about) => this.askForSign(lost, about))
  /** What was asked in the running turn of the event loop. */
  private static readonly askedNow = new Set<string>()
  /** The session whose server knows the numbers of requests, and so carries no repeat out a second time. */
  private static numberedSession: string | undefined

  /** Up to which number of attempts a lost request is repeated by itself; the main screen sets it. */
  static get requestNum(): number {
    return this.recovery.maxRepeats
  }

  static set requestNum(count: number) {
    this.recovery.maxRepeats = count
  }

  /** Asks the game server. */
  static send<K extends MessageId>(
    id: K,
    params?: Ask<K>,
    callback?: (data: Answer<K> & ReplyData) => void,
    count = 0,
    errorCallback?: (reply: Reply) => void,
  ): void {
    this.submitOnce({ id, params: params ?? {}, callback, count, errorcb: errorCallback })
  }

  /**
   * Asks what must not get lost, such as a fight's result. It waits for the line; if it is lost all the same, `lost` gets
   * what sends it again. To the server that is a repeat, which it carries out once.
   */
  static insist<K extends MessageId>(
    id: K,
    params: Ask<K>,
    callback: (data: Answer<K> & ReplyData) => void,
    refused: (reply: Reply) => void,
    lost: (again: () => void) => void,
  ): void {
    const origin = { asked: nextMoment(), reason: Reason.DEED }
    const param: SendParam = { id, params, callback, count: 0, errorcb: refused, ...origin }
    param.lost = () => {
      this.forgetLatest(param.asked)
      lost(() => this.submit(param))
    }
    this.submit(param)
  }

  /** Runs `send`, and calls `ended` once every request that it made is answered, refused or lost for good. */
  static track(send: () => void, ended: () => void): void {
    this.pending.watch(send, ended)
  }

  /** Whether any request is in flight or waits for its repeat. */
  static get isBusy(): boolean {
    return this.pending.isBusy
  }

  /** Sends the latest request again, in place of what is still under way for it. */
  static reSend(): void {
    const param = this.sendparam
    if (!param) return
    this.end(({ asked }) => asked === param.asked)
    this.recovery.takeUp(param.asked)
    this.submit(param)
  }

  /** `reSend` does not repeat this request any more. */
  private static forgetLatest(asked: number): void {
    if (this.sendparam?.asked === asked) this.sendparam = undefined
  }

  private static submitOnce(param: Omit<SendParam, keyof Origin>): void {
    if (!this.isDoubleTap(questionOf([param.id], param.params))) this.submit({ ...param, ...originNow() })
  }

  /** Only a server that knows the numbers gets to see them. */
  private static headOf<T>(id: T, asked: number) {
    const { session } = this
    return { id, gameSessionKey: session, ...(session === this.numberedSession && { number: FIRST_NUMBER + asked }) }
  }

  private static submit(param: SendParam): void {
    this.sendparam = param
    const { id, params, callback, count, errorcb, isPost = false, lost, ...origin } = param
    if (!id) return
    const question = questionOf([id], params)
    const askAnew = askingAnew(param, again => this.submit(again))
    const call = { key: `${replyId(id)}`, question, callback, errorCallback: errorcb, lost, ...origin, askAnew }
    const repeat = this.forThisLogin(() => this.submit({ ...param, count: count + 1 }))
    const isSecret = isPost ? secretPosts.has(id) : encrypts[id]
    const query = requestQuery(envelope(this.headOf(id, origin.asked), params), isSecret ? encrypt : undefined)
    this.exchange(call, gameRequest(isPost ? 'POST' : 'GET', this.url, query), readReply, {
      answered: reply => {
        if (this.sendparam === param) this.sendparam = undefined
        this.take(call, [reply], () => this.handleReply(call, reply))
      },
      lost: unanswered => {
        flog.log('http timeout', id, count)
        this.sendparam = param
        if (unanswered || lost) this.recovery.hearLoss(call, count, repeat)
        MsgMgr.emit('NETERROR', true)
      },
    })
  }

  /** Another server or session must not get what this player asked for. */
  private static forThisLogin(repeat: () => void): () => void {
    const { url, session } = this
    return () => {
      if (this.url === url && this.session === session) repeat()
    }
  }

  /**
   * Asks for a sign of life, apart from what the player asks. Under the number of an earlier request, a server that knows it
   * answers as it did at first, and carries out nothing more.
   */
  private static askForSign(lost: () => void, about?: number): void {
    if (about !== undefined) {
      if (this.session !== this.numberedSession) return
      this.forgetLatest(about)
    }
    const origin =
      about === undefined ? { asked: nextMoment(), reason: Reason.REFRESH } : { asked: about, reason: Reason.DEED }
    const call = { key: `${replyId(KEEP_ALIVE)}`, question: `sign of life ${origin.asked}`, ...origin }
    const query = requestQuery(envelope(this.headOf(KEEP_ALIVE, origin.asked), {}))
    this.exchange(call, gameRequest('GET', this.url, query), readReply, {
      answered: reply => this.take(call, [reply], () => this.handleReply(call, reply)),
      lost: () => {
        lost()
        MsgMgr.emit('NETERROR', true)
      },
    })
  }

  /**
   * Has a reply stored, and who waits for it told. Where it tells less than the client knows, its patches count, but a window
   * doesn't get to see it, and asks anew.
   */
  private static take(call: Call, replies: readonly Reply[], tell: () => void): void {
    const { asked, firstAsked = asked, reason } = call
    const arrived = nextMoment()
    const { isOutdated, newerPatches } = this.news.hear(replies, reason === Reason.DEED, call)
    const askAnew = isOutdated && replies.every(isGood) ? call.askAnew : undefined
    if (askAnew) this.list.remove(call)
    tell()
    for (const dataChange of newerPatches) this.hooks.applyChange({ ret: 0, dataChange })
    if (askAnew) askAnew()
    else MsgMgr.emit('REPLIED', firstAsked, arrived, isOutdated)
    this.recovery.hearAnswer()
  }

  private static handleReply(call: Call, reply: Reply): void {
    const { data } = reply
    this.hooks.checkVersion(reply.cv)
    MsgMgr.emit('NETERROR', false)
    if (isGood(reply)) {
      if (call.key === LOGIN && this.url !== this.gateway) this.recovery.begin()
      if (data.knowsNumbers) this.numberedSession = data.gameSessionKey
      if (!this.session) this.session = data.gameSessionKey ?? ''
      this.hooks.applyChange(data)
      this.hooks.shareResult(data.shareResult)
      this.list.answer(call, data)
    } else if (call.key !== PAYMENT_CHECK) {
      this.hooks.tellFailure(reply)
      this.list.refuse(call, reply)
    }
  }

  /** Asks the channel's gateway: never encrypted, never repeated, and nothing of the player's data changes. */
  static sendGateway<K extends keyof GatewayMessages>(
    id: K,
    params?: GatewayMessages[K]['ask'],
    callback?: (data: GatewayMessages[K]['answer'] & ReplyData) => void,
    _count = 0,
    errorCallback?: (reply: Reply) => void,
  ): void {
    const question = `gate ${questionOf([id], params)}`
    const call = { key: `${replyId(id)}`, question, callback, errorCallback, ...originNow() }
    const query = requestQuery(envelope({ id, gameSessionKey: this.gatesession }, params))
    this.exchange(call, gameRequest('GET', this.gateway, query), readReply, {
      answered: reply => {
        if (reply.data.ret === 0) return this.list.answer(call, reply.data)
        this.hooks.tellGatewayFailure(reply.data)
        this.list.refuse(call, reply)
      },
      lost: () => {
        flog.log('gateway timeout', id)
        MsgMgr.emit('GATEWAYLOST', id)
      },
    })
  }

  /** Asks a gateway that is reached as a game server is: the player hears when it is lost, and can ask again. */
  static sendEarly<K extends keyof GatewayMessages>(
    id: K,
    params: GatewayMessages[K]['ask'],
    callback: (data: GatewayMessages[K]['answer'] & ReplyData) => void,
    errorCallback?: (reply: Reply) => void,
  ): void {
    this.submitOnce({ id, params, callback, count: 0, errorcb: errorCallback })
  }

  /** Several messages in one request; the callback gets their answers by reply id. */
  static mergeSend<const Ids extends readonly MessageId[]>(
    ids: Ids,
    paramsList: MergedAsk<Ids>,
    callback?: (results: Merged<Ids>) => void,
    count = 0,
    errorCallback?: (reply: MergedReply) => void,
  ): void {
    this.mergeOnce({ method: 'GET', ids, paramsList, callback, count, errorCallback })
  }

  /** The same as an HTTP POST form. */
  static mergePost<const Ids extends readonly MessageId[]>(
    ids: Ids,
    paramsList: MergedAsk<Ids>,
    callback?: (results: Merged<Ids>) => void,
    count = 0,
    errorCallback?: (reply: MergedReply) => void,
  ): void {
    this.mergeOnce({ method: 'POST', ids, paramsList, callback, count, errorCallback })
  }

  private static mergeOnce(param: Omit<MergedParam, keyof Origin>): void {
    if (!this.isDoubleTap(questionOf(param.ids, param.paramsList))) this.merge({ ...param, ...originNow() })
  }

  private static merge(param: MergedParam): void {
    const { method, ids, paramsList, callback, count, errorCallback, ...origin } = param
    const question = questionOf(ids, paramsList)
    const askAnew = askingAnew(param, again => this.merge(again))
    const call = { key: ids.map(replyId).join(''), question, callback, errorCallback, ...origin, askAnew }
    const repeat = this.forThisLogin(() => this.merge({ ...param, count: count + 1 }))
    const message = {
      msgHead: this.headOf([...ids], origin.asked),
      data: ids.map((_, index) => ({ ...paramsList[index] })),
    }
    const query = mergedQuery(message, ids.some(id => encrypts[id]) ? encrypt : undefined)
    this.exchange(call, gameRequest(method, this.url, query), readMergedReply, {
      answered: reply => this.take(call, reply.resultList, () => this.handleMergedReply(call, reply, method)),
      lost: unanswered => {
        flog.log('http timeout', ids, count)
        if (unanswered) this.recovery.hearLoss(call, count, repeat)
      },
    })
  }

  private static handleMergedReply(call: Call, reply: MergedReply, method: MergedParam['method']): void {
    const results: Record<number, ReplyData> = {}
    for (const { msgHead, data } of reply.resultList) {
      if (data.ret === 0) {
        results[msgHead.id] = data
        this.hooks.applyChange(data)
      } else this.hooks.tellMergedFailure(data, method === 'POST')
    }
    if (reply.resultList.every(isGood)) this.list.answer(call, results)
    else this.list.refuse(call, reply)
  }

  /** One message to the game server as an HTTP POST form. Once it got lost, it goes on as `send` does. */
  static post<K extends MessageId>(
    id: K,
    params?: Ask<K>,
    callback?: (data: Answer<K> & ReplyData) => void,
    count = 0,
  ): void {
    const origin = originNow()
    const call = { key: `${replyId(id)}`, question: '', callback, ...origin }
    const message = envelope(this.headOf(id, origin.asked), params)
    const query = requestQuery(message, secretPosts.has(id) ? encrypt : undefined)
    const outcome: Outcome<Reply> = {
      answered: reply => this.take(call, [reply], () => this.handlePostReply(call, reply)),
      lost: unanswered => {
        flog.log('http timeout', id, count)
        if (!unanswered || count >= this.requestNum) return
        MsgMgr.emit('NETERROR', true)
        this.submit({ id, params: params ?? {}, callback, count: count + 1, isPost: true, ...origin })
      },
    }
    this.exchange(call, gameRequest('POST', this.url, query), readReply, outcome, isOk)
  }

  private static handlePostReply(call: Call, reply: Reply): void {
    const { data } = reply
    if (isGood(reply)) {
      this.hooks.applyChange(data)
      this.list.answer(call, data)
      return
    }
    this.list.refuse(call, reply)
    if (this.errCallBack) this.errCallBack(data.ret)
    else flog.log('返回错误：', data.ret)
  }

  /** Fetches JSON from any address. */
  static get(url: string, query?: Record<string, string | number>, callback?: (answer: unknown) => void): void {
    this.get1(url, query, text => callback?.(JSON.parse(text)))
  }

  /** Fetches text from any address. */
  static get1(url: string, query?: Record<string, string | number>, callback?: (text: string) => void): void {
    const request: HttpRequest = { method: 'GET', url: url + (query ? addressQuery(query) : ''), timeout: this.timeout }
    this.pending.request(undefined, request, (status, text) => {
      try {
        if (isOk(status)) callback?.(text)
        else flog.log('http get timeout', status)
      } catch (error) {
        flog.log('http get error', error)
      }
    })
  }

  /** For the return to the login screen: nobody waits any more, and nothing of this login comes back. */
  static clearAll(): void {
    this.pending.end()
    this.list.clear()
    this.rqsts.clear()
    this.sendparam = undefined
    this.numberedSession = undefined
    this.recovery.end()
    this.news.clear()
  }

  /** What is under way for these calls ends without an answer. */
  private static end(which: (call: Call) => boolean): void {
    this.pending.end(which)
    for (const { question } of this.list.forget(which)) this.rqsts.delete(question)
  }

  /** For whoever opens or closes a window, or begins a new day: what is asked anew is no double tap. */
  static forgetQuestions(): void {
    this.rqsts.clear()
  }

  /** Two windows may ask the same at one event; the taps of a player never fall into one turn of the event loop. */
  private static isDoubleTap(question: string): boolean {
    const repeated = isRecent(this.rqsts.get(question) ?? 0, REPEAT_TIME) && !this.askedNow.has(question)
    if (repeated) flog.log('重复请求')
    return repeated
  }

  private static noteQuestion(question: string): void {
    this.rqsts.set(question, Date.now())
    if (!this.askedNow.size) queueMicrotask(() => this.askedNow.clear())
    this.askedNow.add(question)
  }

  /** Sends the request; exactly one outcome follows, unless the return to the login screen comes first. */
  private static exchange<T>(
    call: Call,
    request: HttpRequest,
    read: (text: string) => T,
    outcome: Outcome<T>,
    accepts = isAnswer,
  ): void {
    const { key, question, reason } = call
    // Only the last login counts: it ends the session of the one before, who must not be called back.
    if (key === LOGIN) this.end(one => one.key === LOGIN)
    if (question) this.noteQuestion(question)
    this.list.add(call)
    call.sent = nextMoment()
    this.pending.request(call, { ...request, timeout: this.timeout }, (status, text) => {
      this.rqsts.delete(question)
      let reply: T
      try {
        if (!accepts(status)) throw new Error(`HTTP ${status}`)
        reply = read(text)
      } catch (error) {
        flog.log('http error', error)
        this.list.remove(call)
        outcome.lost(!accepts(status))
        return
      }
      try {
        askFor(reason, () => outcome.answered(reply))
      } catch (error) {
        flog.log('http error', error)
        this.list.remove(call)
      }
    })
  }
}

/** How what opens or refreshes a window is asked anew, once. What the player does never is. */
function askingAnew<P extends Origin & { count: number }>(param: P, ask: (param: P) => void): (() => void) | undefined {
  const { asked, firstAsked, reason } = param
  if (reason === Reason.DEED || firstAsked !== undefined) return undefined
  return () => ask({ ...param, count: 0, asked: nextMoment(), firstAsked: asked })
}

function envelope(msgHead: Request['msgHead'], params: object | undefined): Request {
  return { msgHead, data: { ...params } }
}

function gameRequest(method: 'GET' | 'POST', url: string, query: string): HttpRequest {
  if (method === 'GET') return { method, url: `${url}?${query}` }
  return { method, url, headers: { 'Content-Type': 'application/x-www-form-urlencoded' }, body: query }
}
