/*
 * Plays the weekly contest for the sage seats, with roles that share seats because they enter the
 * same BareServer. A climb takes two messages: 14521 opens the fight and names the layer aimed at,
 * and 14522 reports the outcome and answers with whoever then holds the seat. Messages 14531 and
 * 14532 do the same for seats shared between servers, and 14524 and 14534 read a seat. Each test
 * skips to Tuesday before its first fight.
 */
import { expect, test } from 'vitest'
import { DAY_MS, HOUR_MS } from '#koru/utils/time.ts'
import { BareServer, type Role } from './play.ts'

/**
 * Seat numbers alone do not give the order: from 5 a move to 6 is refused as not higher, while a
 * move to 16 is accepted.
 */
const [LOWEST, METAL, SHARED_LOWEST] = [6, 5, 16]
const SEATS = 6

/**
 * The default makes a new server at each call, so two roles meet only when the same server is
 * passed for both.
 */
const enter = (server = new BareServer(), sId = 1): Role => server.enter({ grown: true }, undefined, sId)

/**
 * The request names the layer that the seat stands on now plus the layers to rise, which lets the
 * server notice that the seat has changed meanwhile. A seat on layer 1 with upgradeNum 1 is asked
 * for as stageId 2.
 */
function begin(role: Role, point: number, upgradeNum = 1): void {
  const { stageId = 0 } = role.ask(14524, { point })
  role.ask(14521, { point, upgradeNum, stageId: stageId + upgradeNum })
}

function climb(role: Role, point: number, isWin = true) {
  begin(role, point)
  return role.ask(14522, { isWin, point })
}

test('made-up players hold the seats but for one, and who climbs it has its bonus and title until somebody climbs higher', () => {
  const server = new BareServer()
  const [first, second] = [enter(server), enter(server)]
  first.skipToTuesday()
  const { rankList } = first.ask(14520)
  expect([rankList?.length, rankList?.filter(({ uId }) => uId).length]).toEqual([SEATS, SEATS - 1])

  expect(climb(first, LOWEST)).toMatchObject({ uId: first.uId, rewardMap: { 4: 50 } })
  expect([first.info.pointNum, first.info.baseInfo.headTitle]).toEqual([LOWEST, 54_506])
  expect(climb(second, LOWEST, false)).toMatchObject({ uId: first.uId, rewardMap: null })
  // The free seat began at layer 0 and the won climb raised it to 1. The lost attempt of the
  // second role counts as a defence and leaves the layer alone.
  expect(first.ask(14524, { point: LOWEST })).toMatchObject({ defendLocalNum: 1, defendNum: 1, stageId: 1 })

  expect(climb(second, LOWEST)).toMatchObject({ uId: second.uId })
  expect([first.info.pointNum, first.info.baseInfo.headTitle, second.info.pointNum]).toEqual([0, 0, LOWEST])
  const records = first.ask(14523, { point: LOWEST }).recordInfoList ?? []
  // Records come newest first, and stageNum 0 marks the climb that was lost.
  expect(records.map(({ uId, stageNum }) => [uId, stageNum])).toEqual([
    [second.uId, 1],
    [second.uId, 0],
    [first.uId, 1],
  ])
  // Pushes are read from the end, so the notice to the displaced holder has to be the last but one
  // with this id.
  expect(server.pushes.filter(({ id }) => id === 100_008).at(-2)).toMatchObject({
    to: [first.uId],
    data: { pointNum: 0 },
  })
})

test('of two who climb the same layer at once one sits there, and only he is paid', () => {
  const server = new BareServer()
  const [first, second] = [enter(server), enter(server)]
  first.skipToTuesday()
  // Both fights open on the same layer before either is settled, so the second result arrives when
  // the seat is already taken.
  for (const role of [first, second]) begin(role, LOWEST)
  expect(first.ask(14522, { isWin: true, point: LOWEST }).uId).toBe(first.uId)
  // A win that comes too late is no error: the answer names the real holder and pays nothing. Only
  // reporting a fight that is already settled throws.
  expect(second.ask(14522, { isWin: true, point: LOWEST })).toMatchObject({ uId: first.uId, rewardMap: null })
  expect(() => first.ask(14522, { isWin: true, point: LOWEST })).toThrow('战斗已结束')
})

