import { Label, type Node } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { CreaturRecord, TeamRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { RecordedTeam } from './messages.ts'

// The teams of both sides, as the competition's windows show them.

export interface ShownTeam {
  heroMap: RecordedTeam['heroMap']
  team: Pick<TeamRecord, 'teamHeroIdList'> & { gubaoId?: number }
  creature?: Pick<CreaturRecord, 'creaturNo' | 'quality'>
  power: number | undefined
  /** Of its treasure. */
  stars?: number
}

export const heroIdsOf = (team: Pick<TeamRecord, 'teamHeroIdList'> | undefined): number[] =>
  (team?.teamHeroIdList ?? '').split(',').filter(Boolean).map(Number)

/** One of the player's own teams, if it has heroes. Its power counts the creature where the mode does. */
export function ownTeam(type: number, countsCreature: boolean): ShownTeam | undefined {
  const user = UserModel.instance
  const team = user.getTeam(type)
  const heroes = heroIdsOf(team)
  if (!team || !heroes.length) return undefined
  return {
    heroMap: user.info.heroMap,
    team,
    creature: user.creaturMap[team.creaturId],
    power: AttMgr.teamFight(heroes, undefined, countsCreature ? team.creaturId : 0),
    stars: user.getActiveGubaoStar(team.gubaoId),
  }
}

/** Fills a `<TeamPanel>`; without a team it shows its text for that. */
export function showTeam(panel: Node, shown: ShownTeam | undefined): void {
  panel.need('info').active = shown !== undefined
  panel.need('fight').active = shown?.power !== undefined
  panel.need('empty').active = !shown
  if (!shown) return
  GameTool.updateTeaminfo(panel.need('info'), shown.heroMap, shown.team, shown.creature, shown.stars)
  panel.need('fight/power', Label).text = shown.power ?? ''
}

/** Lets two of the player's teams change places. */
export function swapTeams(teamType: number, replaceTeamType: number, swapped: () => void): void {
  Http.send(13679, { teamType, replaceTeamType }, ({ teamList }) => {
    for (const team of teamList) UserModel.instance.setTeam(team.teamType, team)
    swapped()
  })
}
