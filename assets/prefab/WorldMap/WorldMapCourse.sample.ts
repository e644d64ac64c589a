/*
 * Opens the course window for a new and a grown player. The window is shown directly, with no
 * payload, so the world data has to have arrived first.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import type { Sample } from '#src/dev/sample.ts'

const open: Sample['open'] = async wait => {
  WorldMapScene.instance.requestWorldData()
  await wait()
  UIMgr.show(UIEnums.WORLDMAPCOURSE)
}

/**
 * The new player has claimed nothing yet, so the rewards are read from the unclaimed half of the
 * first three rows.
 */
export default [
  {
    name: 'new',
    player: { checkpoint: 208 },
    open,
    reads: {
      'scrollView/view/content/0/unclaimed/items': '200 3 2',
      'scrollView/view/content/1/unclaimed/items': '250 3 2',
      'scrollView/view/content/2/unclaimed/items': '300 4 2',
    },
  },
  { name: 'grown', player: { grown: true }, open },
] satisfies Sample[]
