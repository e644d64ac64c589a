/*
 * Builds the release into a temporary folder, serves it next to a local game server on a free
 * port, and plays it by mouse from the login to the result of a fight. The clicks are points
 * measured beforehand on other pages with the same SCREEN, so they fit only while both builds lay
 * out alike. Time passes in slices of page time, and the server notes the player's progress in a
 * shared object on which the test waits. Folder, server and pages are cleaned up as the test ends.
 */
import { execFile } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import { tmpdir } from 'node:os'
import { extname, join } from 'node:path'
import { promisify } from 'node:util'
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import type { PlayerSetup } from '#model/gm.ts'
import { defineFeature } from '#server/handlers.ts'
import { createLocalServer } from '#server/index.ts'
import { prepare } from '#server/prepare.ts'
import { useTables } from '#test/tables.ts'
import { type Client, openClient, openGame } from './harness.ts'

// The build that players get has no hooks. Where to click is taken from the development build; what has happened is
// judged by what the server hears, and by a console without errors.

const PAYLOAD_KEY = 'key-of-a-release'
/** Past the tutorial, before the first offers, and so strong that his heroes win without a card. */
const VETERAN: PlayerSetup = { level: 40, heroLevel: 40, checkpoint: 104 }
const SCREEN = { density: 0.5 }
const LOGIN = 'Canvas/loading/ui'
const START = `${LOGIN}/btn_denglu_kaishiyouxi`
const SLICE_MS = 100
/**
 * At 100 ms a slice, this gives a condition about 120 seconds of page time.
 */
const MAX_SLICES = 1200
const TYPES: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript' }

type Place = { x: number; y: number }

useTables()

async function buildRelease(): Promise<string> {
  const folder = mkdtempSync(join(tmpdir(), 'release-'))
  onTestFinished(() => rmSync(folder, { recursive: true, force: true }))
  // The same key goes to createLocalServer below, since build and server must agree on it.
  const env = { ...process.env, NODE_ENV: 'production', VITE_PAYLOAD_KEY: PAYLOAD_KEY }
  await promisify(execFile)(process.execPath, ['scripts/build.mjs', folder], { env })
  return folder
}

/** Serves the files beside a local server whose new players are veterans. `checkpoint` is the last one that he has passed. */
async function serve(folder: string) {
  const seen = { checkpoint: 0 }
  const veterans = defineFeature({
    enter(player) {
      prepare(player, VETERAN)
      const { GuideDB, DramaplotDB } = DBMgr.data
      player.info.baseInfo.guideNum = Math.max(...Object.values(GuideDB).map(({ group }) => group))
      player.info.baseInfo.guidePlotNum = Math.max(...Object.values(DramaplotDB).map(({ Plot }) => Plot))
    },
    afterRequest({ info }) {
      seen.checkpoint = info.mainLineInfoResult.maxCheckpointId
    },
  })
  const game = createLocalServer({ payloadKey: PAYLOAD_KEY, features: [veterans] })
  const http = createServer(async (request, response) => {
    if (await game.handle(request, response)) return
    const { pathname } = new URL(request.url ?? '/', 'http://localhost')
    const file = pathname === '/' ? 'index.html' : pathname
    // A file that can't be read becomes a 404, while an empty one is still a Buffer and so a 200.
    const content = await readFile(join(folder, file)).catch(() => undefined)
    response.writeHead(content ? 200 : 404, { 'Content-Type': TYPES[extname(file)] ?? 'application/octet-stream' })
    response.end(content)
  })
  http.on('upgrade', (request, socket, head) => game.upgrade(request, socket, head) || socket.destroy())
  // Port 0 lets the system pick a free one, which address() can tell only once the server listens.
  await once(http.listen(0, '127.0.0.1'), 'listening')
  onTestFinished(() => {
    game.close()
    http.close().closeAllConnections()
  })
  const address = http.address()
  return { seen, url: `http://127.0.0.1:${typeof address === 'object' && address?.port}/?playerId=veteran` }
}

