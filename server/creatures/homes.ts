import { SECOND_MS } from '#koru/utils/time.ts'
import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import type { GatherLogRecord, OreMap } from '#modules/creatur/gathering/messages.ts'
import {
  campBonus,
  gatherSeconds,
  goalOf,
  LogType,
  POINTS,
  robSeconds,
  yieldOf,
} from '#modules/creatur/gathering/rules.ts'
import { WorkState } from '#modules/creatur/rules.ts'
import { Goal, infoOf, type Player, progress, row } from '#server/kit.ts'
import { faceOf, nameOf, type Role } from './owners.ts'

declare module '#server/types.ts' {
  interface Notes {
    camp: {
      /** Ids of the stationed creatures, by slot. */
      slots: ById<number>
      /** What was gathered and waits to be handed over. */
      harvest: ById<number>
      /** The newest first. */
      log: GatherLogRecord[]
      /** The homes that the player has found, and from when on he may look for others. */
      nearby: number[]
      nextSearchTime: number
    }
  }
  interface World {
    /** By their owners, from their first visit on. */
    homes: ById<Home>
  }
}

export interface Home {
  owner: number
  /** By point. */
  ores: ById<Deposit>
  /** When an ore last grew, and from when on a made-up player's creature may come. */
  grownTime: number
  nextBotTime: number
}

export interface Deposit {
  oreId: number
  /** Where it lies, or lay when its gathering began. */
  x: number
  gathering?: Gathering
}

interface Gathering {
  uId: number
  userName: string
  creature: CreaturRecord
  startTime: number
  finishTime: number
}

const LOG_LENGTH = 30

export function stationedOf(role: Role): CreaturRecord[] {
  return Object.values(role.notes.camp.slots).flatMap(id => infoOf(role).creaturMap?.[id] ?? [])
}

/** What the player's creatures gather now, in any home. */
export function gatheringsOf({ world, uId }: Player) {
  return Object.values(world.homes).flatMap(({ owner, ores }) =>
    Object.entries(ores).flatMap(([point, { oreId, gathering }]) =>
      gathering?.uId === uId ? { owner, point, oreId, ...gathering } : [],
    ),
  )
}

function positionOf({ owner }: Home, { x, gathering }: Deposit, now: number): number {
  if (!gathering) return x
  const { uId, startTime, finishTime } = gathering
  const share = Math.min(1, (now - startTime) / (finishTime - startTime))
  return Math.round(x + (goalOf(uId === owner) - x) * share)
}

export function oreMapOf({ uId, now }: Player, home: Home): OreMap {
  const records = POINTS.map(point => {
    const deposit = home.ores[point]
    const x = deposit ? positionOf(home, deposit, now) : 0
    const gathering = deposit?.gathering
    return {
      point,
      oreId: deposit?.oreId,
      realDistance: x,
      distance: uId === home.owner ? x : -x,
      collectUId: gathering?.uId,
      collectUsername: gathering?.userName,
      collectCreaturNo: gathering?.creature.creaturNo,
      finishTime: gathering?.finishTime,
    }
  })
  return Object.fromEntries(records.map(record => [record.point, record]))
}

/** Sets a role's creature to an ore, driving away whoever gathers it. `slowness` stretches the time it takes. */
export function beginGathering(
  player: Player,
  home: Home,
  deposit: Deposit,
  { role, creature, slowness = 1 }: { role: Role; creature: CreaturRecord; slowness?: number },
): void {
  const { turn, now } = player
  const isOwnHome = role.uId === home.owner
  const victim = deposit.gathering && turn.role(deposit.gathering.uId)
  stopGathering(player, home, deposit)
  const seconds = victim
    ? robSeconds(deposit.x, isOwnHome, creature)
    : gatherSeconds(row('CreaturCollectingDB', deposit.oreId), isOwnHome ? deposit.x : -deposit.x, creature)
  const finishTime = now + Math.max(1, seconds) * slowness * SECOND_MS
  deposit.gathering = { uId: role.uId, userName: nameOf(role), creature: { ...creature }, startTime: now, finishTime }
  setWorkState(turn.player(role.uId), creature, WorkState.GATHERING)
  if (!victim) return
  writeLog(turn.player(victim.uId), LogType.ROBBED, deposit, role, now)
  writeLog(turn.player(role.uId), LogType.ROBBED_OTHER, deposit, victim, now)
}

/** The ore stays where it has got to, and the creature returns to its camp. */
export function stopGathering({ turn, now }: Player, home: Home, deposit: Deposit): void {
  const { gathering } = deposit
  if (!gathering) return
  deposit.x = positionOf(home, deposit, now)
  delete deposit.gathering
  setWorkState(turn.player(gathering.uId), gathering.creature, WorkState.STATIONED)
}

/** Clears the points whose gatherings are over, and puts their ores aside for the gatherers. */
export function finishGatherings({ turn, now }: Player, home: Home): void {
  for (const point of POINTS) {
    const deposit = home.ores[point]
    if (!deposit?.gathering || deposit.gathering.finishTime > now) continue
    const { uId, creature, finishTime } = deposit.gathering
    delete home.ores[point]
    const gatherer = turn.player(uId)
    if (gatherer) {
      setWorkState(gatherer, creature, WorkState.STATIONED)
      addToHarvest(gatherer, deposit)
      writeLog(gatherer, LogType.GATHERED, deposit, gatherer.record, finishTime)
    }
    const visitor = uId !== home.owner && turn.role(uId)
    if (visitor) writeLog(turn.player(home.owner), LogType.TAKEN_BY_VISITOR, deposit, visitor, finishTime)
  }
}

function addToHarvest(gatherer: Player, { oreId }: Deposit): void {
  const ore = row('CreaturCollectingDB', oreId)
  const [item, count] = yieldOf(ore)
  const bonus = campBonus('OUTPUT', stationedOf(gatherer.record), ore.group)
  const { harvest } = gatherer.notes.camp
  harvest[item] = (harvest[item] ?? 0) + count + Math.round((count * bonus) / 100)
  progress(gatherer, Goal.CREATURE_GATHER)
}

// Made-up players have no state: these two do nothing for them.

function setWorkState(owner: Player | undefined, { id }: CreaturRecord, state: number): void {
  const creature = owner?.info.creaturMap?.[id]
  if (creature) creature.workState = state
}

function writeLog(reader: Player | undefined, type: number, { oreId }: Deposit, about: Role, finishTime: number): void {
  if (!reader) return
  const { camp } = reader.notes
  const { userName: collectName, ...face } = faceOf(about)
  camp.log = [{ type, oreId, finishTime, collectName, ...face }, ...camp.log]
    .sort((one, other) => other.finishTime - one.finishTime)
    .slice(0, LOG_LENGTH)
}
