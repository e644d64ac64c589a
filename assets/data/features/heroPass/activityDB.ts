/*
 * Sets up the hero pass as an activity of 28 days in the welfare group, tied to its price by id.
 */
import { Feature } from '#enums/Feature.ts'
import { HERO_PASS_TEMPLATE } from '#modules/heroWarOrderAct/kinds.ts'
import { activity } from '../../activities.ts'
import { passPrice } from './PricingDB.ts'

const WELFARE_GROUP = 1

export const rows = [
  activity(1000 * HERO_PASS_TEMPLATE + 1, '英雄战令', {
    days: 28,
    parameter1: WELFARE_GROUP,
    unlockId: Feature.HERO_PASS,
    pricingId: passPrice.id,
  }),
]
