import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { int, num, WHOLE } from '#utils/num.ts'
import { kindOf } from '../rules.ts'

// An ore lies on a line. The home's owner pulls it to the right end, a visitor to the left end.

export type Ore = Row<'CreaturCollectingDB'>

export const POINTS = [1, 2, 3, 4, 5]

export const LogType = { GATHERED: 1, TAKEN_BY_VISITOR: 2, ROBBED: 3, ROBBED_OTHER: 4 } as const

/** From the middle of the line to either end. */
const reach = () => num(DBMgr.setting('PARADISE_SPATIUM'))

export const goalOf = (isOwnHome: boolean): number => (isOwnHome ? reach() : -reach())

/** Units a second. */
export function speedOf(creature: CreaturRecord): number {
  return (kindOf(creature)?.speed[creature.quality - 1] ?? WHOLE) / WHOLE
}

/** How long a free ore takes that lies `distance` towards the gatherer's end. */
export function gatherSeconds(ore: Ore, distance: number, creature?: CreaturRecord): number {
  return Math.floor(((reach() - distance) * WHOLE) / (ore.speed * (creature ? speedOf(creature) : 1)))
}

/** How long an ore takes that is robbed at `x`; its own speed doesn't count then. */
export function robSeconds(x: number, isOwnHome: boolean, creature: CreaturRecord): number {
  return Math.floor(Math.abs(goalOf(isOwnHome) - x) / speedOf(creature))
}

export function yieldOf({ item: [first] }: Ore): [item: number, count: number] {
  return [int(first?.[0] ?? 0), int(first?.[1] ?? 0)]
}

/** The gatherings that unlock each slot of the camp. */
export const campThresholds = (): number[] => DBMgr.setting('PARADISE_UNLOCK').split('|').map(int)

export function refreshPrice(): [item: number, count: number] {
  return DBMgr.priceSetting('PARADISE_REFRESH_COST')
}

/** What the stationed creatures of a group add to the chance or the output of its ores, in percent. */
export function campBonus(kind: 'PROBABILITY' | 'OUTPUT', stationed: readonly CreaturRecord[], group: number): number {
  const creatures = stationed.filter(({ creaturGroup }) => creaturGroup === group).length
  return (creatures * int(DBMgr.setting(`PARADISE_${kind}_UP`))) / 100
}
