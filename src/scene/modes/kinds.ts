import { SceneModel } from '#model/SceneModel.ts'

// What kind of fight the mode fields describe.

/** `type` of a tower's floor on which a made-up team waits. */
const ROBOT_FLOOR = 2

export const guixuRobot = (): boolean => SceneModel.guixu?.type === ROBOT_FLOOR
export const raceTowerRobot = (): boolean => SceneModel.raceTower?.type === ROBOT_FLOOR
