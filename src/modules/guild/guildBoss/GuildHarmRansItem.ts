/*
 * Fills one row of the damage ranking from a single record: place, player, power, damage and team.
 * The parts shared with other rankings are drawn by helpers, so the work here is mostly to bring
 * the record into the form they take.
 */
import { showPlace, showRankedPlayer } from '#common/ranking/places.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { updateTeaminfo } from '#utils/teamInfo.ts'
import type { DamageRecord } from './messages.ts'

const NAME_SIZE = 24

/** One member's best fight, with the team that he took into it. */
export class GuildHarmRansItem extends Component implements ListCell<DamageRecord> {
  showItem(record: DamageRecord, index: number): void {
    const { heroMap, team, teamCreatur, gbStarLv, fightValue, damage, userLv } = record
    // The index starts at 0 and places at 1, so the records must arrive already sorted.
    showPlace(this.need('rankImg'), this.need('rankLbl'), index + 1)
    showRankedPlayer(this.node, record, userLv)
    this.need('TouXian', TouXian).userNameFontSize = NAME_SIZE
    this.need('fight/power', Label).text = fightValue
    this.need('damage', Label).text = DBMgr.formatNum(damage)
    // A creature without an aptitude, or with one that has no row, counts as quality 1.
    const quality = DBMgr.data.CreaturaptitudeDB[teamCreatur?.aptitudeId ?? 0]?.quality ?? 1
    // A team whose `creaturNo` is 0 or absent has no creature, whatever quality was found above.
    const creature = team.creaturNo ? { creaturNo: team.creaturNo, quality } : undefined
    updateTeaminfo(this.need('info'), heroMap, team, creature, gbStarLv)
  }
}
