/*
 * Checks both questions of the popup. State 0 is read from state1 and state 1 from state2, and a
 * price may have a fraction, such as 117.5.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'bid',
    event: 'AUCTIONBUYTIP',
    payload: { state: 0, price: 117.5, itemId: 7030 },
    reads: { 'state1/content/countLbl': '117.5', state2: '' },
  },
  {
    name: 'purchase',
    event: 'AUCTIONBUYTIP',
    payload: { state: 1, price: 2400, itemId: 7024 },
    reads: { 'state2/content/countLbl': '2400', state1: '' },
  },
] satisfies Sample[]
