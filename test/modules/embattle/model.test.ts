/*
 * Checks the rules of a team on the model and on the server, with no window involved. The first
 * tests set options on the shared EmbattleModel through `build` and read back the team, its leader
 * or the sorted pool. The last ones send saves as request 10105 and look at what is refused and
 * what UserModel then holds. Each case logs in first, because the teams and heroes belong to the
 * player.
 */
import { expect, test } from 'vitest'
import { TeamEnumMulti, TeamEnums } from '#enums/TeamEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { EmbattleModel } from '#modules/embattle/EmbattleModel.ts'
import type { EmbattleOptions } from '#modules/embattle/EmbattleOptions.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import { game } from '#test/game.ts'
import { FIRST_TEAM, Hero } from './editor.ts'

const { HOUYI, XINGTIAN, JINGWEI, KUAFU, CHANGE, NVJIAO } = Hero
const NO_WARRIORS = {
  scenebuff: [
    [1, 1],
    [2, 3],
  ],
  desc: '',
}

function build(options: EmbattleOptions): EmbattleModel {
  EmbattleModel.instance.data = options
  return EmbattleModel.instance
}

test.each<[string, EmbattleOptions, number[], number]>([
  ['a stored team keeps its order', { type: 1 }, FIRST_TEAM, KUAFU],
  ['a mode without a team copies the main one', { type: TeamEnums.GUILDBOSS }, FIRST_TEAM, KUAFU],
  ['a lesson does not', {}, [], 0],
  ['nor do several teams', { type: 11, isMulti: true, teamList: TeamEnumMulti.actBossMulti }, [], 0],
  ['a banned leader gives way to the first hero', { type: 1, jobs: NO_WARRIORS }, [JINGWEI, NVJIAO], JINGWEI],
])('%s', async (_, options, heroes, leaderHeroId) => {
  await game.login()
  // An opening with other bans comes first, so a ban that outlived it would change the team
  // expected below.
  build({ type: 1, jobs: { scenebuff: [[1, 3, 5]], desc: 'bans of the opening before' } })
  const team = build(options).getCurEmbattleTeam()
  expect([team.teamHeroIdList, team.leaderHeroId]).toEqual([heroes, leaderHeroId])
})

test('a team holds three heroes, guards in front, and always has a leader', async () => {
  await game.login({ heroes: [XINGTIAN] })
  const team = build({ type: 1 }).getCurEmbattleTeam()
  // The calls run from left to right: the team is full, then KUAFU leaves, then JINGWEI is refused
  // because she is already in it. KUAFU was the leader, so the lead has to pass on.
  expect([team.addHero(XINGTIAN), team.removeHero(KUAFU), team.addHero(JINGWEI)]).toEqual([false, true, false])
  expect(team.leaderHeroId).toBe(JINGWEI)
  team.addHero(XINGTIAN)
  expect(team.teamHeroIdList).toEqual([XINGTIAN, JINGWEI, NVJIAO])
  for (const hero of team.teamHeroIdList) team.removeHero(hero)
  // The team is empty by now, so the next hero to join must take the lead.
  team.addHero(KUAFU)
  expect(team.leaderHeroId).toBe(KUAFU)
})

test('the expedition drops the fallen, and takes no hired twin of a placed hero', async () => {
  await game.login()
  const hero = (roleId: number, health: object) => ({ roleId, lv: 1, starLv: 1, ...health })
  // KUAFU is out because his expeditionHp is 0, whatever his currHp says, while 1 is enough for
  // JINGWEI. The key 900001 is a hired hero with JINGWEI's roleId: he is able to fight, but she
  // already stands in the team.
  SceneModel.penglaiHerolist = {
    [KUAFU]: hero(KUAFU, { expeditionHp: 0, currHp: 9000 }),
    [JINGWEI]: hero(JINGWEI, { expeditionHp: 1 }),
    900001: hero(JINGWEI, { currHp: 5000 }),
  }
  const model = build({ type: TeamEnums.PL_PVE })
  expect(model.getCurEmbattleTeamHeroList()).toEqual([JINGWEI])
  expect([model.canFight(900001), model.teamAddHero(TeamEnums.PL_PVE, 900001)]).toEqual([true, false])
  expect(model.isTeamDiasbleCreatur).toBe(true)
})

test('the list has placed heroes first, then the featured one, and last who has no fights left', async () => {
  await game.login({ heroes: [HOUYI, XINGTIAN, CHANGE, 1008], stars: { [NVJIAO]: 5 } })
  WorldMapScene.instance.mapData = { heroChallengeMap: { [HOUYI]: 3, [KUAFU]: 3, [JINGWEI]: 1 } }
  const model = build({ type: TeamEnums.PVE_WORLDMAP, recommendId: 1008 })
  const pool = Object.keys(model.heroMap).map(Number)
  // The pool comes in by ascending id, so the order is all the work of the sort. KUAFU is placed
  // too, yet his 3 fights put him last beside HOUYI; JINGWEI with 1 fight keeps her place.
  expect(model.heroSort(pool)).toEqual([NVJIAO, JINGWEI, 1008, XINGTIAN, CHANGE, HOUYI, KUAFU])
})

test('a lent hero joins the pool without becoming the player’s', async () => {
  await game.login()
  // Id and level are lent as strings, and the level has to arrive as the number 10.
  expect(build({ type: 1, sphero: [`${CHANGE}`, '10'] }).heroMap[CHANGE]?.lv).toBe(10)
  expect(UserModel.instance.heroMap[CHANGE]).toBeUndefined()
})

const teamOf = (teamHeroIdList: (number | string)[], more = {}) => ({
  teamType: 1,
  teamHeroIdList,
  leaderHeroId: KUAFU,
  assistHeroIdList: null,
  ...more,
})

test.each([
  ['a stranger', teamOf([HOUYI])],
  ['one hero twice', teamOf([KUAFU, `${KUAFU}`])],
  ['an unknown type', teamOf(FIRST_TEAM, { teamType: 987_654 })],
  ['a treasure that is not owned', teamOf(FIRST_TEAM, { gubaoId: 1 })],
  ['a creature that is not owned', teamOf(FIRST_TEAM, { creaturId: 1 })],
  ['a locked monument', teamOf(FIRST_TEAM, { epicExploitId: 1 })],
])('the server refuses %s', async (_, team) => {
  await game.login()
  await expect(game.ask(10105, team)).rejects.toThrow('refused')
})

test('the server keeps what a save leaves out, stores no lesson, and lets a released creature go', async () => {
  await game.login({ grown: true })
  const creaturId = Object.values(UserModel.instance.creaturMap)[0]!.id
  await game.ask(10105, teamOf(FIRST_TEAM, { gubaoId: 1, creaturId }))
  await game.ask(10105, teamOf([JINGWEI]))
  // Type 0 is answered without an error even for the unknown hero 999, and nothing is stored. The
  // save before it named KUAFU as leader without placing him, so the lead went to JINGWEI.
  await game.ask(10105, teamOf([999], { teamType: 0 }))
  expect(UserModel.instance.getTeam(1)).toMatchObject({ leaderHeroId: JINGWEI, gubaoId: 1, creaturId })
  expect(UserModel.instance.getTeam(0)).toBeUndefined()
  await game.edit(({ info }) => void delete info.creaturMap?.[creaturId])
  expect(UserModel.instance.getTeam(1)?.creaturId).toBe(0)
})
