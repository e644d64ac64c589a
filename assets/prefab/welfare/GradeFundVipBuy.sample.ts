import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { GradeFundActyModel } from '#modules/growthFund/GradeFundActyModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const offer = (stage: number) => () => {
  GradeFundActyModel.stageTabIdx = stage
  UIMgr.dispatch(UIEnums.GRADEFUNDVIPBUY, 'GRADEFUNDVIPBUY', stage)
}

export default [
  { name: 'nothing at once', player: { level: 5 }, open: offer(1) },
  { name: 'half at once', player: { level: 30, items: { 212: 100 } }, open: offer(2) },
] satisfies Sample[]
