/*
 * Fills the world map with made-up teams and events built from the game's own tables, then asks it
 * to refresh. The player's `maxShId` and the exploration data are set first, because the closing
 * message carries nothing but the kind of refresh.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { WorldMapRefreshEnum, WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'

/** Shows the open world map with all strongholds in sight, every team on its way, and as many events as there may be. */
export function fillWorldMap(): void {
  const [heroId1 = 0, heroId2 = 0, heroId3 = 0] = Object.keys(UserModel.instance.heroMap).map(Number)
  const teams = Object.values(DBMgr.data.WorldTeamDB)
  const kinds = Object.values(DBMgr.data.WorldOverallEventsDB)
  const regions = Object.values(DBMgr.data.WorldRegionDB)
  UserModel.instance.maxShId = regions.length
  WorldMapScene.instance.saveLocalStorage()
  // The last team row's `Ceiling` gives the number of events, none without rows. Regions, their
  // coordinates and the kinds repeat by remainder: with 5 regions, index 7 takes the third one.
  const events = Array.from({ length: teams.at(-1)?.Ceiling ?? 0 }, (_, index) => {
    const region = regions[index % regions.length]!
    const [locationX, locationY] = region.coordinates[index % region.coordinates.length]!
    const mission = { dType: 0, dValue: 0, dStartTime: 0 }
    return {
      id: index + 1,
      eventId: kinds[index % kinds.length]!.id,
      area: region.id,
      locationX,
      locationY,
      ...mission,
    }
  })
  WorldMapScene.instance.mapExploreData = {
    exploreTeamMap: Object.fromEntries(
      teams.map(({ id }) => [id, { id, heroId1, heroId2, heroId3, dispatch: true, addition: 0 }]),
    ),
    exploreEventMap: Object.fromEntries(events.map(event => [event.id, event])),
  }
  MsgMgr.emit('WORLDMAPREFRESH', WorldMapRefreshEnum.REFRESH_ALL)
}
