import { defineConfig } from 'vite'
import { dbBundle } from './scripts/dbBundle.ts'
import { localFolder, settings } from './scripts/settings.mjs'
import { localServer } from './server/plugin.ts'

/** What the client imports from packages. One that the dev server came upon later would make it reload the page. */
const packages = [
  '@noble/ciphers/aes.js',
  '@noble/hashes/legacy.js',
  '@noble/hashes/utils.js',
  'fflate',
  'howler',
  'pixi.js',
]

export default defineConfig(({ mode }) => {
  const port = Number(settings().PORT)
  return {
    // what players get is built with the environment's settings, never with this machine's own
    envDir: mode === 'production' ? false : localFolder,
    cacheDir: `${localFolder}/vite`,
    plugins: [dbBundle(), localServer(mode === 'test' ? {} : { folder: `${localFolder}/players` })],
    server: {
      host: '127.0.0.1',
      port,
      // the players of this local folder and of any other
      fs: { deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', '**/players/{role,shared,world}*'] },
    },
    optimizeDeps: { include: packages, noDiscovery: true },
    preview: { host: '127.0.0.1', port },
    oxc: { jsx: { development: false } },
    build: { target: 'es2022', modulePreload: false, chunkSizeWarningLimit: 1000 },
  }
})
