import type { Links, Pair, Rows } from '#model/db.ts'
import { type RowList, table } from '../table.ts'

/** A gift pack. */
export interface PackageRow {
  id: number
  type: number
  getActivityId: number
  name: string
  label: string
  commodity: Pair[]
  /** Row of `RechargeDB`. */
  pay: number
  /** 1: it costs `nonPay`; 2: it is paid with money; 3: it is free. */
  priceType: number
  nonPay: Pair[]
  /** How often a player may buy it. */
  limit: number
}

export const links: Links<PackageRow> = { commodity: 'pairs', nonPay: 'pairs' }

const own: Rows<PackageRow> = {
  1: {
    id: 1, type: 0, getActivityId: 0, name: '天门礼包', label: '超值三折', commodity: [[222, 10], [78, 50], [3, 50000]], pay: 0, priceType: 1,
    nonPay: [[4, 680]], limit: 1,
  },
}

const ofFeatures = import.meta.glob<RowList<PackageRow>>('../features/*/packageDB.ts', { eager: true, import: 'rows' })

export const rows = table<PackageRow>('packageDB', own, ...Object.values(ofFeatures))
