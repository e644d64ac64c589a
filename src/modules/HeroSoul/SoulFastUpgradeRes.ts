/*
 * Compares a soul before and after an enhance run. The event brings the old record and what was
 * spent, while the new state is looked up among the owned souls by the same id.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { showChange, showSpent, showSubChanges } from './changes.ts'
import { mainValueText } from './looks.ts'
import { ownedSoul } from './owned.ts'
import { SoulModel } from './SoulModel.ts'

/** What an enhance run has spent, and what it made of the soul. */
export class SoulFastUpgradeRes extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.openOn('SOULFASTUPGRADERES', this.compare)
  }

  private compare({ soul: before, consume }: Events['SOULFASTUPGRADERES'][0]): void {
    // The owned record has to be up to date before the event is sent, or both sides of the
    // comparison would be equal.
    const now = ownedSoul(before.id)
    SoulModel.refreshSoul(this.need('soul'), now.id)
    showSpent(this.need('spent'), [consume], String)
    showChange(this.need('level'), DBMgr.getLang(1001 /* 等级 */), `${before.lv}`, `${now.lv}`)
    showChange(this.need('main'), DBMgr.getLang(now.attr), mainValueText(before), mainValueText(now))
    showSubChanges(this.need('subs'), before, now)
  }
}
