import { SceneModel } from '#model/SceneModel.ts'
import type { FightCounts } from '#model/scene/modes.ts'
import type { FighterInfo } from '#model/scene/records.ts'

declare module '#types' {
  interface Events {
    STATISTICS: [report: { isPVP: boolean; datas: readonly TeamReport[] }]
  }
}

/** One team's fight. */
export interface TeamReport {
  win: boolean
  list: readonly FighterInfo[]
  /** The opposing heroes; none against monsters. */
  list1: readonly FighterInfo[]
  counts?: FightCounts
}

const TEAM_SIZE = 3

/** The fight that has just ended, with a report for each team that the player led. */
export function teamsOfFight(won: boolean): TeamReport[] {
  const { plist, p1list, daoyun, ActivityWorldBoss } = SceneModel
  if (!daoyun && !ActivityWorldBoss) return [{ win: won, list: plist, list1: p1list, counts: SceneModel }]
  const teams = [plist.slice(0, TEAM_SIZE), plist.slice(TEAM_SIZE)]
  const led = ActivityWorldBoss && !ActivityWorldBoss.isBossMultiType ? teams.slice(0, 1) : teams
  return led.map(list => ({ win: won || !ActivityWorldBoss, list, list1: [], counts: SceneModel }))
}
