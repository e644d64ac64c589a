import { DAY_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { addDays } from '#model/scene/days.ts'
import { isBot, mailRankReward, type Player, type PlayerRecord, ranking, strengthOf, weekStart } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** What the player has escorted and robbed in the latest week in which he did so, and in the one before. */
    escortWeeks: Supplies[]
  }
  interface World {
    /** The week that is running; the one before has been paid. 0 before the first request. */
    escortWeek: { begin: number }
  }
}

interface Supplies {
  begin: number
  value: number
}

type Role = Readonly<PlayerRecord>

/** Of a full ship, for each step of its quality. Rankings show tens of thousands: smaller ones would look alike. */
const SUPPLIES_PER_QUALITY = 10_000
/** What the strongest made-up player brings home on a day. */
const SUPPLIES_A_DAY = 110_000

/** `share` is the part of the ship's goods, out of 1. */
export function addSupplies(player: Player, quality: number, share: number): void {
  const begin = weekStart(player.now)
  const [latest] = player.notes.escortWeeks
  if (latest?.begin !== begin) player.notes.escortWeeks = [{ begin, value: 0 }, ...(latest ? [latest] : [])]
  const [week] = player.notes.escortWeeks
  if (week) week.value += Math.round(SUPPLIES_PER_QUALITY * quality * share)
}

function suppliesOf(role: Role, begin: number, now: number): number {
  if (!isBot(role.uId)) return role.notes.escortWeeks.find(week => week.begin === begin)?.value ?? 0
  const days = (Math.min(now, addDays(begin, 7)) - begin) / DAY_MS
  return SUPPLIES_A_DAY * strengthOf(role.uId) * days
}

export function suppliesRanking(player: Player, first: number, last: number, weeksAgo = 0) {
  const begin = addDays(weekStart(player.now), -7 * weeksAgo)
  return ranking(player, role => suppliesOf(role, begin, player.now), first, last)
}

/** Mails the rewards of the week that has ended to everybody who has a rank, wherever he is. */
export function settleSupplies(player: Player): void {
  const [begin, ended] = [weekStart(player.now), player.world.escortWeek.begin]
  if (begin === ended) return
  player.editWorld('escortWeek').begin = begin
  if (!ended) return
  const { rankList } = ranking(player, role => suppliesOf(role, ended, player.now), 1, Number.POSITIVE_INFINITY)
  for (const { uId, rank } of rankList) {
    const role = isBot(uId) ? undefined : player.turn.player(uId)
    if (role) mailRankReward(role, rank, { name: '护送物资周榜', bands: Object.values(DBMgr.data.EscortrankingDB) })
  }
}
