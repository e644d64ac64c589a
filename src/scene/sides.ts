import type { Node } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { sameId } from '#utils/num.ts'
import type { RoleBase } from './RoleBase.ts'

/** `type` of a tower floor that a made-up team guards. */
const ROBOT_FLOOR = 2

/** The container in which a camp's fighters stand; none once the stage is torn down. */
export function ownSide(camp: number): Node | undefined {
  const side = camp === CampEnums.SELFCAMP ? SceneModel.scene?.left : SceneModel.scene?.right
  return side?.valid ? side : undefined
}

export function otherSide(camp: number): Node | undefined {
  return ownSide(camp === CampEnums.SELFCAMP ? CampEnums.ENEMYCAMP : CampEnums.SELFCAMP)
}

/** Told by the record that it owns: the rules must not import the fighters' classes, which import them. */
export function isFighter(node: Node | undefined): node is RoleBase {
  return node !== undefined && 'vo' in node
}

/** Neither pet nor clone, neither dead nor destroyed: only such fighters are chosen as targets. */
export function isStanding(node: Node | undefined): node is RoleBase {
  return isFighter(node) && node.valid && node.isLive && !node.isDie
}

/** All fighters of a container in child order, dead ones, pets and clones included. */
export function fightersOf(side: Node | undefined): RoleBase[] {
  return side?.children.filter(isFighter) ?? []
}

export function standingOf(side: Node | undefined): RoleBase[] {
  return side?.children.filter(isStanding) ?? []
}

/** Whether the fighter's hero leads its camp. */
export function leadsCamp(fighter: RoleBase): boolean {
  return sameId(fighter.vo.roleId, fighter.camp === CampEnums.SELFCAMP ? SceneModel.captainid : SceneModel.ecaptainid)
}

/** Whether the fight is against a line-up of heroes. */
export function isPvpFight(): boolean {
  const { sage, pvp, multipvp, escort, penglaixianjing, guildDuel, guixu, raceTower, kunlun } = SceneModel
  if (sage || pvp || multipvp || escort || penglaixianjing || guildDuel) return true
  if (guixu?.type === ROBOT_FLOOR || raceTower?.type === ROBOT_FLOOR) return true
  return Array.isArray(kunlun?.RobotID) && kunlun.RobotID.length > 0
}
