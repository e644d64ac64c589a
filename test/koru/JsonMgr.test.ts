/*
 * Checks that `JsonMgr.init` replaces the plain JSON loader by one that answers from a bundle. The
 * files come from a local server whose list of asked paths shows which way each was loaded. A file
 * that is not in the bundle still has to arrive, and a broken one has to fail with an error.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { JsonMgr } from '#koru/manager/JsonMgr.ts'
import { downloader, loadJson } from '#platform/jsonFiles.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'
import { packJson } from '../../scripts/alljson.mjs'
import { FileServer, writeFiles } from '../platform/FileServer.ts'
import { until } from '../until.ts'

const server = new FileServer()
beforeAll(async () => {
  await server.start()
  settings.contentHost = server.address
})
afterAll(() => server.stop())

const load = (path: string) =>
  new Promise((resolve, reject) => {
    downloader.json(server.address + path, {}, (error, content) => (error ? reject(error) : resolve(content)))
  })

test('the mini game gets its JSON files from one bundle, and each of the others by itself', async () => {
  writeFiles(server.folder, { 'resources/a/头.json': '{\n  "n": [1]\n}', 'resources/b.json': '[2]', 'c.json': '3' })
  // Packed before the next two files are written, so these are not in the bundle.
  writeFiles(server.folder, { 'remote/alljson.txt': packJson(server.folder) })
  writeFiles(server.folder, { 'resources/late.json': '4', 'resources/bad.json': '{' })

  JsonMgr.init()
  Global.isWeChat = true
  // Outside the mini game `init` must not ask for anything.
  expect(server.asked).toEqual([])
  JsonMgr.init()
  // A second call while the bundle is on its way must not fetch it again.
  JsonMgr.init()
  await until(() => expect(downloader.json).not.toBe(loadJson))
  const [one, other] = [await load('/resources/a/头.json'), await load('/resources/a/头.json')]
  // Two loads give equal content but separate objects, so changing one does not change the other.
  expect([one, one === other, await load('/resources/b.json')]).toEqual([{ n: [1] }, false, [2]])
  expect(server.asked).toEqual(['/remote/alljson.txt'])
  expect([await load('/resources/late.json'), await load('/c.json')]).toEqual([4, 3])
  await expect(load('/resources/bad.json')).rejects.toThrow('JSON')
})
