/*
 * Gathers the activities of the battle pass and the weekly card.
 */
import { passActivity } from './warOrder.ts'
import { cardActivity } from './weeklyCard.ts'

export const rows = [passActivity, cardActivity]
