import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { build, preview } from 'vite'

/** Builds the client with its hooks for tests (src/dev/contract.ts) and serves it beside a local server of its own. */
export async function serveClient() {
  // Its players are prepared by the commands for testers.
  process.env.GM_LOGIN = '1'
  const outDir = mkdtempSync(join(tmpdir(), 'client-'))
  const remove = () => rmSync(outDir, { recursive: true, force: true })
  /** @type {import('vite').InlineConfig} */
  const config = { mode: 'test', logLevel: 'error', build: { outDir, emptyOutDir: true, minify: false } }
  try {
    await build(config)
    const server = await preview({ ...config, preview: { port: 0 } })
    return {
      url: server.resolvedUrls?.local[0] ?? '',
      async close() {
        await server.close()
        remove()
      },
    }
  } catch (error) {
    remove()
    throw error
  }
}

/**
 * @typedef {{ width?: number, height?: number, hasTouch?: boolean, density?: number }} Screen
 * @typedef {{ page: import('playwright-core').Page, problems: string[] }} Watched
 */

/**
 * A page in a fresh profile. `problems` gathers what it reports as errors, its own and the browser's. The browser draws
 * in software: with a `density` of 0.5 it takes half the time, and is good enough where nobody looks.
 * @param {import('playwright-core').Browser} browser
 * @param {Screen} [screen]
 * @returns {Promise<Watched>}
 */
export async function newPage(browser, { width = 1280, height = 720, hasTouch = false, density = 1 } = {}) {
  const page = await browser.newPage({ viewport: { width, height }, hasTouch, deviceScaleFactor: density })
  // the machine may have much else to do
  page.setDefaultTimeout(120_000)
  /** @type {string[]} */
  const problems = []
  page.on('console', message => {
    if (message.type() === 'error') problems.push(`${message.text()} (${message.location().url})`)
  })
  page.on('pageerror', error => problems.push(error.stack || error.message))
  page.on('crash', () => problems.push('The page crashed.'))
  return { page, problems }
}

/** Fails at the first exception that nobody on the page catches.
 * @param {import('playwright-core').Page} page */
export async function broken(page) {
  throw await page.waitForEvent('pageerror')
}

/** From now on the page's timers move on with its frames, however fast those pass.
 * @param {import('playwright-core').Page} page */
export async function holdClock(page) {
  await page.clock.install()
  await page.exposeFunction('__passTimers', (/** @type {number} */ ms) => page.clock.fastForward(ms))
}
