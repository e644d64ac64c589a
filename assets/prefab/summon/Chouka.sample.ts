/*
 * Poses the summoning screen for samples: as it opens, on its second and third tabs, and after a
 * ten-draw.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true, heroes: [1024, 1025] }

export default [
  { name: 'normal', reads: { 'normal/btnTen/cost/num': '10' } },
  {
    name: 'limited',
    player,
    after: tapping('tabs/btn2'),
    reads: { 'limited/progressBar/lb': '0/1000', 'limited/btnOne/cost/num': '1', 'limited/btnTen/cost/num': '10' },
  },
  { name: 'race', player, after: tapping('tabs/btn3') },
  {
    name: 'cards',
    player,
    // The draw is started by a real tap, then two waits run in turn before the sample settles.
    async after(root, wait) {
      sendTouch(root.need('normal/btnTen'))
      await wait()
      await wait(5)
    },
  },
] satisfies Sample[]
