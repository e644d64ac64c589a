import { defineConfig } from 'vite'
import { dbBundle } from './scripts/dbBundle.ts'
import { localFolder, settings } from './scripts/settings.mjs'
import { localServer } from './server/plugin.ts'

export default defineConfig(({ mode }) => {
  const port = Number(settings().PORT)
  return {
    envDir: localFolder,
    plugins: [dbBundle(), localServer(mode === 'test' ? {} : { folder: `${localFolder}/players` })],
    server: {
      host: '127.0.0.1',
      port,
      fs: { deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', `**/${localFolder}/**`] },
    },
    preview: { host: '127.0.0.1', port },
    // Packages found only while the page loads would make it load again. All others are fit for the browser as they are.
    optimizeDeps: { noDiscovery: true, include: ['howler', 'pixi.js'] },
    oxc: { jsx: { development: false } },
    build: { target: 'es2022', modulePreload: false, chunkSizeWarningLimit: 1000 },
  }
})
