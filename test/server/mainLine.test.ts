/*
 * Plays main line fights by a start request and a result request, and checks that progress and
 * rewards follow only from a won fight that was really started.
 */
import { expect, test } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import { newRole } from './play.ts'

const challengeEndInfo = {
  damage: 1,
  eliminateNum: 0,
  oneEliminateNum: 0,
  twoEliminateNum: 0,
  lordNum: 0,
  monumentNum: 0,
}
const won = { isWin: true, challengeEndInfo }

test('each start has one result, and only a win passes the checkpoint', () => {
  const role = newRole()
  expect(() => role.ask(10103, won)).toThrow('战斗已结束')

  role.ask(10102)
  expect(role.ask(10103, { ...won, isWin: false })).toMatchObject({ win: false, maxCheckpointId: 0, rewardItemMap: {} })
  // The defeat has used up the start, so a win cannot be sent after it.
  expect(() => role.ask(10103, won)).toThrow('战斗已结束')

  role.ask(10102)
  const [item, count] = DBMgr.data.ThreadCheckpointsDB[101]!.firstReward[0]!
  expect(role.ask(10103, won)).toMatchObject({
    win: true,
    maxCheckpointId: 101,
    rewardItemMap: { [item]: Number(count) },
  })
  expect(() => role.ask(10103, won)).toThrow('战斗已结束')
})

test('no fight begins below the level of the checkpoint, or after the last one', () => {
  const role = newRole()
  const last = DBMgr.checkpointIds.at(-1)
  // Having passed the last but one, the player would face the last checkpoint, for which a new
  // player's level is too low.
  expect(() => newRole({ checkpoint: DBMgr.checkpointIds.at(-2) }).ask(10102)).toThrow('需要等级')
  role.change(({ info }) => Object.assign(info.mainLineInfoResult, { maxCheckpointId: last }))
  expect(() => role.ask(10102)).toThrow('已通关')
})
