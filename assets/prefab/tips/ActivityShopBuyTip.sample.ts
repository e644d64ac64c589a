/*
 * Opens the activity shop's purchase tip for a priced offer with a limit and for one without a
 * price.
 */
import { activityGoods } from '#assets/data/activities.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The player has 25 of item 4 and the price is 10, so 2 purchases remain, below the limit of 5.
 */
const limited = activityGoods(1, 1001, [5, 1], [4, 10], { limitType: 1, limitQuantity: 5 })
const free = activityGoods(2, 1001, [3, 5000], undefined)

export default [
  {
    name: 'limited',
    event: 'ACTIVITYSHOPBUYTIP',
    payload: { actid: 1001, shopdata: limited },
    player: { items: { 4: 25 } },
    reads: { leftLbl: '剩余次数： 2', 'btnBuy/num': '10' },
  },
  { name: 'free', event: 'ACTIVITYSHOPBUYTIP', payload: { actid: 1001, shopdata: free } },
] satisfies Sample[]
