import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { type RowList, table } from '../table.ts'

/** A pool to summon from. Row 101 is the hero summon, those without guarantee belong to the classic window. */
export interface CallRow {
  id: number
  /** The tab of the classic window: 1 normal, 2 limited, 3 by race. */
  cardType: number
  /** Only heroes of this race are drawn; 0 for all. */
  racialType: number
  /** 1: it is open. */
  onState: number
  /** Its tiers, each a row of `dropDB`. Its chance stands in `CallDesDB`, or behind it in ten-thousandths. */
  role: number[][]
  /** One price; or several, of which the first that the player can pay is taken and the last is named when none is. */
  consumeOne: Pair | Pair[]
  consumeTen: Pair | Pair[]
  /** When a limited pool runs, in milliseconds. */
  timeOpen: number
  timeClose: number
  // Only the pools of an event have these.
  /** Draws after which the first of the first tier is certain. */
  guarantee?: number
  /** Row of `dropDB` that is given in exchange for many draws: 1 the featured hero himself, 2 an item. */
  minimumGuarantee1?: number
  condition?: number
}

const { CHOUKA, GOLD } = ItemEnums
const RACE_SCROLL = 6
const RACES = [1, 2, 3, 4, 5, 6]
/** No hero is of this race yet. */
const IMMORTALS = 2

function pool(id: number, cardType: number, scroll: number, more: Partial<CallRow> = {}): CallRow {
  return { id, cardType, racialType: 0, onState: 1, role: [[5203], [5202], [5201]], consumeOne: [scroll, 1], consumeTen: [scroll, 10], timeOpen: 0, timeClose: 0, ...more }
}

/** Gold steps in for tickets. Who has neither is led to the tickets, so they stand last once more. */
const ticketsOrGold = (pulls: number): Pair[] => [[CHOUKA, pulls], [GOLD, 150 * pulls], [CHOUKA, pulls]]

const own: CallRow[] = [
  pool(1, 1, CHOUKA),
  pool(2, 2, CHOUKA, { timeOpen: Date.UTC(2026, 0, 1), timeClose: Date.UTC(2028, 0, 1) }),
  ...RACES.map(race => pool(10 + race, 3, RACE_SCROLL, { racialType: race, onState: race === IMMORTALS ? 0 : 1 })),
  pool(101, 0, CHOUKA, { consumeOne: ticketsOrGold(1), consumeTen: ticketsOrGold(10) }),
]

const ofFeatures = import.meta.glob<RowList<CallRow>>('../features/*/CallDB.ts', { eager: true, import: 'rows' })

export const rows = table<CallRow>('CallDB', own, ...Object.values(ofFeatures))
