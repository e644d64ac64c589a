/*
 * Opens the purchase offer of the level fund for a low and for a higher level. At level 5 the
 * lists read come from the bottom part alone; at level 30 the top part has rewards too.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { GradeFundActyModel } from '#modules/growthFund/GradeFundActyModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Returns the open step instead of running it, because the samples call this while the module
 * loads.
 */
const offer = (stage: number) => () => {
  // Set before the event, so that the model already points at the same stage when the offer opens.
  GradeFundActyModel.stageTabIdx = stage
  UIMgr.dispatch(UIEnums.GRADEFUNDVIPBUY, 'GRADEFUNDVIPBUY', stage)
}

export default [
  {
    name: 'nothing at once',
    player: { level: 5 },
    open: offer(1),
    reads: {
      'bottom/view/content/0/num': '1440',
      'bottom/view/content/1/num': '3',
      'bottom/view/content/3/num': '40',
      'btnBuy/voucher/voucherLbl': '68',
      top: '',
    },
  },
  {
    name: 'half at once',
    player: { level: 30, items: { 212: 100 } },
    open: offer(2),
    reads: {
      'top/view/content/0/num': '1000',
      'top/view/content/1/num': '4',
      'top/view/content/2/num': '10',
      'top/view/content/3/num': '40',
      'bottom/view/content/0/num': '1600',
      'bottom/view/content/1/num': '6',
      'bottom/view/content/2/num': '15',
      'bottom/view/content/3/num': '80',
    },
  },
] satisfies Sample[]
