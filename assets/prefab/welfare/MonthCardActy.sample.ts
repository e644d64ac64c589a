import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const COUPON = 216
const VOUCHER = 212

export default [
  { name: 'for money', player: { checkpoint: 110 } },
  { name: 'with a coupon and vouchers', player: { checkpoint: 110, items: { [COUPON]: 1, [VOUCHER]: 500 } } },
  {
    name: 'both bought',
    player: { checkpoint: 110, items: { [VOUCHER]: 500 } },
    async after(root, wait) {
      for (const button of ['common/btnBuy1', 'vip/btnBuy2']) {
        sendTouch(root.need(button))
        await wait(1)
      }
      UIMgr.hide(UIEnums.GETITEMTIP)
      sendTouch(root.need('common/btnGet1'))
      await wait(1)
      UIMgr.hide(UIEnums.GETITEMTIP)
    },
  },
] satisfies Sample[]
