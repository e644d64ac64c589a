import { vi } from 'vitest'
import { Http } from '#koru/net/Http.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import type { Sample } from '#src/dev/sample.ts'
import { game } from '../game.ts'
import { openCase } from './Replay.ts'
import { differences, type Reading } from './reading.ts'

/** Controls that the player taps, at most. */
const MAX_TAPS = 3
/** A tab that is hidden for so long notices it. */
const AWAY = 12
/** Seconds in which a window follows what happened. */
const REST = 2
/** Any request would do; the reply to this one brings nothing of its own. */
const KEEP_ALIVE = 13712

/**
 * How a window differs from the same one in an undisturbed run, after the player has tapped, written and scrolled, his tab
 * has woken, and a reply has come that was asked for before the window opened. It is read while he still writes, and again
 * when he has finished.
 */
export async function whileInHand(id: WindowId, sample: Sample, isControl: boolean): Promise<string[]> {
  const taps = await findTaps(id, sample)
  if (!taps) return []
  const calm = await play(id, sample, taps, false)
  const other = await play(id, sample, taps, !isControl, isControl)
  return other.flatMap(([, shown = []], n) => differences(shown, calm[n] ?? []).map(entry => `${entry}${n ? ' after the edit' : ''}`))
}

/** Controls of different kinds that change what the window shows, and leave it open. */
async function findTaps(id: WindowId, sample: Sample): Promise<string[] | undefined> {
  const window = await openCase(id, sample)
  if (!window) return undefined
  const taps = new Map<string, string>()
  for await (const { path, changes } of window.tryControls()) {
    const kind = path.replace(/\d+/g, '')
    if (changes && !taps.has(kind)) taps.set(kind, path)
    if (taps.size === MAX_TAPS) break
  }
  return [...taps.values()]
}

/** Answers what the window reads in the seconds around two moments: while a box is being edited, and after that. */
async function play(
  id: WindowId,
  sample: Sample,
  taps: readonly string[],
  isDisturbed: boolean,
  hasOtherLuck = false,
): Promise<Reading[][]> {
  const window = await openCase(id, sample)
  if (!window) return []
  const arrive = game.server.hold(KEEP_ALIVE)
  Http.send(KEEP_ALIVE)
  if (!isDisturbed) arrive()
  await window.openFor(game.now)
  await window.use(taps)
  const look = async () => {
    const readings = [window.read()]
    while (readings.length < 3) {
      await game.pass(1)
      readings.push(window.read())
    }
    return readings
  }
  if (hasOtherLuck) Math.random()
  if (isDisturbed) vi.advanceTimersByTime(AWAY * SECOND_MS)
  else await game.pass(AWAY)
  await game.pass(REST)
  if (isDisturbed) arrive()
  await game.pass(REST)
  const busy = await look()
  window.endEdit()
  await game.pass(REST)
  return [busy, await look()]
}
