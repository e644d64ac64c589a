import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const VOUCHER = 212

export default [
  { name: 'new', player: { checkpoint: 110 } },
  {
    name: 'claimed',
    player: { checkpoint: 110, items: { [VOUCHER]: 500 } },
    async after(root, wait) {
      for (const button of ['btn_recharge', 'btn_get']) {
        sendTouch(root.need(`right/${button}`))
        await wait(1)
        UIMgr.hide(UIEnums.GETITEMTIP)
      }
    },
  },
] satisfies Sample[]
