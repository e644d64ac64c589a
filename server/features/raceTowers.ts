/*
 * Handles the race towers, where a player climbs floor by floor with teams that meet a race
 * demand. Progress lives in the stored reply 14201: the highest floor by tower, the floors cleared
 * today and the boss rewards taken. A result arrives through 14202, which picks the next floor
 * itself, checks it as a sweep or as a fight, and then moves progress on. Rankings, badges and
 * boss rewards are derived from the highest floor, which made-up players get from a formula.
 */
import { Feature } from '#enums/Feature.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { RaceTowerSummary } from '#modules/raceTower/messages.ts'
import {
  bossRewardsOf,
  canCrush,
  type Floor,
  floorAfter,
  floorsOf,
  floorsPerDay,
  isOpenAt,
  meetsRaceDemand,
  raceTowers,
  teamTypeOf,
} from '#modules/raceTower/rules.ts'
import {
  amount,
  asPlayer,
  defineFeature,
  ensure,
  ensureUnlocked,
  fields,
  flag,
  Goal,
  grant,
  isBot,
  levelOf,
  type Player,
  type PlayerRecord,
  progress,
  Ret,
  ranking,
  row,
  strengthOf,
  teamHeroes,
} from '#server/kit.ts'
import { passRecords } from '#server/towers/passRecords.ts'

declare module '#server/types.ts' {
  interface Replies {
    14201: RaceTowerSummary
  }
}

const FIRST_BADGE = 116
const RANKS_SHOWN = 100
/** A fight that began before its tower closed still counts. */
const CLOSING_GRACE_MS = 10 * MINUTE_MS
/** The strongest made-up player has cleared this share of each tower. */
const BOT_SHARE = 0.6
/**
 * Floors reached by a grown player, in the order of raceTowers; 0 leaves that tower untouched.
 */
const GROWN_FLOORS = [12, 7, 5, 3, 0]

/**
 * Returns the id of a floor and not its position in the tower, with 0 for none.
 */
function highestFloor(role: Readonly<PlayerRecord>, tower: number): number {
  if (!isBot(role.uId)) return role.replies[14201].maxStoreyMap[tower] ?? 0
  const floors = floorsOf(tower)
  // everybody is better in some towers than in others
  const talent = (role.uId * tower) % 7
  // Example: 100 floors, a strength of 0.5 and a talent of 3 give 30 - 3 = 27, the floor at index
  // 27. For weak players the index can fall below 0, which finds nothing and counts as 0.
  return floors[Math.floor(floors.length * BOT_SHARE * strengthOf(role.uId)) - talent]?.id ?? 0
}

const rankingOf = (player: Player, tower: number) => ranking(player, role => highestFloor(role, tower), 1, RANKS_SHOWN)

function dueRewards({ record }: Player, tower: number) {
  const { awardIdList } = record.replies[14201]
  // Compares floor ids, so it depends on them rising within a tower. Rewards of earlier bosses
  // stay due until they are taken.
  return bossRewardsOf(tower).filter(
    ({ id, raceTowerId }) => raceTowerId <= highestFloor(record, tower) && !awardIdList.includes(id),
  )
}

function ensureSweepable(player: Player, floor: Floor): void {
  ensure(isOpenAt(floor.pagodaId, player.now), '今日该种族塔未开放')
  // Hero strength is computed inside asPlayer, because AttMgr takes no player as an argument and
  // has to work on this one's data.
  const isStrong = asPlayer(player.record, () =>
    canCrush(floor, Object.keys(player.info.heroMap), id => AttMgr.myHeroFight(id)),
  )
  ensure(isStrong, '战力不足，无法碾压')
}

function ensureFought({ now, record }: Player, floor: Floor): void {
  // Open now or ten minutes ago is enough. If a tower closes at midnight, a result sent at 00:07
  // passes by the second time.
  const wasOpen = [now, now - CLOSING_GRACE_MS].some(time => isOpenAt(floor.pagodaId, time))
  ensure(wasOpen, '今日该种族塔未开放', Ret.MUST_FIGHT)
  ensure(meetsRaceDemand(floor, teamHeroes(record, teamTypeOf(floor.pagodaId))), '阵容不符合种族要求', Ret.MUST_FIGHT)
}

