/*
 * Keeps line-ups, captaincy and HUD in step with deaths, and notices when a side is beaten. While
 * the last fighters are still falling, the conveyors are stopped and the HUD is hidden, which
 * `resumeIfRisen` takes back if somebody stands again. Once a fighter has fallen, its id moves in
 * the lists, an heir may become captain, the others are told, and an empty side leads to the
 * result or the check for a next wave.
 */
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { sameId } from '#utils/num.ts'
import { isStanding } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import { enemyFighters, lineUpId, ownFighters } from './fighters.ts'

// A death comes twice: when the fighter starts to fall, and when it has fallen.

const canEnd = () => SceneModel.running && !SceneModel.testModel

export function playerReadyDie(game: Game): void {
  if (canEnd() && !ownFighters(game).some(one => one.camp === CampEnums.SELFCAMP && isStanding(one))) clearHud(game)
}

export function enemyReadyDie(game: Game): void {
  if (!canEnd() || enemyFighters(game).some(one => one.camp === CampEnums.ENEMYCAMP && isStanding(one))) return
  for (const conveyor of game.ownConveyors) conveyor.pauseauto = true
  // With three waves, rounds 1 and 2 leave here with the HUD still shown; in round 3 the fight is
  // marked as ending.
  if (SceneModel.round < game._waves.length) {
    if (game._eskillcell) empty(game._eskillcell)
    return
  }
  SceneModel.ending = true
  clearHud(game)
}

function empty(conveyor: Game['_skillcell']): void {
  conveyor.stop = true
  conveyor.clear()
}

function clearHud(game: Game): void {
  game.seemsOver = true
  for (const conveyor of game.conveyors) empty(conveyor)
  game.hideUI()
}

/** The last of a side may rise again as it falls, or leave a summon behind: then clock, cards and HUD come back. */
export function resumeIfRisen(game: Game): void {
  if (!game.seemsOver || SceneModel.readyResult || !ownFighters(game).some(isStanding)) return
  // When the enemies' fall has set `ending`, a standing hero is not enough: an enemy must be up
  // again, too. If only the own side seemed beaten, the check above decides alone.
  if (SceneModel.ending && !enemyFighters(game).some(isStanding)) return
  resumeFight(game)
}

export function resumeFight(game: Game): void {
  game.seemsOver = false
  SceneModel.ending = false
  for (const conveyor of game.ownConveyors) {
    conveyor.stop = false
    conveyor.pauseauto = false
  }
  game.showUI()
}

/** Moves an id that the list holds to its front or its end. */
function move(list: string[], id: string, to: 'unshift' | 'push'): void {
  // Without the check, `indexOf` would give -1 and `splice` would take out the last id instead.
  if (list.includes(id)) list[to](...list.splice(list.indexOf(id), 1))
}

function tellOfDeath(fighters: readonly RoleBase[], { camp, x }: RoleBase): void {
  for (const fighter of fighters) fighter.vo.checkPassive70(camp, x)
}

export function playerDie(game: Game, fallen: RoleBase): void {
  if (!SceneModel.running || !fallen.valid || fallen.isHangUp || game._playeralldie) return
  // A summon's death counts only where it has outlived all heroes.
  if (fallen.isCall && ownFighters(game).some(isStanding)) return
  const team = fallen.teamTag === 2 ? game._battleList2 : game._battleList
  const id = lineUpId(fallen)
  const standing = ownFighters(game).filter(isStanding)
  if (team.includes(id)) {
    // The fallen goes back first, then the heir comes to the front: when captain 7 of [7, 8, 9]
    // falls and 8 inherits, the list becomes [8, 9, 7].
    move(team, id, 'push')
    const heir = standing.find(one => !one.isCall)
    if (heir && isCaptain(fallen)) {
      SceneModel.captainid = heir.vo.resBase.id
      move(team, lineUpId(heir), 'unshift')
    }
  }
  tellOfDeath([...standing, ...enemyFighters(game).filter(isStanding)], fallen)
  // A copy that doesn't follow the team lists, so it is rebuilt after both moves.
  game._list = [...game._battleList, ...game._battleList2]
  if (!SceneModel.testModel) game.hud.panels.rewriteTeam(fallen.teamTag)
  MsgMgr.emit('CANSKILLCHANGE', fallen)

  if (standing.length > 0) {
    game.updatePlayerHps()
    game.refreshHpBuff()
  } else if (!SceneModel.testModel) {
    // Set before the result is asked for: further deaths then return at the top, and the result is
    // requested once.
    game._playeralldie = true
    game.readyResult()
  }
}

/** A hired captain of the expedition is named by his role, and listed by his own id. */
const isCaptain = (hero: RoleBase) =>
  sameId(lineUpId(hero), SceneModel.captainid) || sameId(hero.vo.roleId, SceneModel.captainid)

export function enemyDie(game: Game, fallen: RoleBase): void {
  if (!SceneModel.running || fallen.isHangUp || game._enemyalldie) return
  const id = lineUpId(fallen)
  if (game.isPvp && fallen.isLive) move(game._pvpList, id, 'push')
  const standing = enemyFighters(game).filter(isStanding)
  const [heir] = standing
  if (heir && sameId(id, SceneModel.ecaptainid)) {
    SceneModel.ecaptainid = lineUpId(heir)
    move(game._pvpList, lineUpId(heir), 'unshift')
  }
  tellOfDeath([...standing, ...ownFighters(game).filter(one => !one.isDie)], fallen)
  if (SceneModel.testModel) return

  if (SceneModel.killModel > 0) {
    SceneModel.killnum++
    game.updateKill()
  }
  if (standing.length === 0) {
    game._enemyalldie = true
    game.checkNext()
  } else if (game.isPvp) {
    game.updatePlayerHps1()
    game.refreshHpBuff()
  }
}
