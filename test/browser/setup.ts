import { chromium } from 'playwright-core'
import type { TestProject } from 'vitest/node'
import { findChromium } from '../../scripts/browser.mjs'
import { serveClient } from '../../scripts/client.mjs'

declare module 'vitest' {
  interface ProvidedContext {
    /** The client's address and the browser's, or why there is none. */
    browser: { client: string; endpoint: string } | { fault: string }
  }
}

/** One client and one Chromium for all browser tests of a run. A client that can't be built fails these tests alone. */
export default async function setup(project: TestProject): Promise<(() => Promise<void>) | undefined> {
  try {
    const client = await serveClient()
    const browser = await chromium.launchServer({ executablePath: findChromium() })
    project.provide('browser', { client: client.url, endpoint: browser.wsEndpoint() })
    return async () => {
      await browser.close()
      await client.close()
    }
  } catch (error) {
    project.provide('browser', { fault: error instanceof Error ? error.message : String(error) })
  }
}
