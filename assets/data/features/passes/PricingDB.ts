/*
 * Gathers the prices of the battle pass and the weekly card.
 */
import { passPricing } from './warOrder.ts'
import { cardPricing } from './weeklyCard.ts'

export const rows = [passPricing, cardPricing]
