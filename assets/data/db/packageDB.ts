import type { Links, Pair } from '#model/db.ts'
import { pack } from '../products.ts'
import { type RowList, table } from '../table.ts'

/** A gift pack. */
export interface PackageRow {
  id: number
  /** Its shelf: 1 the pay window, 2 the treasure hunt, 6 and 7 the daily must-buys and their bundle, 8 the new hero. */
  type: number
  /** The activity during which it is sold; 0 always. */
  getActivityId: number
  name: string
  label: string
  icon: string
  commodity: Pair[]
  /** 1: it costs `nonPay`; 2: it is paid with money; 3: it is free. */
  priceType: number
  /** Row of `RechargeDB`. */
  pay: number
  /** Where it is given, that row is made from it. */
  yuan?: number
  nonPay: Pair[]
  /** It sells `number` times 1 a day, 2 a week, 3 a month, 4 in all or in a run of its activity; 0 without limit. */
  quotaType: number
  number: number
  sort: number
  unlockId: number
  /** Yuan that the player must have paid. */
  rechargeLimit: number
  /** Conditions side by side: kind 1 wants another pack to be bought so often, as [pack, count]. */
  typeDisplay: number[]
  parameterDisplay: number[][]
}

export const links: Links<PackageRow> = { commodity: 'pairs', nonPay: 'pairs' }

const own = [pack(1, '天门礼包', [[222, 10], [78, 50], [3, 50000]], { label: '超值三折', nonPay: [[4, 680]] })]

const ofFeatures = import.meta.glob<RowList<PackageRow>>('../features/*/packageDB.ts', { eager: true, import: 'rows' })

export const rows = table<PackageRow>('packageDB', own, ...Object.values(ofFeatures))
