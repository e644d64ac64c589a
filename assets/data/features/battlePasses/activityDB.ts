import { totalsActivity } from './rewardTotals.ts'

export const rows = [totalsActivity]
