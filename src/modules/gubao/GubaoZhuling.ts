/*
 * Shows one treasure at its current and its next level, with the price of the step, and raises the
 * level on request. An event brings the record and opens the window; later redraws look the record
 * up again by its id in the user's map. Whether there is a next level is decided by whether
 * attributes exist for it, and that one answer drives the arrow, the price slots, the button and
 * the notice for the maximum.
 */
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { GubaoRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { checkLevelUp } from './checks.ts'
import { playGrowthEffect, showRises, showStep } from './growthParts.ts'
import { showEmblem } from './parts.ts'
import { PriceSlots, Purses } from './prices.ts'
import { raiseLevel } from './requests.ts'
import { levelPrice } from './rules.ts'
import { TreasureSound } from './sounds.ts'
import { afterGameTime } from './timers.ts'

const DONE_SOUND_SECONDS = 1.5

/** Raises the level of a treasure. */
export class GubaoZhuling extends UIBase {
  protected override layer: string = Layer.TOP
  private readonly purses = new Purses(this.need('huobi'))
  private readonly slots = new PriceSlots(this.need('price').children)
  private _data: GubaoRecord | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('GUBAOZHULING', record => {
      // The user's own record wins over the one in the event, which serves for a treasure that is
      // not in the map.
      this.refreshView(UserModel.instance.gubaoMap[record.id] ?? record)
      this.show()
    })
    this.tap('blackBg', this.hide)
    this.tapRequest('pulic_btn_yellow', this.infuse)
  }

  override flushData(): void {
    if (this._data) this.refreshView(UserModel.instance.gubaoMap[this._data.id])
  }

  private refreshView(record: GubaoRecord | undefined): void {
    const treasure = record && DBMgr.row('GubaoDB', record.id)
    // Leaves before _data is set, so an unknown record keeps both the previous treasure and its
    // picture.
    if (!record || !treasure) return
    this._data = record
    const { lv, starLv } = record
    const user = UserModel.instance
    // A copy of the record one level higher; undefined here means that the last level is reached.
    const next = user.gubaoAtts({ ...record, lv: lv + 1 })
    const name = `${treasure.name}+${lv}`
    showEmblem(this.need('emblem'), { ...treasure, name }, starLv, SceneModel.qualityColorBaidi)
    this.need('lv1', Label).text = `+${lv} `
    this.need('lv2', Label).text = `+${lv + 1} `
    showStep(this.need('lv1'), this.need('jiantou1'), this.need('lv2'), next !== undefined)
    showRises(this.need('attContent'), user.gubaoAtts(record) ?? {}, next)

    const price = levelPrice(lv)
    this.slots.show(next ? price : [])
    this.need('pulic_btn_yellow').active = next !== undefined
    this.need('maxTip').active = !next
    this.need('huobi').active = price.length > 0
    // The purses follow the price of the current level even when the slots are emptied at the last
    // level.
    this.purses.show(price.map(([item]) => item))
  }

  private infuse(): void {
    if (!this._data || !checkLevelUp(this._data)) return
    const { id } = this._data
    raiseLevel(id, () => {
      // Comes before the check for a closed window, since the level has risen whether or not the
      // player still looks at it.
      AttMgr.updateFight()
      if (!this.valid) return
      this.refreshView(UserModel.instance.gubaoMap[id])
      playGrowthEffect(this.need('effect'), 'zhuling2')
      afterGameTime(this, DONE_SOUND_SECONDS, () => MsgMgr.emit('SOUND', TreasureSound.UPGRADED))
    })
  }
}
