import type { Pair, Rows } from '#model/db.ts'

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
  /** 2: it is paid with money. */
  priceType: number
}

export const rows: Rows<PackageRow> = {}
