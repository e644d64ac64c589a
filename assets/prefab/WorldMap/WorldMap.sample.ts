/*
 * Shows the world map for a new and a grown player, and then turned to its east, middle and west.
 * The turned samples fill the map first, so that there is something to see wherever they look.
 */
import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { mapScale } from '#modules/WorldMap/mapScale.ts'
import { fillWorldMap } from '#src/dev/fillWorldMap.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** The whole map, turned to a place of it. */
const turnedTo = (x: number, y: number) => async (root: Node, wait: Wait) => {
  fillWorldMap()
  await wait(1)
  // Put away before the move, or the unlock window could lie over the place being shown.
  UIMgr.hide(UIEnums.WORLDSTRONGHOLDUNLOCK)
  await wait(3)
  // The point is given in the map's own coordinates and turned into world ones, since the map may
  // be scaled and shifted by then.
  root.need('mapContainer', mapScale).movePos(root.need('mapContainer/map').toWorld(x, y))
}

export default [
  { name: 'new', player: { checkpoint: 208, level: 15 }, reads: { 'btn_dashijie_licheng/tip/item': '200' } },
  { name: 'grown', player: { grown: true }, reads: { 'btn_dashijie_licheng/tip/item': '300' } },
  { name: 'east', player: { checkpoint: 208, level: 15 }, after: turnedTo(900, 200) },
  { name: 'middle', player: { checkpoint: 208, level: 15 }, after: turnedTo(0, -200) },
  { name: 'west', player: { checkpoint: 208, level: 15 }, after: turnedTo(-1100, 300) },
] satisfies Sample[]
