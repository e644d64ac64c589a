/*
 * Follows the totals of an activity from the window that sums them up to the place where they are
 * earned and back again. The sums are read from labels, so each test opens the window after its
 * preparations and opens it again once something has changed.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const { REWARDTOTALACTY: WINDOW, ZANDORACTIVITY: CLEARANCE } = UIEnums

test('each source tells what it has brought; its button leads there, and the sums grow', async () => {
  await game.login({ checkpoint: 205 }, { main: true })
  const sumOfTickets = () => client.read(`${WINDOW}:progressLbl1`).split('/').map(Number)
  // A function, not a stored cell, because the window is closed and opened again in between and
  // the cell has to be looked up anew.
  const clearance = () => client.cells(`${WINDOW}:scrollView`)[1]!
  await game.open(WINDOW)
  const [before = 0, all] = sumOfTickets()
  // The second number is the sum of the first goal of every source.
  expect(all).toBe(DBMgr.rewardTotalArr.reduce((sum, { goal }) => sum + Number(goal[0]?.[1]), 0))
  await game.tap(clearance().need('btnGo'))
  expect([UIMgr.isShow(WINDOW), UIMgr.isShow(CLEARANCE)]).toEqual([false, true])
  await game.tap(`${CLEARANCE}:btnOneKey`)
  await game.open(WINDOW)
  // Compared with the sum read earlier, since the login may already have brought some. The same 9
  // appear in the source's own count.
  expect(sumOfTickets()).toEqual([before + 9, all])
  expect(
    clearance()
      .need('state2')
      .children.map(goal => client.texts(goal).at(-1)),
  ).toEqual(['9/42', '350/2250'])
})

test('a source is completed with one of its goals, and its counts stop there; else it ends with its activity', async () => {
  // Changed before the login and the opening, so that what the player has brought in by day 12 is
  // measured against a goal of 100. The label then reads 100/100, however much more it was.
  DBMgr.data.RewardTotalDB[1]!.goal = [[ItemEnums.GOLD, 100]]
  await game.login({ checkpoint: 205, day: 12 }, { main: true })
  await game.open(WINDOW)
  // Both marks are looked up in each cell, so a row with one entry also proves that the other mark
  // is hidden.
  const marks = client
    .cells(`${WINDOW}:scrollView`)
    .map(cell => ['completed', 'ended'].filter(mark => cell.need(mark).active))
  expect(marks.slice(0, 4)).toEqual([['completed'], [], [], ['ended']])
  expect(client.read(client.cells(`${WINDOW}:scrollView`)[0]!.need('state1/progressLbl'))).toBe('100/100')
})
