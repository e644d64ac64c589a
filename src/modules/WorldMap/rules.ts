import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { toPrice } from '#modules/summon/rules.ts'

// What windows and server share about strongholds.

export type StrongholdLevel = Row<'strongholdLevelDB'>
export type HitPoints = Readonly<ById<number>>

export const levelsOf = (stronghold: number): readonly StrongholdLevel[] => DBMgr.strongholdLevelMap[stronghold] ?? []

/** A level without an entry is broken. */
export const isBroken = ({ id }: StrongholdLevel, left: HitPoints): boolean => !((left[id] ?? 0) > 0)

/** The tier that has to be broken next; the last one where nothing is left. */
export function currentTier(levels: readonly StrongholdLevel[], left: HitPoints): number {
  return (levels.find(level => !isBroken(level, left)) ?? levels.at(-1))?.priority ?? 0
}

export const hasBox = ({ clearanceReward }: StrongholdLevel): boolean => !!clearanceReward[0]?.length

export function canClaimBox(level: StrongholdLevel, left: HitPoints, claimed: readonly number[]): boolean {
  return hasBox(level) && isBroken(level, left) && !claimed.includes(level.id)
}

/** What one more attack costs. */
export const attackPrice = () => toPrice(Tool.str2Array(DBMgr.setting('STRONGHOLD_PAY_FERQUENCY_CONSUME'))[0])
