import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { num, WHOLE } from '#utils/num.ts'
import { fightersIn, isFighter } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'

// Finding fighters on the stage, and what all of them need when they are made.

/** Between the places of a line-up's heroes. */
export const SLOT_GAP = 120

export const ownFighters = (game: Game): readonly RoleBase[] => fightersIn(game._scene.left)
export const enemyFighters = (game: Game): readonly RoleBase[] => fightersIn(game._scene.right)
export const allFighters = (game: Game): RoleBase[] => [...ownFighters(game), ...enemyFighters(game)]

/** The node of an own hero, alive or not. */
export function heroNode(game: Game, id: Num | undefined): RoleBase | undefined {
  const node = game._scene.left.find(`player${id}`)
  return isFighter(node) ? node : undefined
}

/** The node of an opponent's hero, alive or not. */
export function opponentNode(game: Game, id: Num | undefined): RoleBase | undefined {
  const node = game._scene.right.find(`eplayer${id}`)
  return isFighter(node) ? node : undefined
}

/** A new wave or line-up has yet to be met; until then the camera has no bounds. */
export function freeCamera(): void {
  SceneModel.faceToface = false
  SceneModel.left = 0
  SceneModel.right = 0
}

/** The role behind an id of a line-up; hired heroes of the expedition have ids of their own. */
export function roleOf(id: Num | undefined): Row<'RoleDB'> | undefined {
  const hired = SceneModel.penglaiHerolist[id ?? 0]
  return DBMgr.data.RoleDB[id ?? 0] ?? DBMgr.data.RoleDB[hired?.roleId || hired?.heroId || 0]
}

/** The id by which a line-up lists the fighter, whatever it has turned into. */
export const lineUpId = (fighter: RoleBase): string => `${fighter.penglaiid || fighter.vo.roleId}`

/** Seconds between two casts of a treasure's or a creature's skill. */
export const cooldownOf = (skillId: number): number => num(DBMgr.data.SkillDB[skillId]?.CoolingTime[0]) / 1000

export function scaleForBattle(fighter: RoleBase, { roleScale }: Row<'RoleDB'>): void {
  const scale = (roleScale[1] ?? WHOLE) / WHOLE
  fighter.scaleX *= scale
  fighter.scaleY *= scale
}

/** Starts a fighter with a share of its health in ten-thousandths; none, or 0, leaves it whole. */
export function setHealthShare(fighter: RoleBase, share: number | undefined, animate: boolean, least = 0): void {
  if (!share) return
  fighter.vo.curHp = Math.max(least, (fighter.vo.hp * share) / WHOLE)
  fighter.updateHp(animate)
}

export function addPassives({ vo }: RoleBase, skills: readonly Num[] = []): void {
  for (const id of skills) vo.addPassive(DBMgr.row('SkillDB', id))
}
