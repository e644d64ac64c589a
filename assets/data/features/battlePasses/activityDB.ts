import { totalsActivity } from './rewardTotals.ts'
import { passActivities } from './templatePasses.ts'

export const rows = [totalsActivity, ...passActivities]
