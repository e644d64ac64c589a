/*
 * Lists the strongholds and lets the player claim the reward of those already taken.
 * `WorldMapCourse` turns each table row into a `Station` and hands them to the scroll view, and
 * `WorldMapCourseItem` draws one of them. Whether a reward is claimed is read from `holdIdList` at
 * each drawing, so a claim only adds its id there and draws the cell again. `maxShId` is copied
 * into the stations in `start`, so they keep the value of that moment.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { Component, Label, Sprite } from '#engine'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'
import { WorldMapScene } from './WorldMapScene.ts'

interface Station {
  id: number
  maxShId: number
}

/** A stronghold with its reward; once that is claimed, with the player who did most to take it. */
export class WorldMapCourseItem extends Component implements ListCell<Station> {
  /**
   * Until the first `showItem`, 0 < 0 makes this placeholder count as not cleared, so `claim`
   * sends nothing for it.
   */
  private station: Station = { id: 0, maxShId: 0 }

  override onLoad(): void {
    onRequestTap(this.need('unclaimed/btnGet'), () => this.claim())
  }

  private get isCleared(): boolean {
    // Strictly less: with `maxShId` 5, stronghold 4 is cleared and 5 is not.
    return this.station.id < this.station.maxShId
  }

  showItem(station: Station): void {
    this.station = station
    const stronghold = DBMgr.row('strongholdDB', station.id)
    if (!stronghold) return
    const picture = this.need('picture', Sprite)
    picture.src = `ui/WorldMap#${stronghold.rollCall}`
    picture.node.scale = num(stronghold.norms)
    this.need('lab_name', Label).text = stronghold.name
    this.need('xiufu').active = this.isCleared
    const isClaimed = WorldMapScene.instance.holdIdList.includes(station.id)
    this.need('claimed').active = isClaimed
    this.need('unclaimed').active = !isClaimed
    if (isClaimed) this.showConqueror()
    else this.showReward(stronghold)
  }

  private showConqueror(): void {
    const first = WorldMapScene.instance.firstInfoMap[this.station.id]
    const panel = this.need('claimed')
    // Without a record of who was first, this hides the panel that `showItem` has just switched
    // on.
    panel.active = first !== undefined
    if (!first) return
    const { uId = 0, pic, lv, userHeadsFrame, userHeadsFrameExt, name = '', damage } = first
    panel.need('PlayerAvatar', PlayerAvatar).updateView(uId, pic, lv, userHeadsFrame, null, true, userHeadsFrameExt)
    panel.need('lab_1', Label).text = name
    panel.need('lab_3', Label).text = damage
  }

  private showReward({ illustrate, reward }: Row<'strongholdDB'>): void {
    const panel = this.need('unclaimed')
    fillRows(panel.need('funcs'), illustrate, (gain, [icon, caption]) => {
      gain.need('', Sprite).src = `ui/WorldMap#${icon}0`
      gain.need('lab_name', Label).text = caption
    })
    GameTool.updateItems(panel.need('items'), reward)
    panel.need('btnGet').active = this.isCleared
    panel.need('btnGray').active = !this.isCleared
  }

  private claim(): void {
    const { station } = this
    // Checked again at the tap, because the buttons show the state of the last drawing.
    if (!this.isCleared || WorldMapScene.instance.holdIdList.includes(station.id)) return
    Http.send(13508, { holdId: station.id }, ({ awardMap, shareResult }) => {
      const { holdIdList } = WorldMapScene.instance
      // The list is fetched anew in the reply because the model's data may have been replaced
      // while the request ran. It may then hold the id already, and a second push would leave a
      // duplicate.
      if (!holdIdList.includes(station.id)) holdIdList.push(station.id)
      TipMgr.modifyRewardDataTip(awardMap ?? {}, shareResult)
      // The cell may have been given another station in the meantime. Comparing the objects keeps
      // a late reply from drawing the old station over the new one.
      if (this.valid && this.station === station) this.showItem(station)
    })
  }
}

/** All strongholds, with what taking each of them brings. */
export class WorldMapCourse extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    for (const name of ['pulic_btn_close', 'dk_common_menhei80']) this.tap(name, this.hide)
  }

  override flushData(): void {
    this.need('scrollView', UIScrollView).flush()
  }

  override start(): void {
    const { maxShId } = UserModel.instance
    const { holdIdList } = WorldMapScene.instance
    const stations = Object.values(DBMgr.data.strongholdDB).map(({ id }): Station => ({ id, maxShId }))
    const list = this.need('scrollView', UIScrollView)
    // If the first three of five strongholds are claimed, the first open index is 3 and the list
    // moves to 2. Once all are claimed, `findIndex` gives -1, and the lower bound turns the
    // resulting -2 into 0, the top of the list.
    list.setDataList(stations)
    // the next one to claim, with the last that was claimed above it
    list.moveTo(Math.max(0, stations.findIndex(({ id }) => !holdIdList.includes(id)) - 1))
  }
}
