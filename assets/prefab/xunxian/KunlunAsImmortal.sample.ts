/*
 * Samples the climb for a player underway, for a new one, and with a hero slot tapped.
 */
import { type Node, sendTouch } from '#engine'
import type { Sample, Wait } from '#src/dev/sample.ts'

const chooseHeroes = async (root: Node, wait: Wait) => {
  const [slot] = root.need('left/slots').children
  // Destructuring gives undefined when there are no slots, and the tap is then skipped.
  if (slot) sendTouch(slot)
  // Leaves a second for the screen to react to the tap.
  await wait(1)
}

export default [
  {
    name: 'underway',
    player: { grown: true },
    event: 'KUNLUNASIMMORTAL',
    reads: { 'layer/lab': '当前层数：33', 'btns/btn3/lb': '重置：3', 'strip/firstReward/num': '11' },
  },
  {
    name: 'new',
    player: { checkpoint: 306 },
    event: 'KUNLUNASIMMORTAL',
    reads: { 'go/btnStart': '', 'first/view/plate/lab': '再登10层可得精魄', 'strip/firstReward/num': '8' },
  },
  { name: 'heroes', player: { grown: true }, event: 'KUNLUNASIMMORTAL', after: chooseHeroes },
] satisfies Sample[]
