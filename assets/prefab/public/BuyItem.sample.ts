/*
 * Opens the purchase dialog for two shop entries; reads pairs node paths with the text expected
 * there, so the limit of 10 must show up in leftLbl.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'limited',
    event: 'BUYITEM',
    payload: { itemid: 0, shopid: 101, max: 10 },
    reads: { leftLbl: '剩余次数： 10', 'btnBuy/num': '4000' },
  },
  { name: 'too dear', event: 'BUYITEM', payload: { itemid: 0, shopid: 199, max: 1 }, reads: { 'btnBuy/num': '1500' } },
] satisfies Sample[]
