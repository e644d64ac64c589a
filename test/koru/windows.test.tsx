/*
 * Tests the life of a window from the request to load it until it is gone. Prefabs come from a
 * small table, and each window notes what it hears, so the order of load, message and page can be
 * read from one list. The window manager keeps its state between tests and is cleared before each.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { type Piece, sources, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { client } from '../client.ts'

declare module '#types' {
  interface Events {
    FILLBOX: [text: string]
  }
}

const heard: string[] = []

class Box extends UIBase {
  override init(): void {
    this.popup = 1
    this.hear('FILLBOX', this.fill, true)
  }
  private fill(text: string): void {
    heard.push(text)
    // Hearing the message does not show the window by itself; fill() does, and so does jump().
    this.show()
  }
  override jump(page: number): void {
    heard.push(`page ${page}`)
    this.show()
  }
}

class Kept extends Box {
  override init(): void {
    // The base init runs first, so the window hears the same message and then changes how it is
    // kept and shown.
    super.init()
    this.autoDestroy = false
    this.fullScreen = true
  }
}

const id = 'prefab/x/Box'
const kept = 'prefab/x/Kept'
const pieces: Record<string, () => Piece> = {
  [id]: () => (
    <node use={Box}>
      <node name="pulic_btn_close" x={200} w={50} h={50} />
    </node>
  ),
  [kept]: () => <node use={Kept} />,
}

client.begin()
sources.prefab = async path => {
  const piece = pieces[path]
  if (!piece) throw new Error('no such file')
  return piece()
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  UIMgr.clearAll()
  heard.length = 0
})

test('messages to a window that loads arrive in order, once, after its callbacks', async () => {
  // Both calls come before the prefab is there and have to wait. The callback runs first, then
  // they follow in the order they were made; without a page number the jump gives 0.
  UIMgr.dispatch(id, 'FILLBOX', 'hello', () => heard.push('loaded'))
  UIMgr.jumpPage(id)
  await client.loaded()
  expect(heard).toEqual(['loaded', 'hello', 'page 0'])
  expect(UIMgr.isShow(id)).toBe(true)
})

test('a window that was still loading at the return to the login screen stays away until it is asked for again', async () => {
  UIMgr.show(id)
  // The load cannot be called back, so its result must be dropped when it arrives. The opening at
  // the end shows that the path is not blocked for good.
  UIMgr.clearAll()
  await client.loaded()
  expect([UIMgr.allModuleInstance, UIMgr.loadingModule]).toEqual([{}, {}])
  await client.open(id)
})

test('a window says when its entrance is over, closes by its button and leaves nothing', async () => {
  const ready = vi.fn()
  MsgMgr.on('INITED', ready)
  await client.open(id)
  vi.advanceTimersByTime(50)
  expect(ready).toHaveBeenCalledWith(id)
  const { node } = UIMgr.allModuleInstance[id]!
  // Scale and opacity have reached their final values when the message is sent.
  expect([node.scale, node.opacity]).toEqual([1, 255])
  // The window sets no handler for this button; the base class closes it by the node's name.
  client.tap(`${id}:pulic_btn_close`)
  expect([node.valid, UIMgr.isShow(id), stage.find('Canvas/MainUI/pop')?.children.length]).toEqual([false, false, 0])
  ResMgr.checkGc(999)
  // Once the window is gone and the check has run, no host may hold on to its resources.
  expect(ResMgr.hosts.size).toBe(0)
})

test('a kept window comes back as it was and tells the main screen that it covers it', async () => {
  const covers = vi.fn()
  MsgMgr.on('FULL_SCREEN', covers)
  const node = await client.open(kept)
  UIMgr.hide(kept)
  // Swapping a hidden window shows it. The node is the same because autoDestroy is off, and the
  // main screen has heard true, false and true.
  UIMgr.swap(kept)
  expect(UIMgr.allModuleInstance[kept]?.node).toBe(node)
  expect(covers.mock.calls.flat()).toEqual([true, false, true])
})

test('a gate that refuses lets nothing through, and a broken prefab does not hold up the tutorial', async () => {
  UIMgr.checkFunction = () => false
  UIMgr.show(id)
  expect(UIMgr.loadingModule).toEqual({})
  // The gate is shared, so it has to be removed before the next window is asked for.
  UIMgr.checkFunction = undefined
  const error = vi.spyOn(console, 'error').mockImplementation(() => {})
  UIMgr.show('prefab/x/Missing')
  await client.loaded()
  expect(error.mock.calls[0]?.[0]).toContain('prefab/x/Missing')
  // A failed load must also leave the list of loading windows, or whoever waits for that list to
  // empty would wait forever.
  expect(UIMgr.loadingModule).toEqual({})
})
