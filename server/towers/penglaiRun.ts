import { ItemEnums } from '#enums/ItemEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById, TeamRecord } from '#model/LoginSnapshot.ts'
import type { ExpeditionHero } from '#model/scene/modes.ts'
import { CAVE_MAP, EventKind, SUMMIT_MAP } from '#modules/penglai/EventKind.ts'
import type { Expedition, ExpeditionInfo, NodeEvent } from '#modules/penglai/messages.ts'
import { columnOf, eventOf, idsOf, isAdjacent, isRunFinished, mapOf, nodeAt, nodeOf } from '#modules/penglai/rules.ts'
import {
  ensure,
  Goal,
  type Player,
  periodStart,
  pick,
  pickSome,
  progress,
  row,
  serverDay,
  setCount,
} from '#server/kit.ts'
import { int, WHOLE } from '#utils/num.ts'
import { penglaiHero } from './penglaiHeroes.ts'

declare module '#server/types.ts' {
  interface Notes {
    penglai: PenglaiRun
  }
}

/** A game day's run of the expedition. */
export interface PenglaiRun {
  began: number
  /** Level of everybody whom the player meets. */
  level: number
  completeNum: number
  expedition: Expedition
  nodes: ById<NodeEvent>
  mercenaryMap: ById<ExpeditionHero>
  /** Node -> the roles that can be hired there. */
  candidates: ById<number[]>
  /** Node -> role -> health that a guard has left. */
  wounds: ById<ById<number>>
}

export const FIRST_HIRED_ID = 100_000
const FIRST_STRETCHES = [1, 2, 3]
const FIRST_STAMINA = 20
const [CANDIDATES, OFFERS, BLESSINGS] = [4, 4, 3]
/** Whom the player could hire is worth it beside heroes with belongings of their own. */
const HIRED_STRENGTH = 1.3

export const EMPTY_RUN: PenglaiRun = {
  began: 0,
  level: 1,
  completeNum: 0,
  expedition: {
    stamina: 0,
    buyStamina: 0,
    mapId: 0,
    nodeId: 0,
    childMapId: 0,
    childNodeId: 0,
    strengthenIdList: '',
    rewardIdList: '',
  },
  nodes: {},
  mercenaryMap: {},
  candidates: {},
  wounds: {},
}

const runOf = ({ notes }: Player) => notes.penglai

export function beginRun(player: Player, began: number): void {
  const { info, notes } = player
  const mapId = FIRST_STRETCHES[serverDay(player) % FIRST_STRETCHES.length] ?? 1
  const main = (info.mainHeroList ?? []).flatMap(hero => info.heroMap[hero]?.lv ?? [])
  const run: PenglaiRun = {
    ...structuredClone(EMPTY_RUN),
    began,
    level: main.length ? Math.round(main.reduce((sum, lv) => sum + lv, 0) / main.length) : 1,
    completeNum: notes.penglai.completeNum,
  }
  notes.penglai = run
  Object.assign(run.expedition, { mapId, nodeId: nodeAt(mapId, 1, 1) })
  for (const map of [mapId, SUMMIT_MAP, CAVE_MAP]) {
    for (const node of DBMgr.expeditionNodeMap[map] ?? []) placeEvent(run, node)
  }
  setStamina(player, FIRST_STAMINA)
  for (const hero of Object.values(info.heroMap)) hero.expeditionHp = WHOLE
}

function placeEvent(run: PenglaiRun, { id, eventId }: Row<'ExpeditionNodeDB'>): void {
  if (!eventId.length) return
  const event = row('ExpeditionEventDB', pick(eventId))
  const entry: NodeEvent = { id, eventId: event.id, state: 0 }
  const some = (rows: readonly { id: number }[], count: number) => pickSome(rows, count).map(one => one.id)
  if (event.type === EventKind.FIGHT) entry.lineupId = pick(Object.values(DBMgr.data.ExpeditionLineupDB)).id
  if (event.type === EventKind.DEW) entry.stamina = event.parameter[0] ?? 0
  if (event.type === EventKind.HIRE) run.candidates[id] = some(hireableRoles(), CANDIDATES)
  if (event.type === EventKind.STRENGTHEN)
    entry.strengthenIdList = some(Object.values(DBMgr.data.ExpeditionStrengthenDB), BLESSINGS).join(',')
  if (event.type === EventKind.SHOP) {
    entry.shopIdList = some(Object.values(DBMgr.data.ExpeditionEventShopDB), OFFERS).join(',')
    entry.buyShopIdList = ''
  }
  run.nodes[id] = entry
}

/** The guards' heroes are all who can be met. */
function hireableRoles() {
  const roles = new Set(Object.values(DBMgr.data.ExpeditionLineupDB).flatMap(({ ranks }) => ranks))
  return [...roles].map(id => ({ id }))
}

export function setStamina(player: Player, stamina: number): void {
  runOf(player).expedition.stamina = stamina
  setCount(player, ItemEnums.PLSTAMINA, stamina)
}

/** A run ends with its game day, and the map is laid out anew when the player next looks at it. */
export function ensureUnderWay(player: Player): void {
  ensure(runOf(player).began === periodStart(player, 'day'), '新的一天已经开始，请重新进入蓬莱')
}

/** The open event of a node on the map where the piece is. */
export function openEvent(player: Player, nodeId: unknown): NodeEvent {
  ensureUnderWay(player)
  const { expedition, nodes } = runOf(player)
  const node = row('ExpeditionNodeDB', nodeId)
  const entry = nodes[node.id]
  ensure(entry?.state === 0 && node.mapId === mapOf(expedition), '这里已经没有什么了')
  return entry
}

