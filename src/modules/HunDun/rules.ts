import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { AreaStageRecord } from './messages.ts'

// The rules of the secret area, for its windows and the server alike.

export type AreaStage = Row<'SecretareaCheckpointsDB'>
export type AreaReward = Row<'SecretareaRewardDB'>
type Records = Readonly<ById<AreaStageRecord>>

export const MAX_AFFIXES = 3
export const ALL_STARS = 3
const Precondition = { NONE: 0, STARS: 2 } as const

export const starsOf = (records: Records, stage: number): number[] => records[stage]?.starList ?? []

export function isAreaStageOpen({ precondition: [kind, before = 0, stars = 0] }: AreaStage, records: Records): boolean {
  if (kind === Precondition.NONE) return true
  return kind === Precondition.STARS && starsOf(records, before).length >= stars
}

export const canQuickClear = (record: AreaStageRecord | undefined): boolean =>
  record?.pass === true && record.starList.length === ALL_STARS

/** All records count towards the rewards of every area. */
export const beatenStages = (records: Records): number => Object.keys(records).length

/** The reward to show: the first that waits, or else the next to come. */
export function nextReward(area: number, records: Records, claimed: readonly number[]): AreaReward | undefined {
  const beaten = beatenStages(records)
  return DBMgr.secretareaReward[area]?.find(({ id, par }) => par > beaten || !claimed.includes(id))
}

/** The list of rewards: one at a place below the count of beaten stages goes once it is claimed. */
export function listedRewards(area: number, records: Records, claimed: readonly number[]): AreaReward[] {
  const beaten = beatenStages(records)
  return (DBMgr.secretareaReward[area] ?? []).filter(({ id }, place) => place >= beaten || !claimed.includes(id))
}
