/*
 * Takes a fight apart again, in two ways that share `stopFight` for global state and `clearStage`
 * for what was built. `endGame` leaves the controller usable for another fight, while `dispose`
 * also destroys the fighters' containers. Both end the attempt first and let go of assets last,
 * when the nodes are gone.
 */
import { DEFAULT_ORIGIN } from '#common/conveyor/Strip.ts'
import { HurtLabel } from '#common/HurtLabel.ts'
import { SkillIcon } from '#common/SkillIcon.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { Grids } from '#koru/common/Grids.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ObjectPool } from '#koru/manager/ObjectPool.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { fightTimers, TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DownInMgr } from '#managers/DownInMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { clearSingleFightModes } from '#model/scene/forget.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import { dropPaintedAhead } from './paintAhead.ts'

/** More seconds than any asset waits for its release. */
const AT_ONCE = 999

/** Ends the fight that runs, or calls off the one that is being prepared. */
export function endGame(game: Game): void {
  if (!game.attempt.underWay) return
  // Read before `clearStage` runs `resetState`, so that the value of this fight decides even if
  // the reset changes it.
  const keepsAssets = game._norelease
  game.attempt.end()
  if (game.mode.bossWindow) UIMgr.hide(game.mode.bossWindow.id)
  UIMgr.hide(UIEnums.DAOYUNTEAMHP)
  stopFight()
  clearStage(game)
  game.hud.clear()
  SceneModel.mode = {}
  clearSingleFightModes()
  if (!keepsAssets) {
    SceneModel.inGame = false
    game.releaseAsset()
    ResMgr.relaeseGameSpine()
  }
  game.node.active = false
  AttMgr.updateFight(false)
}

/** The return to the login screen has destroyed the controller, perhaps in the middle of a fight. */
export function dispose(game: Game): void {
  // Unlike `endGame` this doesn't ask whether a fight is under way, so the clean-up runs in any
  // case.
  game.attempt.end()
  stopFight()
  clearStage(game)
  SceneModel.mode = {}
  game._skillcell.release()
  for (const fighter of [game._allplayer, game._allplayer2, game._eallplayer]) fighter.destroy()
  dropPooledCards()
  ResMgr.relaeseGameSpine()
}

/** What the fight has set outside the controller. */
function stopFight(): void {
  SceneModel.running = false
  SceneModel.starting = false
  SceneModel.timeModel = 0
  SceneModel.captainid2 = 0
  SceneModel.skillnames = {}
  SceneModel.fenShenData = {}
  Global.rate = 1
  Global.pause = false
  SkillModel.reset()
  DownInMgr.clearImgs()
  Grids.get('PLAYER')?.clear()
  Grids.get('ENEMY')?.clear()
}

/** Everything that a set-up and its fight have built. The stage's containers go with the background. */
export function clearStage(game: Game): void {
  game.fade.cancel()
  MsgMgr.off('SKILLLINKED', game.skillLinked)
  const loose = [game._worldbossef, game._prefaceeff?.node, game._pet, game._pet1, game._pet2]
  // The background is found by the name that `bgCmp` gave it. What this fight never had is
  // undefined and skipped.
  for (const node of [game.node.find('bg'), ...loose]) node?.destroy()
  dropPaintedAhead(game)
  game._scene.lookAt = undefined
  game._scene.restoreSpeed()
  game._skillcell.stop = true
  game._skillcell.clear()
  game._skillcell2?.release()
  game._eskillcell?.release()
  // The first conveyor is only emptied and goes back to the HUD's strip, while those of the second
  // team and the rivals are released.
  game._skillcell.node = game.hud.strip
  game._skillcell.sx = DEFAULT_ORIGIN
  game.resetState()
}

export function sweepAssets(): void {
  ResMgr.checkGc(AT_ONCE)
}

export function releaseAsset(): void {
  // Under trusteeship only the fight's own timers go; the others run on.
  if (SceneModel.istrusteeship()) fightTimers.clearAll()
  else TimeMgr.clearAll()
  dropPooledCards()
  HurtLabel.erasePooled()
  sweepAssets()
}

function dropPooledCards(): void {
  // `Object.entries` takes a snapshot, so deleting keys inside the loop is harmless. A matching
  // key goes even if its list is empty.
  for (const [key, cards = []] of Object.entries(ObjectPool.list)) {
    if (!key.includes('SkillIcon')) continue
    for (const card of cards) if (card instanceof SkillIcon) card.realDestroy()
    delete ObjectPool.list[key]
  }
}
