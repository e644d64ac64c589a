import { MINUTE } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { candidates, type Mission } from '#modules/WorldMap/dispatchRules.ts'
import { EventType } from '#modules/WorldMap/eventKinds.ts'
import { highestTeam, incomeRates, isExploring } from '#modules/WorldMap/exploreRules.ts'
import type { ExploreTeamRecord, WorldEventRecord } from '#modules/WorldMap/messages.ts'
import { between, type Player, pick, sumItems, toSeconds } from '#server/kit.ts'

const EVENT_INTERVAL_SECONDS = 30 * MINUTE
/** Events don't stand exactly on the points of a region. */
const MAX_SHIFT = 24
const WEIGHTS: Readonly<Record<number, number>> = {
  [EventType.TALE]: 4,
  [EventType.MISSION]: 5,
  [EventType.GAME]: 9,
  [EventType.LEGEND]: 2,
}

const teamsOf = ({ notes }: Player): ExploreTeamRecord[] => Object.values(notes.exploration.exploreTeamMap)

/** Brings income and events up to date. Income comes by full minutes, at the bonus that the teams have had until now. */
export function settleExploration(player: Player): void {
  const { exploration } = player.notes
  const now = toSeconds(player.now)
  if (!isExploring(exploration.exploreTeamMap)) {
    exploration.lastCalculateTime = 0
    return
  }
  const limit = highestTeam(exploration.exploreTeamMap)?.time ?? 0
  const since = exploration.lastCalculateTime || now
  const passed = Math.floor(Math.max(0, now - since) / MINUTE)
  const minutes = Math.min(passed, Math.max(0, Math.floor((limit - exploration.onHookTime) / MINUTE)))
  const income = sumItems(incomeRates(exploration.exploreTeamMap), minutes)
  exploration.earningeItemMap = sumItems([...Object.entries(exploration.earningeItemMap), ...Object.entries(income)])
  exploration.onHookTime += minutes * MINUTE
  exploration.lastCalculateTime = passed > minutes ? now : since + minutes * MINUTE
  placeEvents(player, now)
}

/** The first team that goes out meets something at once. */
function placeEvents(player: Player, now: number): void {
  const { exploration } = player.notes
  const limit = highestTeam(exploration.exploreTeamMap)?.Ceiling ?? 0
  player.notes.nextWorldEvent ||= now
  while (player.notes.nextWorldEvent <= now && Object.keys(exploration.exploreEventMap).length < limit) {
    placeEvent(player)
    player.notes.nextWorldEvent += EVENT_INTERVAL_SECONDS
  }
  // a full map doesn't save events up for later
  if (player.notes.nextWorldEvent <= now) player.notes.nextWorldEvent = now + EVENT_INTERVAL_SECONDS
}

function placeEvent(player: Player): void {
  const { exploreEventMap } = player.notes.exploration
  const present = Object.values(exploreEventMap)
  const possible = Object.values(DBMgr.data.WorldOverallEventsDB).filter(
    event => present.every(({ eventId }) => eventId !== event.id) && canMeet(player, event),
  )
  const place = freePlace(player, present)
  if (!possible.length || !place) return
  const event = pick(possible, ({ type }) => WEIGHTS[type] ?? 1)
  const id = player.nextId()
  exploreEventMap[id] = { id, eventId: event.id, ...place, dType: event.dispatch, dValue: 0, dStartTime: 0 }
}

/** Nobody is asked for what he doesn't have: such a mission would keep its place on the map for ever. */
function canMeet({ info }: Player, event: Mission): boolean {
  return event.type !== EventType.MISSION || candidates(event, info).length > 0
}

/** A point of a region where teams are out and the clouds have gone, and where no event stands yet. */
function freePlace(player: Player, present: readonly WorldEventRecord[]) {
  const taken = player.info.maxShId ?? 1
  const areas = teamsOf(player).flatMap(({ id, dispatch }) =>
    dispatch ? (DBMgr.data.WorldTeamDB[id]?.area ?? []) : [],
  )
  const open = [...new Set(areas)].filter(area => area <= taken)
  const places = (open.length ? open : [1]).flatMap(area =>
    (DBMgr.data.WorldRegionDB[area]?.coordinates ?? []).map(([x, y]) => ({ area, x, y })),
  )
  const free = places.filter(({ x, y }) =>
    present.every(event => Math.hypot(event.locationX - x, event.locationY - y) > 3 * MAX_SHIFT),
  )
  if (!free.length) return undefined
  const { area, x, y } = pick(free)
  return { area, locationX: x + between(-MAX_SHIFT, MAX_SHIFT), locationY: y + between(-MAX_SHIFT, MAX_SHIFT) }
}
