import type { Node } from '#engine'
import type { ById, CreaturRecord, TeamRecord } from '#model/LoginSnapshot.ts'
import { updateTeaminfo } from '#utils/teamInfo.ts'

/** A team as rankings and records keep it. */
export interface ShownTeam {
  heroMap: ById<{ roleId: number; lv: number; starLv: number }>
  /** Its creature is named in here or in `teamCreatur`. */
  team: TeamRecord & { creaturNo?: number; creaturQuality?: number; quality?: number }
  teamCreatur?: Pick<CreaturRecord, 'creaturNo' | 'quality'> | null
  /** Stars of its treasure. */
  gbStarLv: number
}

/** Fills the kit's `TeamStrip`. */
export function showTeamStrip(strip: Node, { heroMap, team, teamCreatur, gbStarLv }: ShownTeam): void {
  const { creaturNo, creaturQuality, quality } = team
  const named = creaturNo ? { creaturNo, quality: quality || creaturQuality || 1 } : undefined
  updateTeaminfo(strip, heroMap, team, teamCreatur ?? named, gbStarLv)
}
