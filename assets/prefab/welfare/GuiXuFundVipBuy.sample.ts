import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { GuiXuFundActyModel } from '#modules/growthFund/GuiXuFundActyModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const offer = (stage: number) => () => {
  GuiXuFundActyModel.stageTabIdx = stage
  UIMgr.dispatch(UIEnums.GUIXUFUNDVIPBUY, 'GUIXUFUNDVIPBUY', stage)
}

export default [
  { name: 'nothing at once', player: { checkpoint: 210 }, open: offer(1) },
  { name: 'half at once', player: { checkpoint: 410, storey: 2013, items: { 212: 100 } }, open: offer(2) },
] satisfies Sample[]
