/*
 * Opens the casting screen for a new player, then for a grown one who picks the third tab, a suite
 * and the maximum count, and for one who taps slot 3.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const SHEET = 'rightpanel/infos'

/**
 * The price grows with the count at 20 a cast: 1 costs 20, and 25 cost 500.
 */
export default [
  {
    name: 'new',
    reads: {
      'rightpanel/infos/rows/0/mask/lb': '通关混沌之窟难度1后解锁',
      'rightpanel/infos/num': '1',
      'rightpanel/infos/btn_zhuhun/cost/num': '20',
      'forge/about/desc': '套装效果：生命提高8%',
    },
  },
  {
    name: 'mythic',
    player: { grown: true },
    after: tapping(`${SHEET}/lan3`, `${SHEET}/rows/item/suites/kuang3`, `${SHEET}/max`),
    reads: {
      'rightpanel/infos/rows/0/mask/lb': '通关混沌之窟难度6后解锁',
      'rightpanel/infos/num': '25',
      'rightpanel/infos/btn_zhuhun/cost/num': '500',
    },
  },
  { name: 'slot', player: { grown: true }, after: tapping('forge/soulType3') },
] satisfies Sample[]
