import type { IncomingMessage, ServerResponse } from 'node:http'
import type { Duplex } from 'node:stream'
import { text as readText } from 'node:stream/consumers'
import { decryptText, payloadKey } from '#koru/net/aes.ts'
import { settings } from '#src/settings.ts'
import { features } from './features.ts'
import type { Feature } from './handlers.ts'
import { Protocol } from './Protocol.ts'
import { PushChannel } from './PushChannel.ts'
import { State } from './State.ts'

interface Options {
  /** Where players and sessions are kept; without it they end with the server. */
  folder?: string
  /** Called before each save; does not return where another game has the folder now. */
  ensureOwned?: () => void
  /** The text of the key that client and server share. */
  payloadKey?: string
  /** For tests: features beside those of `server/features`. */
  features?: readonly Feature[]
}

interface LocalServer {
  /** Answers the request if it is for this server. */
  handle(request: IncomingMessage, response: ServerResponse): boolean | Promise<boolean>
  /** Takes the connection if it is for the push channel. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): boolean
  change: Protocol['change']
  close(): void
}

const LONGEST_FORM = 64 * 1024
/** The gateway and the game servers have their own paths; the push channel's is the same without "api/". */
const HTTP_PATH = /^\/(gate|s\d+)\/api\/$/
const PUSH_PATH = /^\/(gate|s\d+)\/$/
const LOOPBACK = /^(::1$|(::ffff:)?127\.)/
const LOCAL_PAGE = /^https?:\/\/(localhost|127\.[\d.]+|\[::1\])(:\d+)?$/

/** Gateway, game servers and push channel in one. */
export function createLocalServer(options: Options = {}): LocalServer {
  const key = options.payloadKey ?? settings.payloadKey
  const channel = new PushChannel()
  const protocol: Protocol = new Protocol(
    new State(options.folder, [...features, ...(options.features ?? [])], options.ensureOwned),
    text => decryptText(text, payloadKey(key)),
    push => channel.push(push, protocol),
  )

  return {
    handle(request, response) {
      const [path = '', query = ''] = split(request.url)
      const place = HTTP_PATH.exec(path)?.[1]
      if (!place) return false
      if (!isLocal(request) || isForeign(request)) return refuse(response, 403)
      const isGate = place === 'gate'
      const host = request.headers.host ?? ''
      if (request.method === 'GET') return answer(response, () => protocol.answer(query, false, isGate, host))
      if (request.method !== 'POST') return refuse(response, 405)
      // Without a length the body could go on for ever.
      if (!(Number(request.headers['content-length']) <= LONGEST_FORM)) return refuse(response, 413)
      return readText(request).then(form => answer(response, () => protocol.answer(form, true, isGate, host)))
    },
    upgrade(request, socket, head) {
      if (!PUSH_PATH.test(split(request.url)[0] ?? '') || !isLocal(request)) return false
      channel.open(request, socket, head, protocol)
      return true
    },
    change: (uId, act) => protocol.change(uId, act),
    close: () => channel.close(),
  }
}

function answer(response: ServerResponse, make: () => ReturnType<Protocol['answer']>): true {
  let made: ReturnType<Protocol['answer']>
  try {
    made = make()
  } catch (error) {
    console.warn('A request that nobody can read, or that was encrypted with another key:', error)
    return refuse(response, 400)
  }
  response.once('close', () => made.sent(response.writableFinished))
  // Equal questions have equal addresses: no browser may answer them from its cache.
  response.writeHead(200, { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store' })
  response.end(made.text)
  return true
}

function refuse(response: ServerResponse, status: number): true {
  response.writeHead(status, { Connection: 'close' }).end()
  return true
}

/** Path and query. */
function split(url = ''): string[] {
  const at = url.indexOf('?')
  return at < 0 ? [url] : [url.slice(0, at), url.slice(at + 1)]
}

function isLocal({ socket }: IncomingMessage): boolean {
  return LOOPBACK.test(socket.remoteAddress ?? '')
}

/** A page of another site in the player's browser can't read an answer, but a login that it sends would end his own. */
function isForeign({ headers }: IncomingMessage): boolean {
  return headers['sec-fetch-site'] === 'cross-site' && !LOCAL_PAGE.test(headers.origin ?? '')
}
