import type { HttpRequest } from '#engine'
import type { Answer, Ask, GatewayMessages, MessageId } from '#types'
import { MsgMgr } from '../manager/MsgMgr.ts'
import { flog } from '../utils/flog.ts'
import { noHooks } from './hooks.ts'
import { isOk, Line, type Outcome } from './Line.ts'
import type { Merged, MergedAsk } from './merged.ts'
import { nextMoment } from './moments.ts'
import { News } from './News.ts'
import {
  addressQuery,
  type MergedReply,
  type Reply,
  type ReplyData,
  readMergedReply,
  readReply,
  replyId,
} from './protocol.ts'
import { Recovery } from './Recovery.ts'
import { currentReason, Reason } from './reasons.ts'
import { gatewayRequest, mergedRequest, singleRequest } from './requests.ts'
import { type Call, LOGIN, PAYMENT_CHECK } from './Waiting.ts'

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

/** One message. */
interface SingleCall extends Call {
  id: number
  params: object
  method: 'GET' | 'POST'
}

/** Several messages in one request. */
interface MergedCall extends Call {
  ids: readonly number[]
  paramsList: readonly (object | undefined)[]
  method: 'GET' | 'POST'
}

/** Does nothing; its reply only tells what has changed. */
const KEEP_ALIVE = 13712
/** Each page begins elsewhere: one that is loaded anew, or beside another, must not repeat the other's numbers. */
const FIRST_NUMBER = Math.floor(Math.random() * 2 ** 32) * 2 ** 20

const isGood = ({ data }: Reply) => data.ret === 0

/** A call for what is asked now. */
const newCall = (ids: readonly number[], params: unknown) => ({
  key: ids.map(replyId).join(''),
  question: ids.join(',') + JSON.stringify(params),
  asked: nextMoment(),
  reason: currentReason(),
  count: 0,
})

/**
 * The one way to the channel's gateway and to the game server. A reply changes the kept data first; then the callback of
 * its request runs with the reply's `data`, or the error callback with the whole failed reply.
 *
 * The way of a request to the game server:
 *
 * 1. `send` and its like make a `Call` of it: who waits for the answer, why it is asked, and when it was asked first. That
 *    moment tells the server, too, which requests are one and the same (`headOf`).
 * 2. `Line` carries it. Its outcome is either `answered` or `lost`.
 * 3. An answer goes through `take`: `News` finds out whether it comes too late to be true, and `Waiting` runs the callbacks.
 * 4. After a loss, `Recovery` has it repeated, or gives it up.
 */
export class Http {
  /** Base addresses; both end in "api/". */
  static gateway = ''
  static url = ''
  static gatesession = ''
  static session = ''
  /** The latest `send`, or the latest that got lost; nothing once it is answered. */
  static sendparam: SingleCall | undefined
  /** Hears the return codes of failed posts. */
  static errCallBack: ((code: number) => void) | undefined
  /** The game puts its own in at its start. */
  static hooks = noHooks

  static readonly news = new News()

  private static readonly line = new Line()
  /** Who waits for an answer to what is on its way. */
  static readonly list = this.line.waiting
  /** What is on its way, by its question. */
  static readonly rqsts = this.line.questions
  private static readonly recovery = new Recovery(this.line.pending, (asked, ended) => this.askForSign(asked, ended))
  /** The session whose server knows the numbers of requests, and so carries no repeat out a second time. */
  private static numberedSession: string | undefined

  /** Up to which number of attempts a lost request is repeated by itself; the main screen sets it. */
  static get requestNum(): number {
    return this.recovery.maxRepeats
  }

  static set requestNum(count: number) {
    this.recovery.maxRepeats = count
  }

  /** Runs `send`, and calls `ended` once every request that it made is answered, refused or lost for good. */
  static track(send: () => void, ended: () => void): void {
    this.line.pending.watch(send, ended)
  }

  /** Whether any request is in flight or waits for its repeat. */
  static get isBusy(): boolean {
    return this.line.pending.isBusy
  }

  /** For whoever opens or closes a window, or begins a new day: what is asked anew is no double tap. */
  static forgetQuestions(): void {
    this.rqsts.clear()
  }

  /** A game server has let the player in: from now on his client recovers from outages. */
  static enterGame(): void {
    this.recovery.begin()
  }

  /** For the return to the login screen: nobody waits any more, and nothing of this login comes back. */
  static clearAll(): void {
    this.line.clear()
    this.sendparam = undefined
    this.numberedSession = undefined
    this.recovery.end()
    this.news.clear()
  }

  /** For whoever chooses another server: the login that is under way is neither answered nor repeated. */
  static endLogin(): void {
    this.line.end(({ key }) => key === LOGIN)
    if (this.sendparam?.key === LOGIN) this.sendparam = undefined
    MsgMgr.emit('NETERROR', false)
  }

  // Single messages to the game server

  /** Asks the game server. */
  static send<K extends MessageId>(
    id: K,
    params: Ask<K> = {},
    callback?: (data: Answer<K> & ReplyData) => void,
    count = 0,
    errorCallback?: (reply: Reply) => void,
  ): void {
    this.submitOnce({ ...newCall([id], params), id, params, method: 'GET', callback, count, errorcb: errorCallback })
  }