test('a holder rises to higher seats only, leaves his old one, and never comes back from the shared ones', () => {
  const role = enter()
  role.skipToTuesday()
  climb(role, METAL)
  expect(() => begin(role, LOWEST)).toThrow('更高的席位')
  role.ask(14531, { point: SHARED_LOWEST, stageNum: 1, stageId: 1 })
  expect(role.ask(14532, { isWin: true, point: SHARED_LOWEST }).uId).toBe(role.uId)
  // The row of the old seat stays in the list with uId 0, so it counts as free again.
  expect(role.ask(14520).rankList?.find(({ point }) => point === METAL)?.uId).toBe(0)
  expect(() => begin(role, 1)).toThrow('更高的席位')
  expect(role.ask(14534, { point: SHARED_LOWEST }).sageInfo?.uId).toBe(role.uId)
})

test('layers, ranks and what has changed meanwhile are checked', () => {
  const role = enter()
  role.skipToTuesday()
  const stale = { point: METAL, upgradeNum: 1, stageId: 1 }
  expect(() => role.ask(14521, stale)).toThrow('已经易主')
  // Layer 0 plus 3 is consistent with the free seat, so it is the size of the step that is
  // refused.
  expect(() => role.ask(14521, { point: LOWEST, upgradeNum: 3, stageId: 3 })).toThrow()
  expect(() => role.ask(14521, { point: SHARED_LOWEST, upgradeNum: 1, stageId: 1 })).toThrow('没有这个席位')
  // Layer 99 plus 2 matches the 101 in the request, so the check for a changed seat passes and the
  // upper limit is what refuses it.
  role.change(player => Object.assign(player.editWorld('sage').seats[LOWEST]!, { stageId: 99 }))
  expect(() => role.ask(14521, { point: LOWEST, upgradeNum: 2, stageId: 101 })).toThrow('上限')
  role.change(player => {
    const { ladder } = player.editWorld('arena')
    // Moves the role to the end of the arena ladder, which gives it the worst rank. It has to
    // stand on the ladder already: indexOf would otherwise give -1, and splice would take the last
    // entry instead.
    ladder.push(...ladder.splice(ladder.indexOf(player.uId), 1))
  })
  expect(() => begin(role, METAL)).toThrow('排名不足')
})

test('players of several servers share the cross-server seats, until Sunday evening', () => {
  const server = new BareServer()
  const [first, second] = [enter(server), enter(server, 2)]
  first.skipToTuesday()
  first.ask(14531, { point: SHARED_LOWEST, stageNum: 1, stageId: 1 })
  first.ask(14532, { isWin: true, point: SHARED_LOWEST })
  expect(second.ask(14534, { point: SHARED_LOWEST }).sageInfo?.uId).toBe(first.uId)
  first.letTimePass(5 * DAY_MS + 9 * HOUR_MS)
  const { sageInfo } = second.ask(14534, { point: SHARED_LOWEST })
  // The layer is read afresh so that the request fits the seat, which leaves the closed week as
  // the reason for the refusal.
  const stageId = (sageInfo?.stageId ?? 0) + 1
  expect(() => second.ask(14531, { point: SHARED_LOWEST, stageNum: 1, stageId })).toThrow('已经结束')
})

test('a new week pays the holders once, also who is away, and opens all seats again', () => {
  const server = new BareServer()
  const [here, away] = [enter(server), enter(server)]
  here.skipToTuesday()
  climb(away, LOWEST)
  // nobody made up can climb so high
  here.change(player => Object.assign(player.editWorld('sage').seats[LOWEST]!, { stageId: 90 }))
  here.letTimePass(7 * DAY_MS)
  // The role that stayed asks twice before the other asks at all, so paying the same week again
  // would show as a second mail.
  for (const role of [here, here, away]) role.ask(14520)
  const mails = Object.values(away.record.notes.mails).filter(({ mailTitle }) => mailTitle === '圣位俸禄')
  expect([mails.length, away.info.pointNum]).toEqual([1, 0])
  expect(here.ask(14524, { point: LOWEST }).stageId).toBeLessThan(10)
})
