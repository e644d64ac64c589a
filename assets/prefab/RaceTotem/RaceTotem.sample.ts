/*
 * Samples the totem page for a new player, a grown one, another tab, and a totem at level 20. The
 * numbers show the scale: 320 at level 4 with 80 more to come, and 1600 = 20 * 80 at the top.
 */
import { sendTouch } from '#engine'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  {
    name: 'new',
    player: { checkpoint: 610 },
    reads: {
      'panel/atts1/0/value': '0 (+80)',
      'panel/atts1/4/value': '0 (+2)',
      'panel/atts2/0/value': '0%(5级提升)',
      'panel/consume/layoutNd/0/num1': '10',
      'panel/consume/layoutNd/1/num1': '2',
    },
  },
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'panel/lv/lab_lv1': '4级',
      'panel/atts1/0/value': '320 (+80)',
      'panel/atts1/1/value': '32 (+8)',
      'panel/atts2/0/value': '0%+(1.5%)',
      'panel/consume/layoutNd/0/num1': '50',
      'panel/consume/layoutNd/1/num1': '10',
      'panel/lv/lab_lv2': '5级',
    },
  },
  { name: 'beasts', player: { grown: true }, after: tapping('tabs/item4') },
  {
    name: 'full',
    player: { grown: true },
    // The level is written into the model before the tab is touched, so the panel opens with 20
    // already in place and offers no further gain.
    after(root) {
      UserModel.instance.raceLvMap[6] = 20
      sendTouch(root.need('tabs/item6'))
    },
    reads: { 'panel/atts1/0/value': '1600 ', 'panel/atts2/2/value': '6%', 'panel/consume': '' },
  },
] satisfies Sample[]
