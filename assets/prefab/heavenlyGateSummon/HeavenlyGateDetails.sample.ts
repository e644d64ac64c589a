/*
 * Samples of the odds window. The new player's readings cover the three group headings and one
 * prize count, and the shown rates add up: 8 + 1 + 91 = 100%.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HeavenlyGateSummonModel } from '#modules/heavenlyGateSummon/HeavenlyGateSummonModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'new',
    reads: {
      'scrollView/view/content/0/line/rt': '心愿之物 8.0%',
      'scrollView/view/content/2/line/rt': '仙玉大奖 1.0%',
      'scrollView/view/content/3/cell/ItemView/num': '1888',
      'scrollView/view/content/4/line/rt': '其他奖励 91.0%',
    },
  },
  {
    name: 'grown',
    player: { grown: true },
    async open(wait) {
      HeavenlyGateSummonModel.requestDetailData()
      // The wait sits between request and opening, so the details can arrive before the window is
      // built from them.
      await wait()
      UIMgr.show(UIEnums.HEAVENLYGATEDETAILS)
    },
  },
] satisfies Sample[]
