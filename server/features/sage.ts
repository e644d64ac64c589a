/*
 * Runs the fights over seats of two kinds, shared and not shared, which the seat's id tells apart.
 * A climb takes two requests: the first checks seat, rank and stage and stores the target with the
 * fight, and the second reads it back and either takes the seat or records a repelled attack. For
 * players with the feature, halls are settled and seats contested before the request is handled,
 * so every handler here reads the outcome of that.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { SageRecord, SageSeat } from '#modules/sage/messages.ts'
import { CLIMBS, CONTEST_TEMPLATE, hasLayer, hasRankFor, mayChangeSeat } from '#modules/sage/rules.ts'
import { rankOf } from '#server/contests/ladder.ts'
import {
  beginFight,
  Counter,
  dayStart,
  daysBetween,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  flag,
  grant,
  isPlayable,
  isUnlocked,
  type Player,
  profileOf,
  Ret,
  row,
  weekStart,
  whole,
} from '#server/kit.ts'
import { contestSeats, isShared, newHall, repel, seatAt, seatsOf, settleHalls, takeSeat } from '#server/sage/seats.ts'
import { servers } from './servers.ts'

declare module '#server/types.ts' {
  interface Fights {
    sage: { point: number; stageId: number }
  }
}

/** For the first seat that the player takes on a day. */
const REWARD: Pair[] = [
  [ItemEnums.GOLD, 50],
  [ItemEnums.JINGPO, 30],
]
/** Servers under maintenance send nobody. */
const RUNNING = [1, 2]

const rewards = new Counter('sage.rewards', 'day')

function listSeats(player: Player, shared: boolean): { rankList: SageSeat[] } {
  ensureUnlocked(player, Feature.SAGE_SEATS)
  const rankList = seatsOf(player, shared).map(([point, { uId, stageId }]) => ({
    point,
    stageId,
    ...holder(player, uId),
  }))
  return { rankList }
}

/**
 * An empty seat has the uId 0. It gets the same blank holder as an id for which no role is found,
 * so the reply keeps its shape.
 */
function holder({ turn }: Player, uId: number) {
  const role = uId ? turn.role(uId) : undefined
  if (!role) return { uId: 0, userName: '', userModel: 0 }
  const { userName, userModel } = profileOf(role)
  return { uId, userName, userModel }
}

/** A seat that a request names; its kind has to be the message's. */
function seatOf(player: Player, point: unknown, shared: boolean) {
  ensureUnlocked(player, Feature.SAGE_SEATS)
  const id = whole(point)
  // A seat of the other kind is treated like an unknown one, so both are refused by the same
  // check.
  const seat = isShared(id) === shared ? seatAt(player, id) : undefined
  ensure(seat, '没有这个席位')
  return { id, seat }
}

/**
 * The count for today is stored with its day and is not reset at midnight. If that day is not the
 * present one, the count is stale and reads as 0, while the total goes on.
 */
function defence({ now }: Player, { repelled }: NonNullable<ReturnType<typeof seatAt>>) {
  return { defendLocalNum: repelled.day === dayStart(now) ? repelled.today : 0, defendNum: repelled.all }
}

/** Climbs are checked as the windows do it; what has changed since they were opened refuses them. */
function beginClimb(player: Player, point: unknown, climb: unknown, stage: unknown, shared: boolean): void {
  const { id, seat } = seatOf(player, point, shared)
  const stageId = whole(stage)
  // Only climbs to shared seats need this contest; without a template row they are refused.
  const contest = DBMgr.activityTemplateMap[CONTEST_TEMPLATE]?.[0]
  ensure(!shared || (contest && isPlayable(player, contest)), DBMgr.getLang(2401 /* 本次跨服圣位之争已经… */))
  ensure(
    seat.uId !== player.uId && mayChangeSeat(player.info.pointNum ?? 0, id),
    DBMgr.getLang(2266 /* 你已有席位，只能挑战更… */),
  )
  ensure(hasRankFor(id, rankOf(player)), '斗法台排名不足')
  ensure(
    CLIMBS.some(one => one === whole(climb)),
    '请求有误',
  )
  // The client names the stage that it expects to reach. For a seat at stage 4 and a climb of 1
  // that is 5; if the seat has moved to 5 in the meantime, the sum is 6 and the climb is refused.
  ensure(stageId === seat.stageId + whole(climb), '席位已经易主，请重新挑战', Ret.OUT_OF_REACH)
  ensure(hasLayer(id, stageId), '该位置层数到达上限')
  beginFight(player, 'sage', { point: id, stageId })
}

