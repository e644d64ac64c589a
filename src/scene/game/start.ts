import type { Asset } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import type { Reply } from '#koru/net/protocol.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { clearAllModes } from '#model/scene/forget.ts'
import type { EnterData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Game } from '#src/Game.ts'

// The hand-shake: a fight starts once background, monsters, skill effects and the server's word are all there.

declare module '#types' {
  interface Events {
    /** The fight is ready, and the main screen lifts its curtain. */
    ENDBLACK: []
    /** The curtain has been down for too long. */
    BLACKTIMEOUT: []
  }
}

/** Lets the main screen drop its curtain before the work of the set-up begins. */
const SET_UP_DELAY_MS = 30

export function startGame(game: Game): void {
  game.attempt.order(game.realstartGame, SET_UP_DELAY_MS)
}

export function bgCmp(game: Game, prefab: Asset<'prefab'>): void {
  const background = ResMgr.instantiatePrefab(prefab)
  background.name = 'bg'
  background.z = -1
  game.node.add(background)
  game._scene.changeBg(background)
  SceneModel.scene = game._scene
  game._bgcmp = true
  game.tryEnd()
}

export function enterCb(game: Game, reply: EnterData): void {
  if (reply.itemNumMap) UserModel.instance.updateItem(reply.itemNumMap)
  SceneModel.enterdata = reply
  game.tryEnd()
}

export function enterErr(game: Game, reply?: Reply): void {
  if (reply) game.mode.refused?.(reply)
  giveUp(game)
}

/** Ends a fight that none of its feature's windows will follow, so every mode field is cleared here. */
export function giveUp(game: Game): void {
  const { abandoned } = game.mode
  if (game.attempt.underWay) {
    game.endGame()
    clearAllModes()
  }
  MsgMgr.emit('ENDGAME')
  abandoned?.()
}

/** Starts the fight if everything is there. A test fight waits for its background only. */
export function tryEnd(game: Game): boolean {
  const loaded = game._skillcmp && game._rolecmp && SceneModel.enterdata !== undefined
  if (!game._bgcmp || !(loaded || SceneModel.testModel)) return false
  // With two teams the curtain hides the heroes until their boss is there too.
  if (!SceneModel.isNewOperation) MsgMgr.emit('ENDBLACK')
  game.realStart()
  return true
}

/** Skeletons can still come during the fight; without background or reply there is none. */
export function blackTimeout(game: Game): void {
  if (!game.attempt.underWay) return
  game._skillcmp = true
  game._rolecmp = true
  if (game.tryEnd()) return
  // What comes after the player was told must not start the fight behind the alert.
  game.attempt.begin()
  game.attempt.ask(DBMgr.getLang(1378 /* 加载失败，请稍后再试 */), game.alcb)
}
