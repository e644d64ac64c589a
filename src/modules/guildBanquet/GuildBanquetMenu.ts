/*
 * Fills one panel for each row of `GuildBanquetDB` at opening, with the dish, the host's own gain
 * and the price after guild skills. The button on a panel leads to `host`, which checks the items,
 * then hosts and fetches the tables in one merged call. Its answer shows the reward, passes the
 * new tables on by event and closes the window.
 */
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { nameOf, showDish, showPrice } from './dishes.ts'
import { type BanquetTables, reducedCost } from './rules.ts'

declare module '#types' {
  interface Events {
    /** The player has opened a table; the tables as they are now. */
    GUILDBANQUETOPEN: [tables: BanquetTables]
  }
}

/** The three dishes with which a member can host a table. */
export class GuildBanquetMenu extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('blackBg', this.hide)
    for (const dish of Object.values(DBMgr.data.GuildBanquetDB)) {
      const panel = this.need(`dish${dish.id}`)
      showDish(panel, dish)
      const [gain] = dish.masterReward
      // Only a gain that is a full pair of item and count can be written out; for an empty or
      // missing one `lab_not` takes its place.
      panel.need('have').active = gain?.length === 2
      panel.need('lab_not').active = gain?.length !== 2
      if (gain?.length === 2) {
        panel.need('have/name', Label).text = nameOf(gain[0])
        panel.need('have/value', Label).text = `+${gain[1]}`
      }
      showPrice(panel.need('pulic_btn_yellow/cost'), this.costOf(dish)[0] ?? [0, 0])
      this.tapRequest(panel.need('pulic_btn_yellow'), () => this.host(dish))
    }
  }

  private costOf(dish: Row<'GuildBanquetDB'>) {
    return reducedCost(dish.consume, UserModel.instance.guildSkillMap)
  }

  private host(dish: Row<'GuildBanquetDB'>): void {
    // Reckoned anew at the tap, so the check follows the guild skills of that moment and not the
    // price drawn at opening.
    if (!TipMgr.checkItems(this.costOf(dish))) return
    const close = this.whileOpen(this.hide)
    Http.mergeSend([12531, 12530], [{ dish: dish.id }, {}], ({ 2531: reward, 2530: tables }) => {
      const { rewardItemMap, shareResult } = reward
      TipMgr.modifyRewardDataTip(rewardItemMap, shareResult, 1, SceneModel.gubaoMarkupType.GUILDBANQUEST)
      MsgMgr.emit('GUILDBANQUETOPEN', tables)
      close()
    })
  }
}
