/*
 * Lends the shared summon settings dialog the player's stored switches and sends changed ones with
 * request 15105.
 */
import { Http } from '#koru/net/Http.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { SummonSettings } from '#modules/summon/messages.ts'
import { SummonSettingsDialog } from '#modules/summon/SummonSettingsDialog.ts'
import { NewHeroActyModel } from './NewHeroActyModel.ts'

/** The settings of the event's summon. */
export class NewHeroActySummonSet extends SummonSettingsDialog {
  protected get saved(): SummonSettings {
    // An empty record, as after an answer without one, reads as all three switches off.
    const { blue = false, purple = false, callRed = false } = UserModel.instance.newHeroActyCallRed
    return { blue, purple, callRed }
  }

  protected send(selfSetting: SummonSettings): void {
    Http.send(15105, { pAId: NewHeroActyModel.getSummonActyId(), selfSetting }, ({ activityCallGodList }) => {
      // The stored state is replaced before the red dot is updated and the dialog hidden.
      UserModel.instance.newHeroActyCallRed = activityCallGodList[0] ?? {}
      RedMgr.updateRed(RedMgr.NEWHEROACTYSUMMON)
      // The player may have closed the dialog before the answer came.
      if (this.isShow) this.hide()
    })
  }
}
