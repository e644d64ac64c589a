import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'money', player: { checkpoint: 210, items: { 212: 0 } } },
  {
    name: 'some sold out',
    player: { checkpoint: 210, items: { 212: 4 } },
    async after(root, wait) {
      const [free, , first] = root.need('reward').children
      for (const cell of [free, first]) {
        if (cell) sendTouch(cell.need('btnBuy'))
        await wait(1)
        UIMgr.hide(UIEnums.GETITEMTIP)
      }
    },
  },
] satisfies Sample[]
