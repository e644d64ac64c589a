// npm start: the game in the dev server, with the local server on the same port.
import { serve } from './serve.mjs'
import { setUp } from './setup.mjs'

setUp()
const { createServer } = await import('vite')
const server = await createServer({ logLevel: 'warn', clearScreen: false })
await server.listen()
await serve(server, address => `The game runs at ${address} (Ctrl+C ends it)`)
