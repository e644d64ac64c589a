import { SceneModel } from '#model/SceneModel.ts'

// What kind of fight the mode fields describe.

/** `type` of a tower's floor on which a made-up team waits. */
const ROBOT_FLOOR = 2
/** First value of a daily dungeon's `RefreshMonster`. */
const Refresh = { bossAtDistance: 1, cappedMonsters: 2 } as const

export const guixuRobot = (): boolean => SceneModel.guixu?.type === ROBOT_FLOOR
export const raceTowerRobot = (): boolean => SceneModel.raceTower?.type === ROBOT_FLOOR

/** The heroes walk to a boss that waits at a fixed place. */
export const bossProPass = (): boolean => SceneModel.copy?.RefreshMonster[0] === Refresh.bossAtDistance
/** No wave comes while too many monsters live. */
export const monsterMax = (): boolean => SceneModel.copy?.RefreshMonster[0] === Refresh.cappedMonsters
