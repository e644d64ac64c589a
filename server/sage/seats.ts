import { sageTitleOf } from '#assets/data/features/pvp/sage.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { HOUR_MS } from '#koru/utils/time.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { SageRecord } from '#modules/sage/messages.ts'
import { difficultyOf, hasLayer, LAST_LOCAL_SEAT } from '#modules/sage/rules.ts'
import {
  botIds,
  dayStart,
  infoOf,
  isBot,
  type Player,
  type PlayerRecord,
  pick,
  powerOf,
  profileOf,
  rivalTeam,
  sendMail,
  tellWorld,
  weekStart,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface World {
    /** The seats of the game server. */
    sage: Hall
  }
  interface Shared {
    /** The seats that all game servers contend for; absent before the first player looks at them. */
    sage?: Hall
  }
}

/** The seats of a week. */
export interface Hall {
  /** When the week began; 0 before the first request. */
  week: number
  seats: ById<Seat>
  /** Until when made-up players have tried their luck. */
  contestedUntil: number
}

interface Seat {
  /** 0 while it is vacant. */
  uId: number
  /** Layers that have been climbed. */
  stageId: number
  occupyTime: number
  repelled: { day: number; today: number; all: number }
  /** The newest first. */
  records: SageRecord[]
}

type Role = Readonly<PlayerRecord>

export const newHall: Hall = { week: 0, seats: {}, contestedUntil: 0 }

const MAX_RECORDS = 20
const CONTEST_INTERVAL_MS = 4 * HOUR_MS
const MAX_CONTESTS_AT_ONCE = 12
const { GOLD, JINGPO } = ItemEnums
/** What a holder gets at the week's end, by the order of his seat, the highest first. */
const salaryOf = (seat: number): Pair[] => {
  const step = 7 - (DBMgr.data.SageInfoDB[seat]?.order ?? 6)
  const times = seat > LAST_LOCAL_SEAT ? 2 : 1
  return [
    [GOLD, 60 * step * times],
    [JINGPO, 40 * step * times],
  ]
}

export const isShared = (seat: number): boolean => seat > LAST_LOCAL_SEAT

const hallOf = (player: Player, shared: boolean): Readonly<Hall> =>
  shared ? (player.turn.shared.sage ?? newHall) : player.world.sage

function editHall(player: Player, shared: boolean): Hall {
  if (!shared) return player.editWorld('sage')
  const all = player.turn.editShared()
  all.sage ??= structuredClone(newHall)
  return all.sage
}

export const seatAt = (player: Player, id: number): Readonly<Seat> | undefined => hallOf(player, isShared(id)).seats[id]
export const seatsOf = (player: Player, shared: boolean): [id: number, seat: Readonly<Seat>][] =>
  Object.entries(hallOf(player, shared).seats).map(([id, seat]) => [Number(id), seat])

const emptySeat = (): Seat => ({
  ...{ uId: 0, stageId: 0, occupyTime: 0, records: [] },
  repelled: { day: 0, today: 0, all: 0 },
})

/** Made-up players hold all seats of a new week but the lowest, the strongest of them the highest. */
function openHall(player: Player, shared: boolean): void {
  const hall = editHall(player, shared)
  const ids = Object.keys(DBMgr.data.SageInfoDB).map(Number)
  const bots = botIds(player.sId)
  hall.week = weekStart(player.now)
  hall.contestedUntil = player.now
  hall.seats = {}
  for (const [index, id] of ids.filter(seat => isShared(seat) === shared).entries()) {
    const isVacant = index === 5
    // nobody sits in both halls
    const uId = bots[2 * index + Number(shared)] ?? 0
    const held = { uId, stageId: 6 - index, occupyTime: player.now }
    hall.seats[id] = { ...emptySeat(), ...(!isVacant && held) }
  }
}

/** At the first request of a week the holders of the last one are paid and rise, wherever they are. */
export function settleHalls(player: Player): void {
  for (const shared of [false, true]) {
    const { week, seats } = hallOf(player, shared)
    if (week === weekStart(player.now)) continue
    const holders = Object.entries(seats).map(([id, { uId }]) => [Number(id), uId] as const)
    openHall(player, shared)
    for (const [id, uId] of holders) {
      const holder = uId && !isBot(uId) ? player.turn.player(uId) : undefined
      if (!holder) continue
      const name = DBMgr.data.SageInfoDB[id]?.name
      const text = `本周的圣位之争已经结束，你守住了${name}之位。附件是你的俸禄，请查收。`
      sendMail(holder, { title: '圣位俸禄', text, reward: salaryOf(id) })
      rise(holder)
    }
  }
}

/** Takes seat and title from a player. */
function rise({ uId, info, notes, turn }: Player): void {
  delete notes.wardrobe.titleTag.records[sageTitleOf(info.pointNum ?? 0)]
  if (info.baseInfo.headTitle === sageTitleOf(info.pointNum ?? 0)) info.baseInfo.headTitle = 0
  info.pointNum = 0
  turn.push([uId], 100008, { pointNum: 0, headsTitle: 0 })
}

