import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'claimable', player: { checkpoint: 310, items: { 121: 98 } } },
  { name: 'short of points', player: { checkpoint: 310, items: { 121: 40 } } },
  {
    name: 'locked',
    player: { checkpoint: 310 },
    async after(root, wait) {
      sendTouch(root.need('btn_right'))
      await wait(0.5)
    },
  },
] satisfies Sample[]
