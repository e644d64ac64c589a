/*
 * Checks that the payload's second number appears as the price.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'gold',
    event: 'CHAOSLABYRINTHBUYITEMTIP',
    payload: [4, 50],
    reads: { 'labs/descLbl': '50，购买1枚神玉？', 'huobi/lb_1': '600' },
  },
] satisfies Sample[]