export default defineFeature({
  replies: { 14201: { racePagodaNumMap: {}, maxStoreyMap: {}, awardIdList: [] } },

  messages: {
    14201: player => ({
      ...player.replies[14201],
      userRankMap: Object.fromEntries(
        raceTowers().map(({ pagodaId }) => [pagodaId, rankingOf(player, pagodaId).userRank]),
      ),
    }),

    /** There is no request at a fight's beginning. A sweep is a victory without any damage. */
    14202(player, ask) {
      ensureUnlocked(player, Feature.RACE_TOWERS)
      const { pagodaId } = row('RacePagodaDB', ask.pagodaId)
      const isWin = flag(ask.isWin)
      const { racePagodaNumMap, maxStoreyMap } = player.replies[14201]
      // The floor follows from the stored progress and not from the request, so no floor can be
      // skipped or cleared twice.
      const floor = floorAfter(pagodaId, highestFloor(player.record, pagodaId))
      ensure(floor, '已通关全部层数')
      const clearedToday = racePagodaNumMap[pagodaId] ?? 0
      // Victories alone raise this count, but once the limit is reached a defeat is refused as
      // well.
      ensure(clearedToday < floorsPerDay(), '今日通关层数已达上限')
      // A victory with damage 0 has to pass the strength check and is held to the tower being open
      // at this moment. Anything else, defeats included, is checked for the grace period and the
      // team's races.
      if (isWin && amount(fields(ask.challengeEndInfo).damage) === 0) ensureSweepable(player, floor)
      else ensureFought(player, floor)
      if (isWin) {
        maxStoreyMap[pagodaId] = floor.id
        racePagodaNumMap[pagodaId] = clearedToday + 1
      }
      // Counts for the goal after a defeat too; the defeat's grant below is an empty list.
      progress(player, Goal.RACE_TOWER_FIGHT)
      return { ...grant(player, isWin ? floor.clearanceReward : []), ...levelOf(player) }
    },

    14203(player, ask) {
      const { rankList, userRank } = rankingOf(player, row('RacePagodaDB', ask.pagodaId).pagodaId)
      // The ranking keeps its figure in value1; it is repeated as maxStorey for this list.
      return { rankList: rankList.map(entry => ({ ...entry, maxStorey: entry.value1 })), userRank }
    },

    14205(player, ask) {
      const { id, pagodaId } = row('RaceChapterDB', ask.id)
      return {
        recordFightValueList: passRecords(player, teamTypeOf(pagodaId), role => highestFloor(role, pagodaId) >= id),
      }
    },

    14206(player, ask) {
      const rewards = dueRewards(player, row('RacePagodaDB', ask.pagodaId).pagodaId)
      ensure(rewards.length, '没有可领取的奖励')
      // The due rewards are gathered once, marked and then granted together, so a repeated request
      // finds none left.
      player.replies[14201].awardIdList.push(...rewards.map(({ id }) => id))
      return grant(
        player,
        rewards.flatMap(reward => reward.BossReward),
      )
    },
  },

  newDay({ replies }) {
    // Only the daily counts start over; the highest floors and the claimed rewards stay.
    replies[14201].racePagodaNumMap = {}
  },

  badges: player =>
    Object.fromEntries(
      raceTowers().map(({ pagodaId }, index) => [FIRST_BADGE + index, dueRewards(player, pagodaId).length > 0]),
    ),

  grow({ replies }) {
    for (const [index, { pagodaId }] of raceTowers().entries()) {
      // Turns a count into an index: 12 floors mean index 11. A count of 0, or a tower beyond the
      // list, gives -1 and so no floor.
      const floor = floorsOf(pagodaId)[(GROWN_FLOORS[index] ?? 0) - 1]
      if (floor) replies[14201].maxStoreyMap[pagodaId] = floor.id
    }
  },
})
