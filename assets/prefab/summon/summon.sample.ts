/*
 * Shows the main summoning screen for a new player, whose three tickets and free summon are
 * checked, and for a grown one.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 101, items: { 5: 3, 4: 0 } },
    reads: {
      'ziyuan/lb_ticket': '3',
      'wish/rt1': '再求仙30次解锁',
      'tip_call1/num': '30次',
      'btn1/lab_free': '免费次数：1',
      'btn2/cost/num': '10',
    },
  },
  { name: 'grown', player: { grown: true } },
] satisfies Sample[]
