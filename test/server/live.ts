import { createServer, type Server, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { WebSocket } from 'ws'
import { platform } from '#engine'
import { hearReplies } from '#managers/net/replies.ts'
import { createLocalServer } from '#server/index.ts'
import type { Player } from '#server/Player.ts'
import { http as browserHttp, connect } from '#src/browser/net.ts'

type Options = NonNullable<Parameters<typeof createLocalServer>[0]>

/** What goes wrong with a request on its way: silence, an answer that gets lost, a status, or a text that is no reply. */
type Fault = 'silent' | 'lost' | number | string

/** The local server on a port of its own, over real HTTP, with whatever may go wrong in between. */
export class LiveServer {
  /** Holds for every request until it is taken back. */
  fault: Fault | undefined
  /** The requests as they came in: method, address, and the form's text. */
  readonly seen: { method: string; url: string; type: string | undefined }[] = []
  #options: Options
  #http: Server | undefined
  #game: ReturnType<typeof createLocalServer> | undefined
  #port = 0

  constructor(options: Options = {}) {
    this.#options = options
    platform.http = browserHttp
    platform.connect = connect
    hearReplies()
    // Node 20 has none of its own
    Object.assign(globalThis, { WebSocket })
  }

  get host(): string {
    return `127.0.0.1:${this.#port}`
  }

  /** The first start picks a port, and later ones keep it. */
  async start(): Promise<void> {
    const game = createLocalServer(this.#options)
    const http = createServer(async (request, response) => {
      // Kept connections would break in the hands of whoever uses them after a stop.
      response.setHeader('Connection', 'close')
      const { method = '', url = '', headers } = request
      this.seen.push({ method, url, type: headers['content-type'] })
      const { fault } = this
      if (fault === 'silent') return
      if (typeof fault === 'number') return void response.writeHead(fault).end('<html>')
      if (fault === 'lost') loseAnswer(response)
      else if (fault !== undefined) return void response.end(fault)
      if (!(await game.handle(request, response))) response.writeHead(404).end()
    })
    http.on('upgrade', (request, socket, head) => {
      if (!game.upgrade(request, socket, head)) socket.destroy()
    })
    await new Promise<void>(done => http.listen(this.#port, '127.0.0.1', done))
    this.#port = (http.address() as AddressInfo).port
    this.#http = http
    this.#game = game
  }

  /** Does something to a player on the server: `server.change(uId, player => prepare(player, { level: 20 }))`. */
  change<T>(uId: number, act: (player: Player) => T): T {
    if (!this.#game) throw new Error('The server has not started')
    return this.#game.change(uId, act)
  }

  async stop(): Promise<void> {
    const http = this.#http
    this.#game?.close()
    http?.closeAllConnections()
    await new Promise(done => http?.close(done) ?? done(undefined))
  }
}

function loseAnswer(response: ServerResponse): void {
  response.end = () => {
    response.destroy()
    return response
  }
}
