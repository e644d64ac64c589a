import type { Node } from '#engine'
import type { ById, TeamRecord } from '#model/LoginSnapshot.ts'
import { updateTeaminfo } from '#utils/teamInfo.ts'

/** A team as rankings and records keep it. */
export interface ShownTeam {
  heroMap: ById<{ roleId: number; lv: number; starLv: number }>
  team: TeamRecord & { creaturNo?: number; creaturQuality?: number }
  /** Stars of its treasure. */
  gbStarLv: number
}

/** Fills the kit's `TeamStrip`. */
export function showTeamStrip(strip: Node, { heroMap, team, gbStarLv }: ShownTeam): void {
  const creature = team.creaturNo ? { creaturNo: team.creaturNo, quality: team.creaturQuality ?? 1 } : undefined
  updateTeaminfo(strip, heroMap, team, creature, gbStarLv)
}
