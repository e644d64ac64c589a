/*
 * Builds a release in memory and adds up the compressed script that has to arrive before the
 * splash and before the main screen. Entry modules are matched to the chunks that hold them, and
 * static imports complete the set.
 */
import { gzipSync } from 'node:zlib'
import { build, type Rolldown } from 'vite'
import type { Bench } from '#src/dev/contract.ts'
import { preload } from '#src/GameLoader.ts'

const SPLASH = ['/src/main.ts']
const MAIN_SCREEN = [
  ...SPLASH,
  '/src/sources.ts',
  '/src/start.ts',
  ...preload.filter(({ kind }) => kind === 'prefab').map(({ path }) => `/assets/${path}.tsx`),
]

async function buildRelease(): Promise<Rolldown.OutputChunk[]> {
  // The bench's own dev server has set it otherwise.
  const { NODE_ENV } = process.env
  process.env.NODE_ENV = 'production'
  const built = await build({ logLevel: 'error', build: { write: false } })
  process.env.NODE_ENV = NODE_ENV
  return 'output' in built ? built.output.filter(file => file.type === 'chunk') : []
}

/** The script files that hold these modules, and all that those import. */
function packedKilobytes(chunks: Rolldown.OutputChunk[], modules: string[]): number {
  // Module ids are full paths, so the ends are compared.
  const needed = new Set(chunks.filter(chunk => chunk.moduleIds.some(id => modules.some(path => id.endsWith(path)))))
  // A Set also visits members added during its loop, so this follows imports of imports; a chunk
  // already in it is not added twice, which ends cycles.
  for (const { imports } of needed) for (const chunk of chunks) if (imports.includes(chunk.fileName)) needed.add(chunk)
  // Each chunk is compressed alone, as separate files are.
  return [...needed].reduce((sum, { code }) => sum + gzipSync(code).length, 0) / 1000
}

export default {
  name: 'packed script of a release',
  rounds: 1,
  async run() {
    const chunks = await buildRelease()
    return [
      { what: 'before the splash (at most 250)', value: packedKilobytes(chunks, SPLASH), unit: 'kB' },
      { what: 'before the main screen (at most 700)', value: packedKilobytes(chunks, MAIN_SCREEN), unit: 'kB' },
    ]
  },
} satisfies Bench
