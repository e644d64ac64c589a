import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true, heroes: [1024, 1025] }

export default [
  { name: 'normal' },
  { name: 'limited', player, after: root => sendTouch(root.need('tabs/btn2')) },
  { name: 'race', player, after: root => sendTouch(root.need('tabs/btn3')) },
  {
    name: 'cards',
    player,
    async after(root, wait) {
      sendTouch(root.need('normal/btnTen'))
      await wait()
      await wait(5)
    },
  },
] satisfies Sample[]