/** The same for one that the piece can step onto. */
export function reachableEvent(player: Player, nodeId: unknown): NodeEvent {
  const { expedition } = runOf(player)
  const entry = openEvent(player, nodeId)
  ensure(!isRunFinished(expedition), DBMgr.getLang(1938 /* 今日的探索已经完成 */))
  ensure(isAdjacent(nodeOf(expedition), entry.id), '离得太远了')
  ensure(expedition.stamina > 0, DBMgr.getLang(1368 /* 仙露不足，无法挑战 */))
  return entry
}

/** Moves the piece onto a node, and on from there where it leads to another map. Answers the entries that changed. */
export function stepOnto(player: Player, entry: NodeEvent): NodeEvent[] {
  const run = runOf(player)
  const { expedition, nodes } = run
  const left = nodes[nodeOf(expedition)]
  // What lies behind is gone; the node under the piece stays until it moves on.
  if (left) left.state = 1
  const isInside = expedition.childMapId > 0
  if (isInside) expedition.childNodeId = entry.id
  else expedition.nodeId = entry.id
  const kind = eventOf(entry)?.type
  if (kind === EventKind.CAVE) Object.assign(expedition, { childMapId: CAVE_MAP, childNodeId: nodeAt(CAVE_MAP, 1, 1) })
  if (kind === EventKind.GATE && isInside) Object.assign(expedition, { childMapId: 0, childNodeId: 0 })
  if (kind === EventKind.GATE && !isInside) {
    Object.assign(expedition, { mapId: SUMMIT_MAP, nodeId: nodeAt(SUMMIT_MAP, 1, 1) })
  }
  setStamina(player, expedition.stamina - 1)
  if (isRunFinished(expedition)) run.completeNum++
  progress(player, Goal.PENGLAI_STEP)
  return left ? [left, entry] : [entry]
}

/** How strong the guards of a node are, beside heroes of the same level: they grow along the way and with every run. */
function guardStrength({ completeNum }: PenglaiRun, nodeId: number): number {
  const { layer = 0, mapId } = DBMgr.data.ExpeditionNodeDB[nodeId] ?? {}
  const depth = mapId === CAVE_MAP ? columnOf(nodeId) + 3 : layer
  return (0.45 + 0.03 * depth) * (1 + 0.06 * completeNum)
}

/** Who is met at a node: its guards as they are after earlier fights, or who can be hired there. */
export function peopleAt(player: Player, { id, lineupId }: NodeEvent): ById<ExpeditionHero> {
  const run = runOf(player)
  const hired = run.candidates[id]
  const roles = hired ?? DBMgr.data.ExpeditionLineupDB[lineupId ?? 0]?.ranks ?? []
  const strength = hired ? HIRED_STRENGTH : guardStrength(run, id)
  return Object.fromEntries(
    roles.map(role => {
      const currHp = run.wounds[id]?.[role] ?? WHOLE
      return [role, { ...penglaiHero(role, run.level, strength), currHp }]
    }),
  )
}

export function hire(player: Player, entry: NodeEvent, roleId: number): ExpeditionHero {
  const { mercenaryMap } = runOf(player)
  const hero = peopleAt(player, entry)[roleId]
  ensure(hero, DBMgr.getLang(1331 /* 请选择一位英雄 */))
  const id = FIRST_HIRED_ID + 1 + Object.keys(mercenaryMap).length
  mercenaryMap[id] = { ...hero, id, nodeId: entry.id }
  return mercenaryMap[id]
}

/** Whether the player has hired such a hero for the present run. */
export const isHired = (player: Player, id: number): boolean => runOf(player).mercenaryMap[id] !== undefined

/** Changes the health of everybody in the run, and answers whose has changed. */
export function heal(player: Player, healthAfter: (health: number) => number) {
  const healed = { heroIdToHpMap: {} as ById<number>, mercenaryIdToHpMap: {} as ById<number> }
  for (const hero of Object.values(player.info.heroMap)) {
    const health = healthAfter(hero.expeditionHp ?? WHOLE)
    if (health !== hero.expeditionHp) healed.heroIdToHpMap[hero.heroId] = health
    hero.expeditionHp = health
  }
  for (const [id, hero] of Object.entries(runOf(player).mercenaryMap)) {
    const health = healthAfter(hero.currHp ?? WHOLE)
    if (health !== hero.currHp) healed.mercenaryIdToHpMap[id] = health
    hero.currHp = health
  }
  return healed
}

/** The saved team without those who were hired for an earlier run; the main heroes where nobody is left. */
function currentTeam(player: Player): TeamRecord {
  const { teamMap, mainHeroList = [] } = player.info
  const saved = teamMap[TeamEnums.PL_PVE]
  const members = idsOf(saved?.teamHeroIdList)
    .map(id => int(id))
    .filter(id => player.info.heroMap[id] || isHired(player, id))
  const heroes = members.length ? members : mainHeroList
  const { leaderHeroId = 0, gubaoId = 0, creaturId = 0 } = saved ?? {}
  const leader = heroes.includes(leaderHeroId) ? leaderHeroId : (heroes[0] ?? 0)
  const team = { teamHeroIdList: heroes.join(','), leaderHeroId: leader, gubaoId, creaturId }
  const current = { ...saved, teamType: TeamEnums.PL_PVE, ...team }
  teamMap[TeamEnums.PL_PVE] = current
  return current
}

export function describeRun(player: Player): ExpeditionInfo {
  const { expedition, nodes, mercenaryMap, completeNum } = runOf(player)
  return { expedition, updateNodeList: Object.values(nodes), mercenaryMap, team: currentTeam(player), completeNum }
}
