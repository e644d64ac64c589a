import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'no hero' },
  { name: 'grown', player: { grown: true } },
  {
    name: 'eaten',
    player: { heroes: [1001], stars: { 1001: 7 }, items: { 27011: 9, 27012: 5, 27021: 12, 27022: 4 } },
    async after(root, wait) {
      sendTouch(root.need('rightpanel/infos/pulic_btn_yellow'))
      await wait(4)
    },
  },
] satisfies Sample[]
