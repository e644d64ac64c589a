/*
 * Queues fake paintings that push the mocked clock forward, and reads from one shared list in
 * which order they ran and where the event loop got a turn. The list is emptied before each test,
 * while the clock just runs on.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { log } from '#engine'
import { printInTurn } from '#src/render/slowPrints.ts'

/** What was painted, and between which of them frames and touches had their turn. */
const done: string[] = []
let now = 0

beforeEach(async () => {
  // Lets the immediates left by the test before run out, or they would write into the emptied
  // list.
  await new Promise(setImmediate)
  done.length = 0
  vi.spyOn(performance, 'now').mockImplementation(() => now)
})

const order = (name: string, milliseconds: number, isWanted?: () => boolean) =>
  printInTurn(() => {
    done.push(name)
    now += milliseconds
    // Several paintings at a stretch leave several immediates, but the first one's entry keeps the
    // others from adding a second frame.
    setImmediate(() => done.at(-1) !== 'frame' && done.push('frame'))
    return { end: () => done.push(`${name} ends`) }
  }, isWanted)

// At 15 ms the third picture brings the stretch to 45 and ends it; at 40 ms one picture is enough.
test.each([
  ['quick pictures are painted some at a stretch', 15, ['houyi', 'nezha', 'kuafu', 'frame', 'change']],
  ['slow ones are painted one by one', 40, ['houyi', 'frame', 'nezha', 'frame', 'kuafu', 'frame', 'change']],
])('%s, with frames and touches in between', async (_, milliseconds, expected) => {
  const prints = ['houyi', 'nezha', 'kuafu', 'change'].map(name => order(name, milliseconds))
  expect(done).toEqual([])
  await prints.at(-1)?.painting
  expect(done).toEqual(expected)
})

test('a picture that can not be painted holds up neither the others nor who waits for it', async () => {
  const error = vi.spyOn(log, 'error').mockReturnValue()
  const failing = printInTurn((): { end(): void } => {
    throw new Error('no canvas')
  })
  const next = order('houyi', 15)
  await Promise.all([failing.painting, next.painting])
  expect([failing.print, done[0]]).toEqual([undefined, 'houyi'])
  expect(error).toHaveBeenCalledOnce()
})

test('a list that was scrolled on has its new pictures first, and none of those that were given up', async () => {
  const first = order('houyi', 15)
  const passed = order('nezha', 15, () => false)
  const ended = order('kuafu', 15)
  const last = order('change', 15)
  ended.end()
  await Promise.all([passed, ended, last].map(({ painting }) => painting))
  // The unwanted picture is put behind the wanted one but still painted, while the one ended early
  // never is, though its promise resolves too.
  expect(done.filter(what => what !== 'frame')).toEqual(['houyi', 'change', 'nezha'])
  expect(ended.print).toBeUndefined()
  first.end()
  expect(done).toContain('houyi ends')
})
