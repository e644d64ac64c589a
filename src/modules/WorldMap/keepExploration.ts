import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { WorldExploreData } from './messages.ts'
import { type WorldMapRefresh, WorldMapScene } from './WorldMapScene.ts'

/** Keeps the exploration as it is after a request, and has the map show it. That must not depend on an open window. */
export function keepExploration(exploration: WorldExploreData, refresh: WorldMapRefresh, event?: number): void {
  WorldMapScene.instance.mapExploreData = exploration
  MsgMgr.emit('WORLDMAPREFRESH', refresh, event)
}
