/*
 * Offers the hunt's single activity, built in offers.ts, as table rows.
 */
import { huntActivity } from './offers.ts'

export const rows = [huntActivity]
