/*
 * Checks the spinner that covers a lost connection, using one shared instance on a bare node in
 * fake time. Two mocks listen to the messages that open and close the reconnect question, so a
 * test reads the outcome from their calls and from the node's active flag. The spinner outlives
 * the single test, which is why each one ends with hide() and starts with fresh message listeners.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { CntLoading } from '#common/CntLoading.ts'
import { Node, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { client } from '../client.ts'

client.begin()
const node = new Node('cntloading')
node.active = false
const spinner = new CntLoading(node)
const question = vi.fn()
const closed = vi.fn()

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  MsgMgr.clearAll()
  for (const heard of [question, closed]) heard.mockReset()
  MsgMgr.on('LOGINALERT', question)
  MsgMgr.on('LOGINALERTHIDE', closed)
})
afterEach(() => {
  spinner.hide()
  vi.useRealTimers()
})

test('a short loss only shows the spinner, and the good reply closes an open alert without an answer', async () => {
  const answer = vi.fn()
  await client.open(UIEnums.ALERT, 'TIPALERT', { str: '?', cb: answer })
  spinner.show()
  // One millisecond short of the ten seconds after which the login test finds the question asked.
  // The long wait after hide() then shows that the timer is gone and not merely late.
  vi.advanceTimersByTime(9_999)
  spinner.hide()
  vi.advanceTimersByTime(99_999)
  expect([question.mock.calls.length, node.active, UIMgr.isShow(UIEnums.ALERT), answer.mock.calls.length]).toEqual([
    0,
    false,
    false,
    0,
  ])
})

test('a long loss asks once, also when a fight ends meanwhile; yes sends the request again and goes on waiting', () => {
  const again = vi.spyOn(Http, 'reSend').mockReturnValue()
  spinner.show()
  // Wiping TimeMgr in the middle of the wait must not lose the question.
  TimeMgr.clearAll()
  vi.advanceTimersByTime(5000)
  // A second show() while the spinner is up must not lead to a second question.
  spinner.show()
  vi.advanceTimersByTime(60_000)
  expect(question).toHaveBeenCalledOnce()
  const [text, answer, labels] = question.mock.calls[0]!
  expect([text, labels]).toEqual(['网络连接失败，是否重新连接？', { ok: '重新连接', cancel: '返回登录' }])
  answer(true)
  expect([again.mock.calls.length, node.active]).toEqual([1, true])
  // The same callback is used for both answers: yes left the node active, no hides it and sends
  // the closing message once.
  answer(false)
  expect([node.active, closed.mock.calls.length]).toEqual([false, 1])
})

test('on the login screen there is no way back to it', () => {
  const main = stage.find('Canvas/MainUI')
  // Detached and not destroyed, so that it can go back on the canvas for whatever runs later.
  main?.detach()
  spinner.show()
  vi.advanceTimersByTime(10_000)
  expect(question.mock.calls[0]?.[2]).toEqual({ ok: '重新连接' })
  if (main) stage.canvas.add(main)
})
