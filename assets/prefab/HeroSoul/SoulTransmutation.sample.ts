/*
 * Opens the decomposition screen with nothing owned, with one soul tapped and with all selected.
 * The held count is shown against 300, and the tapped soul is expected to yield 180 and 8 of two
 * items.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true }

export default [
  { name: 'empty', reads: { 'leftpanel/count': '0/300', 'rightpanel/count': '已选择0个神魂' } },
  {
    name: 'one',
    player,
    after: tapping('leftpanel/scrollView/view/content/item'),
    reads: {
      'rightpanel/count': '已选择1个神魂',
      'rightpanel/yield/items/0/ItemView/num': '180',
      'rightpanel/yield/items/1/ItemView/num': '8',
    },
  },
  { name: 'all', player, after: tapping('leftpanel/btn_all') },
] satisfies Sample[]
