import type { Attribute } from '#db/AttritubeDB.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { type HeroGains, ownGains } from '#managers/att/gains.ts'
import { panelOf } from '#managers/att/panel.ts'
import type { Row } from '#model/db.ts'
import type { ById, HeroRecord, TeamRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { HeroSheet, PlayerTeam } from '#model/scene/RivalTeam.ts'
import { UserModel } from '#model/UserModel.ts'
import { creatureAttributes } from '#scene/vos/fighter/heroAttributes.ts'
import { infoOf, type PlayerRecord } from './Player.ts'
import { asPlayer, teamHeroes } from './profiles.ts'

// Opponents as the client fights and shows them, made from a real or made-up player or from the rows of a robot.

type Role = Readonly<PlayerRecord>
type RobotHero = Omit<Row<'RobotHeroDB'>, 'id'>

/** A role's saved team of a type; its main heroes where it has none. Other heroes may be named in their place. */
export function rivalTeam(role: Role, teamType: number, heroes = teamHeroes(role, teamType)): PlayerTeam {
  return asPlayer(role, () => {
    const { info } = UserModel.instance
    const members = heroes.flatMap(id => info.heroMap[id] ?? [])
    const byHero = <T>(read: (hero: HeroRecord) => T | undefined): ById<T> =>
      Object.fromEntries(members.flatMap(hero => [read(hero)].flatMap(value => (value ? [[hero.heroId, value]] : []))))
    const heroids = members.map(hero => hero.heroId)
    const team = teamRecord(info.teamMap[teamType], teamType, heroids)
    const powers = new Map(heroids.map(id => [id, AttMgr.myHeroFight(id)]))
    const owned = info.creaturMap?.[team.creaturId]
    const creature = owned && { ...owned, star: UserModel.instance.getCreaturStarLv(owned.creaturNo) }
    const treasure = info.activeGubaoMap[team.gubaoId]
    return {
      name: info.baseInfo.name,
      fightValue: [...powers.values()].reduce((sum, power) => sum + power, AttMgr.creaturFight(creature)),
      team,
      heroids,
      heroMap: byHero(hero => ({ ...hero, currFightingValue: powers.get(hero.heroId) ?? 0 })),
      heroAttrMap: byHero(hero => attributesOf(hero, ownGains(hero.heroId))),
      weaponMap: byHero(({ heroId }) => info.weaponMap[heroId]),
      weaponRefitMap: byHero(({ heroId }) => info.weaponRefitMap[heroId]),
      soulSuiteListMap: byHero(({ heroId }) => [SceneModel.mySoulSuite2Skill(heroId)].filter(Boolean)),
      occupationSkillMap: info.occupSkillMap,
      // The fight looks for the stars of the team's active treasure among the ancient ones.
      gubaoMap: {
        ...info.gubaoMap,
        ...(treasure && { [treasure.id]: { lv: 0, starLv: 0, ...info.gubaoMap[treasure.id], ...treasure } }),
      },
      gubaoSkillMap: info.gubaoSkillMap,
      ornamentsMap: Object.fromEntries(
        Object.entries(info.ornamentsMap).filter(([, one]) => powers.has(one.useHeroId)),
      ),
      epicExploitLv: info.epicExploitLv,
      teamCreatur: creature,
      creatur: creature,
      creaturAttr: creature && creatureAttributes(creature),
    }
  })
}

function teamRecord(saved: TeamRecord | undefined, teamType: number, heroes: readonly number[]): TeamRecord {
  const { leaderHeroId = 0, gubaoId = 0, creaturId = 0 } = saved ?? {}
  const leader = heroes.includes(leaderHeroId) ? leaderHeroId : (heroes[0] ?? 0)
  return { teamType, teamHeroIdList: heroes.join(','), leaderHeroId: leader, gubaoId, creaturId }
}

/** The same heroes, each with his attributes beside his growth: for previews, and for heroes who are hired. */
export function heroSheets(role: Role, heroes: readonly number[]): HeroSheet[] {
  const { heroMap, heroAttrMap, weaponMap, heroids } = rivalTeam(role, 0, [...heroes])
  const { occupSkillMap } = infoOf(role)
  return heroids.flatMap(id => {
    const hero = heroMap[id]
    if (!hero) return []
    const growth = { spSkillLv: occupSkillMap[hero.spSkillId]?.lv ?? 0, weaponStarLv: weaponMap[id]?.starLv ?? 0 }
    return { ...panelOfSheet(heroAttrMap[id]), ...hero, ...growth }
  })
}

/** The sheet of a robot's hero, from a row of any of the tables of robot heroes. His `spSkillId` is a row of `SkillDB`. */
export function robotSheet(row: RobotHero): HeroSheet {
  const { roleId, roleGrade: lv, Stars: starLv, roleOrder: realmLv, skillId: spSkillId } = row
  const hero = { heroId: roleId, roleId, lv, starLv, realmLv, spSkillId }
  const growth = { spSkillLv: 1, weaponStarLv: row.weaponStarID, currFightingValue: row.fightingCapacity }
  return { ...panelOfSheet(attributesOf(hero, {})), ...hero, ...growth }
}

function panelOfSheet({ hp = 0, atk = 0, physicsDef = 0, magicDef = 0, ...others }: ById<number> = {}) {
  return { ...others, hp, atk, physicsDef, magicDef }
}

/** All attributes that are not 0. The protocol spells one of them in a way of its own. */
function attributesOf({ roleId, starLv, lv, realmLv }: HeroRecord, gains: HeroGains): ById<number> {
  const panel = panelOf(roleId, starLv, lv, realmLv, gains)
  const values = (Object.keys(AttMgr.attName) as Attribute[]).map(key => [key, panel(key)] as const)
  return { ...Object.fromEntries(values.filter(([, value]) => value)), ignoDef: panel('IgnoDef') }
}
