/*
 * Takes one named case for each listed window and has differencesWhen judge it across ten minutes
 * without a frame; an empty list means that nothing fell behind.
 */
import { expect, test } from 'vitest'
import { casesOf } from '#src/dev/cases.ts'
import { differencesWhen } from '#test/staysTrue.ts'

const windows = [
  ['prefab/auction/Auction', 'guild'],
  ['prefab/Guild/GuildBoss', 'fighting'],
  ['prefab/GuildBanquet/GuildBanquet', 'host'],
  ['prefab/creatur/CreaturGatherInfos', 'robbing'],
  ['prefab/WorldMap/WorldExplore', 'grown'],
  ['prefab/mainpanel/HangUpProfit', 'gathered'],
  ['prefab/escort/Escort', 'under way'],
] as const

test.each(windows)('%s (%s) goes by the clock when ten minutes pass without a frame', async (id, name) => {
  // The name has to match a case of that window, or sample is undefined in spite of the assertion.
  const sample = (await casesOf(id)).find(one => one.name === name)!
  expect(await differencesWhen('ten minutes pass without a frame', id, sample)).toEqual([])
})
