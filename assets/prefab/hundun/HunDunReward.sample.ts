/*
 * Opens the reward window after a given number of beaten stages and checks progress and prizes.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HunDunModel } from '#modules/HunDun/HunDunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const openAfter = (beaten: number) => () => {
  // Stages count from 0, so 12 gives keys 0 to 11; 0 gives an empty map. With twelve, the goal of
  // 5 is met (12/5) and that of 15 is not (12/15).
  const records = Array.from({ length: beaten }, (_, stage) => [stage, { starList: [1], pass: false }])
  HunDunModel.secretareaMap = Object.fromEntries(records)
  UIMgr.show(UIEnums.HUNDUNREWARD)
}

export default [
  { name: 'to come', open: openAfter(0) },
  {
    name: 'claimable',
    open: openAfter(12),
    reads: {
      'scrollView/view/content/0/name': '青冥秘境：通关5个关卡(12/5)',
      'scrollView/view/content/0/rewards': '50',
      'scrollView/view/content/2/name': '青冥秘境：通关15个关卡(12/15)',
      'scrollView/view/content/2/rewards': '70',
    },
  },
] satisfies Sample[]
