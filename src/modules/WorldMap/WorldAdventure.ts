/*
 * Lists the events on the map under their regions, with the time left for those that have one.
 * Everything is drawn once in `init` from the scene's current events; a tap on an event's button
 * names it in a message to the map and closes the window. Each region row sets its own height from
 * the events it holds.
 */
import { Countdown } from '#common/Countdown.ts'
import { Label, Layout, type Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import type { WorldEventRecord } from './messages.ts'
import { missionTimeLeft } from './WorldMapEventItem.ts'
import { WorldMapRefreshEnum, WorldMapScene } from './WorldMapScene.ts'

const EMPTY_REGION_HEIGHT = 85
const REGION_HEAD_HEIGHT = 56

const inBrackets = (seconds: number) => `(${Tool.timeTransitionString(seconds)})`

/** The events on the map, region by region. */
export class WorldAdventure extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    for (const name of ['pulic_btn_close', 'dk_common_menhei80']) this.tap(name, this.hide)
    const { exploreEventMap, exploreTeamMap } = WorldMapScene.instance
    const events = Object.values(exploreEventMap)
    // The row is picked by the number of teams, so with two teams the ceiling comes from row 2.
    // Without such a row it is 0.
    const ceiling = DBMgr.data.WorldTeamDB[Object.keys(exploreTeamMap).length]?.Ceiling ?? 0
    this.need('lb_pro', Label).text = `${events.length}/${ceiling}`
    fillRows(this.need('scrollView/view/content'), Object.values(DBMgr.data.WorldRegionDB), (row, { id }) =>
      this.showRegion(
        row,
        id,
        events.filter(({ area }) => area === id),
      ),
    )
  }

  private showRegion(row: Node, region: number, events: readonly WorldEventRecord[]): void {
    const list = row.need('events')
    row.need('head/lab_name', Label).text = DBMgr.data.strongholdDB[region]?.name ?? ''
    row.need('tip').active = events.length === 0
    list.active = events.length > 0
    // The height for a region without events, which returns next; the others overwrite it below.
    row.height = EMPTY_REGION_HEIGHT
    if (!events.length) return
    fillRows(list, events, (line, event) => this.showEvent(line, event))
    // The list's height is read in the next line, so the layout has to be brought up to date
    // first. A list 200 high makes a row of 256.
    list.need('', Layout).layoutNow()
    row.height = REGION_HEAD_HEIGHT + list.height
  }

  private showEvent(line: Node, event: WorldEventRecord): void {
    const row = DBMgr.row('WorldOverallEventsDB', event.eventId)
    if (!row) return
    line.need('lb_name', Label).text = row.name
    line.need('icon_dashijie_shijiandi1_1', Sprite).src = `ui/WorldExplore#${row.staticIcon}`
    this.showTime(line.need('time'), missionTimeLeft(event))
    this.tap(line.need('pulic_btn_yellow'), () => {
      MsgMgr.emit('WORLDMAPREFRESH', WorldMapRefreshEnum.REFRESH_EVENT_STATUS, event.id)
      this.hide()
    })
  }

  private showTime(label: Node, left: number | undefined): void {
    label.active = left !== undefined
    if (left === undefined) return
    // `left` is a duration in seconds, whereas the countdown is given its end as a moment of
    // server time.
    Countdown.start(label, UserModel.instance.servertime + left * SECOND_MS, { format: inBrackets })
  }
}
