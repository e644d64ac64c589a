/*
 * Sets up the bag window in several states: on six tabs, on one tab without the grown player, and
 * after a tap that opens its use or its compose box. The last two pair a small set of items with
 * the texts that the boxes should then show.
 */
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const JUMP = 'prefab/NewBag/NewBagJUMP'
const player = { grown: true }

/**
 * The array index is the payload, from 0 for items to 5 for pills, so the order of the names
 * matters. In compose, 23 of item 7017 should read 20 and 4, five to a piece with 3 left over.
 */
export default [
  ...['items', 'equipment', 'souls', 'artifacts', 'creatures', 'pills'].map(
    (name, payload): Sample => ({ name, event: JUMP, payload, player }),
  ),
  { name: 'empty', event: JUMP, payload: 2 },
  {
    name: 'use',
    player: { checkpoint: 102, items: { 7002: 12, 5: 0 } },
    after: tapping('iteminfo/pulic_btn_open'),
    reads: { 'iteminfo/num': '拥有数量：12', 'use/num': '12' },
  },
  {
    name: 'compose',
    player: { items: { 7017: 23, 5: 0, 7002: 0, 7015: 0, 20500: 0, 40001: 0, 31003: 0, 31007: 0, 31004: 0 } },
    after: tapping('iteminfo/pulic_btn_conflate'),
    reads: { 'compose/item/ItemView/num': '20', 'compose/num': '4' },
  },
] satisfies Sample[]
