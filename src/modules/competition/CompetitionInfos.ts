/*
 * Shows one rival with his power and teams, starting from the id that the opening event carries. A
 * robot is drawn at once from local data, without a request. For other rivals the window is first
 * drawn empty and then again with the answer to 13680. Both ways end in draw, which takes teams
 * already converted to ShownTeam; recordedTeam does that conversion for the teams of a saved
 * series.
 */
import { Label } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import type { CompetitionRivalInfo, ProfileTeam, RecordedTeam } from './messages.ts'
import { rivalTeam, robotTeams, showPerson } from './rivals.ts'
import { type ShownTeam, showTeam } from './teams.ts'

const NAME = { size: 26, color: '#524c39', anchor: 0 }

/** A rival and his three teams, as far as he shows them. */
export class CompetitionInfos extends UIBase {
  protected override layer = Layer.TOP

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('COMPETITIONINFOS', this.showRival)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showRival(id: Num): void {
    const rivalId = int(id)
    const teams = robotTeams(rivalId)
    if (teams) {
      const robot: CompetitionRivalInfo = { rivalId }
      // Fills the bare object in place, so it must come before draw reads the name and picture.
      DBMgr.formatMultiRobot(robot)
      this.draw(robot, teams.map(rivalTeam))
      return
    }
    // Clears what an earlier rival left in the panels while the request is under way.
    this.draw({ rivalId }, [])
    this.request(13680, { rivalId }, info => this.draw(info, (info.teamList ?? []).map(profileTeam)))
  }

  private draw(info: CompetitionRivalInfo, teams: readonly (ShownTeam | undefined)[]): void {
    const { rivalId, rivalName, rivalPic, rivalLv, rivalHeadsFrame, tianDaoId } = info
    const person = { uId: rivalId, name: rivalName, pic: rivalPic, lv: rivalLv, title: tianDaoId }
    showPerson(this.need('rival'), { ...person, frame: rivalHeadsFrame ?? 1 }, NAME)
    // The total power is preferred, then fightingValue, then 0.
    this.need('rival/fight/power', Label).text = info.totalFightValue ?? info.fightingValue ?? 0
    for (const [place, panel] of this.need('teams').children.entries()) showTeam(panel, teams[place])
  }
}

/**
 * A null team becomes undefined but keeps its index, so in a list of team, null, team the last
 * still lands in the third panel.
 */
function profileTeam(team: ProfileTeam | null): ShownTeam | undefined {
  return team ? { heroMap: team.heroMap, team, creature: team.creatur, power: team.fightValue } : undefined
}

export function recordedTeam(record: RecordedTeam | null | undefined): ShownTeam | undefined {
  if (!record) return undefined
  const { heroMap, team, teamCreatur, fightValue } = record
  return { heroMap, team, creature: teamCreatur, power: fightValue }
}
