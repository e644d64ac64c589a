/*
 * Presents two previews of the gather popup. Both look up a victim and hand it to the popup as
 * event data; the first also starts gathering at home beforehand, then taps the second creature
 * card.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { findVictim, gatherAtHome } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true }

export default [
  {
    name: 'robbing',
    player,
    async open(wait) {
      await gatherAtHome(wait)
      // The victim is awaited before dispatch runs, so the popup opens with its data already
      // resolved.
      UIMgr.dispatch(UIEnums.CREATURGATHERINFOS, 'CREATURGATHERINFOS', await findVictim(wait))
    },
    after: tapping('creatures/creature1'),
  },
  {
    name: 'no creatures',
    player,
    async open(wait) {
      UIMgr.dispatch(UIEnums.CREATURGATHERINFOS, 'CREATURGATHERINFOS', await findVictim(wait))
    },
  },
] satisfies Sample[]
