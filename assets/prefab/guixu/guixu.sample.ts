/*
 * Samples of the tower screen at four points of progress: the very first storey, a grown player
 * among ranked robots, the step onto the next mountain, and everything cleared. Each opens the
 * screen, waits, then compares texts by node path; a path ending on a row of items reads their
 * counts joined by spaces, as in `40 1000 200`.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => UIMgr.show(UIEnums.GUIXU)
/**
 * Shared by the four samples; the texts are read only after these two seconds.
 */
const after = (_: unknown, wait: (seconds?: number) => Promise<void>) => wait(2)

/**
 * The last two samples cover the edge of a mountain. With `storey: 1020` the panel has moved on to
 * 第1层, while `storey: 5020` has nothing further to climb and stays on 第20层.
 */
export default [
  {
    name: 'first',
    player: { checkpoint: 201, heroLevel: 8 },
    open,
    after,
    reads: {
      'mountain/view/content/4/slots/slot0': '第1层',
      'info/power/num': '7850',
      'info/head/layer': '第1层',
      'info/special/ItemView/num': '10',
      'info/rewards': '40 1000 200',
      'info/gain/num': '+12',
      'btn_guaji_jiangli/rate/num': '0/小时',
      'btn_boss_reward/progressBar/lb': '0/5',
      'left/activity/lb': '剩余时间:13天16小时',
      'purse/lb_0': '10',
      'purse/lb_2': '600',
    },
  },
  {
    name: 'robots',
    player: { grown: true },
    open,
    after,
    reads: {
      'left/btn_jjc_paihangbang/rank/lb': '11',
      'info/power/num': '36850',
      'info/head/layer': '第8层',
      'info/rewards': '134 5700 1140',
      'btn_guaji_jiangli/rate/num': '150/小时',
      'btn_boss_reward/cell/ItemView/num': '7',
      'btn_boss_reward/progressBar/lb': '5/5',
      'purse/lb_0': '200',
    },
  },
  {
    name: 'next mountain',
    player: { checkpoint: 501, heroLevel: 40, storey: 1020 },
    open,
    after,
    reads: {
      'info/head/layer': '第1层',
      'info/gain/num': '+6',
      'info/rewards': '80 3000 600',
      'btn_guaji_jiangli/rate/num': '66/小时',
    },
  },
  {
    name: 'cleared',
    player: { checkpoint: 610, heroLevel: 60, storey: 5020 },
    open,
    after,
    reads: { 'info/head/layer': '第20层', 'btn_guaji_jiangli/rate/num': '306/小时' },
  },
] satisfies Sample[]
