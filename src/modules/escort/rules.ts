import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { int } from '#utils/num.ts'
import type { ShipRecord } from './messages.ts'

// The rules that the windows and the server share.

export const escortsPerDay = (): number => int(DBMgr.setting('ESCORT_NUMBER'))
export const robberiesPerDay = (): number => int(DBMgr.setting('ESCORT_ROBNUMBER'))

/** In yuanbao, by the refreshes made; the last one stays. */
export function refreshPrice(refreshes = 0): number {
  const prices = DBMgr.setting('ESCORT_EXPEND').split('|').map(int)
  return prices[refreshes] ?? prices.at(-1) ?? 0
}

export const bestShipPrice = (): number => int(DBMgr.setting('ESCORT_COST'))

/** Kinds of ships, the best one last. */
export const shipRows = (): Row<'EscortDB'>[] => Object.values(DBMgr.data.EscortDB)
export const isBestShip = (id: number | undefined): boolean => id !== undefined && id === shipRows().at(-1)?.id

/** The made-up captain of a ship; none for a player's. */
export const captainOf = ({ id = 0 }: ShipRecord): Row<'EscortrobotDB'> | undefined =>
  id < 0 ? DBMgr.row('EscortrobotDB', -id) : undefined

export const shipRowOf = (ship: ShipRecord): Row<'EscortDB'> | undefined =>
  DBMgr.row('EscortDB', captainOf(ship)?.shipid ?? ship.id ?? 0)
