/*
 * Shows the camp with a creature at work, started before the window opens, and an idle one where
 * two slots still need 3 and 10 more gatherings.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { gatherAtHome } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'working',
    player,
    async open(wait) {
      await gatherAtHome(wait)
      UIMgr.dispatch(UIEnums.CREATURGATHERCAMP, 'CREATURGATHERCAMP', '')
    },
  },
  {
    name: 'empty',
    event: 'CREATURGATHERCAMP',
    payload: '',
    reads: { 'slots/slot1/lock/lb': '再采集3次后解锁', 'slots/slot2/lock/lb': '再采集10次后解锁' },
  },
] satisfies Sample[]
