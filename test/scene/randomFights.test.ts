import { beforeAll, expect, test } from 'vitest'
import { enterBattlefield, playFight } from './random/play.ts'
import { notYetSeen } from './random/watch.ts'

// Fights on the real controller between fighters whose skills are drawn at random. For a long run:
// FIGHTS=2000 npm test -- randomFights

const FIRST_FIGHT = Number(process.env.FIRST_FIGHT ?? 1)
const FIGHTS = Number(process.env.FIGHTS ?? 0)
/** Without a given number, fights are played until everything has acted, which must not take more than this. */
const MOST_FIGHTS = 150
/** A long fight is 2,000 frames of computing; this leaves room for a busy machine. */
const MS_FOR_A_FIGHT = 20_000
const THREE_FIGHTS = { timeout: 3 * MS_FOR_A_FIGHT }

beforeAll(enterBattlefield)

test('the same seed gives the same fight, whatever came before', THREE_FIGHTS, async () => {
  const first = await playFight(FIRST_FIGHT)
  await playFight(FIRST_FIGHT + 1)
  expect(await playFight(FIRST_FIGHT)).toEqual(first)
})

test('every effect, passive, action and skill object acts, and every fight ends without a fault', {
  timeout: (FIGHTS || MOST_FIGHTS) * MS_FOR_A_FIGHT,
}, async () => {
  const goesOn = (played: number) => (FIGHTS ? played < FIGHTS : played < MOST_FIGHTS && notYetSeen().length > 0)
  for (let played = 0; goesOn(played); played++) await playFight(FIRST_FIGHT + played)
  if (!FIGHTS || FIGHTS >= MOST_FIGHTS) expect(notYetSeen()).toEqual([])
})

test('a fight goes on without the rows that are missing', THREE_FIGHTS, async () => {
  for (const seed of [1, 2, 3]) await playFight(seed, 0.2)
})
