// npm test: every test, or those whose path holds one of the words given: npm test -- koru/MsgMgr
import { spawnSync } from 'node:child_process'
import { installBrowser } from './browser.mjs'
import { setUp, stop } from './setup.mjs'

setUp()
const missing = installBrowser()
if (missing && process.env.CI === 'true') stop(`The browser tests must run here: ${missing}`)
if (missing) console.log(`Browser tests skipped: ${missing}`)
const vitest = spawnSync(process.execPath, ['node_modules/vitest/vitest.mjs', 'run', ...process.argv.slice(2)], {
  stdio: 'inherit',
})
process.exit(vitest.status ?? 1)
