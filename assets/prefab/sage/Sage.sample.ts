/*
 * Sets up two samples of the sage screen; the second presses the other tab and waits a second
 * before its countdown is read.
 */
import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'server', player: { grown: true } },
  {
    name: 'shared',
    player: { grown: true },
    async after(root, wait) {
      sendTouch(root.need('btns/btn2'))
      await wait(1)
    },
    reads: { 'dk_swzz_shijiandi/time': '4天08时' },
  },
] satisfies Sample[]
