import { mkdir, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'
import { type Browser, chromium, type Page } from 'playwright-core'
import { expect, inject, onTestFinished } from 'vitest'
import { newPage, type Screen } from '../../scripts/client.mjs'

let browser: Promise<Browser> | undefined

export interface Client {
  page: Page
  /** Errors that the page reported. Whatever a test leaves in here fails it. */
  problems: string[]
  /** Moves the game's clock. */
  step(seconds: number): Promise<void>
  /** The screen as a PNG; with a name it is also kept as shots/NAME.png. */
  picture(name?: string): Promise<Buffer>
}

/** Opens the game with its clock stopped, or another address of the client. The page ends with the test. */
export async function openClient(address = '?clock=hand', screen?: Screen): Promise<Client> {
  const given = inject('browser')
  if ('fault' in given) throw new Error(given.fault)
  browser ??= chromium.connect(given.endpoint)
  const { page, problems } = await newPage(await browser, screen)
  onTestFinished(async () => {
    await page.close()
    expect(problems, 'errors on the page').toEqual([])
  })
  await page.goto(new URL(address, given.client).href)
  return {
    page,
    problems,
    async step(seconds) {
      await page.waitForFunction(() => window.__game)
      await page.evaluate(time => window.__game?.step(time), seconds)
    },
    async picture(name) {
      const png = await page.screenshot()
      if (name) {
        const path = `shots/${name}.png`
        await mkdir(dirname(path), { recursive: true })
        await writeFile(path, png)
      }
      return png
    },
  }
}
