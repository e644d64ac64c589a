/*
 * Offers a treasure's next star in a window above the others. Opening hands the treasure to
 * StarUp, and refreshView draws the record, the price and the rises from it. After a successful
 * request the old view stays until the animation has finished; only then is it redrawn and the
 * lock released. The lock therefore keeps both further taps and data updates away in the meantime.
 */
import { RichText } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TimedLock } from '#koru/ui/TimedLock.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { GubaoRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { playGrowthEffect, showRises } from './growthParts.ts'
import { showEmblem, showOptional } from './parts.ts'
import { Purses } from './prices.ts'
import { StarUp } from './StarUp.ts'
import { skillAt } from './skills.ts'
import { TreasureSound } from './sounds.ts'
import { afterGameTime } from './timers.ts'

const LOCK_MS = 2000
const DONE_SOUND_SECONDS = 2.3
const CHOICE_COLORS = { enough: '#409a43', short: '#d95557' }

/** A second window for the next star of any treasure. */
export class GubaoLianhua extends UIBase {
  protected override layer: string = Layer.TOP
  private readonly purses = new Purses(this.need('huobi'))
  private readonly lock = new TimedLock(this.node)
  private readonly starUp = new StarUp(this.need('price'))

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('GUBAOLIANHUA', this.open)
    // Picking fragments alters only the price, now shown in colours that tell whether the choice
    // is enough.
    this.hear('GUBAODEBRISCHOOSEFINISH', chosen => {
      this.starUp.chosen = chosen
      this.starUp.showPrice((sum, needed) => `${sum}/${needed}`, CHOICE_COLORS)
    })
    this.tap('dk_common_menhei80', this.hide)
    this.tapRequest('pulic_btn_yellow', this.refine)
  }

  private open({ id }: GubaoRecord): void {
    const treasure = DBMgr.row('GubaoDB', id)
    if (!treasure) return
    this.starUp.begin(treasure)
    this.refreshView()
    this.show()
  }

  override flushData(): void {
    if (!this.lock.isHeld) this.refreshView()
  }

  private refreshView(): void {
    const { treasure, record, price } = this.starUp
    const user = UserModel.instance
    // A treasure at level 3 is shown as its name followed by +3; at level 0 the bare name stays.
    const name = record.lv > 0 ? `${treasure.name}+${record.lv}` : treasure.name
    showEmblem(this.need('emblem'), { ...treasure, name }, record.starLv, SceneModel.qualityColorBaidi)
    this.purses.show([ItemEnums.YUJING])
    // Copies the record with one star more to get the values to compare with. Without a price,
    // next is undefined too.
    const next = price && user.gubaoAtts({ ...record, starLv: record.starLv + 1 })
    showRises(this.need('attContent'), user.gubaoAtts(record) ?? {}, next)
    const { description, progress } = skillAt(treasure, record.starLv)
    this.need('skill/des', RichText).text = description
    showOptional(this.need('skill/pro'), progress)
    this.starUp.showPrice((sum, needed) => `${sum}/${needed} `)
    this.need('pulic_btn_yellow').active = price !== undefined
    this.need('maxTip').active = !price
  }

  private refine(): void {
    const { price } = this.starUp
    // The checks run from left to right, so during the lock none of the later ones is reached.
    if (this.lock.isHeld || !price || !this.starUp.checkHoldings() || !this.starUp.isChosen) return
    // Counts the kinds of cost in the price, from 1 to 3, to pick the animation. With extra
    // fragments but no own ones it is 2, which plays lianhua2. It is worked out before sending,
    // while the price is still that of the star being bought.
    const filledSlots = 1 + Number(price.extra !== undefined) + Number(price.own[1] > 0)
    this.lock.hold(LOCK_MS)
    // The sound and the update of the power don't need the window, so they happen even if it was
    // closed before the reply.
    this.starUp.send(() => {
      MsgMgr.emit('SOUND', TreasureSound.UPGRADE)
      AttMgr.updateFight()
      if (this.valid) this.celebrate(`lianhua${filledSlots}`)
    })
  }

  private celebrate(animation: string): void {
    // The redraw comes before the release, so the button becomes usable again with the new price
    // already on screen.
    playGrowthEffect(this.need('emblem/quality'), animation).completedCallBack = () => {
      this.refreshView()
      this.lock.release()
    }
    afterGameTime(this, DONE_SOUND_SECONDS, () => MsgMgr.emit('SOUND', TreasureSound.UPGRADED))
  }
}
