/*
 * Converts two different sources, the server's reply about a player and the local tables of
 * robots, into one Card, so that the code that draws it need not tell them apart. Both functions
 * only build values and send nothing.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { sortedEntries } from '#utils/record.ts'
import type { CardReply } from './messages.ts'
import type { ShownTeam } from './teamCards.ts'

/** What the player card shows, of a real player or of a robot. */
export interface Card {
  uId: number
  name: string
  picture: Num
  level: number
  frame: Num
  frameNumber?: string
  headTitle?: number
  rankTitle?: number
  power: number
  team: ShownTeam
  /** The id that is copied, and how it is written. */
  copiedId: string
  writtenId: string
  server: Num
  guild?: string | null
}

export function playerCard(reply: CardReply): Card {
  // The hero's id is the key of the map, as text. Written after the spread, it replaces any roleId
  // in the record: key '12' gives roleId 12.
  const heroes = sortedEntries(reply.heroMap ?? {}).map(([id, hero]) => ({ ...hero, roleId: Number(id) }))
  // The team's uId wins over the reply's for the id that is copied. With uId 3 and a team of uId
  // 8, the card keeps uId 3 but copies '8'.
  const id = reply.team?.uId ?? reply.uId
  return {
    uId: reply.uId,
    name: reply.userName,
    picture: reply.userPic,
    level: reply.userLv,
    frame: reply.userHeadsFrame,
    frameNumber: reply.userHeadsFrameExt,
    headTitle: reply.headtitle,
    rankTitle: reply.tianDaoId,
    power: reply.fightingValue,
    team: { heroes, treasure: reply.teamGubao, creature: reply.teamCreatur },
    copiedId: `${id}`,
    writtenId: `${id} `,
    server: reply.sName,
    guild: reply.guildName,
  }
}

/** Nothing where the tables have no such robot. */
export function robotCard(id: number): Card | undefined {
  const uId = GameTool.getRobotBaseID(id)
  const robot = DBMgr.data.RobotRanksDB[uId]
  if (!robot) return undefined
  // A rank without a hero in the table stays undefined instead of being dropped, so the others
  // keep their positions: with the second one unknown, the first and third stay first and third.
  const heroes = robot.ranks
    .map(rank => DBMgr.data.RobotHeroDB[rank])
    .map(hero => hero && { roleId: hero.roleId, lv: hero.roleGrade, starLv: hero.Stars })
  return {
    uId,
    name: robot.name,
    picture: robot.image,
    level: robot.leaderGrade,
    frame: '1',
    power: robot.fightingCapacity,
    team: { heroes },
    copiedId: `${uId}`,
    writtenId: `${uId}`,
    server: UserModel.instance.userSeverId,
  }
}
