import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { expect, onTestFinished, test } from 'vitest'
import { openClient } from './harness.ts'

test('npm start serves a client that runs, and the local server beside it', async () => {
  const start = spawn(process.execPath, ['scripts/start.mjs'], {
    env: { ...process.env, NODE_ENV: 'development', PORT: '0' },
  })
  onTestFinished(async () => {
    start.kill('SIGINT')
    const [code] = await once(start, 'exit')
    expect(code).toBe(0)
  })
  const [line] = await once(start.stdout.setEncoding('utf8'), 'data')
  const [address = ''] = /http:\S+/.exec(line) ?? []

  const { page } = await openClient(address)
  await page.waitForFunction(() => window.__game)
  expect(await (await fetch(`${address}gate/api/`)).text()).not.toContain('<html')
})

test('a test build stands still until its clock is moved', async () => {
  const client = await openClient()
  await client.step(1)
  const picture = await client.picture()
  expect((await client.picture()).equals(picture)).toBe(true)
})
