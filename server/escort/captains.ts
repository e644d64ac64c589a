import { TeamEnums } from '#enums/TeamEnums.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { ShipRecord } from '#modules/escort/messages.ts'
import { teamPower } from '#server/contests/teams.ts'
import { between, type Player, pick } from '#server/kit.ts'
import { int } from '#utils/num.ts'

declare module '#server/types.ts' {
  interface World {
    /** The ships of made-up captains, by the captain's row. */
    captains: ById<CaptainShip>
  }
}

export interface CaptainShip {
  startTime: number
  endTime: number
  fairway: number
  robberies: number
  /** Who fights for it, and until when he may. */
  attack?: Attack
}

export interface Attack {
  by: number
  until: number
}

type Captain = Row<'EscortrobotDB'>

const SHIPS = 6
/** Of them so many have guards who are stronger than the player's, as far as there are any. */
const STRONGER_SHIPS = 3
/** Of the captains who come next in strength one is chosen. */
const NEIGHBOURS = 4
/** How far ships may have come where there were none before. */
const MAX_PROGRESS = 0.7

export const captainPower = ({ id }: Captain): number => DBMgr.data.RobotRanksDB[id]?.fightingCapacity ?? 0

export const captainHeroes = ({ id }: Captain): Row<'RobotHeroDB'>[] =>
  (DBMgr.data.RobotRanksDB[id]?.ranks ?? []).flatMap(hero => DBMgr.data.RobotHeroDB[hero] ?? [])

export const anyFairway = (): number => between(1, int(DBMgr.setting('ESCORT_FAIRWAY')))

/** The lane in which the fewest captains sail. */
function quietFairway({ world, now }: Player): number {
  const taken = Object.values(world.captains).flatMap(ship => (ship.endTime > now ? ship.fairway : []))
  const lanes = Array.from({ length: int(DBMgr.setting('ESCORT_FAIRWAY')) }, (_, index) => index + 1)
  const countIn = (lane: number) => taken.filter(one => one === lane).length
  const fewest = Math.min(...lanes.map(countIn))
  return pick(lanes.filter(lane => countIn(lane) === fewest))
}

/** Lets captains set out until there are enough around the player's power. */
export function sendCaptains(player: Player): void {
  const { now } = player
  const power = teamPower(player.record, TeamEnums.TYPE21)
  const isSailing = ({ id }: Captain) => (player.world.captains[id]?.endTime ?? 0) > now
  const all = Object.values(DBMgr.data.EscortrobotDB)
  const isEmpty = !all.some(isSailing)
  const stronger = all.filter(captain => captainPower(captain) > power)
  const weaker = all.filter(captain => captainPower(captain) <= power)
  const wanted = Math.max(Math.min(STRONGER_SHIPS, stronger.length), SHIPS - weaker.length)
  for (const [side, count] of [
    [stronger, wanted],
    [weaker, SHIPS - wanted],
  ] as const) {
    const missing = count - side.filter(isSailing).length
    const waiting = side
      .filter(captain => !isSailing(captain))
      .sort((one, other) => Math.abs(captainPower(one) - power) - Math.abs(captainPower(other) - power))
    for (let sent = 0; sent < missing && waiting.length; sent++) {
      const [captain] = waiting.splice(between(0, Math.min(NEIGHBOURS, waiting.length) - 1), 1)
      if (captain)
        setOut(player, captain, isEmpty ? (MAX_PROGRESS * (all.filter(isSailing).length + Math.random())) / SHIPS : 0)
    }
  }
}

function setOut(player: Player, { id, shipid }: Captain, progress: number): void {
  const voyage = (DBMgr.data.EscortDB[shipid]?.time ?? 0) * MINUTE_MS
  const startTime = Math.floor(player.now - progress * voyage)
  player.editWorld('captains')[id] = {
    startTime,
    endTime: startTime + voyage,
    fairway: quietFairway(player),
    robberies: 0,
  }
}

/** The captains' ships as the map shows them. */
export function shownCaptains({ world, now }: Player): ById<ShipRecord> {
  const ships = Object.values(DBMgr.data.EscortrobotDB).flatMap((captain): [string, ShipRecord][] => {
    const ship = world.captains[captain.id]
    if (!ship || ship.endTime <= now) return []
    const { startTime, endTime, fairway } = ship
    const shown = { id: -captain.id, startTime, endTime, fairway, rewardsType: captain.shipid }
    return [[`robot${captain.id}`, { ...shown, fightValue: captainPower(captain) }]]
  })
  return Object.fromEntries(ships)
}
