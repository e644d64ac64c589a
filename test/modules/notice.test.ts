/*
 * Checks the notice board against a platform object whose notices the test fills in by hand. The
 * board is dispatched first and stays inactive until NOTICECMP tells that the notices are there; a
 * later GAMENOTICE makes it read them again.
 */
import { expect, test } from 'vitest'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { PlatformBase } from '#platform/PlatformBase.ts'
import { Global } from '#src/Global.ts'
import { client } from '../client.ts'

client.begin()

test('the board waits for the notices, then shows the first one and any that is tapped', async () => {
  const channel = new PlatformBase()
  Global.platform = channel
  UIMgr.dispatch(UIEnums.NOTICE, 'GAMENOTICE')
  await client.loaded()
  expect(client.sees('公告')).toBe(true)
  expect(client.window(UIEnums.NOTICE).active).toBe(false)

  // JavaScript lists integer-like keys in ascending order before all others, so 9 comes first,
  // then 10, then z, whatever the order here. The written-out \n has to become a line break, while
  // \x stays as it is.
  const noticeMap = {
    z: { title: '最后', content: '完' },
    10: { title: '其二', content: '<b>粗</b>\\n下一行\\x' },
    9: { title: '其一', content: '内容' },
  }
  channel.notices = { noticeMap }
  MsgMgr.emit('NOTICECMP')
  const text = `${UIEnums.NOTICE}:text/view/content/richtext`
  expect(client.read(text)).toBe('内容')
  client.step()
  client.tap(client.node(`${UIEnums.NOTICE}:scrollView/view/content`).children[1]!)
  expect(client.read(text)).toBe('粗\n下一行\\x')

  // The new map replaces the old one entirely, so no entry of the former list may remain.
  channel.notices = { noticeMap: { 1: { title: '只有一条', content: '新' } } }
  MsgMgr.emit('GAMENOTICE')
  expect([client.read(text), client.sees('其一')]).toEqual(['新', false])
})
