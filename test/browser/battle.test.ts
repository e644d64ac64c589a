/*
 * Lets a fight run by itself, in at most 60 rounds of pass(2), until the result window can be
 * read, then leaves through its button.
 */
import { expect, test } from 'vitest'
import { openGame } from './harness.ts'

const RESULT = 'prefab/result/newResult'

test('a fight is played to its result, and leads back to the main screen', async () => {
  const game = await openGame({ level: 10, heroLevel: 20, checkpoint: 101 })
  await game.fight({ auto: true })
  for (let seconds = 0; seconds < 120 && !(await game.read(`${RESULT}:`)); seconds += 2) await game.pass(2)
  await game.pass(3)
  await game.tap(`${RESULT}:right/btn_1`)
  expect(await game.read('Canvas/MainUI/topui')).toBeTruthy()
})
