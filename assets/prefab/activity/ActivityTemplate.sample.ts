import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'

const [LABYRINTH_PASS, SWORD_PASS] = [27_001, 28_001]
const event = 'ACTIVITYTEMPLATE'
const player = { grown: true, items: { [ItemEnums.VOUCHER]: 1000 } }

export default [
  { name: 'labyrinth', event, payload: LABYRINTH_PASS, player },
  {
    name: 'bought',
    player,
    async open(wait) {
      Http.send(14037, { activityId: SWORD_PASS }, ({ orderId }) => Http.send(12607, { gameOrderId: orderId }))
      await wait()
      UIMgr.dispatch(UIEnums.ACTIVITYTEMPLATE, event, SWORD_PASS)
      await wait(1)
    },
  },
  { name: 'not open', event, payload: LABYRINTH_PASS },
] satisfies Sample[]
