/*
 * Opens the trader for a grown player, then buys from the second slot and closes the item tip that
 * follows.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'one bought',
    player: { grown: true },
    reads: { 'cd/time': '5/5', free: '免费 3 次' },
    async after(root, wait) {
      sendTouch(root.need('slots/slot1/btn_common_red'))
      // Gives the tip time to appear before it is hidden.
      await wait(1)
      UIMgr.hide(UIEnums.GETITEMTIP)
    },
  },
] satisfies Sample[]
