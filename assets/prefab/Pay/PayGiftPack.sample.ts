import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'weekly', player: { checkpoint: 410, items: { 212: 70 } } },
  {
    name: 'daily',
    player: { checkpoint: 210 },
    async after(root, wait) {
      sendTouch(root.need('btn1'))
      sendTouch(root.need('scrollView/view/content').children[0]!.need('btnBuy'))
      await wait(1)
      UIMgr.hide(UIEnums.GETITEMTIP)
    },
  },
] satisfies Sample[]
