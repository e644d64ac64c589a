/*
 * Lists the daily must-buy activity together with the growth funds.
 */
import { fundActivities } from './funds.ts'
import { mustBuyActivity } from './mustBuy.ts'

export const rows = [mustBuyActivity, ...fundActivities]
