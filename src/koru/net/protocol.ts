import { isRecord } from '#utils/record.ts'
import { restoreEmpties } from './empties.ts'

/** The forms in which requests and replies travel between client and server. Both sides use these functions. */

/** Changes of the replies that the client keeps, by the id of their message. */
export type DataChange = Record<string, unknown>

export interface Head<T> {
  id: T
  gameSessionKey: string
  /** The same for every repeat of a request, for servers whose login reply says that they know it. */
  number?: number
}

export interface Request {
  msgHead: Head<number>
  data: object
}

/** Several requests in one: ids and parameters in the same order. */
export interface MergedRequest {
  msgHead: Head<number[]>
  data: object[]
}

export interface ReplyData {
  /** 0 for success. */
  ret: number
  message?: string
  gameSessionKey?: string
  /** Of a login: in its session, requests may have a `number`. */
  knowsNumbers?: boolean
  dataChange?: DataChange
  shareResult?: object
}

/** Where a reply or push stands among all that the server has written; both are missing where a server doesn't say. */
export interface Order {
  /** Higher than that of whatever was written before, in one login and over a restart. */
  written?: number
  /** Of the reply to a repeat: when the same was answered first. But for patches and counts, it tells what was true then. */
  firstWritten?: number
}

export interface Reply extends Order {
  msgHead: { id: number }
  data: ReplyData
  /** Client versions by channel. */
  cv?: Record<string, string>
}

export interface MergedReply {
  resultList: Reply[]
}

type Cipher = (text: string) => string

/** The id under which a message is answered. */
export const replyId = (id: number): number => id % 10000

const escapeAll = (text: string, characters: RegExp) => text.replace(characters, encodeURIComponent)

/** One request as a query or form body; encrypted where there is a cipher. */
export function requestQuery(request: Request, cipher?: Cipher): string {
  const text = encodeURI(JSON.stringify(request))
  return cipher ? `data=${cipher(text)}&encrypt=1` : `data=${escapeAll(text, /[&#+]/g)}`
}

/** The same for a merged request, whose text isn't URI-encoded: the HTTP layer escapes what a URL can't carry. */
export function mergedQuery(request: MergedRequest, cipher?: Cipher): string {
  const text = JSON.stringify(request)
  return cipher ? `data=${cipher(text)}&encrypt=1&merge=1` : `data=${escapeAll(text, /[%&#+]/g)}&merge=1`
}

/** A query object as it is appended to an address. */
export function addressQuery(query: Record<string, string | number | boolean>): string {
  const pairs = Object.entries(query).map(
    ([name, value]) => `${encodeURI(name)}=${escapeAll(encodeURI(`${value}`), /[&#+]/g)}`,
  )
  return `?${pairs.join('&')}`
}

/** What the server gets to see of a request, merged or not. */
export interface Received {
  session: string
  number: number | undefined
  asks: { id: number; data: Record<string, unknown> }[]
  merged: boolean
  encrypted: boolean
}

/** The server's side of the two queries. Throws on whatever is none of them. */
export function readQuery(query: string, decipher: Cipher): Received {
  const fields = new URLSearchParams(query)
  const merged = fields.get('merge') === '1'
  const encrypted = fields.get('encrypt') === '1'
  let text = fields.get('data') ?? ''
  if (encrypted) text = merged ? decipher(text) : decodeURIComponent(decipher(text))
  return { ...readRequest(text, merged), merged, encrypted }
}

/** A request as it goes through the push channel. */
export function requestFrame(request: Request): string {
  return JSON.stringify({ data: JSON.stringify(request) })
}

export function readFrame(text: string): Received {
  const frame = parse(text)
  if (!isRecord(frame) || typeof frame.data !== 'string') throw new Error('Not a frame')
  return { ...readRequest(frame.data, false), merged: false, encrypted: false }
}

function readRequest(text: string, merged: boolean): Pick<Received, 'session' | 'number' | 'asks'> {
  const request = parse(text)
  if (!isRecord(request) || !isRecord(request.msgHead)) throw new Error('Not a request')
  const { id, gameSessionKey, number } = request.msgHead
  const ids: unknown = merged ? id : [id]
  const all: unknown = merged ? request.data : [request.data]
  if (!Array.isArray(ids) || !Array.isArray(all) || ids.length !== all.length || typeof gameSessionKey !== 'string') {
    throw new Error('Not a request')
  }
  const asks = ids.map((one: unknown, index) => {
    const data: unknown = all[index]
    if (typeof one !== 'number' || !isRecord(data)) throw new Error('Not a request')
    return { id: one, data }
  })
  return { session: gameSessionKey, number: typeof number === 'number' ? number : undefined, asks }
}

/** Throws where the text isn't a reply. */
export function readReply(text: string): Reply {
  const reply = parse(text)
  if (!isReply(reply)) throw new Error('Not a reply')
  restoreEmpties(reply)
  return reply
}

export function readMergedReply(text: string): MergedReply {
  const reply = parse(text)
  if (!isMergedReply(reply)) throw new Error('Not a merged reply')
  restoreEmpties(reply)
  return reply
}

/** A parser's own message would quote the text, which may hold a session key. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    throw new Error('Not JSON')
  }
}

function isReply(value: unknown): value is Reply {
  if (!isRecord(value) || !isRecord(value.msgHead) || !isRecord(value.data)) return false
  return typeof value.msgHead.id === 'number' && typeof value.data.ret === 'number'
}

function isMergedReply(value: unknown): value is MergedReply {
  return isRecord(value) && Array.isArray(value.resultList) && value.resultList.every(isReply)
}
