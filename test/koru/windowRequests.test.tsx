/*
 * Tests how a window's requests depend on its buttons and on its life. The platform's request
 * function is replaced by one that stores the callback of each request, so a test decides when and
 * how it ends. Before each test a fresh window is opened, and its buy button sends a request and
 * is locked until that is settled.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { platform, sources } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { client } from '#test/client.ts'
import { useTables } from '#test/tables.ts'

declare module '#types' {
  interface Events {
    OPENSTALL: [hasWares: boolean]
  }
}

const STALL = 'prefab/x/Stall'
const KEEP_ALIVE = 13712
const drawn = vi.fn()
/** How each request that left the client can be ended. */
let sent: ((status: number, text: string) => void)[] = []
const reply = (ret: number) => JSON.stringify({ msgHead: { id: 3712 }, data: { ret, message: '' } })

class Stall extends UIBase {
  override init(): void {
    // The function decides from the event's value whether the window has something to show; false
    // ends it.
    this.openOn('OPENSTALL', hasWares => hasWares)
    // The data contain the number of requests sent so far, so a second tap would ask something
    // different. That it is not sent is due to the lock alone.
    this.tapRequest('buy', () => this.request(KEEP_ALIVE, { attempt: sent.length }, drawn))
  }
}

useTables()
client.begin()
sources.prefab = async () => (
  <node use={Stall}>
    <node name="buy" w={50} h={50} />
  </node>
)

beforeEach(async () => {
  // Only the timeouts are faked; promises go on as usual, which the awaited opening relies on.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  vi.spyOn(platform.http, 'request').mockImplementation((_, done) => {
    sent.push(done)
    return { abort() {} }
  })
  sent = []
  drawn.mockClear()
  Http.requestNum = 1
  await client.open(STALL, 'OPENSTALL', true)
})

afterEach(() => {
  UIMgr.clearAll()
  Http.clearAll()
  vi.useRealTimers()
})

// A refusal and a text that is not JSON have to free the button just as an answer does.
test.each([
  ['answer', () => sent[0]?.(200, reply(0))],
  ['refusal', () => sent[0]?.(200, reply(1))],
  ['unreadable reply', () => sent[0]?.(200, '{')],
])('a button that asks is locked until the %s', (_, end) => {
  client.tap(`${STALL}:buy`)
  client.tap(`${STALL}:buy`)
  expect(sent).toHaveLength(1)
  end()
  client.tap(`${STALL}:buy`)
  expect(sent).toHaveLength(2)
})

test('the lock holds while a lost request is repeated, and ends when that is given up', () => {
  client.tap(`${STALL}:buy`)
  // Status 0 stands for a lost request. It is sent again within 3000 ms, and the tap in between
  // does not count.
  sent[0]?.(0, '')
  client.tap(`${STALL}:buy`)
  vi.advanceTimersByTime(3000)
  expect(sent).toHaveLength(2)
  // The second loss is the last try, so the next tap sends a new request, the third.
  sent[1]?.(0, '')
  client.tap(`${STALL}:buy`)
  expect(sent).toHaveLength(3)
})

test('a window that has closed meanwhile is not drawn', () => {
  client.tap(`${STALL}:buy`)
  UIMgr.hide(STALL)
  sent[0]?.(200, reply(0))
  expect(drawn).not.toHaveBeenCalled()
})

test('a window with nothing to show ends itself', () => {
  UIMgr.hide(STALL)
  // The window is opened by the event itself, with a value that says there is nothing to show, and
  // no instance may remain.
  UIMgr.dispatch(STALL, 'OPENSTALL', false)
  return client.loaded().then(() => expect(UIMgr.allModuleInstance[STALL]).toBeUndefined())
})

test('what is asked again because a window opens or closes is no double tap', async () => {
  const changes = [() => UIMgr.hide(STALL), () => client.open(STALL, 'OPENSTALL', true)]
  // The same request goes out three times with a close and then an opening in between, and none
  // may be dropped as a repetition.
  Http.send(KEEP_ALIVE)
  for (const change of changes) {
    await Promise.resolve()
    await change()
    Http.send(KEEP_ALIVE)
  }
  expect(sent).toHaveLength(3)
})
