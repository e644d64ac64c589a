import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import {
  type Connect,
  createServer,
  createServerModuleRunner,
  type DevEnvironment,
  type HttpServer,
  type Plugin,
} from 'vite'
import { stop as endProcess } from '../scripts/setup.mjs'
import type { createLocalServer } from './index.ts'
import { Ownership } from './Ownership.ts'

type Options = NonNullable<Parameters<typeof createLocalServer>[0]>
type LocalServer = ReturnType<typeof createLocalServer>

/** What the scripts that start the game may ask. */
export interface LocalServerApi {
  /** Settles when the players are this game's own. Where another game has them, this one ends instead. */
  claimed(): Promise<void>
}

/** Runs the local server on vite's own port, beside the client: in the dev server and in the preview of a build. */
export function localServer(options: Options): Plugin<LocalServerApi> {
  let attached: ReturnType<typeof attach> | undefined
  return {
    name: 'local-server',
    api: { claimed: async () => attached?.claimed },
    configureServer({ httpServer, middlewares, environments }) {
      if (httpServer && environments.ssr) attached = attach(httpServer, middlewares, environments.ssr, options)
    },
    async configurePreviewServer({ httpServer, middlewares, config }) {
      // A preview can't load TypeScript: a second vite without a port of its own does.
      const loader = await createServer({
        mode: config.mode,
        logLevel: 'warn',
        appType: 'custom',
        server: { middlewareMode: true, ws: false, watch: null },
      })
      if (loader.environments.ssr) attached = attach(httpServer, middlewares, loader.environments.ssr, options)
      httpServer.once('close', () => loader.close())
    },
    hotUpdate({ modules }) {
      if (this.environment.name !== 'ssr') return
      if (modules.length) attached?.restart()
      return []
    },
  }
}

/**
 * Requests come through a middleware, the push channel through `upgrade`. A fault in the server's files is named, and
 * the client is served all the same. `restart` starts the local server anew, with its files as they are then.
 */
function attach(http: HttpServer, middlewares: Connect.Server, files: DevEnvironment, options: Options) {
  const runner = createServerModuleRunner(files, { hmr: false })
  let ownership: Ownership | undefined
  let current: LocalServer | undefined
  let closed = false

  async function claimPlayers(): Promise<void> {
    const { folder } = options
    const place = http.address()
    if (!folder || !place || typeof place === 'string') return
    ownership = new Ownership(folder, `http://127.0.0.1:${place.port}/`, endProcess)
    await ownership.claim().catch(error => endProcess(`The players can't be kept: ${error.message}`))
  }

  function stop(): void {
    current?.close()
    current = undefined
  }

  async function start(): Promise<void> {
    stop()
    runner.clearCache()
    try {
      const server: typeof import('./index.ts') = await runner.import('/server/index.ts')
      await claimed
      if (!closed) current = server.createLocalServer({ ...options, ensureOwned: () => ownership?.ensure() })
    } catch (error) {
      if (!closed)
        files.logger.error(`The local server does not start: ${error instanceof Error ? error.stack : error}`)
    }
  }

  // When vite starts anew, the old local server plays on until its port is free. Only then are all players saved.
  const listening = new Promise<void>(resolve => http.once('listening', resolve))
  const claimed = listening.then(claimPlayers)
  let started = listening.then(start)
  middlewares.use(async (request, response, next) => {
    try {
      await started
      if (!(await current?.handle(request, response))) next()
    } catch (error) {
      next(error)
    }
  })
  http.on('upgrade', async (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    if (request.headers['sec-websocket-protocol']?.startsWith('vite-')) return
    await started
    if (!current?.upgrade(request, socket, head)) socket.destroy()
  })
  http.once('close', () => {
    closed = true
    stop()
    ownership?.release()
  })
  return {
    claimed,
    restart() {
      started = started.then(start)
    },
  }
}
