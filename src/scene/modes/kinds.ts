import { SceneModel } from '#model/SceneModel.ts'
import { int } from '#utils/num.ts'

// What kind of fight the mode fields describe.

/** `type` of a tower's floor on which a made-up team waits. */
const ROBOT_FLOOR = 2
/** First value of a daily dungeon's `RefreshMonster`. */
const Refresh = { bossAtDistance: 1, cappedMonsters: 2 } as const

export const guixuRobot = (): boolean => int(SceneModel.guixu?.type) === ROBOT_FLOOR
export const raceTowerRobot = (): boolean => int(SceneModel.raceTower?.type) === ROBOT_FLOOR

/** The enemies are a line-up of heroes. */
export function isPvp(): boolean {
  const { sage, pvp, multipvp, escort, penglaixianjing, guildDuel, kunlun } = SceneModel
  if (sage || pvp || multipvp || escort || penglaixianjing || guildDuel) return true
  return guixuRobot() || raceTowerRobot() || (kunlun?.RobotID.length ?? 0) > 0
}

/** The heroes walk to a boss that waits at a fixed place. */
export const bossProPass = (): boolean => int(SceneModel.copy?.RefreshMonster[0]) === Refresh.bossAtDistance
/** No wave comes while too many monsters live. */
export const monsterMax = (): boolean => int(SceneModel.copy?.RefreshMonster[0]) === Refresh.cappedMonsters
