import { type Node, stage } from '#engine'
import { Tool } from '#koru/utils/Tool.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { NO_FRONT } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'

declare module '#types' {
  interface Events {
    /** Without a flag the camera is free again. */
    LOCKLOOKAT: [lock?: boolean]
    /** The introduction of a duel on Kunlun is over. */
    ISMOVEBG: []
    /** Puts a node over the fighters. */
    ADDHUB: [node: Node]
  }
}

const DUEL_HOLD_MS = 3000
const OVER_SKILLS = 1000
/** Room for a whole figure between a front line and the screen's edge. */
const FIGURE_ROOM = 120

/** The camera follows the hero in front, until the sides meet in a wave that wants it on its boss. */
export function steerCamera(game: Game, leader: RoleBase | undefined): void {
  const { _scene: scene, _curboss: boss } = game
  if (leader && !game._showresult) {
    scene.lookAt = leader
    scene.ahead = wayIntoSight(game, leader)
  }
  if (!game._lookboss || !SceneModel.faceToface || !boss?.valid) return
  scene.lookAt = undefined
  scene.moveTo(boss.x + boss.hitrect.width - stage.width / 2 + game._lookoffx)
}

/**
 * Marksmen of two teams shoot at each other from farther apart than half a screen. Answers by how much the camera has to
 * lead. Monsters walk into sight by themselves.
 */
function wayIntoSight({ isPvp, _scene: scene }: Game, { x }: RoleBase): number {
  if (!isPvp || !SceneModel.faceToface) return 0
  // The camera rests where the last opponent has fallen.
  if (SceneModel.front1 === NO_FRONT) return scene.ahead
  const halfScreen = stage.width / 2
  const way = SceneModel.front1 + FIGURE_ROOM - (x + halfScreen)
  return way > 0 && way < halfScreen - FIGURE_ROOM ? way : 0
}

/** Holds the camera on a node; without one it is free again. */
export function lookAt(game: Game, node?: Node): void {
  game._lockcamera = node !== undefined
  game._scene.ahead = 0
  game._scene.lookAt = node
}

export function lockLookat(game: Game, lock = false): void {
  game._lockcamera = lock
}

export function backToPlayer(game: Game): void {
  if (SceneModel.running) game._lockcamera = false
}

export function setMoveBg(game: Game): void {
  if (!game.mode.duel) return
  // A plain timer: the introduction may end before the last duel's end has cancelled the timers of `TimeMgr`.
  setTimeout(() => {
    if (game.valid) game._scene.lock = false
  }, DUEL_HOLD_MS)
}

export function shake(game: Game, seconds = 1, amplitude = 10): void {
  if (!SceneModel.running) return
  game.shakeEnd()
  Tool.shake(game._scene.node, seconds, amplitude, game.shakeEnd)
}

export function shakeEnd({ _scene: { node } }: Game): void {
  if (node?.valid) node.place(0, 0)
}

export function addHub(game: Game, node: Node): void {
  if (SceneModel.running) game._scene.hub.add(node).z = OVER_SKILLS
}
