/*
 * Shows the equipment tab for a new player, whose locked slots name their opening levels, for a
 * grown player, and for a grown player with hero 1001 chosen beforehand.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'

function openForHouyi(): void {
  // Set before show, so the id is already in place when the window opens.
  SceneModel.panelheroid = 1001
  UIMgr.show(UIEnums.HEROEQUIP)
}

export default [
  {
    name: 'new',
    reads: {
      'rightpanel/infos/pos2/lb': '2级开启',
      'rightpanel/infos/pos4/lb': '6级开启',
      'rightpanel/infos/pos6/lb': '16级开启',
    },
  },
  { name: 'grown', player: { grown: true } },
  { name: 'shared', player: { grown: true }, open: openForHouyi },
] satisfies Sample[]
