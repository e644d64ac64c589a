/*
 * Enters the overview of the first days' rewards as an activity.
 */
import { totalsActivity } from './sources.ts'

export const rows = [totalsActivity]
