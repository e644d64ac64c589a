/*
 * Opens the purchase offer of the Gui Xu fund, first with nothing due at once, then with part of
 * the rewards ready and enough vouchers for the price of 30.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { GuiXuFundActyModel } from '#modules/growthFund/GuiXuFundActyModel.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Called while the list is built, so it must hand back a function and leave the dispatch until the
 * scene opens.
 */
const offer = (stage: number) => () => {
  // The model takes the stage first, so that it agrees with the one sent in the event.
  GuiXuFundActyModel.stageTabIdx = stage
  UIMgr.dispatch(UIEnums.GUIXUFUNDVIPBUY, 'GUIXUFUNDVIPBUY', stage)
}

export default [
  { name: 'nothing at once', player: { checkpoint: 210 }, open: offer(1) },
  {
    name: 'half at once',
    player: { checkpoint: 410, storey: 2013, items: { 212: 100 } },
    open: offer(2),
    reads: {
      'top/view/content/0/num': '420',
      'top/view/content/1/num': '2',
      'top/view/content/3/num': '200',
      'bottom/view/content/0/num': '700',
      'bottom/view/content/1/num': '4',
      'btnBuy/voucher/voucherLbl': '30',
    },
  },
] satisfies Sample[]
