import { TeamEnums } from '#enums/TeamEnums.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { EscortModel } from '#modules/escort/EscortModel.ts'
import type { RobberyRecord, ShipRecord, VoyageAttack } from '#modules/escort/messages.ts'
import { teamPower } from '#server/contests/teams.ts'
import { between, botIds, type Player, type PlayerRecord, pickSome, powerOf, profileOf, sumItems } from '#server/kit.ts'
import { WHOLE } from '#utils/num.ts'
import { type Attack, anyFairway } from './captains.ts'

declare module '#server/types.ts' {
  interface Notes {
    escort: {
      /** The ship that was drawn, or that is under way, or has come in and waits for the player. */
      ship: Voyage | null
      /** Voyages ever begun. */
      total: number
      /** The latest robberies of his ships, the newest first. */
      records: RobberyRecord[]
    }
  }
}

interface Voyage {
  /** A row of `EscortDB`. */
  id: number
  refreshNum: number
  /** 0 until it sets out. */
  startTime: number
  endTime: number
  fairway: number
  attacks: (VoyageAttack & { uId: number })[]
  /** Made-up robbers, who come once their time is there. */
  raids: { at: number; uId: number }[]
  attack?: Attack
}

type Role = Readonly<PlayerRecord>

const MAX_RECORDS = 30
const MAX_RAIDS = 2
/** Out of 10,000: what a robbery takes of the goods. */
const LOOT = { least: 800, most: 1500 }

export const lootShare = (): number => between(LOOT.least, LOOT.most)

/** What a ship that set out then has on board; on Sundays twice as much. */
export function cargoOf(ship: Row<'EscortDB'>, startTime: number): ById<number> {
  return sumItems(ship.rewards1, EscortModel.isDoubleRewardTime(startTime) ? 2 : 1)
}

/** Whole items only. */
export function shareOf(cargo: ById<number>, share: number): ById<number> {
  const parts = Object.entries(cargo).map(([item, count]) => [item, Math.floor((count * share) / WHOLE)] as const)
  return Object.fromEntries(parts.filter(([, count]) => count > 0))
}

const asText = (items: ById<number>) =>
  Object.entries(items)
    .map(pair => pair.join(':'))
    .join('&')

export const robberiesOf = ({ attacks }: Readonly<Voyage>): number => attacks.filter(({ robRes }) => robRes).length

/** What robbers have left of a ship's goods. */
export function leftOf(voyage: Readonly<Voyage>): { share: number; items: ById<number> } {
  const cargo = cargoOf(DBMgr.data.EscortDB[voyage.id]!, voyage.startTime)
  const lost = voyage.attacks.filter(({ robRes }) => robRes)
  const items = Object.entries(cargo).map(([item, count]) => {
    const taken = lost.reduce((sum, { robPro }) => sum + Math.floor((count * robPro) / WHOLE), 0)
    return [item, count - taken] as const
  })
  const share = 1 - lost.reduce((sum, { robPro }) => sum + robPro, 0) / WHOLE
  return { share, items: Object.fromEntries(items) }
}

export const isUnderWay = (voyage: Readonly<Voyage> | null, now: number): voyage is Voyage =>
  !!voyage?.startTime && voyage.endTime > now

/** The player's own ship, as his client shows it. */
export function ownShip({ uId, notes }: Player): ShipRecord | null {
  const { ship } = notes.escort
  if (!ship) return null
  const { id, refreshNum, startTime, endTime, fairway, attacks } = ship
  if (!startTime) return { id, uId, refreshNum }
  const robbers = attacks.flatMap(one => (one.robRes ? one.uId : []))
  const voyage = { startTime, endTime, fairway, rewardsType: id, reward: asText(leftOf(ship).items) }
  return { id, uId, refreshNum, ...voyage, rob: robbers.length > 0, robUIdList: robbers }
}

/** The ships of the game server's other players. */
export function otherShips(player: Player): ById<ShipRecord> {
  const ships = player.turn.everybody.flatMap((role): [number, ShipRecord][] => {
    const { ship } = role.notes.escort
    if (role.sId !== player.sId || role.uId === player.uId || !isUnderWay(ship, player.now)) return []
    const { id, startTime, endTime, fairway } = ship
    const { uId, name } = profileOf(role)
    const sailing = { id, uId, name, startTime, endTime, fairway, rewardsType: id }
    return [[uId, { ...sailing, rob: robberiesOf(ship) > 0, defFightValue: teamPower(role, TeamEnums.TYPE21) }]]
  })
  return Object.fromEntries(ships)
}

export function setSail(player: Player, ship: Voyage): void {
  const voyage = (DBMgr.data.EscortDB[ship.id]?.time ?? 0) * MINUTE_MS
  const raiders = pickSome(botIds(player.sId), between(0, MAX_RAIDS))
  Object.assign(ship, {
    startTime: player.now,
    endTime: player.now + voyage,
    fairway: anyFairway(),
    raids: raiders.map(uId => ({ uId, at: player.now + Math.floor(Math.random() * voyage) })),
  })
  player.notes.escort.total++
}

/** Made-up robbers try what they have planned up to now. */
export function letRaidersCome(player: Player): void {
  const { ship } = player.notes.escort
  if (!ship?.raids.length) return
  const due = ship.raids.filter(({ at }) => at <= player.now)
  if (!due.length) return
  ship.raids = ship.raids.filter(({ at }) => at > player.now)
  const guards = teamPower(player.record, TeamEnums.TYPE21)
  for (const { at, uId } of due.sort((one, other) => one.at - other.at)) {
    const robber = player.turn.role(uId)
    if (robber) endAttack(player, robber, powerOf(robber) > guards, at)
  }
}

/** The player's ship was attacked. Answers what the robber has got, which is nothing where too many came before him. */
export function endAttack(player: Player, robber: Role, isWon: boolean, time = player.now): ById<number> {
  const { escort } = player.notes
  const row = DBMgr.data.EscortDB[escort.ship?.id ?? 0]
  if (!escort.ship || !row) return {}
  delete escort.ship.attack
  if (isWon && robberiesOf(escort.ship) >= row.robtime) return {}
  const profile = profileOf(robber)
  const robPro = isWon ? lootShare() : 0
  escort.ship.attacks.push({ uId: robber.uId, name: profile.userName, robRes: isWon, robPro })
  if (!isWon) return {}
  const loot = shareOf(cargoOf(row, escort.ship.startTime), robPro)
  const { uId, pic, lv, userHeadsFrame, userHeadsFrameExt, tianDaoId, name, fightValue } = profile
  const who = { robUId: uId, pic, lv, userHeadsFrame, userHeadsFrameExt, tianDaoId, name, robUFight: fightValue }
  escort.records = [{ ...who, robTime: time, robReward: asText(loot) }, ...escort.records].slice(0, MAX_RECORDS)
  return loot
}
