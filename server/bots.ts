import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { botName } from './botNames.ts'
import { seeded } from './chance.ts'
import type { Feature } from './handlers.ts'
import { allHeroIds, portraitOf, setHeroLevel, setMainHeroes } from './heroes.ts'
import { freeze } from './json.ts'
import { completePlayer, newPlayer } from './newplayer.ts'
import { infoOf, type PlayerRecord } from './Player.ts'

/** Made-up players for rankings, friends, guilds and rivals: whole records that are never saved and never change. */

/** The ids of a game server's roles begin at its id times this. */
export const ROLES_PER_SERVER = 10_000
/** Counted from there; real players have the ids below. */
const FIRST_BOT = 9001
const BOTS_PER_SERVER = 36
const MAX_SERVER_ID = 99
const TEAM_SIZE = 3
/** The strongest has come so far through levels, stars and the main line: a player can pass him. */
const TOP_SHARE = 0.85
/** The Guixu tower lasts beyond the main line, so they have climbed less of it. */
const TOWER_SHARE = 0.75
const AGE_DAYS = 30

const made = new WeakMap<readonly Feature[], Map<number, readonly PlayerRecord[]>>()

export function serverOfRole(uId: number): number {
  return Math.floor(uId / ROLES_PER_SERVER)
}

export function isBot(uId: number): boolean {
  return uId % ROLES_PER_SERVER >= FIRST_BOT
}

/** The ids of a game server's made-up players, the strongest first. */
export function botIds(sId: number): number[] {
  return Array.from({ length: BOTS_PER_SERVER }, (_, index) => sId * ROLES_PER_SERVER + FIRST_BOT + index)
}

/** From just above 0 for the weakest to 1 for the strongest: features scale a made-up player's scores by it. */
export function strengthOf(uId: number): number {
  return 1 - ((uId % ROLES_PER_SERVER) - FIRST_BOT) / BOTS_PER_SERVER
}

/** Those of one game server, the strongest first. Handlers have them from `turn.roles` and `turn.role`. */
export function botsOf(sId: number, features: readonly Feature[]): readonly PlayerRecord[] {
  if (sId < 1 || sId > MAX_SERVER_ID) return []
  const servers = made.get(features) ?? new Map<number, readonly PlayerRecord[]>()
  const bots = servers.get(sId) ?? Array.from({ length: BOTS_PER_SERVER }, (_, i) => makeBot(sId, i, features))
  made.set(features, servers.set(sId, bots))
  return bots
}

function makeBot(sId: number, index: number, features: readonly Feature[]): PlayerRecord {
  const uId = sId * ROLES_PER_SERVER + FIRST_BOT + index
  const share = strengthOf(uId) * TOP_SHARE
  const random = seeded(uId)
  const record = newPlayer(uId, sId, `bot_${uId}`, Date.now() - AGE_DAYS * DAY_MS)
  const info = infoOf(record)

  const pool = allHeroIds()
  const team = Array.from({ length: TEAM_SIZE }, () => pool.splice(Math.floor(random() * pool.length), 1)).flat()
  setMainHeroes(info, team)
  const userLv = Math.ceil(Object.keys(DBMgr.data.LeaderLvUpDB).length * share)
  setHeroLevel(info, userLv)
  for (const hero of Object.values(info.heroMap)) {
    hero.starLv += Math.floor(((DBMgr.getRoleStarMax(hero.roleId) - hero.starLv) * share) / 2)
  }
  const userPic = portraitOf(team[0] ?? 0)
  const figure = Object.values(DBMgr.data.HeadsModelDB).find(({ roleId }) => roleId === team[0])
  Object.assign(info.baseInfo, { name: botName(sId, index), userLv }, userPic && { userPic })
  if (figure) info.baseInfo.headModel = String(figure.id)
  const checkpoints = DBMgr.checkpointIds
  info.mainLineInfoResult.maxCheckpointId = checkpoints[Math.floor(checkpoints.length * share)] ?? 0
  const storeys = DBMgr.guixuChapterIds
  info.maxStorey = storeys[Math.floor(storeys.length * share * TOWER_SHARE)] ?? 0
  return freeze(completePlayer(record, features))
}