  /**
   * Asks what must not get lost, such as a fight's result, or a payout that a window asks for as it opens. It waits for the
   * line; if it is lost all the same, `lost` gets what sends it again. To the server that is a repeat, which it carries out
   * once.
   */
  static insist<K extends MessageId>(
    id: K,
    params: Ask<K>,
    callback: (data: Answer<K> & ReplyData) => void,
    refused?: (reply: Reply) => void,
    lost: (again: () => void) => void = () => {},
  ): void {
    const call: SingleCall = { ...newCall([id], params), id, params, method: 'GET', callback, errorcb: refused }
    call.reason = Reason.DEED
    call.lost = () => {
      this.forgetLatest(call.asked)
      lost(() => this.submit({ ...call }))
    }
    this.submit(call)
  }

  /** Sends the latest request again, unless it is on its way. */
  static reSend(): void {
    const call = this.sendparam
    if (!call || this.list.has(call)) return
    this.line.end(({ asked }) => asked === call.asked)
    this.recovery.takeUp(call.asked)
    this.submit({ ...call })
  }

  /** `reSend` does not repeat this request any more. */
  private static forgetLatest(asked: number): void {
    if (this.sendparam?.asked === asked) this.sendparam = undefined
  }

  private static submitOnce(call: SingleCall): void {
    if (!this.rqsts.isDoubleTap(call.question)) this.submit(call)
  }

  private static submit(call: SingleCall): void {
    this.sendparam = call
    const { id, params, method, asked } = call
    if (!id) return
    const submit = (again: SingleCall) => this.submit(again)
    const repeat = this.repeatOf(call, submit)
    const request = singleRequest(method, this.url, this.headOf(id, asked), params)
    this.line.exchange(call, request, readReply, {
      answered: reply => {
        if (this.sendparam === call) this.sendparam = undefined
        this.take(call, [reply], () => this.handleReply(call, reply), submit)
      },
      lost: unanswered => {
        this.sendparam = call
        if (unanswered || call.lost) this.recovery.hearLoss(call, repeat)
        MsgMgr.emit('NETERROR', true)
      },
    })
  }

