import { onTestFinished, vi } from 'vitest'
import { stage } from '#engine'
import type { WindowId } from '#koru/ui/window.ts'
import { HOUR_MS, SECOND_MS } from '#koru/utils/time.ts'
import { addDays } from '#model/scene/days.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { game } from '../game.ts'
import { useUpDay } from './newDay.ts'
import { openCase } from './Replay.ts'
import { placeOf } from './reading.ts'

/** What has happened by then is at no turn a whole number of hours ago. */
const BEGINNING = new Date(2027, 0, 13, 12, 20)
const NIGHTS = 14
/** Hours at which something begins or ends on every day. */
const DAILY_TURNS = [0, 1, 5, 5.5, 6, 12, 21, 22]
/** Hours at which events begin and end. */
const EVENT_TURNS = [0, 5, 21]
const DAY_BEGINS = 5
/** The hour at which the player comes back after a night. */
const MORNING = 7.3
/** Seconds in which a window follows the waking tab before the turn comes. The clock never stands on a full second. */
const BEFORE = 2.63
/** Seconds in which it follows the turn. A fresh window, which opens a few seconds back, still opens after the turn. */
const AFTER = 5.37
/**
 * Frames in a second: few, for the two weeks are long. None of them falls on a full second after the window has opened, at
 * which lights that breathe are out.
 */
const FRAME_RATE = 9.7

/** How a window differs from a fresh one after each turn of two weeks. Each place is named once, with its first time. */
export async function throughFortnight(id: WindowId, sample: Sample, isControl: boolean): Promise<string[]> {
  const window = await openCase(id, sample, { at: BEGINNING })
  if (!window) return []
  const { rate } = stage
  onTestFinished(() => void Object.assign(stage, { rate }))
  stage.rate = FRAME_RATE
  const found = new Map<string, string>()
  // some cases have moved the server's clock on
  const lead = UserModel.instance.servertime - game.now
  for (const { day, hour } of turnsFrom(game.now + lead)) {
    const turn = day + hour * HOUR_MS - lead
    const isAsleep = hour === MORNING
    if (isAsleep || hour === DAY_BEGINS) {
      await game.edit(useUpDay)
      await window.openFor(game.now)
    }
    vi.setSystemTime(isAsleep ? turn : turn - BEFORE * SECOND_MS)
    await game.pass(isAsleep ? AFTER : BEFORE + AFTER)
    if (isControl) await window.openFor(game.now)
    for (const entry of await window.compare()) {
      const place = placeOf(entry)
      if (!found.has(place)) found.set(place, `${entry} on ${new Date(turn + lead).toString().slice(0, 21)}`)
    }
  }
  return [...found.values()]
}

/** The player sees each turn of one day happen, and sleeps through the next night. */
function* turnsFrom(start: number): Generator<{ day: number; hour: number }> {
  const midnight = new Date(start).setHours(24, 0, 0, 0)
  for (let night = 0; night < NIGHTS; night++) {
    const turns = night === 0 ? DAILY_TURNS : EVENT_TURNS
    for (const hour of night % 2 ? [MORNING] : turns) yield { day: addDays(midnight, night), hour }
  }
}
