/*
 * Reads the hero map over and over and counts the 10221 requests that these reads set off, with
 * the unlock row changed to go by level or by stars.
 */
import { expect, test } from 'vitest'
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { game } from '#test/game.ts'

const readHeroes = () => UserModel.instance.heroMap

test.each<[opensWith: string, condition: number, parameter: number]>([
  ["a hero's level", 3, 1],
  // this check reads the heroes itself
  ['the first hero at his last star', 10, 0],
])('heroes get the first occupation skill that fits, asked for once a second at most: %s', async (_, ...unlock) => {
  const [condition, parameter] = unlock
  const row = DBMgr.data.FunctionUnlockDB[Feature.OCCUPATION_SKILLS]!
  Object.assign(row, { condition: [condition], parameter: [parameter] })
  await game.login()
  await game.edit(({ info }) => {
    info.occupSkillMap = { 12: { id: 12, lv: 1 } }
    info.heroMap[1003]!.starLv = 12
  })
  game.server.refuse(10221)
  // Each pass of 1.1 s outlasts the one-second limit, so round two may repeat the refused request;
  // round three adds none, since hero 1004 has skill 12 by then.
  for (const requests of [1, 2, 2]) {
    await game.pass(1.1)
    for (let k = 0; k < 3; k++) {
      readHeroes()
      await game.settle()
    }
    expect(game.server.asked(10221)).toEqual(Array(requests).fill({ heroToSpMap: { 1004: 12 } }))
  }
  expect(readHeroes()[1004]?.spSkillId).toBe(12)
})
