/*
 * Closes the login poster once without and once with a tap on `gou`, and after each asks the
 * popup's own check whether the poster is due again. The tick holds only for the current day.
 */
import { expect, test } from 'vitest'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { type Poster, popups } from '#managers/loginpop/popups.ts'
import { game } from '#test/game.ts'
import { openFeatures } from '#test/tables.ts'

openFeatures(Feature.CHAOS_SECRET_AREA)

const poster: Poster = { id: 1, url: '', startTime: 0, endTime: Number.MAX_SAFE_INTEGER }

async function isDue(): Promise<boolean> {
  game.server.amend(12812, poster)
  const due = popups.find(({ window }) => window === UIEnums.ACTIVITYGRAPH)?.check()
  // The check is begun before this and awaited after it, so that the server's answer can arrive in
  // between.
  await game.settle()
  return Boolean(await due)
}

test('a poster comes until the player wants no more of it today', async () => {
  await game.login({ grown: true })
  const seen: boolean[] = []
  for (const ticks of [0, 1]) {
    const window = await game.open(UIEnums.ACTIVITYGRAPH, 'ACTIVITYGRAPH', poster)
    if (ticks) await game.tap(window.need('gou'))
    await game.tap(window.need('pulic_btn_close3'))
    seen.push(await isDue())
  }
  // The skips add up, so the poster is checked one day and then seven days after the tick.
  for (const days of [1, 6]) {
    await game.skipTo(game.now + days * DAY_MS)
    seen.push(await isDue())
  }
  expect(seen).toEqual([true, false, true, true])
})
