/*
 * Moves the clock past the daily refresh, or past a whole week, and checks how the main screen and
 * its open windows respond.
 */
import { expect, test, vi } from 'vitest'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DAY_MS, MINUTE, MINUTE_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { game } from '#test/game.ts'
import { joinGuild } from '#test/guild.ts'
import { openFeatures } from '#test/tables.ts'
import { main } from './screen.ts'

const { SUMMON, GUBAOCALL, GUILDBANQUET, TRADER } = UIEnums

test('a window that is open at five asks once for what the new day brings', async () => {
  openFeatures(Feature.GUILD)
  await game.login({ grown: true }, { main: true, edit: joinGuild })
  await game.skipTo(SceneModel.getEveryDayRefreshTime() - MINUTE_MS)
  await game.ask(12531, { dish: 1 })
  for (const window of [SUMMON, GUBAOCALL, GUILDBANQUET, TRADER]) await game.open(window)
  const countRequests = () => ([10606, 12901, 12530, 11303] as const).map(id => game.server.asked(id).length)
  // Requests sent before the refresh are subtracted later, so that those of the new day are
  // counted alone.
  const before = countRequests()
  // The refresh was a minute away after the skip, so this goes at least two seconds beyond it.
  await game.pass(MINUTE + 2)
  expect(countRequests().map((count, index) => count - before[index]!)).toEqual([1, 1, 1, 1])
})

test('who sleeps through a whole week of the world boss still finds his button', async () => {
  await game.login({ checkpoint: 503, day: 2 }, { main: true })
  // The date alone jumps here: timers of the days in between do not run, as on a device asleep.
  vi.setSystemTime(game.now + 8 * DAY_MS)
  await game.pass(3)
  expect(main('ui_left/btnBoss').active).toBe(true)
})
