import type { Links, Rows } from '#model/db.ts'
import { byId } from '../byId.ts'
import { recoverableRewards } from '../features/passes/rewardRecovery.ts'

/** A feature whose missed rewards can be had back. */
export interface RewardRecoveryRow {
  id: number
  /** 1 normal, 2 advanced. */
  type: number
  functionID: number
}

export const links: Links<RewardRecoveryRow> = { functionID: 'FunctionUnlockDB' }

export const rows: Rows<RewardRecoveryRow> = byId(recoverableRewards)
