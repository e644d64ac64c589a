/*
 * Sample of the hunt shop, checking limits, amounts, prices and a discount.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Sets the hunt to layer 3 after 30 runs through the event's payload.
 */
const board = { layerId: 3, circleId: 1, openIdList: [], totalRunNum: 30 }

/**
 * Goods are found by quoted name. Daily and lifetime limits differ in their wording, so both are
 * checked.
 */
export default [
  {
    name: 'third layer',
    event: 'ACTICITYTREASUREHUNTINGSHOP',
    payload: board,
    player: { grown: true },
    reads: {
      'scrollview/view/content/"荒铲"/lb_2': '今日限购：0/3',
      'scrollview/view/content/"荒铲"/pulic_btn_yellow/price/lab_price': '20',
      'scrollview/view/content/"精魄"/lb_2': '今日限购：0/5',
      'scrollview/view/content/"精魄"/content/ItemView/num': '20',
      'scrollview/view/content/"两小时沙漏"/pulic_btn_yellow/price/lab_price': '40',
      'scrollview/view/content/"求仙令"/lb_2': '终身限购：0/10',
      'scrollview/view/content/"求仙令"/discount/lb_1': '8折',
      'scrollview/view/content/"求仙令"/pulic_btn_yellow/price/lab_price': '150',
    },
  },
] satisfies Sample[]