function sitDown({ uId, info, notes, turn }: Player, seat: number): void {
  const headsTitle = sageTitleOf(seat)
  delete notes.wardrobe.titleTag.records[sageTitleOf(info.pointNum ?? 0)]
  notes.wardrobe.titleTag.records[headsTitle] = { newest: 1, endTime: 0, ext: '' }
  info.pointNum = seat
  info.baseInfo.headTitle = headsTitle
  turn.push([uId], 100008, { pointNum: seat, headsTitle })
}

function recordOf(role: Role, stageNum: number, contendTime: number): SageRecord {
  const { team, heroMap, creatur, fightValue } = rivalTeam(role, TeamEnums.SAGECONTENDTEAM)
  const heroes = Object.entries(heroMap).map(([id, { roleId, lv, starLv }]) => [id, { roleId, lv, starLv }])
  const { uId, userPic, userLv, userHeadsFrame, userHeadsFrameExt, userName } = profileOf(role)
  return {
    ...{ uId, userPic, userLv, userHeadsFrame, userHeadsFrameExt, userName, contendTime, stageNum },
    fightInfo: {
      fightValue,
      heroMap: Object.fromEntries(heroes),
      team: { teamHeroIdList: team.teamHeroIdList, gubaoId: team.gubaoId },
      teamCreatur: creatur ? { creaturNo: creatur.creaturNo, quality: creatur.quality } : null,
    },
  }
}

function editSeat(player: Player, id: number): Seat {
  const { seats } = editHall(player, isShared(id))
  seats[id] ??= emptySeat()
  return seats[id]
}

/** A challenge that the guards have withstood. */
export function repel(player: Player, role: Role, id: number, time = player.now): void {
  const seat = editSeat(player, id)
  const day = dayStart(time)
  const { repelled } = seat
  seat.repelled = { day, today: (repelled.day === day ? repelled.today : 0) + 1, all: repelled.all + 1 }
  seat.records = [recordOf(role, 0, time), ...seat.records].slice(0, MAX_RECORDS)
  const holder = isBot(role.uId) || isBot(seat.uId) ? undefined : player.turn.role(seat.uId)
  const name2 = DBMgr.data.SageInfoDB[id]?.name ?? ''
  if (holder) tellWorld(player, ChatNews.SAGE_SEAT_KEPT, { name1: infoOf(holder).baseInfo.name, name2 })
}

/** Seats whoever has climbed to a layer, unless somebody has been as high meanwhile. Answers whether he sits there now. */
export function takeSeat(player: Player, role: Role, id: number, stageId: number, time = player.now): boolean {
  const old = seatAt(player, id) ?? emptySeat()
  if (old.stageId >= stageId) return false
  const seat = editSeat(player, id)
  const former = seat.uId && !isBot(seat.uId) ? player.turn.player(seat.uId) : undefined
  const records = [recordOf(role, stageId - old.stageId, time), ...seat.records].slice(0, MAX_RECORDS)
  Object.assign(seat, emptySeat(), { uId: role.uId, stageId, occupyTime: time, records })
  if (old.uId && (former || !isBot(role.uId))) tellSeat(player, role, old.uId, id)
  if (former) rise(former)
  const climber = isBot(role.uId) ? undefined : player.turn.player(role.uId)
  if (!climber) return true
  const left = climber.info.pointNum ?? 0
  if (left) editSeat(player, left).uId = 0
  sitDown(climber, id)
  return true
}

/** Whoever sat there was real, or the one who sits there now is: everybody hears of it. */
function tellSeat(player: Player, role: Role, formerId: number, seat: number): void {
  const former = player.turn.role(formerId)
  const name2 = former ? infoOf(former).baseInfo.name : ''
  const name3 = DBMgr.data.SageInfoDB[seat]?.name ?? ''
  tellWorld(player, ChatNews.SAGE_SEAT, { name1: infoOf(role).baseInfo.name, name2, name3 })
}

/** Every few hours a made-up player tries to climb a seat; his power decides. */
export function contestSeats(player: Player): void {
  for (const shared of [false, true]) {
    const { contestedUntil, seats } = hallOf(player, shared)
    const contests = Math.floor((player.now - contestedUntil) / CONTEST_INTERVAL_MS)
    if (contests <= 0) continue
    // first of all: whoever loses his seat is opened too, and would let them come again
    editHall(player, shared).contestedUntil = contestedUntil + contests * CONTEST_INTERVAL_MS
    for (let next = Math.max(1, contests - MAX_CONTESTS_AT_ONCE + 1); next <= contests; next++) {
      letBotClimb(player, Object.keys(seats).map(Number), contestedUntil + next * CONTEST_INTERVAL_MS)
    }
  }
}

function letBotClimb(player: Player, seats: readonly number[], time: number): void {
  const holders = [false, true].flatMap(shared => seatsOf(player, shared).map(([, { uId }]) => uId))
  const bot = player.turn.role(pick(botIds(player.sId)))
  if (!bot || holders.includes(bot.uId)) return
  const id = pick(seats)
  const stageId = (seatAt(player, id)?.stageId ?? 0) + 1
  if (!hasLayer(id, stageId)) return
  const guards = DBMgr.data.SageRobotDifficultyDB[difficultyOf(id, stageId)]?.battlePower ?? 0
  if (powerOf(bot) > guards) takeSeat(player, bot, id, stageId, time)
  else repel(player, bot, id, time)
}
