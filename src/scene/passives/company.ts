import { fightersIn, isStanding, layerOf, opposingLayer } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { RoleVo } from '../vos/RoleVo.ts'

// The fighters around the one whose triggers are checked, in the order of the stage.

/** Everybody on the fighter's side, the fighter included. */
export function allies({ view }: RoleVo): readonly RoleBase[] {
  return fightersIn(layerOf(view.camp))
}

/** Without pets, clones and the dead. */
export function livingAllies(vo: RoleVo): RoleBase[] {
  return allies(vo).filter(ally => isStanding(ally) && ally.camp === vo.view.camp)
}

/** Everybody of the other side who is not dead, pets and clones included. */
export function enemies({ view }: RoleVo): RoleBase[] {
  return fightersIn(opposingLayer(view.camp)).filter(enemy => !enemy.isDie && enemy.camp !== view.camp)
}

export function livingEnemies(vo: RoleVo): RoleBase[] {
  return enemies(vo).filter(enemy => isStanding(enemy))
}
