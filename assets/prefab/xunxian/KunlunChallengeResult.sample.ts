/*
 * Opens the result window from the callback of `sendKunlunInfo`, so the model has its data before
 * the two floors are read.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => KunlunModel.sendKunlunInfo(() => UIMgr.show(UIEnums.KUNLUNCHALLENGERESULT))

export default [
  { name: 'record', player: { grown: true }, open, reads: { lab1: '昨日止步：第31层', lab2: '如今登临：第33层' } },
] satisfies Sample[]
