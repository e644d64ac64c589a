/*
 * Two samples of the quick battle popup for a grown player: with the free run still open, and with
 * it used up.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/**
 * Spends the free run and waits before opening the popup, so that it comes up with the price of
 * 50.
 */
async function afterFreeOne(wait: Wait): Promise<void> {
  Http.send(10113, {})
  await wait()
  UIMgr.show(UIEnums.FASTPANEL)
}

export default [
  {
    name: 'free',
    player: { grown: true },
    reads: { btnUnuse: '', rich: /立即获得120分钟挂机奖励$/, times: '1次', btn1: '' },
  },
  { name: 'paid', player: { grown: true }, open: afterFreeOne, reads: { times: '5次', 'btn1/label': '50', btn: '' } },
] satisfies Sample[]
