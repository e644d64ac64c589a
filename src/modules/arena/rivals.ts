/*
 * Builds the team and the info record of an arena opponent, from configuration rows for a robot
 * and from a `CardReply` for a player. `robotTeam` and `playerTeam` both answer with a
 * `RivalTeam`; `robotInfo` and `playerInfo` add rank and standing to make a `RivalInfo`.
 * `loadDefence` sends the one request here, and its reply has the type that the two player
 * functions take.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroInfo, RivalInfo } from '#managers/tip/events.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { CardReply } from '#modules/friend/messages.ts'
import type { ArenaRival } from './messages.ts'
import { robotOf } from './rules.ts'

// Rivals as the info popup and the formation editor show them: players from the server's answer, others from their rows.

type ShownHero = Omit<HeroInfo, 'nodeId' | 'id'> & {
  heroId: number
  roleId: number
  lv: number
  starLv: number
  currFightingValue?: number
}

export interface RivalTeam {
  name: string
  power: number
  heroMap: ById<ShownHero>
  /** In the order of the line-up. */
  heroids: number[]
}

/**
 * Answers with a list of one hero, or an empty one when the row is missing, so that `flatMap` in
 * `robotTeam` drops an unknown id without leaving a gap.
 */
function robotHero(uId: number, id: number): ShownHero[] {
  const row = DBMgr.row('RobotHeroDB', id)
  if (!row) return []
  const { roleId, Stars: starLv, roleGrade: lv, roleOrder, skillId: spSkillId, weaponStarID, fightingCapacity } = row
  const panel = (key: 'atk' | 'hp' | 'physicsDef' | 'magicDef') =>
    AttMgr.panelAtt(key, roleId, starLv, lv, roleOrder > 0 ? roleOrder : 1)
  const heroBaseAttr = {
    atk: panel('atk'),
    hp: panel('hp'),
    physicsDef: panel('physicsDef'),
    magicDef: panel('magicDef'),
  }
  const ids = { uId, heroId: roleId, roleId, currFightingValue: fightingCapacity }
  return [{ ...ids, lv, starLv, realmLv: 1, spSkillId, spSkillLv: 1, weaponStarID, heroBaseAttr }]
}

export function robotTeam(robot: Row<'RobotRanksDB'>): RivalTeam {
  // A role that stands twice in `ranks` gets two places in `heroids` but one entry in `heroMap`,
  // the later one.
  const heroes = robot.ranks.flatMap(id => robotHero(-robot.id, id))
  return {
    name: robot.name,
    power: robot.fightingCapacity,
    heroMap: Object.fromEntries(heroes.map(hero => [hero.roleId, hero])),
    heroids: heroes.map(({ roleId }) => roleId),
  }
}

/** `names` says how a talent is to be named: by its skill for the editor, by its list for the popup. */
function playerHeroes(reply: CardReply, names: (id: number, level: number) => number): ById<ShownHero> {
  // Attributes and weapons are looked up by the original `key`, while the result is keyed by
  // `heroId`. A hero that brings neither id takes both from the key: '101' gives 101 for `roleId`
  // and `heroId`.
  const heroes = Object.entries(reply.heroMap ?? {}).map(([key, hero]): ShownHero => {
    const roleId = hero.roleId ?? Number(key)
    // Without an entry for the hero's skill, `talent` is undefined, its spread adds nothing, and
    // the hero keeps the skill fields of the reply.
    const talent = reply.occupationSkillMap?.[hero.spSkillId ?? 0]
    return {
      ...hero,
      ...{ roleId, heroId: hero.heroId ?? roleId },
      heroBaseAttr: reply.heroBaseAttrMap?.[key],
      weapon: reply.weaponMap?.[key],
      ...(talent && { spSkillId: names(talent.id, talent.lv), spSkillLv: talent.lv }),
    }
  })
  return Object.fromEntries(heroes.map(hero => [hero.heroId, hero]))
}

/**
 * '101,102' gives [101, 102]. An empty text splits into one empty piece, which has to go before
 * `Number` turns it into a hero 0.
 */
const idsOf = (list = '') => list.split(',').filter(Boolean).map(Number)

export function playerTeam(reply: CardReply): RivalTeam {
  return {
    name: reply.userName,
    power: reply.fightingValue,
    heroMap: playerHeroes(reply, SceneModel.realOccupationSkillid),
    heroids: idsOf(reply.team?.teamHeroIdList),
  }
}

/** Asks for the defence of a player. */
export function loadDefence({ rivalId }: ArenaRival, loaded: (reply: CardReply) => void): void {
  Http.send(11401, { uId: rivalId, teamType: TeamEnums.PVP_DEF }, loaded)
}

type Standing = Pick<RivalInfo, 'freeNum' | 'currRank'>

/**
 * Undefined means that the rival is a player, or that the robot has no row.
 */
export function robotInfo(rival: ArenaRival, standing: Standing): RivalInfo | undefined {
  const robot = robotOf(rival)
  if (!robot) return undefined
  const { heroMap, heroids, name, power } = robotTeam(robot)
  const { uId, tianDaoId, rank, location } = rival
  const shown = { userPic: robot.image, userLv: robot.leaderGrade, userName: name, fightingValue: power }
  // The line-up is a list of numbers here, but a text with commas in `playerInfo`.
  return { uId, tianDaoId, rank, location, ...shown, ...standing, heroMap, team: { teamHeroIdList: heroids } }
}

/**
 * Rank and location come from the rival as listed, not from the reply. Talents keep their own id,
 * which `playerTeam` translates into a skill.
 */
export function playerInfo(rival: ArenaRival, reply: CardReply, standing: Standing): RivalInfo {
  const { uId, userPic, userLv, userHeadsFrame, userHeadsFrameExt, userName, fightingValue } = reply
  return {
    ...{ uId, userPic, userLv, userPicFrame: userHeadsFrame, userHeadsFrameExt, userName, fightingValue },
    ...{ tianDaoId: reply.tianDaoId ?? 0, rank: rival.rank, location: rival.location },
    ...standing,
    heroMap: playerHeroes(reply, id => id),
    team: { teamHeroIdList: reply.team?.teamHeroIdList ?? '', gubaoId: reply.team?.gubaoId },
    teamCreatur: reply.teamCreatur ?? undefined,
  }
}