/** Lets the page's time pass, but never while it waits for a file or a reply. */
async function pass({ page, quiet }: Client, seconds: number, eachSlice?: () => Promise<void>): Promise<void> {
  // Two seconds make 20 slices, kept short so that a request started in one is waited for before
  // the next.
  for (let left = seconds * 1000; left > 0; left -= SLICE_MS) {
    await quiet()
    await page.clock.fastForward(SLICE_MS)
    await eachSlice?.()
  }
}

async function passUntil(client: Client, holds: () => unknown, eachSlice?: () => Promise<void>): Promise<void> {
  for (let slices = 0; !(await holds()); slices++) {
    if (slices > MAX_SLICES) throw new Error(`Still not so: ${holds}. ${client.problems}`)
    await pass(client, SLICE_MS / 1000, eachSlice)
  }
}

const placeOf = (page: Page, path: string) => page.evaluate(at => window.__game?.find(at), path)

async function loginPlaces(): Promise<Record<'start' | 'closeNotice' | 'agree', Place>> {
  const client = await openClient(undefined, SCREEN)
  const see = async (path: string) => {
    // The clock of this page is moved by hand, so the game has to be stepped as far as each slice
    // moves the timers.
    const step = () => client.step(SLICE_MS / 1000)
    await passUntil(client, () => placeOf(client.page, path), step)
    await pass(client, 1, step)
    // Read again after a further second, since the node may still have been moving when it was
    // first found.
    return (await placeOf(client.page, path))!
  }
  const start = await see(START)
  await client.page.mouse.click(start.x, start.y)
  const closeNotice = await see('Canvas/Notice/pulic_btn_close')
  return { start, closeNotice, agree: await see(`${LOGIN}/xieyi/dk_common_gouxuan`) }
}

/** From the main screen to the start of a fight, in the order of the clicks. */
async function fightPlaces(): Promise<Place[]> {
  const game = await openGame(VETERAN, SCREEN)
  const places: Place[] = []
  await game.pass(2)
  for (const path of [
    'Canvas/MainUI/bottom/btnfight',
    'prefab/mainpanel/CheckpointInfo:btn',
    'prefab/embattle/newEmbattle:right/btn_battle',
  ]) {
    // Measured before the tap, which leads on to the next window.
    places.push((await placeOf(game.page, path))!)
    await game.tap(path)
    await game.pass(1)
  }
  return places
}

test('the release logs in, shows the main screen and fights a checkpoint to its result', {
  timeout: 600_000,
}, async () => {
  const { seen, url } = await serve(await buildRelease())
  const { start, closeNotice, agree } = await loginPlaces()
  const toFight = await fightPlaces()

  // An absolute address replaces the client's own in openPage. The step() of this client would
  // wait for a __game that never comes, so time passes by pass() alone.
  const release = await openClient(url, SCREEN)
  const { page } = release
  const files: string[] = []
  page.on('request', request => files.push(request.url()))
  const click = async ({ x, y }: Place, seconds = 2) => {
    await page.mouse.click(x, y)
    await pass(release, seconds)
  }
  await pass(release, 6)
  // Start comes twice: the first click brings up the notice, the second logs in once the box is
  // ticked.
  for (const place of [start, closeNotice, agree, start]) await click(place)
  // The number starts at 0, so 104 means that the prepared veteran has entered.
  await passUntil(release, () => seen.checkpoint === 104)
  await pass(release, 6)
  for (const place of toFight) await click(place, 3)
  await passUntil(release, () => seen.checkpoint === 105)
  // The request for the script named after the result window shows that the window is being
  // loaded.
  await passUntil(release, () => files.some(file => file.includes('/newResult-')))
  await pass(release, 3)
  expect(await page.evaluate(() => window.__game)).toBeUndefined()
})
