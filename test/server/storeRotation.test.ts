/*
 * Follows the weekly events through a month of faked time: which one runs, what its shop redeems,
 * how its wheels fill and what is mailed at the end. `openServer` sets the clock before it makes
 * the role, and `goTo` moves it afterwards. Summons are added straight to the role's progress,
 * while claims and looks at an event go through requests.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import { Goal, grant, progress } from '#server/kit.ts'
import { newRole, type Role } from './play.ts'

const [HEROES, TREASURES, ARTIFACTS] = [24001, 24002, 24003] as const
/** The second of March is a Monday; the player comes on Wednesday. */
const goTo = (day: number, hour = 12) => vi.setSystemTime(new Date(2026, 2, day, hour))

function openServer(): Role {
  vi.useFakeTimers()
  goTo(4)
  return newRole({ checkpoint: 310 })
}

const summon = (role: Role, times: number) => role.change(player => progress(player, Goal.SUMMON, times))
const letters = (role: Role) => Object.values(role.record.notes.mails).filter(mail => mail.mailTitle.includes('盛会'))

afterEach(() => vi.useRealTimers())

test('the three events take turns from Monday to Monday, and one that is over answers with its own code', () => {
  const role = openServer()
  // An event counts as running when it answers. Code 107 means that it is not, and any other error
  // fails the test inside the catch.
  const running = () =>
    [HEROES, TREASURES, ARTIFACTS].filter(activityId => {
      try {
        return role.ask(14310, { activityId })
      } catch (cause) {
        expect(cause).toMatchObject({ ret: 107 })
        return false
      }
    })
  expect(running()).toEqual([HEROES])
  // The change comes on Monday at five and not at midnight, so at four the old event still
  // answers.
  goTo(9, 4)
  expect(running()).toEqual([HEROES])
  goTo(9, 5)
  expect(running()).toEqual([TREASURES])
  goTo(16)
  expect(running()).toEqual([ARTIFACTS])
  goTo(23)
  expect(running()).toEqual([HEROES])
  // The order message 13802 refuses with the same code as the event's own message.
  expect(() => role.ask(13802, { id: 56250 })).toThrow(expect.objectContaining({ ret: 107 }))
})

test('a tier of the redemption is closed until something of the one before it was redeemed', () => {
  const role = openServer()
  const inTier = (tier: number) => DBMgr.activityShopMap[HEROES]!.find(({ grade }) => grade === tier)!
  // This one grant also covers the second tier, which succeeds below without another, so the first
  // refusal is not for want of means.
  role.change(player => grant(player, inTier(1).price, 100))
  const redeem = (tier: number) => role.ask(14316, { activityId: HEROES, id: inTier(tier).id, num: 1 })
  expect(() => redeem(2)).toThrow('兑换上一档')
  redeem(1)
  redeem(2)
})

test('draws fill the wheels one after the other, until the ranks are settled on Sunday evening', () => {
  const role = openServer()
  const wheel = () => role.ask(14310, { activityId: HEROES })
  // With a taskId this claims one task, without one the prize of the wheel itself, which is
  // refused until its tasks are claimed.
  const claim = (taskId?: number) => role.ask(14311, { activityId: HEROES, taskId })
  summon(role, 20)
  // Twenty summons show as 5 here, so progress stops at the task's target.
  expect(wheel()).toMatchObject({ wheelId: 1, receiveState: false, taskStorageMap: { 56200: { progress: 5 } } })
  expect(() => claim()).toThrow('本轮')
  expect(() => claim(56210)).toThrow('尚未')
  for (const task of [56200, 56201, 56202]) expect(claim(task).taskStorageMap[task]).toMatchObject({ state: true })
  expect(() => claim(56200)).toThrow('尚未')
  expect(claim()).toMatchObject({ receiveState: true, itemNumMap: { 226: 50 } })
  expect(wheel()).toMatchObject({ wheelId: 2, receiveState: false })

  // The 20 summons from Wednesday and these 10 make 300 points, ten for each. An hour later the
  // ranks are settled, and another 100 summons add nothing.
  goTo(8, 20)
  summon(role, 10)
  expect(role.ask(14314, { activityId: HEROES, minRank: 1, maxRank: 100 })).toMatchObject({ points: 300 })
  goTo(8, 21)
  summon(role, 100)
  expect(role.ask(14314, { activityId: HEROES, minRank: 1, maxRank: 100 })).toMatchObject({ points: 300 })
  expect(letters(role)).toMatchObject([{ mailTitle: '奇珍阁·求仙盛会排行奖励' }])
})

test('what was earned but not claimed comes by mail when the event is over', () => {
  const role = openServer()
  summon(role, 60)
  // The clock passes the end of this event and the whole of the next one. A request for yet
  // another event is enough to bring the mails.
  goTo(18)
  role.ask(14310, { activityId: ARTIFACTS })
  // The letter for the rank comes first, so the second is the one with the unclaimed rewards.
  const [, unclaimed] = letters(role)
  expect(letters(role)).toHaveLength(2)
  // two wheels: three tasks of 20 and three of 40, and 50 and 100 for the wheels themselves
  expect(unclaimed?.reward).toContain('226:330')
})
