// npm run build: the client for players, into dist/ or the folder that is named
import { setUp, stop } from './setup.mjs'

const KEY_LENGTH = 16

setUp()
if (process.env.VITE_PAYLOAD_KEY?.length !== KEY_LENGTH) {
  stop(
    `A release can't fight without VITE_PAYLOAD_KEY, the ${KEY_LENGTH} characters that its game servers know; see docs/settings.md.`,
  )
}
const { build } = await import('vite')
const [outDir = 'dist'] = process.argv.slice(2)
await build({ logLevel: 'warn', build: { outDir, emptyOutDir: outDir === 'dist' } })
