/*
 * Opens the same tip through `UIMgr.dispatch` in two cases that differ only in the creature handed
 * over: index 0 for `mythic`, index 11 for `plain`. Both use one `player` record.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { creatureAt } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'mythic',
    player,
    open() {
      UIMgr.dispatch(UIEnums.NEWCREATURTIP, 'NEWCREATURTIP', { creaturData: creatureAt(0) })
    },
  },
  {
    name: 'plain',
    player,
    open() {
      UIMgr.dispatch(UIEnums.NEWCREATURTIP, 'NEWCREATURTIP', { creaturData: creatureAt(11) })
    },
  },
] satisfies Sample[]
