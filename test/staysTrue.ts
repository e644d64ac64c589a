import { expect, test, vi } from 'vitest'
import { Http } from '#koru/net/Http.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { casesOf } from '#src/dev/cases.ts'
import type { Sample } from '#src/dev/sample.ts'
import { frame, game } from './game.ts'
import { throughFortnight } from './staysTrue/fortnight.ts'
import { whileInHand } from './staysTrue/inHand.ts'
import { useUpDay } from './staysTrue/newDay.ts'
import { openCase, type Replay } from './staysTrue/Replay.ts'
import { differences, placeOf } from './staysTrue/reading.ts'
import { isWanted } from './staysTrue/wishes.ts'

// An open window always reads as if it had just been opened, and keeps what the player has chosen, written and scrolled to.

/** Plays all events with all cases of all windows: `STAYS_TRUE=all npm test -- .windows/`. */
const isComplete = process.env.STAYS_TRUE === 'all'
/** Otherwise one of so many windows meets one event in its first case. */
const WINDOWS_FOR_ONE = 4
/** Each button that asks costs two logins. */
const TIMEOUT_MS = 180_000

const AWAY_MS = 10 * MINUTE_MS
/** Frames in which a window that was just opened has sent its requests. */
const SLOW_FRAMES = 20
/** Seconds in which a window follows what happened, its entrance and its replies included. */
const REST = 3

/** Lets something happen to a window, and answers how it then differs from one that is opened afresh. */
type Trial = (id: WindowId, sample: Sample, isControl: boolean) => Promise<string[]>

const trials: Record<string, Trial> = {
  'Monday 05:00 passes': whileOpen(async (window, isControl) => {
    if (!isControl) {
      await window.close()
      // the server's clock may be ahead
      const newDay = game.now + SceneModel.getEveryWeekRefreshTime() - UserModel.instance.servertime
      vi.setSystemTime(newDay - 10 * SECOND_MS)
      await game.pass(REST)
      await game.edit(useUpDay)
      await window.openFor(newDay - SECOND_MS)
    }
    await game.pass(1 + 2 * REST)
  }),

  'ten minutes pass without a frame': whileOpen(async (_, isControl) => {
    if (!isControl) vi.advanceTimersByTime(AWAY_MS)
    await game.pass(REST)
  }),

  async 'it is reopened before its first replies'(id, sample, isControl) {
    const window = await openCase(id, sample)
    if (!window) return []
    for (let opening = isControl ? 1 : 0; opening < 2; opening++) {
      await window.close()
      await window.send()
      for (let i = 0; i < SLOW_FRAMES; i++) frame()
    }
    await game.pass(REST)
    return window.compare()
  },

  'it is reopened before the reply to a button': afterEachButton((window, button, isControl) =>
    window.reopenDuring(button, isControl),
  ),

  async 'the replies to its refresh come after the reply to a button'(id, sample, isControl) {
    const window = await openCase(id, sample)
    return window && (await window.refresh()) ? refreshLate(id, sample, isControl) : []
  },

  async 'the server writes null for empty'(id, sample, isControl) {
    // both log in anew, so that they are dealt the same luck
    const plain = await openCase(id, sample, { writesNull: false })
    const { now } = game
    const expected = await plain?.readFresh(now)
    const other = await openCase(id, sample, { writesNull: !isControl })
    await other?.openFor(now)
    return expected ? differences(other?.read() ?? [], expected) : []
  },

  async 'it is opened without a line'(id, sample, isControl) {
    const window = await openCase(id, sample)
    if (!window) return []
    await window.close()
    game.server.isDown = !isControl
    const { requestNum } = Http
    // it would give up half a minute later
    Http.requestNum = 1
    await window.send()
    await game.pass(2 * REST)
    Http.requestNum = requestNum
    game.server.isDown = false
    await game.pass(2 * REST)
    return window.compare()
  },

  'the tab wakes while it is in hand': whileInHand,
  'two weeks pass': throughFortnight,
}

function whileOpen(happen: (window: Replay, isControl: boolean) => Promise<void>): Trial {
  return async (id, sample, isControl) => {
    const window = await openWithChoice(id, sample)
    if (!window) return []
    await window.openFor(game.now)
    await happen(window, isControl)
    return window.compare()
  }
}

/** Plays a case once for each button that asks the server. `tap` answers whether the window can be compared after it. */
function afterEachButton(
  tap: (window: Replay, button: string, isControl: boolean) => Promise<boolean>,
  choose = (buttons: string[]) => buttons,
): Trial {
  return async (id, sample, isControl) => {
    let window = await openCase(id, sample)
    if (!window) return []
    const buttons: string[] = []
    for await (const { path, asks } of window.tryControls()) if (asks) buttons.push(path)
    const found: string[] = []
    for (const button of choose(buttons)) {
      // what was tried may have left the window, or have used up what the button is for
      window = await openCase(id, sample)
      if (!window || !(await tap(window, button, isControl))) continue
      found.push(...(await window.compare()).map(entry => `${entry} after ${button}`))
    }
    return found
  }
}

const refreshLate = afterEachButton(
  (window, button, isControl) => window.refreshLate(button, isControl),
  onlyOneOfEachKind,
)

/** Buttons that differ in a number do the same. */
function onlyOneOfEachKind(buttons: string[]): string[] {
  const kindOf = (button: string) => button.replace(/\d+/g, '')
  return buttons.filter((button, index) => buttons.findIndex(other => kindOf(other) === kindOf(button)) === index)
}

/** Opens a case for a player who always taps its first tab or switch, writes and scrolls. */
async function openWithChoice(id: WindowId, sample: Sample): Promise<Replay | undefined> {
  let window = await openCase(id, sample)
  if (!window) return undefined
  let hasAsked = false
  let choice = ''
  for await (const { path, asks } of window.tryControls()) {
    hasAsked ||= asks
    if (asks) continue
    choice = path
    break
  }
  // what was tried may have begun a fight, or bought something
  if (hasAsked) window = await openCase(id, sample)
  if (window) window.choice = choice
  return window
}

const eventNames = Object.keys(trials)

/** How a window then differs from a fresh one. What is random differs without any event too, and doesn't count. */
export async function differencesWhen(event: string, id: string, sample: Sample): Promise<string[]> {
  const trial = trials[event]!
  const found = (await trial(id as WindowId, sample, false)).filter(entry => !isWanted(id, sample.name, event, entry))
  const random = found.length ? (await trial(id as WindowId, sample, true)).map(placeOf) : []
  return found.filter(entry => !random.includes(placeOf(entry)))
}

/** What is played with a window: everything, or what its name picks by chance, which stays the same on each run. */
function planOf(id: string, cases: readonly Sample[]): { sample: Sample; event: string }[] {
  if (isComplete) return cases.flatMap(sample => eventNames.map(event => ({ sample, event })))
  const draw = [...id].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 10_007, 0)
  const [sample] = cases
  const event = eventNames[Math.floor(draw / WINDOWS_FOR_ONE) % eventNames.length]
  return sample && event && draw % WINDOWS_FOR_ONE === 0 ? [{ sample, event }] : []
}

export async function testStaysTrue(ids: readonly string[]): Promise<void> {
  for (const id of ids) {
    for (const { sample, event } of planOf(id, await casesOf(id))) {
      test(`${id}: ${sample.name} stays true when ${event}`, { timeout: TIMEOUT_MS }, async () => {
        expect(await differencesWhen(event, id, sample)).toEqual([])
      })
    }
  }
}
