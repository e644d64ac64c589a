/*
 * Opens the forge on its equipment page and, through a jump event, on its ornament page, then taps
 * its way to the states to check.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * 14 of item 11102 make 4 pieces at 3 apiece, hence '14/12'.
 */
const player = { items: { 3: 500_000, 11102: 14, 11103: 1, 12301: 6, 12401: 1 } }
const ornaments = { event: 'prefab/EquipCompose/WorkshopComposeJUMP', payload: 2, player } as const

/**
 * 'result' must fill the slots before it composes. The 5000 it pays leaves 495,000 of 500,000,
 * shown as 49.5万.
 */
export default [
  {
    name: 'equipment',
    player,
    reads: { 'equip/materialNum': '14/12', 'equip/currencyNum': '50万/4000', 'equip/num': '4' },
  },
  { name: 'one key', player, after: tapping('equip/btnOneKey'), reads: { 'equip/oneKey/cost/num': '8000' } },
  {
    name: 'ornaments',
    ...ornaments,
    after: tapping('ornament/btnOneKey'),
    reads: {
      'ornament/progress/lb': '0/30',
      'ornament/rate': '成功率：100%',
      'ornament/num': '5',
      'ornament/btnCompose/num': '5000',
    },
  },
  {
    name: 'result',
    ...ornaments,
    after: tapping('ornament/btnOneKey', 'ornament/btnCompose'),
    reads: { 'ornament/huobi/lb': '49.5万', 'ornament/progress/lb': '5/30' },
  },
  {
    name: 'milestone',
    ...ornaments,
    after: tapping('ornament/btnMilestone'),
    reads: { 'ornament/milestone/progress': '0/30' },
  },
] satisfies Sample[]
