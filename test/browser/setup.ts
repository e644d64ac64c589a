import type { TestProject } from 'vitest/node'
import { serveClient } from '../../scripts/client.mjs'

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the client is served, or why it is not. */
    client: { address: string } | { fault: string }
  }
}

/** One client for all browser tests of a run. If it can't be built, these tests fail and no others. */
export default async function setup(project: TestProject): Promise<(() => Promise<void>) | undefined> {
  try {
    const client = await serveClient()
    project.provide('client', { address: client.url })
    return client.close
  } catch (error) {
    project.provide('client', { fault: error instanceof Error ? error.message : String(error) })
  }
}
