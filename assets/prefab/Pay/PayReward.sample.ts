/*
 * Samples the reward pages with 98 points against a need of 68, with 40, and with none given,
 * where the next page is turned to.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'claimable',
    player: { checkpoint: 310, items: { 121: 98 } },
    reads: { 'PageView/0/bar/lab_pro': '98/68', 'PageView/0/consume/lab_num': '68' },
  },
  {
    name: 'short of points',
    player: { checkpoint: 310, items: { 121: 40 } },
    reads: { 'PageView/0/bar/lab_pro': '40/68' },
  },
  {
    name: 'locked',
    player: { checkpoint: 310 },
    // The half second lets the page turn end before the state is taken.
    async after(root, wait) {
      sendTouch(root.need('btn_right'))
      await wait(0.5)
    },
  },
] satisfies Sample[]
