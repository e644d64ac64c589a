/*
 * Guards the difficulty of two towers by letting whole fights run on automatic and reading the
 * result that the client sends to the server. Each case sets one level for the heroes and places
 * the player directly below the floor in question. Floors listed as won and lost bound the balance
 * from both sides: 2010 falls at level 28 but holds at 16.
 */
import { expect, test } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import { game } from '#test/game.ts'
import { fight } from '#test/scene/fight.ts'

/** The tower of the beasts, open on Wednesdays, on which tests begin. */
const [TOWER, BEASTS] = [401, 4]

test.each([
  { id: 1001, heroLevel: 6, wins: true },
  { id: 1008, heroLevel: 13, wins: true },
  { id: 2010, heroLevel: 28, wins: true },
  { id: 2010, heroLevel: 16, wins: false },
  { id: 3020, heroLevel: 48, wins: true },
])(
  'the first three heroes at level $heroLevel, without any gear, beat floor $id: $wins',
  async ({ id, heroLevel, wins }) => {
    const { GuixuChapterDB } = DBMgr.data
    // The row that names this floor as its successor is the one cleared last; a floor without a
    // predecessor gives 0.
    const maxStorey = Object.values(GuixuChapterDB).find(({ postpositionId }) => postpositionId === id)?.id ?? 0
    await game.login(
      { checkpoint: 610, level: 60, heroLevel },
      { main: true, edit: ({ info }) => Object.assign(info, { maxStorey }) },
    )
    // The row is spread into a new object, so fields set on it during the fight do not reach the
    // table.
    await fight.start({ auto: true, scene: { guixu: { ...GuixuChapterDB[id]! } } })
    await fight.untilResult()
    expect(game.server.asked(10703)).toMatchObject([{ isWin: wins }])
  },
)

test.each([
  { id: 401001, heroLevel: 20, wins: true },
  { id: 401008, heroLevel: 31, wins: true },
  { id: 401018, heroLevel: 28, wins: false },
])(
  'the first three beasts at level $heroLevel, without any gear, beat floor $id of their tower: $wins',
  async ({ id, heroLevel, wins }) => {
    const floor = DBMgr.data.RaceChapterDB[id]!
    const team = DBMgr.herolist.filter(({ racialType }) => racialType === BEASTS).map(hero => hero.id)
    // Cuts everything from the fourth hero on.
    team.splice(3)
    await game.login(
      { checkpoint: 610, level: 60, heroLevel, team },
      { main: true, edit: ({ replies }) => Object.assign(replies[14201].maxStoreyMap, { [TOWER]: floor.frontId }) },
    )
    await fight.start({ heroes: team, auto: true, scene: { raceTower: { ...floor } } })
    await fight.untilResult()
    expect(game.server.asked(14202)).toMatchObject([{ isWin: wins }])
    // A win moves the record to this floor, a defeat leaves it at the one before.
    expect(game.player.replies[14201].maxStoreyMap[TOWER]).toBe(wins ? id : floor.frontId)
  },
)
