// npm run build: the client for players, into dist/
import { setUp } from './setup.mjs'

setUp()
const { build } = await import('vite')
await build({ logLevel: 'warn' })
