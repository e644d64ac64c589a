/*
 * Fills a popup list with the heroes or the treasures that may go on a mission, depending on the
 * mission's dispatch value. The event's id leads to the mission row, candidates() gives the ids,
 * and these are ranked and passed to the scroll view together with the choice made so far.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { candidates } from './dispatchRules.ts'
import { Dispatch } from './eventKinds.ts'
import type { MissionCandidate } from './MissionRow.ts'
import type { WorldEvent } from './WorldMapScene.ts'

/**
 * Weighs quality above stars as long as stars stay below 100: quality 4 with 3 stars ranks 403,
 * ahead of quality 3 with 5 stars at 305.
 */
const QUALITY_RANK = 100

/** Chooses the hero or the treasure that goes on a mission. */
export class WorldHeroOrGubaoChoose extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDHEROORGUBAOCHOOSE', this.showCandidates)
    this.hear('WORLDDISPATCHFINISH', () => this.hide())
  }

  private showCandidates({ eventId, chooseId = 0 }: WorldEvent): boolean {
    const mission = DBMgr.row('WorldOverallEventsDB', eventId)
    if (!mission) return false
    const { heroMap, gubaoMap } = UserModel.instance
    const isTreasure = mission.dispatch === Dispatch.TREASURE
    const rankOf = (id: number) =>
      isTreasure
        ? (gubaoMap[id]?.starLv ?? 0)
        : QUALITY_RANK * (DBMgr.data.RoleDB[id]?.quality ?? 0) + (heroMap[id]?.starLv ?? 0)
    // Best first. Equal ranks go by the smaller id, which keeps the order the same at each
    // opening.
    const ids = candidates(mission, UserModel.instance).sort((a, b) => rankOf(b) - rankOf(a) || a - b)
    this.need('lb_title', Label).text = isTreasure
      ? DBMgr.getLang(1641 /* 选择古宝 */)
      : DBMgr.getLang(1640 /* 选择英雄 */)
    this.need('dk_common_juese').active = !ids.length
    this.need('scrollview', UIScrollView<MissionCandidate>).setDataList(
      ids.map(id => ({ id, dispatch: mission.dispatch, chooseId })),
    )
    return true
  }
}
