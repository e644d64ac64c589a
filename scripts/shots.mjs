// npm run shots -- [ID...] [--width N] [--height N]: pictures of prefabs with their sample data, each case one file in
// shots/. Without ids it takes every prefab. What the page has to do for it stands in src/dev/contract.ts.
import { mkdirSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { dirname } from 'node:path'
import { parseArgs } from 'node:util'
import { findChromium, installBrowser } from './browser.mjs'
import { allPrefabs } from './prefabs.mjs'
import { setUp, stop } from './setup.mjs'

setUp()
const missing = installBrowser()
if (missing) stop(`Pictures need a browser: ${missing}`)
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { width: { type: 'string', default: '1280' }, height: { type: 'string', default: '720' } },
})
const screen = { width: Number(values.width), height: Number(values.height) }
const suffix = screen.width === 1280 && screen.height === 720 ? '' : `-${screen.width}x${screen.height}`
const ids = positionals.length ? positionals : allPrefabs()

const { chromium } = await import('playwright-core')
const { broken, holdClock, newPage, serveClient } = await import('./client.mjs')
const client = await serveClient()
const left = [...ids]
const CASES_PER_PAGE = 30
let pictures = 0
let faults = 0
try {
  await Promise.all(Array.from({ length: Math.min(ids.length, Math.ceil(availableParallelism() / 2)) }, takeSome))
} finally {
  await client.close()
}
console.log(`${pictures} pictures in shots/${faults ? `, ${faults} with faults` : ''}`)
process.exit(faults ? 1 : 0)

/** Each has a browser of its own: all pages of one share a single thread that draws. */
async function takeSome() {
  const browser = await chromium.launch({ executablePath: findChromium() })
  const watched = await newPage(browser, screen)
  await watched.page.addInitScript(() => localStorage.clear())
  await holdClock(watched.page)
  let shown = 0
  for (let id = left.shift(); id; id = left.shift()) {
    for (let index = 0, count = 1; index < count; index++) {
      // A page keeps its textures, and whoever has met a fault begins anew.
      const isFresh = shown++ % CASES_PER_PAGE === 0
      count = await take(watched, id, index, isFresh)
      if (watched.problems.length) shown = 0
    }
  }
  await browser.close()
}

/** Saves the picture of one case and answers how many cases the prefab has.
 * @param {import('./client.mjs').Watched} watched
 * @param {string} id
 * @param {number} index
 * @param {boolean} isFresh whether the page is to be loaded for it */
async function take({ page, problems }, id, index, isFresh) {
  /** @type {string[]} */
  let cases = []
  problems.length = 0
  try {
    if (isFresh) {
      await page.goto(`${client.url}?shot=${encodeURIComponent(id)}&case=${index}`)
      await Promise.race([page.waitForFunction(() => window.__shot), broken(page)])
    }
    const shot = isFresh
      ? await page.evaluate(() => window.__shot)
      : await page.evaluate(([next, at]) => window.__nextShot?.(next, at), /** @type {const} */ ([id, index]))
    cases = shot?.cases ?? []
    const name = (cases[index] ?? String(index)).replace(/[^\p{L}\p{N}]+/gu, '-')
    const path = `shots/${id}-${name}${suffix}.png`
    mkdirSync(dirname(path), { recursive: true })
    await page.screenshot({ path })
    pictures++
    if (positionals.length) console.log(path)
  } catch (error) {
    if (!problems.length) problems.push(error instanceof Error ? error.message : String(error))
  }
  if (problems.length) {
    faults++
    console.error(`${id}, case ${cases[index] ?? index}:\n  ${problems.join('\n  ')}`)
  }
  return cases.length
}
