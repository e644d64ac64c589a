import { expect, test } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'

/** Floors of the races have longer ids. */
const isRace = (id: number) => id > 100_000

test.each([
  { id: 1001, heroLevel: 6, wins: true },
  { id: 1008, heroLevel: 13, wins: true },
  { id: 2010, heroLevel: 28, wins: true },
  { id: 2010, heroLevel: 16, wins: false },
  { id: 3020, heroLevel: 48, wins: true },
  { id: 401001, heroLevel: 20, wins: true },
  { id: 401008, heroLevel: 31, wins: true },
  { id: 401018, heroLevel: 28, wins: false },
])(
  'the first three heroes at level $heroLevel, without any gear, beat floor $id: $wins',
  async ({ id, heroLevel, wins }) => {
    const { RaceChapterDB, GuixuChapterDB } = DBMgr.data
    const result = isRace(id) ? 14202 : 10703
    const maxStorey = Object.values(GuixuChapterDB).find(({ postpositionId }) => postpositionId === id)?.id ?? 0
    await game.login(
      { checkpoint: 610, level: 60, heroLevel },
      { main: true, edit: ({ info }) => Object.assign(info, { maxStorey }) },
    )
    // these heroes are of several races, whom the tower itself would turn away
    if (isRace(id)) game.server.answer(result, { isWin: true })
    await fight.start({
      auto: true,
      scene: isRace(id) ? { raceTower: { ...RaceChapterDB[id]! } } : { guixu: { ...GuixuChapterDB[id]! } },
    })
    await fight.untilResult()
    expect(game.server.asked(result)).toMatchObject([{ isWin: wins }])
  },
)
