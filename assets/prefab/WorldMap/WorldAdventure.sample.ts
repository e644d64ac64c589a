/*
 * Opens the adventure list for an early and a grown player, checking the event count.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import type { Sample } from '#src/dev/sample.ts'

const open: Sample['open'] = async wait => {
  // The world data is requested first and given time to arrive before the list opens.
  WorldMapScene.instance.requestWorldData()
  await wait()
  UIMgr.show(UIEnums.WORLDADVENTURE)
}

export default [
  { name: 'quiet', player: { checkpoint: 208 }, open, reads: { lb_pro: '0/4' } },
  { name: 'grown', player: { grown: true }, open, reads: { lb_pro: '5/10' } },
] satisfies Sample[]
