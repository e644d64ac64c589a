/*
 * Shows one recorded fight with its boss, date, damage and team, and opens its statistics on a
 * tap.
 */
import { showTeamStrip } from '#common/ranking/shownTeam.ts'
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { showStatistics } from '#modules/Statistics/showStatistics.ts'
import type { TrialFight } from './trialMessages.ts'

/** One fight against a boss of the trial. */
export class NewHeroActyTrialRecordItem extends Component implements ListCell<TrialFight> {
  private fight: TrialFight | undefined

  override onLoad(): void {
    // The handler is set once and reads the field at the tap, so it follows whichever fight the
    // cell shows last.
    this.need('btn1').on('touchend', () => this.fight && showStatistics(this.fight.fightData))
  }

  showItem(fight: TrialFight): void {
    const { copyId, recordTime, damage } = fight
    // An unknown `copyId` or an empty formation gives boss 0, and the name falls back to an empty
    // text.
    const [[boss] = [0]] = DBMgr.data.newHeroActivityTrialDB[copyId]?.MonsterinFormation ?? []
    // The server counts in seconds, `Date` in milliseconds.
    const date = DateUtil.dateFormat('Y/M/D', new Date(recordTime * SECOND_MS))
    this.fight = fight
    this.need('nameLbl', Label).text = `${DBMgr.data.RoleDB[boss]?.alias ?? ''}——${date}`
    this.need('hurtLbl', Label).text = damage
    showTeamStrip(this.need('team1'), fight)
  }
}