/**
 * Seat and stage come from the stored fight; the client reports only the outcome. A win can still
 * fail to take the seat, because takeSeat has the last word. In that case neither a repelled
 * attack nor the reward of the day is booked.
 */
function endClimb(player: Player, isWin: unknown) {
  const { point, stageId } = endFight(player, 'sage')
  const isWon = flag(isWin)
  if (!isWon) repel(player, player.record, point)
  const isSeated = isWon && takeSeat(player, player.record, point, stageId)
  const isFirst = isSeated && rewards.used(player) === 0
  if (isFirst) rewards.use(player)
  // The seat is read again here, so that the reply names whoever holds it after the fight.
  return { rewardMap: isFirst ? grant(player, REWARD).rewardMap : null, uId: seatAt(player, point)?.uId ?? 0 }
}

/**
 * The records are copied one by one, so the reply does not share its objects with the seat.
 */
const recordsOf = (player: Player, point: unknown, shared: boolean): SageRecord[] =>
  seatOf(player, point, shared).seat.records.map(record => ({ ...record }))

export default defineFeature({
  world: { sage: newHall },
  fightRuns: { sage: ({ now }) => weekStart(now) },
  messages: {
    14520: player => listSeats(player, false),
    14530111: player => listSeats(player, true),

    14524(player, ask) {
      const { seat } = seatOf(player, ask.point, false)
      const { uId, userName, userModel } = holder(player, seat.uId)
      // Holding a seat counts from 1: a gap of 0 days since it was taken is shown as day 1, and an
      // empty seat shows 0.
      return {
        ...{ userId: uId, userName, userModel, stageId: seat.stageId, rankNum: rankOf(player) },
        ...{ defendDayNum: seat.uId ? daysBetween(seat.occupyTime, player.now) + 1 : 0, ...defence(player, seat) },
        recordInfoList: recordsOf(player, ask.point, false),
      }
    },

    14534(player, ask) {
      const { seat } = seatOf(player, ask.point, true)
      const { stageId, occupyTime } = seat
      return {
        sageInfo: seat.uId ? { ...holder(player, seat.uId), stageId, occupyTime } : null,
        ...{ arenaRank: rankOf(player), ...defence(player, seat) },
        recordList: recordsOf(player, ask.point, true),
      }
    },

    14521(player, ask) {
      beginClimb(player, ask.point, ask.upgradeNum, ask.stageId, false)
      return { rankNum: rankOf(player) }
    },
    14531(player, ask) {
      beginClimb(player, ask.point, ask.stageNum, ask.stageId, true)
      return {}
    },

    14522: (player, ask) => endClimb(player, ask.isWin),
    14532: (player, ask) => endClimb(player, ask.isWin),

    14523: (player, ask) => ({ recordInfoList: recordsOf(player, ask.point, false) }),
    14533: (player, ask) => ({ recordList: recordsOf(player, ask.point, true) }),

    // The request may name any function row, but only the one for these seats is answered.
    10151(player, ask) {
      ensure(row('FunctionUnlockDB', ask.funId).id === Feature.SAGE_SEATS, '没有这项活动')
      ensureUnlocked(player, Feature.SAGE_SEATS)
      return { serverList: servers.flatMap(({ name, status }) => (RUNNING.includes(status) ? { name } : [])) }
    },
  },

  beforeRequest(player) {
    if (!isUnlocked(player, Feature.SAGE_SEATS)) return
    settleHalls(player)
    contestSeats(player)
  },
})
