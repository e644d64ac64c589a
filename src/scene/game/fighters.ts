import type { Node } from '#engine'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { RoleBase } from '../RoleBase.ts'

// Finding fighters on the stage.

/** Shares of health and the like are counted in ten-thousandths. */
export const WHOLE = 10_000

export const isFighter = (node: Node | undefined): node is RoleBase => node instanceof RoleBase && node.valid

/** A fighter that keeps its side in the fight: not fallen, and neither creature nor clone. */
export const isStanding = (node: Node | undefined): node is RoleBase =>
  isFighter(node) && node.isLive && !node.isDie && !node.isAll

/** A copy of the list, so that fighters may come and go while it is walked. */
export const ownFighters = (game: Game): RoleBase[] => game._scene.left?.children.filter(isFighter) ?? []
export const enemyFighters = (game: Game): RoleBase[] => game._scene.right?.children.filter(isFighter) ?? []

/** The node of an own hero, alive or not. */
export function heroNode(game: Game, id: Num | undefined): RoleBase | undefined {
  const node = game._scene.left?.find(`player${id}`)
  return isFighter(node) ? node : undefined
}

/** The node of an opponent's hero, alive or not. */
export function opponentNode(game: Game, id: Num | undefined): RoleBase | undefined {
  const node = game._scene.right?.find(`eplayer${id}`)
  return isFighter(node) ? node : undefined
}

/** The x of the stage that is in the middle of the screen. */
export const cameraX = (game: Game): number => -(game._scene.left?.x ?? 0)
