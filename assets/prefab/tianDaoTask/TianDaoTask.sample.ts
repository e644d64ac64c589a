import { sendTouch } from '#engine'
import { TianDaoTask } from '#modules/tianDaoTask/TianDaoTask.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'first', player: { checkpoint: 110, level: 8 } },
  { name: 'locked', player: { checkpoint: 110 }, after: root => sendTouch(root.need('zhuanPan/tabItem3')) },
  {
    name: 'seal',
    player: { checkpoint: 110 },
    after(root) {
      root.need('effect').active = true
      root.need('', TianDaoTask).showEffectStep1()
    },
  },
] satisfies Sample[]