  private static handleReply(call: Call, reply: Reply): void {
    const { data } = reply
    this.hooks.checkVersion(reply.cv)
    MsgMgr.emit('NETERROR', false)
    if (isGood(reply)) {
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

  /**
   * Asks for a sign of life, apart from what the player asks, under the number of the request that was asked at this moment.
   * A server that knows the number answers as it did at first, and carries out nothing more.
   */
  private static askForSign(asked: number, ended: (isAnswered: boolean) => void): void {
    this.forgetLatest(asked)
    const call = { ...newCall([KEEP_ALIVE], {}), question: 'sign of life', reason: Reason.DEED, asked }
    const request = singleRequest('GET', this.url, this.headOf(KEEP_ALIVE, asked), {})
    this.line.exchange(call, request, readReply, {
      answered: reply => {
        try {
          this.take(call, [reply], () => this.handleReply(call, reply))
        } finally {
          ended(true)
        }
      },
      lost: () => {
        ended(false)
        MsgMgr.emit('NETERROR', true)
      },
    })
  }

  /** One message to the game server as an HTTP POST form. Once it got lost, it goes on as `send` does. */
  static post<K extends MessageId>(
    id: K,
    params: Ask<K> = {},
    callback?: (data: Answer<K> & ReplyData) => void,
    count = 0,
  ): void {
    const call: SingleCall = { ...newCall([id], params), id, params, method: 'POST', callback, count }
    const outcome: Outcome<Reply> = {
      answered: reply => this.take(call, [reply], () => this.handlePostReply(call, reply)),
      lost: unanswered => {
        if (!unanswered || count >= this.requestNum) return
        MsgMgr.emit('NETERROR', true)
        this.submit({ ...call, count: count + 1 })
      },
    }
    const request = singleRequest('POST', this.url, this.headOf(id, call.asked), params)
    this.line.exchange(call, request, readReply, outcome, isOk)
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

  // Merged messages to the game server

  /** Several messages in one request; the callback gets their answers by reply id. */
  static mergeSend<const Ids extends readonly MessageId[]>(
    ids: Ids,
    paramsList: MergedAsk<Ids>,
    callback?: (results: Merged<Ids>) => void,
    count = 0,
    errorCallback?: (reply: MergedReply) => void,
  ): void {
    const call = { ...newCall(ids, paramsList), callback, count, errorcb: errorCallback }
    this.mergeOnce({ ...call, ids, paramsList, method: 'GET' })
  }

  /** The same as an HTTP POST form. */
  static mergePost<const Ids extends readonly MessageId[]>(
    ids: Ids,
    paramsList: MergedAsk<Ids>,
    callback?: (results: Merged<Ids>) => void,
    count = 0,
    errorCallback?: (reply: MergedReply) => void,
  ): void {
    const call = { ...newCall(ids, paramsList), callback, count, errorcb: errorCallback }
    this.mergeOnce({ ...call, ids, paramsList, method: 'POST' })
  }

  private static mergeOnce(call: MergedCall): void {
    if (!this.rqsts.isDoubleTap(call.question)) this.merge(call)
  }

  private static merge(call: MergedCall): void {
    const { ids, paramsList, method, asked } = call
    const merge = (again: MergedCall) => this.merge(again)
    const repeat = this.repeatOf(call, merge)
    const request = mergedRequest(method, this.url, this.headOf([...ids], asked), paramsList)
    this.line.exchange(call, request, readMergedReply, {
      answered: reply => this.take(call, reply.resultList, () => this.handleMergedReply(call, reply), merge),
      lost: unanswered => {
        if (unanswered) this.recovery.hearLoss(call, repeat)
      },
    })
  }

  private static handleMergedReply(call: MergedCall, reply: MergedReply): void {
    const results: Record<number, ReplyData> = {}
    for (const { msgHead, data } of reply.resultList) {
      if (data.ret === 0) {
        results[msgHead.id] = data
        this.hooks.applyChange(data)
      } else this.hooks.tellMergedFailure(data, call.method === 'POST')
    }
    if (reply.resultList.every(isGood)) this.list.answer(call, results)
    else this.list.refuse(call, reply)
  }

  // The channel's gateway

  /** Asks the channel's gateway: never encrypted, never repeated, and nothing of the player's data changes. */
  static sendGateway<K extends keyof GatewayMessages>(
    id: K,
    params?: GatewayMessages[K]['ask'],
    callback?: (data: GatewayMessages[K]['answer'] & ReplyData) => void,
    _count = 0,
    errorCallback?: (reply: Reply) => void,
  ): void {
    const call = { ...newCall([id], ['gateway', params]), callback, errorcb: errorCallback }
    const request = gatewayRequest(this.gateway, { id, gameSessionKey: this.gatesession }, params)
    this.line.exchange(call, request, readReply, {
      answered: reply => {
        if (isGood(reply)) return this.list.answer(call, reply.data)
        this.hooks.tellGatewayFailure(reply.data)
        this.list.refuse(call, reply)
      },
      lost: () => MsgMgr.emit('GATEWAYLOST', id),
    })
  }

  /** Asks a gateway that is reached as a game server is: the player hears when it is lost, and can ask again. */
  static sendEarly<K extends keyof GatewayMessages>(
    id: K,
    params: GatewayMessages[K]['ask'],
    callback: (data: GatewayMessages[K]['answer'] & ReplyData) => void,
    errorCallback?: (reply: Reply) => void,
  ): void {
    this.submitOnce({ ...newCall([id], params), id, params, method: 'GET', callback, errorcb: errorCallback })
  }

  // Other addresses

  /** Fetches JSON from any address. */
  static get(url: string, query?: Record<string, string | number>, callback?: (answer: unknown) => void): void {
    this.get1(url, query, text => callback?.(JSON.parse(text)))
  }

  /** Fetches text from any address. */
  static get1(url: string, query?: Record<string, string | number>, callback?: (text: string) => void): void {
    const request: HttpRequest = { method: 'GET', url: url + (query ? addressQuery(query) : '') }
    this.line.pending.request(undefined, request, (status, text) => {
      try {
        if (isOk(status)) callback?.(text)
        else flog.log('http get timeout', status)
      } catch (error) {
        flog.log('http get error', error)
      }
    })
  }

  // What all forms of requests have in common

  /** Only a server that knows the numbers gets to see them. */
  private static headOf<T>(id: T, asked: number) {
    const { session } = this
    return { id, gameSessionKey: session, ...(session === this.numberedSession && { number: FIRST_NUMBER + asked }) }
  }

  /**
   * Has the game server's reply stored, and who waits for it told. Where it tells less than the client knows, its patches
   * count, but what opens or refreshes a window doesn't get to see it, and is asked anew, once.
   */
  private static take<C extends Call>(
    call: C,
    replies: readonly Reply[],
    handle: () => void,
    submit?: (call: C) => void,
  ): void {
    const { asked, firstAsked, reason } = call
    const arrived = nextMoment()
    const { isOutdated, newerPatches } = this.news.hear(replies, reason === Reason.DEED, call)
    const mayAskAnew = reason !== Reason.DEED && firstAsked === undefined
    const asksAnew = submit && mayAskAnew && isOutdated && replies.every(isGood)
    if (asksAnew) this.list.remove(call)
    handle()
    for (const dataChange of newerPatches) this.hooks.applyChange({ ret: 0, dataChange })
    if (asksAnew) submit({ ...call, count: 0, asked: nextMoment(), firstAsked: asked })
    else MsgMgr.emit('REPLIED', firstAsked ?? asked, arrived, isOutdated)
  }

  /** Repeats a request, but never to another server or session: they must not get what this player asked for. */
  private static repeatOf<C extends Call>(call: C, submit: (call: C) => void): () => void {
    const { url, session } = this
    return () => {
      if (this.url === url && this.session === session) submit({ ...call, count: call.count + 1 })
    }
  }
}
