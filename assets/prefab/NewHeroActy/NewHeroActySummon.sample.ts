/*
 * Checks the summon page for a grown player and for one with 3 of item 237, which the second purse
 * should show.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'exchange',
    player: { grown: true },
    reads: { 'guarantee/num': '60', 'btnOne/cost/valueLbl': '1', 'btnTen/cost/valueLbl': '10' },
  },
  {
    name: 'poor',
    player: { checkpoint: 401, items: { 4: 0, 237: 3 } },
    reads: { 'huobi/item1/label': '3', 'changeItem/desc/descLbl': '再搜神100次，可兑换蚩尤' },
  },
] satisfies Sample[]
