/*
 * Runs the start script as a process of its own, opens the address that it prints, and checks that
 * it ends with code 0 on an interrupt.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { rmSync } from 'node:fs'
import { expect, onTestFinished, test } from 'vitest'
import { openClient } from './harness.ts'

test('npm start serves a client that runs, and the local server beside it', async () => {
  const folder = `.local/test-${process.pid}`
  const start = spawn(process.execPath, ['scripts/start.mjs'], {
    env: { ...process.env, NODE_ENV: 'development', PORT: '0', LOCAL_FOLDER: folder },
  })
  onTestFinished(async () => {
    start.kill('SIGINT')
    const [code] = await once(start, 'exit')
    rmSync(folder, { recursive: true, force: true })
    expect(code).toBe(0)
  })
  const [line] = await once(start.stdout.setEncoding('utf8'), 'data')
  const [address = ''] = /http:\S+/.exec(line) ?? []

  const { page } = await openClient(address, { density: 0.5 })
  await page.waitForFunction(() => window.__game)
  // HTML here would mean that a page, not the local server, answered this path.
  expect(await (await fetch(`${address}gate/api/`)).text()).not.toContain('<html')
})
