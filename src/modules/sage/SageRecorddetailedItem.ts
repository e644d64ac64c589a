/*
 * Extends the record cell by the challenger's heroes, treasure and creature; the inherited
 * showItem runs first and writes the name to lb_Name.
 */
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import { GameTool } from '#utils/GameTool.ts'
import { showTreasure } from './guards.ts'
import type { SageRecord } from './messages.ts'
import { SageRecordItem } from './SageRecordItem.ts'

/** The same with the team that has climbed. */
export class SageRecorddetailedItem extends SageRecordItem {
  protected override readonly nameNode = 'lb_Name'

  override showItem(record: SageRecord): void {
    super.showItem(record)
    const { heroMap, team, teamCreatur } = record.fightInfo
    const heads = this.need('heros')
    // A second call would otherwise add its heads to those of the record before.
    heads.clear()
    for (const { roleId, lv, starLv } of Object.values(heroMap))
      heads.add(RoleHeadView.create()).show(roleId, lv, starLv)
    showTreasure(this.need('fb'), team.gubaoId)
    const slot = this.need('sz')
    // Without a creature the placeholder shows, and updateCreatur is not called.
    slot.need('dk_common_yuaniconmh').active = !teamCreatur
    for (const part of ['head', 'quality']) slot.need(part).active = !!teamCreatur
    if (teamCreatur) GameTool.updateCreatur(slot, teamCreatur)
  }
}
