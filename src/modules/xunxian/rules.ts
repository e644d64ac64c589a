import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'

// The rules of the ascent of Kunlun, for the windows and the server alike.

export type Tollgate = Row<'KunLunDengXianRewardDB'>

/** The foot of the path, before the first tollgate. */
export const FOOT = 100
export const TOLLGATES_PER_STAGE = 20

export const tollgates = (): Tollgate[] => Object.values(DBMgr.data.KunLunDengXianRewardDB)
export const tollgateOf = (id: Num): Tollgate | undefined => DBMgr.data.KunLunDengXianRewardDB[id]
export const isBossGate = ({ monsterWaveID }: Tollgate): boolean => monsterWaveID.length > 0

/** A tollgate's place on the whole path, from 1 on; 0 at its foot. */
export const placeOf = (id: number): number => (id % 100) + TOLLGATES_PER_STAGE * (Math.floor(id / 100) - 1)

/** Some lists of rewards hold one empty pair for nothing. */
export const hasItems = (rewards: readonly Pair[]): boolean => (rewards[0]?.length ?? 0) > 0

/** Whether a hero of this power passes without a fight. */
export function outmatches(power: number, gate: Tollgate): boolean {
  const setting = isBossGate(gate) ? 'KUNLUNDENGXIAN_POWER_VERITY_BOSS' : 'KUNLUNDENGXIAN_POWER_VERITY'
  return power > (gate.BattlePower * int(DBMgr.setting(setting))) / WHOLE
}

/** How many stages are behind the player for good: a reset leads to the end of the last of them. */
export function stagesKept({ tollgateId, stageId }: { tollgateId: number; stageId: number }): number {
  const hasEndedStage = tollgateId % TOLLGATES_PER_STAGE === 0 && tollgateId !== FOOT
  return hasEndedStage ? stageId : Math.max(0, stageId - 1)
}

/** What a reset of a stage gives, item by item. */
export function resetRewardOf(stage: number): ById<number> {
  const total: ById<number> = {}
  for (const { copy, resetReward } of tollgates()) {
    if (copy !== stage || !hasItems(resetReward)) continue
    for (const [item, count] of resetReward) total[item] = (total[item] ?? 0) + int(count)
  }
  return total
}

export const firstRewardGates = (): Tollgate[] => tollgates().filter(({ firstReward }) => hasItems(firstReward))
