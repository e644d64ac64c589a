/*
 * Opens the flame merge window with plenty and with too little.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * At 3:1, 50 pieces give 16 merges, using 48 and leaving 2.
 */
export default [
  {
    name: 'plenty',
    player: { items: { 16: 50, 17: 2 } },
    after: tapping('fill/max'),
    reads: { 'num1/lb_num2': '-48', 'num2/lb_num2': '+16', 'fill/rt1': '合成比例 3:1', 'fill/num': '16' },
  },
  { name: 'short', after: tapping('choosed/btn3') },
] satisfies Sample[]
