/*
 * Lets the player pick a bonus and sends the choice on confirmation. The opening event brings an
 * `offer` whose stage and day select the options; a tap changes only `chosen`, and `_onDefine`
 * sends it and tells the other screens. A countdown runs beside this, and when the day or stage
 * turns, `_resetView` builds a new offer or closes the window.
 */
import { timeLeftText } from '#common/timeLeft.ts'
import { Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { secondsUntil } from '#koru/utils/serverClock.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { BUFF_CHOSEN } from './events.ts'
import { BOSS_DAY_HOUR, bossOfDay, WORLD_BOSS_TEMPLATE } from './rules.ts'
import { currentStage } from './stages.ts'

const FRAME_SHIFT = -20

/** The choice of one of the day's bonuses against the world boss. */
export class ActivityWorldBossBuff extends UIBase {
  private offer: Events['ACTIVITYWORLDBOSSBUFF'][0] = { buffId: 0, day: 0, stage: 0 }
  private chosen: Row<'WorldBossBuffDB'> | undefined
  /**
   * Kept as a fixed moment, so that `update` can notice when it has passed.
   */
  private midnight = SceneModel.getNextRefreshTime(BOSS_DAY_HOUR)

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ACTIVITYWORLDBOSSBUFF', offer => {
      this.offer = offer
      this._refreshView()
    })
    this.tap('dk_common_menhei80', this.hide)
    for (const [index, option] of this.need('options').children.entries()) this.tap(option, () => this.choose(index))
    this.tapRequest('btnDefine', this._onDefine)
  }

  private get options(): readonly Row<'WorldBossBuffDB'>[] {
    // A stage or day without bonuses gives an empty list, which hides all options.
    const { stage, day } = this.offer
    return DBMgr.worldBossBuffTypeMap[stage]?.[day] ?? []
  }

  _refreshView(): void {
    const { options } = this
    for (const [index, option] of this.need('options').children.entries()) {
      const buff = options[index]
      option.active = buff !== undefined
      if (!buff) continue
      option.need('icon', Sprite).src = `icon/${buff.icon}`
      option.need('desc', Label).text = buff.desc
      // Marks the bonus already in force, which is separate from the one framed as `chosen`.
      option.need('inForce').active = buff.id === this.offer.buffId
    }
    this.need('frame').active = this.chosen !== undefined
  }

  private choose(index: number): void {
    const option = this.need('options').children[index]
    this.chosen = this.options[index]
    this.need('frame').active = true
    if (option)
      this.need('frame').place(this.need('options').x + option.x, this.need('options').y + option.y + FRAME_SHIFT)
  }

  _onDefine(): void {
    const { chosen } = this
    if (!chosen) return
    // The bonus is already in force, so the window closes without a request.
    if (chosen.id === this.offer.buffId) {
      this.hide()
      return
    }
    const close = this.whileOpen(this.hide)
    // `chosen` was taken into a constant, so another tap during the request cannot change what is
    // announced. The announcement is made outside `whileOpen`, which wraps only the closing.
    Http.send(13655, { buffId: chosen.id }, () => {
      MsgMgr.emit('ACTIVITYWORLDBUFFLISTEN', { type: BUFF_CHOSEN, buffId: chosen.id })
      close()
    })
  }

  override flushData(): void {
    if (currentStage() !== this.offer.stage) this._resetView()
  }

  override update(): void {
    const seconds = secondsUntil(this.midnight)
    // The reset sets the next `midnight` or hides the window; otherwise it would run again on
    // every update.
    if (seconds <= 0) this._resetView()
    else this.need('time', Label).text = timeLeftText(seconds)
  }

  /** A new day or stage has other bonuses, and none of them is chosen yet. After the fights there is nothing to choose. */
  _resetView(): void {
    const activity = ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE) ?? 0
    if (!ActivityModel.activityIsOpen(activity)) {
      this.hide()
      return
    }
    const boss = bossOfDay(activity, ActivityModel.activityOpenTime(activity), UserModel.instance.servertime)
    this.midnight = SceneModel.getNextRefreshTime(BOSS_DAY_HOUR)
    // Where no boss is found, the former day is kept.
    this.offer = { buffId: 0, day: boss?.day ?? this.offer.day, stage: currentStage() }
    // Cleared before the redraw, which hides the frame when nothing is chosen.
    this.chosen = undefined
    this._refreshView()
  }
}
