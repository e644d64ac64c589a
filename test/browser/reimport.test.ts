/*
 * Blocks the page's scripts to see that a window reports the failed load and opens at a second
 * try.
 */
import { expect, test } from 'vitest'
import { openGame } from './harness.ts'

const SHOP = 'prefab/Shop/Shop'

test('a window whose files could not be fetched opens once they can', async () => {
  const game = await openGame({ checkpoint: 110 })
  await game.page.route('**/assets/*.js', route => route.abort())
  await game.page.evaluate(`void window.__game.open('${SHOP}')`)
  await expect
    .poll(
      async () => {
        await game.page.clock.fastForward(1000)
        return game.problems.join()
      },
      { timeout: 30_000 },
    )
    .toContain('could not be loaded')

  await game.page.unrouteAll()
  await game.open(SHOP)
  expect(await game.read(`${SHOP}:btns`)).toContain('日常')
  // The failures were wanted here, but openGame expects this same array to be empty when the test
  // ends.
  game.problems.length = 0
})
