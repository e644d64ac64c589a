import { SktBase } from '#common/SktBase.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { playSound } from '../fighter/sounds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { allFighters } from './fighters.ts'
import { afterAnimation } from './summons.ts'

// How bosses are announced, and the two of the main line that have an entrance of their own.

declare module '#types' {
  interface Events {
    /** The damage of the first of two fights, for the world boss's own bar. */
    UPDATEACTIVITYWORLDBOSSBAR: [harm: number]
  }
}

/** The first boss lurks behind a piece of the background, and leaps out when the camera brings that near. */
const Ambush = { lair: 'zhong2/bg-2-zhongjing-1', waitsAhead: 1000, reachedAt: 500, besideLair: 100, skill: 110005999 }
/** The camera leaves the heroes to watch the second one awake. */
const Awakening = { reachedAt: 1600, cameraSpeed: 1600, y: 50, animation: 'bown', sound: 8013, flashAfterMs: 5500 }
const SKY_EFFECT_Y = -200

const isAmbush = () => SceneModel.checkpoint === SceneModel.bossShow1
export const hasScriptedEntrance = (): boolean => isAmbush() || SceneModel.checkpoint === SceneModel.bossShow2

/** Hides the boss until the heroes reach its marker. Without a marker, or a second time, it comes as others do. */
export function bossShow(game: Game, boss: RoleBase): void {
  const marker = isAmbush() ? game._scene.node.find(Ambush.lair) : boss
  if (!marker || game._showboss) return
  game._showboss = boss
  game._bossshowshan = marker
  game._skillcell.canclear = false
  boss.active = false
  boss.locked = true
  if (isAmbush()) boss.x += Ambush.waitsAhead
}

export function isEntranceReached({ _bossshowshan: marker }: Game): boolean {
  if (!marker) return false
  if (!isAmbush()) return marker.x - SceneModel.front2 <= Awakening.reachedAt
  const layerX = marker.parent?.x ?? 0
  return layerX > 0 && layerX + marker.x <= Ambush.reachedAt
}

export function showBossShow(game: Game): void {
  const boss = game._showboss
  if (game._showBossShow || !boss) return
  game._showBossShow = true
  if (isAmbush()) ambush(game, boss)
  else approach(game, boss)
}

function ambush(game: Game, boss: RoleBase): void {
  const lair = game._bossshowshan
  boss.x = game._scene.cameraX + (lair?.parent?.x ?? 0) + (lair?.x ?? 0) - Ambush.besideLair
  boss.active = true
  game._bossshowshan = undefined
  const leap = DBMgr.row('SkillDB', Ambush.skill)
  if (leap) game.exeSkillNow(leap, boss)
  afterAnimation(boss, () => {
    release(boss)
    releaseAll(game)
  })
}

function approach(game: Game, boss: RoleBase): void {
  const scene = game._scene
  // While the camera is away, the boss's followers must not reach the heroes, nor their creature go along with it.
  for (const fighter of allFighters(game)) {
    fighter.locked = true
    fighter.idle()
  }
  scene.dark = true
  scene.speed = Awakening.cameraSpeed
  scene.moveTo(boss.x, () => awaken(game, boss))
}

function awaken(game: Game, boss: RoleBase): void {
  const scene = game._scene
  game._lockcamera = true
  scene.lookAt = undefined
  scene.restoreSpeed()
  boss.y = Awakening.y
  boss.active = true
  playSound(Awakening.sound)

  // Every frame holds the heroes while the marker is set, so they are free only after both the flash and the animation.
  let pending = 2
  const passed = () => {
    if (--pending === 0) releaseAll(game)
  }
  afterAnimation(boss, () => {
    game._skillcell.canclear = true
    scene.dark = false
    boss.y = 0
    release(boss)
    passed()
  })
  boss.doAction(Awakening.animation, false)
  const behindFlash = () => {
    game._lockcamera = false
    game._bossshowshan = undefined
    passed()
  }
  fightTimers.setTimeout(
    () => game.blackScreen(false, undefined, behindFlash, '#ffffff', [1, 1.5, 0.5]),
    Awakening.flashAfterMs,
  )
}

function release(boss: RoleBase): void {
  boss.locked = false
  boss.idle()
}

function releaseAll(game: Game): void {
  for (const fighter of allFighters(game)) fighter.locked = false
}

/** The heroes have reached the boss that waited for them. */
export function bossProface(game: Game): void {
  game.hud.boss.isShown = true
  game.hud.progress.showBossPro(false)
  game.bossComeShow()
}

export function bossComeShow(game: Game): void {
  if (!game._hidepass && !game.mode.duel) game.node.add(SktBase.create('effect/QiangDiLaiXi'))
}

export function showWorldBossEff(game: Game): void {
  const effect = game._worldbossef
  if (!SceneModel.running || !effect) return
  game._scene.node.find('tiankong')?.add(effect)
  effect.y = SKY_EFFECT_Y
  effect.skt.setAnimation(0, '', false)
}

export function updateWorldBoss(): void {
  MsgMgr.emit('UPDATEACTIVITYWORLDBOSSBAR', SceneModel.worldbossharm)
}
