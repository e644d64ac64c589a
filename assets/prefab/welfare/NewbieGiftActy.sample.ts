import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { checkpoint: 110, items: { 212: 20 } } },
  {
    name: 'later, one sold out',
    player: { checkpoint: 410, day: 9 },
    async after(root, wait) {
      sendTouch(root.need('scrollView/view/content').children[0]!.need('btnBuy'))
      await wait(1)
      UIMgr.hide(UIEnums.GETITEMTIP)
      await wait(0.5)
    },
  },
] satisfies Sample[]
