/*
 * Draws one row of the ranking, with the team and the damage when the place is taken.
 */
import { showRankRow } from '#common/ranking/places.ts'
import { showTeamStrip } from '#common/ranking/shownTeam.ts'
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { TrialRank } from './trialMessages.ts'

/** A place of the trial's ranking, taken or free. */
export class NewHeroActyTrialRankItem extends Component implements ListCell<TrialRank | undefined> {
  showItem(entry: TrialRank | undefined, index: number): void {
    const body = showRankRow(this.node, index, entry)
    // `showRankRow` has to come first, as it also draws a free place; the team and the damage need
    // an entry.
    if (!entry) return
    showTeamStrip(body.need('info'), entry)
    body.need('hurtLbl', Label).text = DBMgr.formatNum(entry.value1)
  }
}
