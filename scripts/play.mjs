// Plays the game in a real browser by code, from the main screen on: for browser tests and for scripts of a moment.
//
//   await play({ level: 30 }, async game => {
//     await game.tap('Canvas/MainUI/topui/head')
//     await game.shot('shots/profile.png')
//   })
import { fileURLToPath } from 'node:url'
import { chromium } from 'playwright-core'
import { findChromium } from './browser.mjs'
import { broken, holdClock, newPage, serveClient } from './client.mjs'

/**
 * @typedef {import('#model/gm.ts').PlayerSetup} PlayerSetup
 * @typedef {import('./client.mjs').Screen} Screen
 */

/** Seconds after which the entrance of a window is over. */
const ENTRANCE = 0.5

/**
 * Builds the client, runs the script in it, prints the page's errors and warnings, and ends all that it started.
 * @param {PlayerSetup} setup
 * @param {(game: Awaited<ReturnType<typeof enterGame>>) => Promise<void>} script
 * @param {Screen} [screen]
 */
export async function play(setup, script, screen) {
  process.chdir(fileURLToPath(new URL('..', import.meta.url)))
  const client = await serveClient()
  const browser = await chromium.launch({ executablePath: findChromium() })
  /** @type {string[]} */
  let problems = []
  try {
    const game = await enterGame(browser, client.url, setup, screen)
    problems = game.problems
    await script(game)
  } finally {
    for (const problem of problems) console.error(problem)
    await browser.close()
    await client.close()
  }
}

/**
 * A new page on the main screen, whose frames pass only as they are told. Paths start at the scene's root, or at a window
 * that is open: "prefab/tips/Alert:panel/btn_ok".
 * @param {import('playwright-core').Browser} browser
 * @param {string} address
 * @param {PlayerSetup} [setup]
 * @param {Screen} [screen]
 */
export async function enterGame(browser, address, setup = {}, screen = {}) {
  const { page, problems } = await newPage(browser, screen)
  await holdClock(page)
  await page.goto(`${address}?clock=hand&player=${encodeURIComponent(JSON.stringify(setup))}`)
  await Promise.race([page.waitForFunction(() => window.__game), broken(page)])

  const game = {
    page,
    problems,

    /** Lets time pass for frames and timers, and waits for the replies on their way. The server keeps its own clock.
     * @param {number} seconds */
    async pass(seconds) {
      await page.evaluate(time => window.__game?.wait(time), seconds)
      await page.evaluate(() => window.__game?.wait())
    },

    /** Clicks the middle of a node with the mouse. Fails where something else would get the click.
     * @param {string} path */
    async tap(path) {
      const at = await page.evaluate(to => window.__game?.aim(to), path)
      if (at) await page.mouse.click(at.x, at.y)
      await game.pass(ENTRANCE)
    },

    /** Clicks where story or tutorial lead, if they do, and lets a moment pass. Answers whether the tutorial goes on. */
    async follow() {
      const { at, isOver } = (await page.evaluate(() => window.__game?.lead())) ?? {}
      if (at) await page.mouse.click(at.x, at.y)
      await game.pass(ENTRANCE)
      return !isOver
    },

    /** Opens a window that no button leads to, by a message with data where one is given.
     * @param {Parameters<import('#src/dev/contract.ts').GameHook['open']>} message */
    async open(...message) {
      await page.evaluate(`window.__game.open(...${JSON.stringify(message)})`)
      await game.pass(ENTRANCE)
    },

    /** Starts a fight, of the main line unless the order says otherwise; the curtain is still down afterwards.
     * @param {import('#src/dev/fights.ts').FightOrder} [order] */
    async fight(order = {}) {
      await page.evaluate(`window.__game.fight(${JSON.stringify(order)})`)
      await game.pass(0.25)
    },
    /** All texts in a node; nothing where it can't be seen.
     * @param {string} path */
    read: path => page.evaluate(at => window.__game?.find(at)?.text, path),

    /** Saves a picture of the screen.
     * @param {string} path */
    async shot(path) {
      await page.evaluate(() => window.__game?.draw())
      await page.screenshot({ path })
    },
  }
  await game.pass(ENTRANCE)
  return game
}
