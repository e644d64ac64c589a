import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const COUPON = 216

const offer = (tier: number, index: number) => () => {
  const data = DBMgr.row('FirstChargeDB', tier)
  if (data) UIMgr.dispatch(UIEnums.RECHARGERECOMMEND, 'RECHARGERECOMMEND', { data, index })
}

export default [
  { name: 'gift', player: { checkpoint: 110 }, open: offer(1, 1) },
  { name: 'month card with a coupon', player: { checkpoint: 110, items: { [COUPON]: 1 } }, open: offer(1, 2) },
  { name: 'VIP card', player: { checkpoint: 110 }, open: offer(4, 1) },
] satisfies Sample[]
