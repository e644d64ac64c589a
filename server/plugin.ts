import type { EventEmitter } from 'node:events'
import type { IncomingMessage } from 'node:http'
import type { Duplex } from 'node:stream'
import { type Connect, createServer, createServerModuleRunner, type DevEnvironment, type Plugin } from 'vite'
import type { createLocalServer } from './index.ts'

type Options = Parameters<typeof createLocalServer>[0]
type LocalServer = ReturnType<typeof createLocalServer>

/** Runs the local server on vite's own port, beside the client: in the dev server and in the preview of a build. */
export function localServer(options: Options): Plugin {
  let restart = () => {}
  return {
    name: 'local-server',
    configureServer({ httpServer, middlewares, environments }) {
      if (httpServer && environments.ssr) restart = attach(httpServer, middlewares, environments.ssr, options)
    },
    async configurePreviewServer({ httpServer, middlewares, config }) {
      // A preview can't load TypeScript: a second vite without a port of its own does.
      const loader = await createServer({
        mode: config.mode,
        logLevel: 'warn',
        appType: 'custom',
        server: { middlewareMode: true, ws: false, watch: null },
      })
      if (loader.environments.ssr) attach(httpServer, middlewares, loader.environments.ssr, options)
      httpServer.once('close', () => loader.close())
    },
    hotUpdate({ modules }) {
      if (this.environment.name !== 'ssr') return
      if (modules.length) restart()
      return []
    },
  }
}

/**
 * Requests come through a middleware, the push channel through `upgrade`. A fault in the server's files is named, and
 * the client is served all the same. Returns what starts the local server anew, with its files as they are then.
 */
function attach(http: EventEmitter, middlewares: Connect.Server, files: DevEnvironment, options: Options): () => void {
  const runner = createServerModuleRunner(files, { hmr: false })
  let current: LocalServer | undefined
  let closed = false

  function stop(): void {
    current?.close()
    current = undefined
  }

  async function start(): Promise<void> {
    stop()
    runner.clearCache()
    try {
      const server: typeof import('./index.ts') = await runner.import('/server/index.ts')
      if (!closed) current = server.createLocalServer(options)
    } catch (error) {
      if (!closed)
        files.logger.error(`The local server does not start: ${error instanceof Error ? error.stack : error}`)
    }
  }

  // When vite starts anew, the old local server plays on until its port is free. Only then are all players saved.
  let started = new Promise<void>(resolve => http.once('listening', resolve)).then(start)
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
  })
  return () => {
    started = started.then(start)
  }
}
