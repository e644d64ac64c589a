import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => {
  KunlunModel.TempReward = { 213: 320, 3: 15_000, 40001: 2400 }
  KunlunModel.autoSuccessCount = 9
  UIMgr.show(UIEnums.KUNLUNAUTOREWARD)
}

export default [{ name: 'full', open }] satisfies Sample[]
