/*
 * Tests the update window and the developer's version window without loading anything. hotUpdate
 * is replaced by a stub, and the tests call the progress and end callbacks that the window handed
 * to it. The host's answer about the network decides whether a download starts by itself. Both
 * windows finish by emitting FORCEUPDATE, which the listener checked records.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HotUpdateTool } from '#koru/utils/HotUpdateTool.ts'
import { NimbraSDK } from '#platform/NimbraSDK.ts'
import { client } from '../client.ts'
import { useTables } from '../tables.ts'

client.begin()
useTables()

const MB = 1024 * 1024
const view = UIEnums.HOTUPDATEVIEW
const read = (name: string) => client.read(`${view}:updateview/${name}`)
const download = vi.spyOn(HotUpdateTool, 'hotUpdate').mockReturnValue()
const checked = vi.fn()

beforeEach(() => {
  UIMgr.clearAll()
  MsgMgr.clearAll()
  MsgMgr.on('FORCEUPDATE', checked)
  // Forgets only the recorded calls, so hotUpdate remains stubbed. Without this, the call counts
  // would run on from one test to the next.
  vi.clearAllMocks()
  // With no host there is no free network, and a download waits for a tap unless a test sets one.
  NimbraSDK.host = undefined
})

/** What the window gave to the tool with its last download. */
const loading = () => {
  const [progress, ended] = download.mock.lastCall ?? []
  if (!progress || !ended) throw new Error('no download has begun')
  return { progress, ended }
}

test('on a free network the download begins by itself, and shows how far it is and how fast', async () => {
  NimbraSDK.host = method => (method === 'getNetWorkType' ? '1' : '')
  await client.open(view, 'HOTUPDATE', 1.5 * MB)
  expect([read('tsize'), read('pro')]).toEqual(['/1.50MB', '0%'])
  const bar = client.get(`${view}:updateview/bar`, Sprite)
  const role = client.node(`${view}:updateview/role`)
  // The figure starts at the left end of the bar and walks with its fill, so at one half it stands
  // on the bar's middle.
  expect(role.x).toBe(bar.node.x - bar.node.width / 2)
  loading().progress(1, 2, 0.75 * MB, 1.5 * MB)
  client.step(1)
  expect([bar.fill, role.x, read('pro'), read('csize'), read('dlsize')]).toEqual([
    0.5,
    bar.node.x,
    '50.00%',
    '0.75MB',
    '0.75MB',
  ])
  // dlsize is the amount of the last second, not the total: nothing arrived in this one, so it
  // drops to zero.
  client.step(1)
  expect(read('dlsize')).toBe('0.00MB')

  const tips = new Set<string>()
  // A new hint every five seconds; eleven readings must give eleven different texts.
  for (let i = 0; i < 11; i++) {
    tips.add(read('text'))
    client.step(5)
  }
  expect(tips.size).toBe(11)
})

test('a download that ends without an update leads on: to another try, or to the login', async () => {
  await client.open(view, 'HOTUPDATE', 1.5 * MB)
  expect([client.sees('1.50MB'), download.mock.calls.length]).toEqual([true, 0])
  client.tap(`${view}:hotupdate/btn`)
  loading().ended('failed')
  expect(client.sees('更新没有完成')).toBe(true)
  client.tap(`${view}:hotupdate/btn`)
  expect(download).toHaveBeenCalledTimes(2)
  // This ending also closes the window and lets the login go on, with false as the only argument.
  loading().ended('upToDate')
  expect([UIMgr.isShow(view), checked.mock.calls]).toEqual([false, [[false]]])

  // what could not be loaded does not begin again and again by itself
  NimbraSDK.host = () => '1'
  await client.open(view, 'HOTUPDATE', 1.5 * MB)
  expect(download).toHaveBeenCalledTimes(2)
})

test('a developer chooses a version by its numbers, and nothing else becomes one', async () => {
  await client.open(UIEnums.VERSIONVIEW)
  HotUpdateTool.version = '1.0.25'
  // The second entry contains a valid version but is more than that, so the whole text has to
  // match. The refused entries keep the window open and emit nothing, which is why a single event
  // is counted at the end.
  for (const [typed, version] of [
    ['', '1.0.25'],
    ['../1.0.26', '1.0.25'],
    ['1.0.26', '1.0.26'],
  ] as const) {
    client.type(`${UIEnums.VERSIONVIEW}:edit/editbox`, typed)
    client.tap(`${UIEnums.VERSIONVIEW}:btn`)
    expect(HotUpdateTool.version).toBe(version)
  }
  expect([UIMgr.isShow(UIEnums.VERSIONVIEW), checked.mock.calls]).toEqual([false, [[false]]])
})
