import { stage } from '#engine'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import type { Game } from '#src/Game.ts'
import { sameId, WHOLE } from '#utils/num.ts'
import type { Rivals } from '../modes/BattleMode.ts'
import { robotTeam } from '../modes/rivals.ts'
import { Player } from '../Player.ts'
import type { RoleBase } from '../RoleBase.ts'
import { addPassives, freeCamera, opponentNode, SLOT_GAP, scaleForBattle, setHealthShare } from './fighters.ts'
import { aurasOf, byPosition, placeCreature, runOpeningPassives } from './lineUp.ts'
import { stepAside } from './spacing.ts'
import { type CloneOrder, registerClone } from './summons.ts'

// The heroes of an opposing line-up on the stage.

/** Makes the whole line-up; `record` lists it for the result. */
export function createEnemyPlayers(game: Game, record = false): void {
  const { rivals } = game
  if (!rivals) return
  freeCamera()
  game._enemyalldie = false
  game._pvpList = []
  ;[game._exiaochuadd, game._ezhongzuadd] = aurasOf(rivals.ids)
  const heroes = byPosition(rivals.ids).flatMap(({ id, role }, slot) => {
    if (rivals.hasFallen?.(id)) return []
    return game.createEnemyPlayer(role, slot, rivals.health?.(id) ?? WHOLE, record) ?? []
  })
  const last = heroes.at(-1)
  if (!last) {
    game._enemyalldie = true
    game.checkNext()
    return
  }
  for (const hero of heroes) openRivalPassives(rivals, hero)
  if (game._pet1) game._eskill2cdtime = placeCreature(game._scene.right, game._pet1, last, 1, game._eskill2)
  game.updatePlayerHps1()
}

export function openRivalPassives({ passives, captain }: Rivals, hero: RoleBase): void {
  addPassives(hero, passives)
  runOpeningPassives(hero, captain)
}

/**
 * Makes one hero of the fight's opponent, or of the made-up team `rival`; with `clone` a clone of one. `health` is in
 * ten-thousandths, 0 for all of it.
 */
export function createEnemyPlayer(
  game: Game,
  role: Row<'RoleDB'>,
  slot: number,
  health = 0,
  record = false,
  clone?: CloneOrder,
  rival?: RivalTeamData,
): Player | undefined {
  const described = (rival ? robotTeam(rival) : game.rivals)?.describe(role.id)
  if (!described) return undefined
  // A hero who is brought back takes the place of his body, which would else be found under his name.
  const body = clone ? undefined : opponentNode(game, role.id)
  if (body?.isDie) body.destroy()
  const hero = game._scene.right.add(Player.create())
  if (clone) registerClone(hero, `imageplayer${role.id}`, clone)
  else {
    hero.name = `eplayer${role.id}`
    listHead(game._pvpList, `${role.id}`)
  }
  Object.assign(hero.vo, described.growth, { xiaochuadd: game._exiaochuadd, zhongzuadd: game._ezhongzuadd })
  const data = { ...described.data, creatur: game._pet1?.record, supress: game._supress }
  hero.init(data)
  if (!clone) {
    hero.x = stage.width + SLOT_GAP * (slot + 1)
    stepAside(hero, slot)
  }
  scaleForBattle(hero, role)
  hero.scaleX = -Math.abs(hero.scaleX)
  setHealthShare(hero, health, true)
  if (record) SceneModel.p1list.push(data)
  return hero
}

function listHead(heads: string[], id: string): void {
  if (heads.includes(id)) return
  if (sameId(id, SceneModel.ecaptainid)) heads.unshift(id)
  else heads.push(id)
}
