/*
 * Turns clearance records into rows with player, power and team, and swaps the list for another
 * node when there are none.
 */
import { showRankedPlayer } from '#common/ranking/places.ts'
import { Label, type Node } from '#engine'
import { fillRows } from '#utils/fillRows.ts'
import { updateTeaminfo2 } from '#utils/teamInfo.ts'
import type { PassRecord } from './messages.ts'

/** Fills the `PassRecords` of either tower. */
export function showPassRecords(sheet: Node, records: readonly PassRecord[] | null | undefined): void {
  const shown = records ?? []
  sheet.need('dk_common_juese').active = !shown.length
  sheet.need('scrollView').active = shown.length > 0
  fillRows(sheet.need('scrollView/view/content'), shown, (row, record) => {
    const { heroMap, team, teamCreatur } = record
    showRankedPlayer(row, record, record.userLv)
    row.need('power', Label).text = record.fightValue
    // Whole-number keys come out in ascending order, however they were added: heroes 30 and 7 give
    // "7,30".
    updateTeaminfo2(row.need('info'), heroMap, { ...team, teamHeroIdList: Object.keys(heroMap).join(',') }, teamCreatur)
  })
}
