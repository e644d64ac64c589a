import { type Browser, chromium, type Page, type Request } from 'playwright-core'
import { afterAll, expect, inject, onTestFinished } from 'vitest'
import type { PlayerSetup } from '#model/gm.ts'
import { findChromium } from '../../scripts/browser.mjs'
import { newPage, type Screen } from '../../scripts/client.mjs'
import { enterGame } from '../../scripts/play.mjs'

type Game = Awaited<ReturnType<typeof enterGame>>

/** One for each file: all pages of a browser share a single thread that draws. */
let browser: Browser | undefined
afterAll(() => browser?.close())

async function ownBrowser(): Promise<Browser> {
  browser ??= await chromium.launch({ executablePath: findChromium() })
  return browser
}

function clientAddress(): string {
  const given = inject('client')
  if ('fault' in given) throw new Error(given.fault)
  return given.address
}

export interface Client {
  readonly page: Page
  /** Errors that the page reported. Whatever is left in here at the end is a failure. */
  readonly problems: string[]
  /** Moves the game's clock. */
  step(seconds: number): Promise<void>
  /** Waits for the answers and files that are on their way. */
  quiet(): Promise<void>
  close(): Promise<void>
}

/**
 * Opens the game with its clock stopped, or another address of the client. The page's timers go on by themselves, and
 * can be moved as well. Whoever opens it closes it.
 */
async function openPage(address = '?clock=hand', screen?: Screen): Promise<Client> {
  const { page, problems } = await newPage(await ownBrowser(), screen)
  const requests = new Set<Request>()
  page.on('request', request => requests.add(request))
  page.on('requestfinished', request => requests.delete(request))
  page.on('requestfailed', request => requests.delete(request))
  await page.clock.install()
  await page.goto(new URL(address, clientAddress()).href)
  return {
    page,
    problems,
    async step(seconds) {
      await page.waitForFunction(() => window.__game)
      await page.evaluate(time => window.__game?.step(time), seconds)
    },
    async quiet() {
      while (requests.size) await new Promise(done => setTimeout(done, 5))
    },
    async close() {
      await page.close()
      expect(problems, 'errors on the page').toEqual([])
    },
  }
}

/** The same for a single test, with which the page ends. */
export async function openClient(address?: string, screen?: Screen): Promise<Client> {
  const client = await openPage(address, screen)
  onTestFinished(client.close)
  return client
}

/** The main screen with a prepared player, for a single test. Any error or warning of the page fails it. */
export async function openGame(setup?: PlayerSetup, screen: Screen = { density: 0.5 }): Promise<Game> {
  const game = await enterGame(await ownBrowser(), clientAddress(), setup, screen)
  onTestFinished(async () => {
    await game.page.close()
    expect(game.problems, 'errors on the page').toEqual([])
  })
  return game
}

/** A page of the sheet that shows every component. */
export async function openSheet(page: number, screen?: Screen): Promise<Client> {
  const client = await openPage(`?shot=prefab/dev/Sheet&case=${page}`, screen)
  await client.page.waitForFunction(() => window.__shot)
  await client.page.evaluate(() => window.__shot)
  return client
}
