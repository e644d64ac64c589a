/*
 * Opens the formation details through the FORMATIONDETAILS event for a grown player and for a
 * default one, and pairs label paths with the text they should read.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'active',
    player: { grown: true },
    event: 'FORMATIONDETAILS',
    payload: 0,
    reads: {
      'right/attLbl1': '1% (+1%)',
      'right/attLbl2': '1% (+1%)',
      'right/attLbl3': '0.5% (+0.5%)',
      'right/needLbl': '全部阵位英雄达到4星',
    },
  },
  {
    name: 'lacking',
    event: 'FORMATIONDETAILS',
    payload: 4,
    reads: { 'right/attLbl1': '0% (+2%)', 'right/attLbl2': '0% (+3%)', 'right/needLbl': '全部阵位英雄达到1星' },
  },
] satisfies Sample[]
