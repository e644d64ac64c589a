/*
 * Opens the reset window once the climb info has arrived, and checks the floors it names: 33
 * reached, restart from 20, and 8 more to the next stage.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => KunlunModel.sendKunlunInfo(() => UIMgr.show(UIEnums.KUNLUNRESETTIP))

export default [
  {
    name: 'underway',
    player: { grown: true },
    open,
    reads: {
      lab1: '最高登临：第33层',
      lab2: '重置后从第20层重新启程',
      lab3: '再登8层即可踏入下一阶',
      scrollView: '280',
    },
  },
] satisfies Sample[]
