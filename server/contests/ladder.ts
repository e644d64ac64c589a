import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { getRobotBaseID } from '#managers/db/robots.ts'
import type { ArenaRank } from '#modules/arena/messages.ts'
import { mailRankReward, type Player, pick, pickSome, powerOf, profileOf } from '#server/kit.ts'
import { lastEvening } from './evenings.ts'

declare module '#server/types.ts' {
  interface World {
    arena: {
      /** The ids from the best rank on; made-up opponents have negative ones. Empty until the first player comes. */
      ladder: number[]
      /** The evening up to which the daily rewards were sent; 0 before the first player. */
      settledUntil: number
    }
  }
}

const RIVALS = 5
/** Of them so many rank below the player. */
const WEAKER_RIVALS = 2
/** From far below a player meets rivals a good way up, near the top his neighbours. */
const RANKS_PER_STEP = 24
/** Each comes from so many ranks at least, so that a refresh brings others. */
const RANKS_PER_RIVAL = 3
/** Letters that nobody has read for so long would be gone. */
const MAX_EVENINGS = 30

/** The strongest first. */
const robotIds = () =>
  Object.values(DBMgr.data.RobotRanksDB)
    .sort((one, other) => other.fightingCapacity - one.fightingCapacity)
    .map(({ id }) => -id)

function ladderOf({ world: { arena } }: Player): readonly number[] {
  return arena.ladder.length ? arena.ladder : robotIds()
}

/** 0 for whoever hasn't come yet. */
export function rankOf(player: Player, id = player.uId): number {
  return ladderOf(player).indexOf(id) + 1
}

function editLadder(player: Player): number[] {
  const arena = player.editWorld('arena')
  if (!arena.ladder.length) arena.ladder = robotIds()
  return arena.ladder
}

/** Whoever comes for the first time begins at the foot. */
export function joinLadder(player: Player): void {
  if (!rankOf(player)) editLadder(player).push(player.uId)
}

/** Puts a player below the last made-up opponent who is stronger than he. */
export function placeByPower(player: Player): void {
  const ladder = editLadder(player)
  const power = powerOf(player.record)
  const isStronger = (id: number) => (DBMgr.data.RobotRanksDB[getRobotBaseID(id)]?.fightingCapacity ?? 0) > power
  if (ladder.includes(player.uId)) ladder.splice(ladder.indexOf(player.uId), 1)
  ladder.splice(ladder.findLastIndex(id => id < 0 && isStronger(id)) + 1, 0, player.uId)
}

/** The winner takes the rank of whom he has beaten, if that is better than his own. Answers by how many he rose. */
export function takeRankOf(player: Player, rival: number): number {
  const [own, taken] = [rankOf(player), rankOf(player, rival)]
  if (!own || !taken || taken > own) return 0
  const ladder = editLadder(player)
  ladder[taken - 1] = player.uId
  ladder[own - 1] = rival
  return own - taken
}

/** Five rivals from the best rank down: three above the player and two below him, or else more of the other kind. */
export function drawRivals(player: Player): number[] {
  const ladder = ladderOf(player)
  const own = rankOf(player)
  const below = Math.min(ladder.length - own, Math.max(WEAKER_RIVALS, RIVALS - (own - 1)))
  const above = Math.min(own - 1, RIVALS - below)
  const step = Math.max(RANKS_PER_RIVAL, Math.ceil(own / RANKS_PER_STEP))
  const stronger = ladder.slice(Math.max(0, own - 1 - above * step), own - 1)
  const weaker = ladder.slice(own, own + below * RANKS_PER_RIVAL)
  const drawn = [...drawFrom(stronger, above), ...drawFrom(weaker, below)]
  return ladder.filter(id => drawn.includes(id))
}

/** One from each part of a stretch; where the parts would be too short, any of them. */
function drawFrom(stretch: readonly number[], count: number): number[] {
  const length = stretch.length / count
  if (length < RANKS_PER_RIVAL) return pickSome(stretch, count)
  return Array.from({ length: count }, (_, part) =>
    pick(stretch.slice(Math.round(part * length), Math.round((part + 1) * length))),
  )
}

/** The ladder as a ranking; made-up opponents have only their id. */
export function ladderRanking(player: Player, first: number, last: number) {
  const rankList = ladderOf(player)
    .map((uId, index) => ({ uId, rank: index + 1 }))
    .filter(({ rank }) => rank >= first && rank <= last)
    .map(({ uId, rank }): ArenaRank => {
      const role = player.turn.role(uId)
      return role ? { ...profileOf(role), rank } : { uId, rank }
    })
  return { rankList, userRank: rankOf(player) }
}

/** Mails the rewards of the evenings that have passed to everybody on the ladder, wherever he is. */
export function settleEvenings(player: Player): void {
  const until = lastEvening(player.now)
  const { settledUntil, ladder } = player.world.arena
  if (settledUntil >= until) return
  player.editWorld('arena').settledUntil = until
  const passed = settledUntil ? Math.min(MAX_EVENINGS, Math.round((until - settledUntil) / DAY_MS)) : 0
  const bands = Object.values(DBMgr.data.ArenaRankingDB).map(({ ranking, dayReward }) => ({
    ranking,
    reward: dayReward,
  }))
  for (const [index, uId] of passed ? ladder.entries() : []) {
    const role = uId > 0 ? player.turn.player(uId) : undefined
    if (!role) continue
    for (let evening = 0; evening < passed; evening++) {
      mailRankReward(role, index + 1, { name: '竞技场日榜', bands })
    }
  }
}
