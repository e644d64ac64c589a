/*
 * Lists the activities of the three cards. The lifetime and privilege cards name their price
 * through pricingId, while the month cards, sold as two kinds, name none here.
 */
import { Feature } from '#enums/Feature.ts'
import { activity } from '../../activities.ts'
import { LIFETIME_PRICE, PRIVILEGE_PRICE } from './PricingDB.ts'

const [WELFARE, DISCOUNTS] = [1, 5]

export const rows = [
  activity(7001, '终身卡', { parameter1: WELFARE, unlockId: Feature.WELFARE, pricingId: LIFETIME_PRICE, sort: 10 }),
  activity(10_001, '月卡', {
    parameter1: DISCOUNTS,
    unlockId: Feature.NEWBIE_GIFTS,
    label: 'bq_fuli_chaozhi',
    sort: 3,
  }),
  activity(12_001, '特权卡', {
    parameter1: DISCOUNTS,
    unlockId: Feature.PRIVILEGE_CARD,
    pricingId: PRIVILEGE_PRICE,
    sort: 4,
  }),
]
