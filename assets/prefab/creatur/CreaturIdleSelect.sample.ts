/*
 * Previews the popup for choosing a creature to station, with two already stationed and then with
 * none to offer. Both pass upPos 0 as the place to fill.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { stationTwo } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'grown',
    player,
    async open(wait) {
      await stationTwo(wait)
      UIMgr.dispatch(UIEnums.CREATURIDLESELECT, 'CREATURIDLESELECT', { upPos: 0 })
    },
  },
  { name: 'empty', event: 'CREATURIDLESELECT', payload: { upPos: 0 } },
] satisfies Sample[]
