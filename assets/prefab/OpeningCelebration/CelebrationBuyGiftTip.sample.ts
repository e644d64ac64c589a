/*
 * Opens the gift purchase popup through its event, with gift 3 and an empty callback.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'gift',
    event: 'CELEBRATIONBUYGIFTTIP',
    payload: { giftId: 3, cb: () => {} },
    player: { grown: true, day: 3 },
    reads: { 'items/ItemView/num': '5', lab_num: '120' },
  },
] satisfies Sample[]
