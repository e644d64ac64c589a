/*
 * Shows nearby camps after one robbery, which leaves 39 of 40 gatherings, and again after a tap on
 * refresh that starts the cooldown.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { robNeighbour } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true }

export default [
  {
    name: 'robbing',
    player,
    async open(wait) {
      await robNeighbour(wait)
      UIMgr.show(UIEnums.CREATURGATHEREXPLORE)
    },
    reads: { 'count/curLbl': '39', 'count/targetLbl': '/40' },
  },
  { name: 'cooling down', player, after: tapping('btnRefresh') },
] satisfies Sample[]
