import { vi } from 'vitest'
import { Http } from '#koru/net/Http.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import type { Sample } from '#src/dev/sample.ts'
import { game } from '../game.ts'
import { openCase, type Replay } from './Replay.ts'
import { differences, type Reading } from './reading.ts'

const MAX_TAPS = 3
/** Seconds without a frame after which the tab knows that it was hidden. */
const AWAY = 12
/** Seconds in which a window follows what happened. */
const REST = 2
/** Its reply brings nothing of its own. */
const KEEP_ALIVE = 13712

/** What happens to the window: the tab wakes and a late reply comes; or only chance runs another way from then on. */
type Course = 'calm' | 'disturbed' | 'other luck'

/**
 * How a window that the player is busy with differs from the same one in a calm run: while he still writes into it, and
 * when he has finished.
 */
export async function whileInHand(id: WindowId, sample: Sample, isControl: boolean): Promise<string[]> {
  const window = await openCase(id, sample)
  if (!window) return []
  const taps = await findTaps(window)
  const [calm, calmAfterEdit] = await play(id, sample, taps, 'calm')
  const [other, otherAfterEdit] = await play(id, sample, taps, isControl ? 'other luck' : 'disturbed')
  return [...compare(other, calm), ...compare(otherAfterEdit, calmAfterEdit).map(entry => `${entry} after the edit`)]
}

function compare({ now }: Look, { around }: Look): string[] {
  return [...differences(now, around), ...moves(now, around)]
}

/** The rows of a list that was sorted anew read the same as before, but in another order. The first one is told. */
function moves(shown: Reading, calm: readonly Reading[]): string[] {
  const moved = calm.map(reading => {
    const order = reading.filter(entry => shown.includes(entry))
    return shown.filter(entry => reading.includes(entry)).find((entry, index) => entry !== order[index])
  })
  return moved.every(entry => entry !== undefined) ? [`- ${moved[0]} has moved`] : []
}

/** Controls that change what the window shows, one of each kind. */
async function findTaps(window: Replay): Promise<string[]> {
  const taps = new Map<string, string>()
  for await (const { path, changes } of window.tryControls()) {
    const kind = path.replace(/\d+/g, '')
    if (changes && !taps.has(kind)) taps.set(kind, path)
    if (taps.size === MAX_TAPS) break
  }
  return [...taps.values()]
}

/** Plays the case anew, and looks at the window during the edit and after it. */
async function play(id: WindowId, sample: Sample, taps: readonly string[], course: Course): Promise<[Look, Look]> {
  const window = await openCase(id, sample)
  if (!window) throw new Error(`${id} opened only once`)
  const arrive = game.server.hold(KEEP_ALIVE)
  Http.send(KEEP_ALIVE)
  if (course !== 'disturbed') arrive()
  await window.openFor(game.now)
  await window.use(taps)
  if (course === 'other luck') Math.random()
  if (course === 'disturbed') vi.advanceTimersByTime(AWAY * SECOND_MS)
  else await game.pass(AWAY)
  await game.pass(REST)
  if (course === 'disturbed') arrive()
  await game.pass(REST)
  const busy = await look(window)
  window.endEdit()
  await game.pass(REST)
  return [busy, await look(window)]
}

/** What a window reads, and the same with the seconds before and after it: countdowns may be a second apart. */
interface Look {
  now: Reading
  around: Reading[]
}

async function look(window: Replay): Promise<Look> {
  const before = window.read()
  await game.pass(1)
  const now = window.read()
  await game.pass(1)
  return { now, around: [before, now, window.read()] }
}
