// npm run preview: serves dist/ beside the local server, which has to be given the key that dist/ was built with.
import { existsSync } from 'node:fs'
import { serve } from './serve.mjs'
import { setUp, stop } from './setup.mjs'

setUp()
if (!existsSync('dist/index.html')) stop('There is no release yet: npm run build makes one.')
if (!process.env.VITE_PAYLOAD_KEY) stop('Set VITE_PAYLOAD_KEY to the key that the release was built with.')
const { preview } = await import('vite')
await serve(await preview({ logLevel: 'warn' }), address => `The release runs at ${address}?playerId=player1`)
