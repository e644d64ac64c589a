import { expect, test, vi } from 'vitest'
import type { WindowId } from '#koru/ui/window.ts'
import { DAY_MS, HOUR_MS, SECOND_MS } from '#koru/utils/time.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { currentSeason } from '#server/clock.ts'
import type { Player } from '#server/Player.ts'
import { casesOf } from '#src/dev/cases.ts'
import { game } from '#test/game.ts'
import { useUpDay } from '#test/staysTrue/newDay.ts'
import { openCase } from '#test/staysTrue/Replay.ts'

// An open window follows each turn of its event: it then reads as if it had just been opened.

/** Seconds in which a window has all that a turn makes it ask for. */
const REST = 6

interface Turn {
  /** When it comes, on the server's clock; asked once the player is logged in. */
  at(): number
  /** Changes the player some hours before. */
  before?(player: Player): void
  /** No frame comes from the evening until the morning after. */
  asleep?: boolean
}

/** How a window that is open at a turn then differs from one that is opened afresh. */
async function differencesAfter(id: WindowId, name: string, { at, before, asleep }: Turn): Promise<string[]> {
  const sample = (await casesOf(id)).find(one => one.name === name)!
  const window = (await openCase(id, sample))!
  window.close()
  const turn = game.now + at() - UserModel.instance.servertime
  vi.setSystemTime(turn - 9 * HOUR_MS)
  await game.pass(REST)
  if (before) await game.edit(before)
  await window.openFor(asleep ? turn - 8 * HOUR_MS : turn - SECOND_MS)
  expect(window.isOpen).toBe(true)
  if (asleep) vi.setSystemTime(turn + 2 * HOUR_MS)
  await game.pass(REST)
  return window.compare()
}

const nextDay = () => SceneModel.getEveryDayRefreshTime()
const endOf = (activity: number) => () => ActivityModel.activityEndTime(activity) ?? 0

const dailyOffers = [
  ['prefab/Daoyun/DaoyunShop', 'grown'],
  ['prefab/ActivityTreasureHunting/ActivityTreasureHuntingShop', 'third layer'],
  ['prefab/ActivityTreasureHunting/ActivityTreasureHuntingTask', 'open'],
  ['prefab/activityworldboss/ActivityWorldBossTask', 'new'],
  ['prefab/summon/Chouka', 'normal'],
  ['prefab/public/ItemWay', 'ticket'],
  ['prefab/public/ItemWay2', 'stamina'],
] as const

test.each(dailyOffers)('%s offers anew what a day gives, after an ordinary 05:00', async (id, name) => {
  expect(await differencesAfter(id, name, { at: nextDay, before: useUpDay })).toEqual([])
})

test.each([
  ['prefab/summon/SummonHeroChoise', 'new'],
  ['prefab/summon/SummonPreview', 'plain'],
] as const)('%s knows the hero who joins on that day', async (id, name) => {
  // he joins on the third day of the newcomer's server
  expect(await differencesAfter(id, name, { at: () => nextDay() + DAY_MS })).toEqual([])
})

test("the labyrinth's ranking goes on with the next season", async () => {
  const at = () => currentSeason(game.player).end
  expect(await differencesAfter('prefab/chaosLabyrinth/ChaosLabyrinthRank', 'ranked', { at })).toEqual([])
})

const NEW_HERO = 31_001
const newHeroPages = [
  ['prefab/NewHeroActy/NewHeroActyMain', 'running'],
  ['prefab/NewHeroActy/AscendingStarActy', 'grown'],
  ['prefab/NewHeroActy/NewHeroActyPackage', 'packs'],
  ['prefab/NewHeroActy/NewHeroActySub', 'shop'],
  ['prefab/NewHeroActy/NewHeroActySub', 'card'],
  ['prefab/NewHeroActy/NewHeroActySummon', 'exchange'],
  ['prefab/NewHeroActy/NewHeroActyTrialRecord', 'fought'],
  ['prefab/NewHeroActy/NewHeroActyWeeklyCard', 'card'],
  ['prefab/NewHeroActy/NewHeroActyWelfare', 'days'],
  ['prefab/summon/summon', 'grown'],
] as const

test.each(newHeroPages.flatMap(([id, name]) => [false, true].map(asleep => [id, name, asleep] as const)))(
  '%s (%s) goes on with the next run of the new-hero event, asleep: %s',
  async (id, name, asleep) => {
    expect(await differencesAfter(id, name, { at: endOf(NEW_HERO), asleep })).toEqual([])
  },
)
