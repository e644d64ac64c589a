/*
 * Shows the attacks on a single stronghold. The GUILDDUELNOTICE event hands the stronghold over;
 * it is stored, and flushData then asks the model for its records and passes them to showAttacks.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'
import { showAttacks } from './GuildDuelNotice.ts'
import type { DuelRecords, ShownStronghold } from './messages.ts'

/** The attacks on one stronghold. Its close button leads back to the stronghold. */
export class GuildDuelNotice2 extends UIBase {
  private stronghold: ShownStronghold | undefined

  override init(): void {
    this.hear('GUILDDUELGONE', this.hide)
    this.popup = Entrance.POP
    this.openOn('GUILDDUELNOTICE', this.showRecords)
  }

  private showRecords(stronghold: ShownStronghold): void {
    this.need('pulic_btn_close').on('touchend', () =>
      UIMgr.dispatch(UIEnums.GUILDDUELINFO, 'GUILDDUELINFO', stronghold),
    )
    this.stronghold = stronghold
    this.flushData()
  }

  override flushData(): void {
    const show = this.whileOpen((records: DuelRecords) => showAttacks(this, records))
    // Before a stronghold has been handed over there is no id to ask for, so an early refresh
    // sends nothing.
    if (this.stronghold) GuildDuelModel.sendChallengeRecord(this.stronghold.id).then(show)
  }
}
