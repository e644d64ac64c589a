/*
 * Opens the draw page for a new player, checking prices and the free draw, then for a grown one
 * after tapping the ten-draw button.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 305 },
    reads: {
      'an_soushen_scsh/xiaohao/num': '1500',
      'an_soushen_dcsh/lb_free': '免费次数：1',
      'dk_gubao_tishi/rt': '每寻宝10次，必得史诗或传说古宝',
    },
  },
  {
    name: 'pillars',
    player: { grown: true },
    after: tapping('an_soushen_scsh'),
    reads: { 'an_soushen_scsh/xiaohao/num': '10' },
  },
] satisfies Sample[]
