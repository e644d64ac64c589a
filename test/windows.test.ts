/*
 * Opens sample windows against one live server and expects no warning or error from the client.
 * Each sample logs in, opens, runs for a while and is torn down before `said` is compared, so
 * complaints made while closing count too.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { sources, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { CryptoUtil } from '#koru/net/CryptoUtil.ts'
import { casesOf, openCase, sampleIds } from '#src/dev/cases.ts'
import { layers } from '#src/dev/layers.ts'
import { login } from '#src/dev/login.ts'
import { changeServer } from '#utils/changeServer.ts'
import { packDb } from '../scripts/packDb.ts'
import { client } from './client.ts'
import { KEY, LiveServer } from './server/live.ts'

const server = new LiveServer()
/** What the client complained of. */
const said: unknown[][] = []

client.begin()
sources.bytes = packDb
beforeAll(async () => {
  CryptoUtil.key = KEY
  for (const level of ['error', 'warn'] as const) console[level] = (...values) => said.push(values)
  await server.start()
})
afterAll(() => server.stop())

test.each(sampleIds)('%s opens and closes without a complaint, with all of its sample data', async id => {
  for (const sample of await casesOf(id)) {
    // The samples of an id share one test, so what an earlier one left must not count here.
    said.length = 0
    await login(`http://${server.host}`)
    layers()
    const root = await openCase(id, sample, client.loaded)
    client.step(1.5)
    sample.after?.(root)
    // The sample's own step may have begun to load more, which has to arrive before time goes on.
    await client.loaded()
    client.step(1.5)
    changeServer(true)
    MsgMgr.clearAll()
    stage.canvas.clear()
    expect(said, sample.name).toEqual([])
  }
})
