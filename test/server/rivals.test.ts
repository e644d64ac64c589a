/*
 * Turns a role's stored team into the opponent that a rival would meet, and checks which teams the
 * server agrees to store. The `save` helper sends message 10105, and the tests then read the same
 * role's record with the kit functions, so they see what the request left behind.
 */
import { expect, test } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import { heroSheets, powerOf, rivalTeam, robotSheet, teamHeroes } from '#server/kit.ts'
import { newRole } from './play.ts'

/**
 * The last hero of the list leads, so the order of the ids matters; an empty list sends leader 0.
 */
const save = (role: ReturnType<typeof newRole>, teamType: number, teamHeroIdList: number[], gubaoId = 0) =>
  role.ask(10105, {
    teamType,
    teamHeroIdList,
    leaderHeroId: teamHeroIdList.at(-1) ?? 0,
    assistHeroIdList: null,
    gubaoId,
  })

test('a rival fights with his saved team and all that he owns; without one, with his main heroes', () => {
  const role = newRole({ grown: true })
  const [treasure] = Object.values(role.info.activeGubaoMap)
  save(role, 21, [1003, 1001], treasure!.id)
  const rival = rivalTeam(role.record, 21)
  expect([rival.heroids, rival.team.leaderHeroId]).toEqual([[1003, 1001], 1001])
  expect(rival.fightValue).toBe(powerOf(role.record, [1001, 1003]))
  expect(rival.gubaoMap?.[treasure!.id]?.star).toBe(treasure!.star)
  expect(rivalTeam(role.record, 92).heroids).toEqual(role.info.mainHeroList)

  const [sheet] = heroSheets(role.record, [1001])
  const { lv, starLv, realmLv } = sheet!
  // The robot row gets the hero's own level, stars and realm, so a higher atk in the player's
  // sheet has to come from something else that he owns.
  const bare = robotSheet({
    ...Object.values(DBMgr.data.RobotHeroDB)[0]!,
    roleId: 1001,
    roleGrade: lv,
    Stars: starLv,
    roleOrder: realmLv,
  })
  expect(sheet!.atk).toBe(rival.heroAttrMap[1001]!.atk)
  expect(sheet!.atk).toBeGreaterThan(bare.atk)
})

test('no team is empty, and no hero stands in two teams of one series', () => {
  const role = newRole({ grown: true })
  role.change(({ info }) => {
    info.teamMap = {}
  })
  expect(() => save(role, 1, [])).toThrow('请至少上阵一名英雄')
  save(role, 5, [1001, 1002])
  // Types 5 and 8 may share hero 1001, while 7 clashes with 5 over 1002.
  save(role, 8, [1001])
  expect(() => save(role, 7, [1003, 1002])).toThrow('不能同时在两支队伍中上阵')
  expect(() => save(role, 10, [1001])).toThrow('不能同时在两支队伍中上阵')
  // Storing 5 again without 1002 frees that hero, so the very list refused for 7 is now taken.
  save(role, 5, [1001])
  save(role, 7, [1003, 1002])
  expect(teamHeroes(role.record, 7)).toEqual([1003, 1002])
})
