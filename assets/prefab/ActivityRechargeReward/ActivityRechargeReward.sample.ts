import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** Tops up and claims the first tier of the rewards. */
async function topUp(wait: Wait): Promise<void> {
  Http.send(12602, { id: 5 }, ({ rechargeId, orderId }) => TipMgr.rechargeCheckTip(rechargeId, orderId))
  await wait(1)
  Http.send(14656, { configId: 58_401 })
  await wait()
  UIMgr.show(UIEnums.ACTIVITYRECHARGEREWARD)
}

export default [
  { name: 'nothing paid', player: { checkpoint: 210 } },
  { name: 'some paid', player: { checkpoint: 210, items: { 212: 1000 } }, open: topUp },
] satisfies Sample[]
