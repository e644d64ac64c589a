/*
 * Fills a popup list with the creatures that may go on one mission. An event arrives with
 * WORLDDISPATCHCREATUR, its id is looked up in the mission table, and candidates() turns that
 * mission and the player's data into entries for the scroll view. An event without a mission row
 * leaves the list as it was.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { candidates } from './dispatchRules.ts'
import type { MissionCandidate } from './MissionRow.ts'
import type { WorldEvent } from './WorldMapScene.ts'

/** Chooses the creature that goes on a mission. */
export class WorldDispatchCreatur extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDDISPATCHCREATUR', this.showCreatures)
    this.hear('WORLDDISPATCHFINISH', () => this.hide())
    this.tap('blackBg', this.hide)
  }

  private showCreatures({ eventId, chooseId = 0 }: WorldEvent): boolean {
    const mission = DBMgr.row('WorldOverallEventsDB', eventId)
    if (!mission) return false
    const { creaturMap } = UserModel.instance
    const entries = candidates(mission, UserModel.instance).map(id => {
      // A creature's own dispatch value wins; the mission's value fills in where the creature has
      // no row or no value.
      const kind = DBMgr.data.CreaturroleDB[creaturMap[id]?.creaturNo ?? 0]
      return { id, dispatch: kind?.dispatch ?? mission.dispatch, chooseId }
    })
    this.need('dk_common_juese').active = !entries.length
    this.need('scrollview', UIScrollView<MissionCandidate>).setDataList(entries)
    return true
  }
}
