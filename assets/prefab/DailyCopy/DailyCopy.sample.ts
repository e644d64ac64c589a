/*
 * Opens the daily dungeon window in three states: a new player with a locked dungeon, a grown
 * player with free sweeps left, and one who has to pay. The last two jump straight to a given
 * dungeon instead of tapping the menu.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'first',
    player: { checkpoint: 206, heroLevel: 15 },
    reads: {
      'scrollView/view/content/0/power/num': '9600',
      'menu/1/lock/lb': '通关2-9后开启',
      'scrollView/view/content/0/rewards': '20 8000',
      'scrollView/view/content/1/rewards': '25 1.1万',
      'body/lb_1': '',
    },
  },
  {
    name: 'free sweeps',
    player: { grown: true },
    open: () => UIMgr.jumpPage(UIEnums.DAILYCOPY, 3),
    reads: { 'body/lb_1': '今日免费：2次', 'body/saodang1': '' },
  },
  {
    name: 'paid sweeps',
    player: { grown: true },
    async open(wait) {
      // Two sweeps of dungeon 5 are made before the window opens, so it shows the purchase count
      // and a price of 30 instead of free sweeps.
      for (const _ of [1, 2]) {
        Http.send(10117, { copyId: 5 })
        await wait(1)
      }
      UIMgr.jumpPage(UIEnums.DAILYCOPY, 5)
    },
    reads: {
      'scrollView/view/content/0/rewards': '20',
      'scrollView/view/content/1/rewards': '26',
      'scrollView/view/content/3/rewards': '35 76',
      'body/lb_1': '今日可购买：2次',
      'body/saodang1/layout/num': '30',
      'body/saodang': '',
    },
  },
] satisfies Sample[]
