/*
 * Tests that of the games sharing one folder, one at a time has the players. The games are
 * Ownership objects within this process, each with a claim under way, and faked timers drive their
 * waiting. Clearing all timers plays a crash or a suspension: the object lives on but does nothing
 * by itself any more.
 */
import { mkdtempSync, readdirSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { Files } from '#server/Files.ts'
import { Ownership } from '#server/Ownership.ts'

const OWNER = 'has the players'

let folder = ''
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'players-'))
  vi.useFakeTimers()
  vi.spyOn(console, 'log').mockReturnValue()
  // Registered next to the folder's creation, this runs after a failed test too.
  onTestFinished(() => {
    vi.useRealTimers()
    vi.restoreAllMocks()
    rmSync(folder, { recursive: true })
  })
})

/** Stands for a process of its own, which ends where an error is thrown. */
function start(name: string) {
  const game = new Ownership(folder, name, reason => {
    throw new Error(reason)
  })
  // A refused claim becomes its message, so it can be compared like a success and leaves no
  // unhandled rejection.
  const outcome = game.claim().then(
    () => OWNER,
    (error: Error) => error.message,
  )
  return { game, outcome }
}

/** No game that runs now hears of anything any more. */
const suspendAll = () => vi.clearAllTimers()

test('who starts after a crash waits three seconds; of several one gets the players, and a later one learns where', async () => {
  expect(await start('killed').outcome).toBe(OWNER)
  suspendAll()

  const games = ['one', 'two', 'three'].map(start)
  // After 2900 ms nobody has won yet, and the folder holds a single file. The other 100 ms
  // complete the three seconds. Which game wins is left open.
  await vi.advanceTimersByTimeAsync(2900)
  expect(readdirSync(folder)).toEqual(['running.aside'])
  await vi.advanceTimersByTimeAsync(100)
  const outcomes = await Promise.all(games.map(({ outcome }) => outcome))
  expect(outcomes.filter(outcome => outcome === OWNER)).toHaveLength(1)

  const late = start('late')
  await vi.advanceTimersByTimeAsync(1000)
  expect(await late.outcome).toMatch(/already runs at (one|two|three) on /)
})

test('a game that was suspended while others had the players never saves again', async () => {
  const stale = start('stale')
  await stale.outcome
  suspendAll()
  const next = start('next')
  await vi.advanceTimersByTimeAsync(3000)
  expect(await next.outcome).toBe(OWNER)
  // The timers of the stale game are gone, so it learns of its loss only when ensure looks.
  expect(() => stale.game.ensure()).toThrow(/^The game at next on \S+ has the players now/)

  // Even with the players free again, the stale game stays shut out, since another one had them in
  // between.
  next.game.release()
  expect(() => stale.game.ensure()).toThrow('Another game has had the players')
  // after a good end there is no wait
  expect(await start('third').outcome).toBe(OWNER)
})

test('a game that was suspended in the middle of a save can’t finish it once another one plays', () => {
  // Files runs this callback in the middle of save. Opening the same folder there makes the save
  // fail, and nothing of it is left behind.
  const nextGameStarts = () => void new Files(folder)
  expect(() => new Files(folder, nextGameStarts).save([['shared', {}]])).toThrow('ENOENT')
  expect(readdirSync(folder)).toEqual([])
})
