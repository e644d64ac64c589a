// npm start: the game in the dev server, with the local server on the same port.
import { claimPlayers } from './owner.mjs'
import { setUp } from './setup.mjs'

setUp()
const runsAt = await claimPlayers()
const { createServer } = await import('vite')
const server = await createServer({ logLevel: 'warn', clearScreen: false })
await server.listen()
const address = server.resolvedUrls?.local[0] ?? ''
await runsAt(address)
console.log(`The game runs at ${address} (Ctrl+C ends it)`)

// Vite itself sees to SIGTERM. A terminal sends Ctrl+C twice, once through npm, so a second one must not cut this short.
for (const signal of ['SIGINT', 'SIGHUP']) {
  process.on(signal, async () => {
    setTimeout(() => process.exit(1), 3000).unref()
    await server.close()
    process.exit()
  })
}
