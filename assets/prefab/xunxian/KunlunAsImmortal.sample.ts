import { type Node, sendTouch } from '#engine'
import type { Sample, Wait } from '#src/dev/sample.ts'

const chooseHeroes = async (root: Node, wait: Wait) => {
  const [slot] = root.need('left/slots').children
  if (slot) sendTouch(slot)
  await wait(1)
}

export default [
  { name: 'underway', player: { grown: true }, event: 'KUNLUNASIMMORTAL' },
  { name: 'new', player: { checkpoint: 306 }, event: 'KUNLUNASIMMORTAL' },
  { name: 'heroes', player: { grown: true }, event: 'KUNLUNASIMMORTAL', after: chooseHeroes },
] satisfies Sample[]
