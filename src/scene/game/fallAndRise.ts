/*
 * Plays out the end of a boss and puts fallen heroes back on the stage. The boss's path may slow
 * the fight and borrow the camera, with fight timers to undo both, then takes the followers down
 * and leaves an effect at his place. The heroes' path serves both sides: `caster.isOwn` picks the
 * line-up, the node lookup, the maker, the cards and the heads to refresh.
 */
import { SktBase } from '#common/SktBase.ts'
import { Z_MAX } from '#engine'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import type { RoleBase } from '../RoleBase.ts'
import { enemyFighters, heroNode, opponentNode } from './fighters.ts'
import { openPassives } from './heroes.ts'
import { byPosition } from './lineUp.ts'
import { openRivalPassives } from './opponents.ts'

// The death of a boss, and heroes who are brought back.

const SLOW_MOTION = { rate: 0.2, ms: 3000, cameraMs: 4000 }
const DEATH_EFFECT_SPEED = 0.3

export function bossDie(game: Game, boss: RoleBase): void {
  if (!SceneModel.running || SceneModel.testModel || boss.isHangUp) return
  // With `_isMBoss` set only this boss's bar goes; there is no slow motion or effect, and the
  // followers keep their health.
  if (game._isMBoss) {
    game.hud.boss.removeBar(boss)
    return
  }
  if (game.hud.boss.isShown) {
    game.hud.boss.removeBar(boss)
    game.lookAt(boss)
    game.changeRate(SLOW_MOTION.rate)
    fightTimers.setTimeout(game.slowEnd, SLOW_MOTION.ms, boss)
    fightTimers.setTimeout(game.backToPlayer, SLOW_MOTION.cameraMs)
  }
  for (const follower of enemyFighters(game)) if (follower.isLive && !follower.isDie) follower.vo.curHp = 0
  const effect = game._scene.hub.add(SktBase.create(`effect/${dropsRarity(game) ? 'jinguang' : 'BaiXian'}`))
  effect.place(boss.x, boss.y)
  effect.skt.timeScale = DEATH_EFFECT_SPEED
  effect.z = Z_MAX
}

function dropsRarity({ mode: { bossDrops } }: Game): boolean {
  // Without drop information the map is empty, so no rarity matches and the plain effect is used.
  const drops = SceneModel.enterdata?.dropItemInfo?.winItemMap ?? {}
  return bossDrops?.isShown === true && bossDrops.rarities.some(id => id in drops)
}

/** Brings back up to `count` fallen heroes of the caster's side, at their starting places. `share` is of their health. */
export function relifeHero(game: Game, caster: RoleBase, count: number, share: number): void {
  if (!SceneModel.running || !caster.isPlayer) return
  const lineUp = (caster.isOwn ? game._battleList : (game.rivals?.ids ?? [])).map(String)
  const nodeOf = caster.isOwn ? heroNode : opponentNode
  // A hero without a node counts as fallen too, as `undefined` is not `false`. The cut follows the
  // line-up's order: with the second and fourth fallen and a `count` of 1, only the second
  // returns.
  const fallen = lineUp.filter(id => nodeOf(game, id)?.isDie !== false).slice(0, count)
  // To those who make heroes, a share of 0 means all of it.
  const health = Math.max(share, 1)
  // Walks the whole line-up, not just the fallen, so that `slot` stays the hero's own place: if
  // only the third by position fell, he gets slot 2, not 0.
  for (const [slot, { id, role }] of byPosition(lineUp).entries()) {
    if (!fallen.includes(id)) continue
    if (caster.isOwn) {
      const hero = game.createPlayer(role, slot, health, false, undefined, id)
      if (hero) openPassives(game, hero)
    } else {
      const hero = game.createEnemyPlayer(role, slot, health)
      if (hero && game.rivals) openRivalPassives(game.rivals, hero)
    }
    const cards = (caster.isOwn ? game._skillcell : game._eskillcell)?._icons ?? []
    for (const card of cards) if (card.roleid === role.id) card.gray = false
  }
  // Their heads have turned grey.
  if (caster.isOwn) game.updatePlayerHps()
  else game.updatePlayerHps1()
}
