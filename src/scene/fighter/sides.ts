import type { Node } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'

/** Where the front line of a side without fighters lies; negative for the player's first team. */
export const NO_FRONT = 999_999_999

const NOBODY: readonly RoleBase[] = []
/** A node's list of children is replaced whenever it changes, so the list itself is the key. */
const fightersByChildren = new WeakMap<readonly Node[], readonly RoleBase[]>()

/** Told by the record that it owns: the rules must not import the fighters' classes, which import them. */
export function isFighter(node: Node | undefined): node is RoleBase {
  return node !== undefined && 'vo' in node
}

/** Neither pet nor clone, neither dead nor destroyed: only such fighters are chosen as targets. */
export function isStanding(node: Node | undefined): node is RoleBase {
  return isFighter(node) && node.valid && node.isLive && !node.isDie
}

/** The fighters among a layer's children, in child order. The list is shared: copy it before sorting. */
export function fightersIn(layer: Node | undefined): readonly RoleBase[] {
  if (!layer) return NOBODY
  let fighters = fightersByChildren.get(layer.children)
  if (!fighters) {
    fighters = layer.children.filter(isFighter)
    fightersByChildren.set(layer.children, fighters)
  }
  return fighters
}

export function standingIn(layer: Node | undefined): RoleBase[] {
  return fightersIn(layer).filter(isStanding)
}

/** The stage's layer on which a camp stands, while there is one. */
export function layerOf(camp: number): Node | undefined {
  const layer = camp === CampEnums.SELFCAMP ? SceneModel.scene?.left : SceneModel.scene?.right
  return layer?.valid ? layer : undefined
}

export function opposingLayer(camp: number): Node | undefined {
  return layerOf(camp === CampEnums.SELFCAMP ? CampEnums.ENEMYCAMP : CampEnums.SELFCAMP)
}

/** Where a fighter's opponents are found: outside a fight, on the idle strip, both sides share one layer. */
export function opponentsLayerOf(fighter: RoleBase): Node | undefined {
  return inFight(fighter) ? opposingLayer(fighter.camp) : fighter.parent
}

/** The idle strip plays on under a fight that nobody watches; its fighters take no part in that. */
export function inFight(fighter: RoleBase): boolean {
  return SceneModel.running && !fighter.isHangUp
}

/** The front line that a fighter advances towards. */
export function opposingFront(fighter: RoleBase): number {
  return fighter.isOwn ? SceneModel.front1 : SceneModel.front2
}

/** The x at the middle of the screen, in the space of a layer that moves with the camera. */
export function cameraX(layer: Node | undefined): number {
  return -(layer?.x ?? 0)
}

/** Whether the fighter's hero leads its camp. */
export function leadsCamp(fighter: RoleBase): boolean {
  return sameId(fighter.vo.roleId, fighter.camp === CampEnums.SELFCAMP ? SceneModel.captainid : SceneModel.ecaptainid)
}

/** The id by which the line-up lists a hero whom his cards name by his role. */
export function listedId(role: Num, camp: number): Num {
  return (camp === CampEnums.SELFCAMP && SceneModel.mode.listedId?.(role)) || role
}
