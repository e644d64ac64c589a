/*
 * Feeds the settings dialog with the user's stored choices and sends changed ones to the server.
 * The stored copy stays as it was until the reply comes.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { SummonSettings } from './messages.ts'
import { SummonSettingsDialog } from './SummonSettingsDialog.ts'

const saved = (key: keyof SummonSettings) => UserModel.instance.getSelfSettingVal(key)

/** The settings of the hero summon. */
export class SummonSet extends SummonSettingsDialog {
  protected get saved(): SummonSettings {
    return { blue: saved('blue'), purple: saved('purple'), callRed: saved('callRed') }
  }

  protected send(selfSetting: SummonSettings): void {
    Http.send(10601, { selfSetting }, () => {
      // The new settings are stored first, so that the red dot and the listeners of `UPDATECHOUKA`
      // already find them.
      UserModel.instance.selfSetting = selfSetting
      RedMgr.updateRed(RedMgr.CHOUKATEN)
      MsgMgr.emit('UPDATECHOUKA')
      // The player may have closed the dialog before the reply arrived.
      if (this.isShow) this.hide()
    })
  }
}
