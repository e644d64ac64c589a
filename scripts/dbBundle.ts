import { fileURLToPath } from 'node:url'
import { createServerModuleRunner, type Plugin, runnerImport } from 'vite'

const FILE = 'data/db.bin'
const packer = fileURLToPath(new URL('packDb.ts', import.meta.url))
type Packer = typeof import('./packDb.ts')

/** Packs the config tables: at each request in the dev server, so that a changed row needs no restart, and in a build. */
export function dbBundle(): Plugin {
  return {
    name: 'config-tables',
    configureServer({ middlewares, environments }) {
      const files = environments.ssr
      const runner = files && createServerModuleRunner(files, { hmr: false })
      middlewares.use(`/${FILE}`, async (_request, response, next) => {
        try {
          runner?.clearCache()
          const pack = await runner?.import<Packer>(packer)
          response.setHeader('Content-Type', 'application/octet-stream')
          response.end(pack?.packDb())
        } catch (error) {
          next(error)
        }
      })
    },
    async generateBundle() {
      const { module } = await runnerImport<Packer>(packer)
      this.emitFile({ type: 'asset', fileName: FILE, source: module.packDb() })
    },
  }
}
