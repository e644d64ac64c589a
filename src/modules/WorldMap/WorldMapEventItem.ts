/*
 * Draws an event on the map as an animated icon, with a countdown bubble while a mission runs.
 * `init` ties the marker to an id and keeps the table row, but the record itself is looked up in
 * `WorldMapScene` at each use, since a fresh reply may replace or drop it. `update` redraws only
 * when the remaining time has changed. A tap passes a copy of the event to the window that suits
 * its type and state.
 */
import { Component, Label, Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { secondsLeft } from './dispatchRules.ts'
import type { WorldEventRecord } from './messages.ts'
import { WorldMapRefreshEnum, WorldMapScene } from './WorldMapScene.ts'

/** The type of an event that sends somebody on a mission. All others tell a story. */
const MISSION = 2

/** Seconds that a mission still takes; nothing where nobody is on one. */
export function missionTimeLeft(event: WorldEventRecord): number | undefined {
  const row = DBMgr.data.WorldOverallEventsDB[event.eventId]
  // Written as a negation so that a missing `dValue` is turned away too; `dValue <= 0` would let
  // undefined through.
  if (row?.type !== MISSION || !(event.dValue > 0)) return undefined
  // The server time is cut down to whole seconds, so the result stays equal within a second and
  // `update` can compare it cheaply.
  return secondsLeft(row, event, Math.floor(UserModel.instance.servertime / SECOND_MS))
}

/** The marker of an event on the map. */
export class WorldMapEventItem extends Component {
  private readonly bubble = this.need('dk_dashijie_shijian')
  private readonly timer = this.need('dk_dashijie_shijian/timer', Label)
  private readonly icon = this.need('icon', Skeleton)
  private id = 0
  private row: Row<'WorldOverallEventsDB'> | undefined
  /** Of the mission, while it runs. */
  private secondsLeft: number | undefined
  private animation = ''

  override onLoad(): void {
    this.node.on('touchend', this.onTap, this)
  }

  private get event(): WorldEventRecord | undefined {
    return WorldMapScene.instance.exploreEventMap[this.id]
  }

  init(id: number): void {
    // The order counts: the `event` getter looks up by this id, and `refreshIconStatus` reads the
    // `secondsLeft` that `refreshview` sets.
    this.id = id
    const { event } = this
    this.row = event && DBMgr.row('WorldOverallEventsDB', event.eventId)
    if (event) this.node.place(event.locationX, event.locationY)
    this.refreshview()
    this.refreshIconStatus()
  }

  refreshview(): void {
    this.secondsLeft = this.readTime()
    this.showTime()
  }

  private readTime(): number | undefined {
    // Turns 0 into undefined, which hides the bubble and stops the countdown. `refreshIconStatus`
    // can still tell a finished mission from one that nobody is on, because `missionTimeLeft`
    // itself gives 0 for the first and undefined for the second.
    return (this.event && missionTimeLeft(this.event)) || undefined
  }

  private showTime(): void {
    this.bubble.active = this.secondsLeft !== undefined
    if (this.secondsLeft !== undefined) this.timer.text = Tool.timeTransitionString(this.secondsLeft)
  }

  /** The event that the player follows stands out; a mission that is over asks to be collected. */
  refreshIconStatus(followed?: number): void {
    const look = this.row?.dynamicIcon
    if (!look) return
    const isOver =
      this.secondsLeft === undefined && this.event !== undefined && missionTimeLeft(this.event) !== undefined
    // Being over wins over being followed. For a look named `a` the result is `a_2` when over, `a`
    // when followed and `a_1` otherwise.
    const animation = isOver ? `${look}_2` : followed === this.id ? look : `${look}_1`
    this.scheduleOnce(() => {
      // Setting the same animation again would start it from the beginning, so an unchanged one is
      // left running.
      if (this.animation === animation) return
      this.animation = animation
      this.icon.setAnimation(0, animation, true)
    })
  }

  override update(): void {
    // Without a running countdown there is nothing to do here; a mission that starts later is
    // picked up by the next `refreshview`.
    if (this.secondsLeft === undefined || this.secondsLeft === this.readTime()) return
    this.refreshview()
    if (this.secondsLeft === undefined) this.refreshIconStatus()
  }

  private onTap(): void {
    const { event, row } = this
    // it has left the map in the meantime
    if (!event || !row) {
      MsgMgr.emit('WORLDMAPREFRESH', WorldMapRefreshEnum.EVENT_FINISH, this.id)
      return
    }
    // A copy, so that the fields which windows add, such as `stage`, stay out of the model's
    // record. A story starts at stage 1, the introduction.
    const copy = { ...event, ...(row.type !== MISSION && { stage: 1 }) }
    WorldMapScene.instance.curEventdata = copy
    // A mission on which somebody was sent goes straight to its own window. One that has not begun
    // passes through the plot first, which then opens that same window.
    if (row.type !== MISSION) UIMgr.dispatch(UIEnums.WORLDREPEATEVENT, 'WORLDREPEATEVENT', copy)
    else if (event.dValue > 0) UIMgr.dispatch(UIEnums.WOLRDPATCH, 'WOLRDPATCH', copy)
    else UIMgr.dispatch(UIEnums.WORLDPLOT, 'WORLDPLOT', copy)
  }
}
