/*
 * Shows the treasure collection as grown, empty, with the second tab tapped, and with few items,
 * where four of fragment 32101 are expected to read 4/10.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

export default [
  { name: 'grown', player: { grown: true } },
  { name: 'empty', player: { checkpoint: 305 } },
  {
    name: 'compendium',
    player: { checkpoint: 305, items: { 1000101: 1, 32104: 12 } },
    after: tapping('gubao/tag/btn2'),
  },
  {
    name: 'few',
    player: { checkpoint: 305, items: { 1000101: 1, 1000301: 1, 1000303: 1, 32104: 20, 32101: 4 } },
    reads: { 'gubao/scrollView/view/content/2/fragment/proLbl': '4/10' },
  },
] satisfies Sample[]
