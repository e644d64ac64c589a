import { readdirSync, statSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { build, normalizePath, type Plugin } from 'vite'

const folder = fileURLToPath(new URL('../assets/data/', import.meta.url))
const tables = normalizePath(`${folder}db/index.ts`)

/** Hands the config tables to the tests as one module: to import hundreds takes longer than most tests. */
export function tablesInOne(): Plugin {
  let code: Promise<string> | undefined
  return {
    name: 'tables-in-one',
    load(id) {
      if (id !== tables) return undefined
      code ??= join()
      return code
    },
    configureVitest({ experimental_defineCacheKeyGenerator }) {
      // what is kept from an earlier run holds as long as no table has changed, nor what tables are built from
      const changed = readdirSync(folder, { recursive: true }).map(file => statSync(folder + file).mtimeMs)
      experimental_defineCacheKeyGenerator(({ id }) => (id === tables ? changed.join() : undefined))
    },
  }
}

async function join(): Promise<string> {
  const made = await build({
    configFile: false,
    logLevel: 'warn',
    build: { write: false, minify: false, lib: { entry: tables, formats: ['es'] } },
  })
  const [bundle] = [made].flat()
  if (!bundle || !('output' in bundle)) throw new Error('The config tables gave no module')
  return bundle.output[0].code
}
