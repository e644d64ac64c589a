/*
 * Shows one fight of the record: the beast, the date, the damage in percent and both teams. Copy,
 * difficulty, damage and time are read from the first team's entry, and the fight is kept for the
 * statistics buttons.
 */
import { showTeamStrip } from '#common/ranking/shownTeam.ts'
import { Component, Label, Sprite } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { showStatistics } from '#modules/Statistics/showStatistics.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import type { RealmFight } from './messages.ts'
import { getBossInfo, getPercent, realmRowOf } from './rules.ts'

/** One fight against a beast: both teams, and what each did. */
export class DaoyunRecordItem extends Component implements ListCell<RealmFight> {
  private fight: RealmFight | undefined

  override onLoad(): void {
    for (const index of [0, 1] as const) {
      // The handler looks up the fight at the tap, so it opens the one that the cell shows by
      // then, even after showItem has filled it anew.
      this.need(`team${index + 1}/btnStatistics`).on(
        'touchend',
        () => this.fight && showStatistics(this.fight[index].fightData),
      )
    }
  }

  showItem(fight: RealmFight): void {
    const [{ copyId, hard, damage, recordTime }] = fight
    const boss = getBossInfo(realmRowOf(copyId, hard)?.id)
    // The first hero of the boss gives icon and name; when no role is found, both are left blank.
    const role = DBMgr.row('RoleDB', boss?.heroMap[0]?.[0] ?? 0)
    this.fight = fight
    this.need('icon', Sprite).src = role ? `icon/${role.icon}` : ''
    this.need('hardImg', Sprite).src = `ui/Daoyun#${boss?.rewardDb.hardPicture}`
    // recordTime is in seconds, while getTime takes milliseconds.
    this.need('nameLbl', Label).text = `${role?.alias ?? ''}——${DaoyunModel.getTime(recordTime * SECOND_MS)}`
    this.need('hurtLbl', Label).text = `${getPercent(damage, boss?.hp ?? 0, hard)}%`
    for (const [index, team] of fight.entries()) showTeamStrip(this.need(`team${index + 1}/info`), team)
  }
}
