// npm run bench -- [WORD...]: measures, each bench that has one of the words in its path, and prints one table.
//
// bench/NAME.bench.ts runs in Node, bench/NAME.browser.ts in Chromium, on an empty page. Each exports a `Bench` of
// src/dev/contract.ts by default. It measures what it compares side by side within one `run`; that is repeated, and the
// table shows the medians, with the ratio to the first figure of the same unit. `--rounds 1` only proves that each runs.
import { readdirSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { findChromium, installBrowser } from './browser.mjs'
import { localFolder } from './settings.mjs'
import { setUp, stop } from './setup.mjs'

/** @typedef {import('../src/dev/contract.ts').Figure} Figure */

setUp()
const { values, positionals: words } = parseArgs({ allowPositionals: true, options: { rounds: { type: 'string' } } })
const forcedRounds = Number(values.rounds ?? 0)
const files = readdirSync('bench')
  .filter(file => /\.(bench|browser)\.ts$/.test(file) && (!words.length || words.some(word => file.includes(word))))
  .map(file => `/bench/${file}`)
if (!files.length) stop('There is no such bench.')
const inBrowser = files.some(isBrowser)
const missing = inBrowser && installBrowser()
if (missing) stop(`These benches need a browser: ${missing}`)

const { createServer, createServerModuleRunner } = await import('vite')
const server = await createServer({
  // the players belong to the game that runs, not to this
  mode: 'test',
  logLevel: 'error',
  cacheDir: `${localFolder}/vite-bench`,
  // what PixiJS itself needs to write texts
  optimizeDeps: { include: ['pixi.js/text'] },
  server: { port: 0, watch: null },
})
await server.listen()
const { chromium } = await import('playwright-core')
const browser = inBrowser ? await chromium.launch({ executablePath: findChromium() }) : undefined

const table = [['bench', 'figure', 'value', 'ratio']]
for (const file of files) {
  const { name, rounds } = isBrowser(file) ? await measureInPage(file) : await measureInNode(file)
  const figures = medians(rounds)
  for (const { what, value, unit } of figures) {
    const first = figures.find(other => other.unit === unit)
    const ratio = first && first.what !== what && first.value ? (value / first.value).toFixed(2) : ''
    table.push([name, what, `${Number(value.toPrecision(3))} ${unit}`, ratio])
  }
}
await browser?.close()
await server.close()
const widths = table[0]?.map((_, column) => Math.max(...table.map(row => row[column]?.length ?? 0))) ?? []
for (const row of table)
  console.log(
    row
      .map((text, column) => text.padEnd(widths[column] ?? 0))
      .join('  ')
      .trimEnd(),
  )
process.exit()

/** @param {string} file */
function isBrowser(file) {
  return file.endsWith('.browser.ts')
}

/** Runs in Node and, as text, in the page: it may use nothing from outside.
 * @param {{ default: import('../src/dev/contract.ts').Bench }} module
 * @param {number} count of rounds; 0 leaves it to the bench */
async function measure({ default: bench }, count) {
  const rounds = []
  for (let round = 0; round < (count || (bench.rounds ?? 5)); round++) rounds.push(await bench.run())
  return { name: bench.name, rounds }
}

/** Each bench loads the game anew, so that none finds the player or the tables of another.
 * @param {string} file */
async function measureInNode(file) {
  const runner = createServerModuleRunner(server.environments.ssr, { hmr: false })
  const result = await measure(await runner.import(file), forcedRounds)
  await runner.close()
  return result
}

/** @param {string} file
 * @returns {ReturnType<typeof measure>} */
async function measureInPage(file) {
  const page = await /** @type {import('playwright-core').Browser} */ (browser).newPage({
    viewport: { width: 1280, height: 720 },
  })
  // The clock of a page that is not isolated moves in steps of 0.1 ms, which is half a frame of the plain scene.
  const headers = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' }
  await page.route('**/empty', route =>
    route.fulfill({ headers, contentType: 'text/html', body: '<!doctype html><body>' }),
  )
  await page.goto(`${server.resolvedUrls?.local[0]}empty`)
  const result = await page.evaluate(
    `import(${JSON.stringify(file)}).then(module => (${measure})(module, ${forcedRounds}))`,
  )
  await page.close()
  return /** @type {Awaited<ReturnType<typeof measure>>} */ (result)
}

/** @param {Figure[][]} rounds
 * @returns {Figure[]} */
function medians(rounds) {
  return (rounds[0] ?? []).map((figure, index) => {
    const values = rounds.map(round => round[index]?.value ?? Number.NaN).sort((a, b) => a - b)
    return { ...figure, value: values[values.length >> 1] ?? Number.NaN }
  })
}
