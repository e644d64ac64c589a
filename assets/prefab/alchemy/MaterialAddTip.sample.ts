/*
 * Checks the herb popup on its own by handing it needs and totals that the refining room would
 * otherwise have set.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AlchemyModel } from '#modules/alchemy/AlchemyModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'short of two',
    player: { items: { 55605: 8 } },
    // The needs have to be in the model before the window is dispatched. Lists are indexed by
    // element: one herb raises element0 from 3 to 8 against 5, while element3 stays at 6 against
    // 8.
    open() {
      AlchemyModel._curNeedNumList = [5, 0, 0, 8, 2]
      const choice = { elementValueList: [3, 2, 0, 6, 1], curSelectId: 55605 }
      UIMgr.dispatch(UIEnums.MATERIALADDTIP, 'MATERIALADDTIP', choice)
    },
    reads: {
      count: '1',
      'elementNode/element0/count': '8 /5',
      'elementNode/element3/count': '6 /8',
      'elementNode/element4/count': '1 /2',
    },
  },
] satisfies Sample[]
