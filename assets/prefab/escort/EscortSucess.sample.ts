/*
 * Shows the arrival page for a ship that was robbed on its way, with the remaining rewards and the
 * summary.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { keepSampleShip } from '#src/dev/escort.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'robbed',
    player: { grown: true },
    open() {
      // The ship has to be stored before the page that reports on it is shown.
      keepSampleShip(4)
      UIMgr.show(UIEnums.ESCORTSUCESS)
    },
    reads: {
      'body/spoils/rewards': '4.7万 25 33 25 4745',
      'body/summary': '本次护送遭遇劫船3次，击退1次，共损失20.93%的货物',
    },
  },
] satisfies Sample[]
