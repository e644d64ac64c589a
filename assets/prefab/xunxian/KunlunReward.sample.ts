/*
 * Opens the reward window on its first tab, then on its second, and checks floors and amounts.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * The window waits for the climb info, since the texts compare it with the goals, as in 33/40.
 */
const open = () => KunlunModel.sendKunlunInfo(() => UIMgr.show(UIEnums.KUNLUNREWARD))

/**
 * In the first list, floor 40, not yet reached, stands before floor 15, already passed. The second
 * sample has to tap `btn2`, because `normal` starts inactive.
 */
export default [
  {
    name: 'first',
    player: { grown: true },
    open,
    reads: {
      'first/banner/lab': '登临第20层可得求仙令',
      'first/scrollView/view/content/0/lab': '登临第40层(33/40)',
      'first/scrollView/view/content/0/rewards': '11 80 100',
      'first/scrollView/view/content/2/lab': '登临第15层(33/15)',
      'first/scrollView/view/content/2/rewards': '2 60 50',
    },
  },
  {
    name: 'normal',
    player: { grown: true },
    open,
    after: tapping('btn2'),
    reads: {
      'normal/scrollView/view/content/0/lab': '33',
      'normal/scrollView/view/content/0/rewards': '52 2720 420',
      'normal/scrollView/view/content/2/rewards': '54 2840 440',
    },
  },
] satisfies Sample[]
