/*
 * Fills the model by hand, then opens the reward summary, so no run has to be played.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => {
  // Integer keys are walked in ascending order, so 3 comes first and the texts read `1.5万 320
  // 2400`.
  KunlunModel.TempReward = { 213: 320, 3: 15_000, 40001: 2400 }
  KunlunModel.autoSuccessCount = 9
  UIMgr.show(UIEnums.KUNLUNAUTOREWARD)
}

export default [
  { name: 'full', open, reads: { lab1: '本次自动登仙，共登临9层', scrollView: '1.5万 320 2400' } },
] satisfies Sample[]
