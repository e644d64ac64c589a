import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'
import type { DuelRecords, ShownStronghold } from './messages.ts'

/** The attacks on one stronghold. Its close button leads back to the stronghold. */
export class GuildDuelNotice2 extends UIBase {
  override init(): void {
    this.popup = Entrance.POP
    this.openOn('GUILDDUELNOTICE', this.showRecords)
  }

  private showRecords(stronghold: ShownStronghold): void {
    this.need('pulic_btn_close').on('touchend', () =>
      UIMgr.dispatch(UIEnums.GUILDDUELINFO, 'GUILDDUELINFO', stronghold),
    )
    const show = this.whileOpen(({ recordList }: DuelRecords) => {
      this.need('dk_common_juese').active = !recordList?.length
      this.need('scrollView', UIScrollView).setDataList(recordList ?? [])
    })
    GuildDuelModel.sendChallengeRecord(stronghold.id).then(show)
  }
}
