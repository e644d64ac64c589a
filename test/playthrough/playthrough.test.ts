/*
 * Logs a fresh account in and then repeats one round, a fight and after it everything that its
 * rewards allow, until the last checkpoint of the database is passed. Each round adds to the
 * shared list of defeats, moves on the minute at which all features were open, and stops the test
 * at once if the server has refused something. The minutes are computed, not measured: game time
 * plus a charge for every touch. What was left undone, the two clocks and the sync are looked at
 * after the last round, so an earlier failure hides them.
 */
import { expect, test } from 'vitest'
import { MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { seeded } from '#server/chance.ts'
import { isUnlocked } from '#server/unlock.ts'
import { game } from '#test/game.ts'
import { followTutorial } from '#test/tutorial.ts'
import { builtFeatures, opensOnTheWay } from './builtFeatures.ts'
import { tryNewFeatures, waitedInRoutinesMs } from './features.ts'
import { touchCount } from './finger.ts'
import { featuresWithoutRoutine, leftUndone } from './leftUndone.ts'
import { attemptCheckpoint, clearMap } from './mainLine.ts'
import { returnTo, tap } from './player.ts'
import { canSummonTen, summonHeroes } from './routines/summons.ts'
import { earnTitle, finishStage, followTaskBar } from './tasks.ts'
import { dressTeam, raiseTeam, teamLevel } from './team.ts'

// A new account plays the whole game by taps alone. With other luck, and a line for each fight:
// SEED=2 DIARY=1 npm test -- playthrough

const { SEED, DIARY } = process.env
const LOGIN = 'Canvas/loading/ui'
const START = `${LOGIN}/btn_denglu_kaishiyouxi`
const FIRST_CHAPTER = 1
const MAX_DEFEATS = 3
/** What a person takes longer for each touch, to read and to decide. */
const THINKING_MS = 1.5 * SECOND_MS

const user = UserModel.instance

async function logIn(): Promise<void> {
  await game.launch()
  // Any non-empty SEED counts, even 0, since it is a string here. Without one, the luck differs
  // from run to run.
  if (SEED) Math.random = seeded(Number(SEED))
  // The first tap logs the account in at the gateway, which brings the notices and the agreements.
  await tap(START, `${LOGIN}/xieyi/dk_common_gouxuan`, START)
  await followTutorial()
  await returnTo()
}

/**
 * Runs once before the first fight and then after each one, whether it was won or lost.
 */
async function betweenFights(): Promise<void> {
  await clearMap()
  await tryNewFeatures()
  await followTaskBar()
  await dressTeam()
  await finishStage()
  await earnTitle()
  if (canSummonTen()) await summonHeroes()
}

// The evening takes minutes, so this is said before it begins.
test('each feature has a routine in test/playthrough/routines', () => {
  expect(featuresWithoutRoutine()).toEqual([])
})

test('a new player gets through the main line in an evening, and uses every feature on his way', {
  timeout: 15 * MINUTE_MS,
}, async () => {
  await logIn()
  const began = user.logindata?.registerTime ?? 0
  // Waits inside routines are taken off and thinking time is added. With 60 minutes since
  // registration, 10 of them waited in routines, and 400 touches at 1.5 seconds each (10 minutes),
  // the result is 60.
  const minutesPlayed = () =>
    Math.round((game.now - began - waitedInRoutinesMs() + touchCount() * THINKING_MS) / MINUTE_MS)
  const defeats: number[] = []
  let minutesUntilAllOpen = 0

  await betweenFights()
  while (user.maxCheckpointId !== DBMgr.checkpointIds.at(-1)) {
    const { id, name, chapterId, BattlePower } = DBMgr.data.ThreadCheckpointsDB[user.curCheckpointId]!
    const team = `level ${teamLevel()}, power ${AttMgr.totalFight} of ${BattlePower}`
    if (DIARY) process.stdout.write(`${minutesPlayed()} min ${name}: ${team}\n`)
    await attemptCheckpoint()
    // The id was read before the fight, because the current checkpoint may have moved on since. A
    // highest checkpoint still below it means that the fight was lost.
    if (user.maxCheckpointId < id) {
      defeats.push(id)
      // A defeat in the first chapter fails at once, and so does a fourth one anywhere. Otherwise
      // the team gains two levels before the next try.
      expect(chapterId !== FIRST_CHAPTER && defeats.length <= MAX_DEFEATS, `defeats at ${defeats}`).toBe(true)
      await raiseTeam(teamLevel() + 2)
    }
    await betweenFights()
    // Overwritten after each fight while some feature is still locked, so what remains is the time
    // of the last round that ended with one closed.
    if (builtFeatures().some(row => opensOnTheWay(row) && !isUnlocked(game.player, row.id)))
      minutesUntilAllOpen = minutesPlayed()
    expect([...game.server.refusals, ...game.takeWarnings()], `after ${name}`).toEqual([])
  }

  // Soft checks, so that one run reports every kind of leftover and still goes on to the checks
  // below.
  for (const [what, left] of Object.entries(leftUndone())) expect.soft(left, what).toEqual([])
  expect(Math.abs(user.servertime - game.now), "the client's clock against the server's").toBeLessThan(SECOND_MS)
  if (DIARY) process.stdout.write(`All features were open after ${minutesUntilAllOpen} min\n`)
  expect(minutesUntilAllOpen, 'minutes until every feature is open').toBeLessThan(130)
  game.expectInSync()
})
