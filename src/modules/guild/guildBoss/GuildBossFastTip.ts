/*
 * Asks the player to confirm a sweep and shows the damage it repeats and the drops it yields. The
 * event that opens the window brings the damage, the boss and a callback, which runs only on the
 * yellow button. The tick is read from `SceneModel` on opening and written back on hiding.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { dropsOf, reachedTiers } from './rules.ts'

const KEY = 'GuildBossFastTip'

/** What a sweep of the guild's boss will bring; the player can have it without being asked for the rest of the day. */
export class GuildBossFastTip extends UIBase {
  private confirmed: (() => void) | undefined
  private readonly mark = this.need('dk_common_gouxuan/img_common_gou')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('GUILDBOSSFASTTIP', this.showSweep)
    this.tap('dk_common_gouxuan', () => {
      this.mark.active = !this.mark.active
    })
    this.tap('pulic_btn_yellow', () => {
      // Hides first, so the tick is already stored when the callback runs.
      this.hide()
      this.confirmed?.()
    })
    this.tap('btn_common_zi', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showSweep({ damage, copyId, cb }: Events['GUILDBOSSFASTTIP'][0]): void {
    this.confirmed = cb
    // A tier counts here as soon as the damage equals its condition, whereas `damageProgress`
    // wants more than that. A boss without reward rows gives `x0`.
    const tiers = reachedTiers(DBMgr.guildcopyrewards[copyId] ?? [], damage)
    this.need('best/damage', Label).text = Tool.formatNumFloor(damage)
    this.need('gain/drops', Label).text = `x${tiers.reduce((sum, tier) => sum + dropsOf(tier), 0)}`
    this.mark.active = !SceneModel.getFucEveryDayEnable(KEY)
  }

  /**
   * The tick is kept however the player closes the window, by confirming or by declining.
   */
  override hide(): void {
    SceneModel.setFucEveryDayEnable(KEY, this.mark.active)
    super.hide()
  }
}
