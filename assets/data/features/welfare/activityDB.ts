/*
 * Joins the recharge activity and the community ones into one list.
 */
import { communityActivities } from './community.ts'
import { rechargeActivity } from './recharge.ts'

export const rows = [rechargeActivity, ...communityActivities]
