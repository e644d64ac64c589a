import { type Node, stage, tween } from '#engine'
import { fightTimers, type TimerId } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { num } from '#utils/num.ts'
import { Enemy } from '../Enemy.ts'
import { NO_FRONT } from '../fighter/sides.ts'
import { playSound } from '../fighter/sounds.ts'
import type { BossEntrance } from '../modes/BattleMode.ts'
import type { RoleBase } from '../RoleBase.ts'
import { enemyFighters, heroNode } from './fighters.ts'
import { afterAnimation } from './summons.ts'

const ENTRANCE = { animation: 'ruchang', sound: 4244, timeoutMs: 2000 }
/** The stage draws back for a great boss, and the sky grows so that it still fills the screen. */
const WIDE_SHOT = { seconds: 1, stage: 0.8, sky: 1.35, skyEffect: 1.05 }
/** With a team on either side of the boss it draws back further. */
const PINCER = { seconds: 2, stage: 0.5, sky: 2, sink: 150, holdMs: 500 }
const SECOND_STAGE_PAN = 700
/** Pixels between a boss and the screen's edge. */
const BOSS_MARGIN = 150
const SKY_EFFECT_MS = 1000
const SECOND_FIGHT_MS = 500
/** The sky opens; the camera goes on after it; the boss comes. */
const SECOND_STAGE = { skyEffectY: -380, cameraMs: 3000, bossMs: 1500 }

/** The first contact of a wave, and the entrances of the great bosses. Its delays are on the wall clock. */
export class BossStaging {
  readonly #game: Game
  /** Ends an entrance whose animation never does. */
  private _worldtime: TimerId | undefined
  /** The background that has drawn back for two teams. */
  #centred: Node | undefined

  constructor(game: Game) {
    this.#game = game
  }

  faceToface(): void {
    const game = this.#game
    if (!SceneModel.running || game.bossProPass) return
    if (SceneModel.starting) game.showStart()
    if (SceneModel.isNewOperation) {
      this.#holdTeams()
      for (const monster of this.#monsters) hold(monster)
      this.#endEntranceIn(PINCER.holdMs)
      return
    }
    if (SceneModel.left === 0 && SceneModel.right === 0) this.#boundField()
    GuideMgr.trigger(GuideTrigger.SIDES_MEET, SceneModel.round)
    const { bossEntrance } = game.mode
    if (bossEntrance && !game._worldbosssecond) this.#meetBoss(bossEntrance)
  }

  #boundField(): void {
    const size = num(DBMgr.setting(this.#game.isPvp ? 'SCENEARENA_SIZE' : 'SCENE_SIZE'))
    const { cameraX } = this.#game._scene
    // While the camera is elsewhere, a field around it would pull the heroes there.
    const { front2 } = SceneModel
    const middle = front2 !== -NO_FRONT && Math.abs(front2 - cameraX) > size / 2 ? front2 : cameraX
    SceneModel.left = middle - size / 2
    SceneModel.right = middle + size / 2
  }

  #meetBoss({ pan, delayMs = 0 }: BossEntrance): void {
    const { _scene: scene, _worldbossef: skyEffect } = this.#game
    const enter = () => {
      this.#holdTeams()
      for (const monster of this.#monsters) this.#playEntrance(monster)
    }
    fightTimers.setTimeout(enter, delayMs)
    this.#drawBack()
    if (skyEffect?.valid) tween<Node>(skyEffect).to(WIDE_SHOT.seconds, { scale: WIDE_SHOT.skyEffect }).start()
    const [boss] = this.#monsters
    const target = scene.cameraX + pan
    // No further than brings the whole boss into view, or the heroes would be left behind.
    const x = boss?.isWorldBoss ? Math.max(scene.cameraX, Math.min(target, cameraOn(boss))) : target
    scene.lookAt = undefined
    scene.moveTo(x, () => {
      scene.lock = true
    })
  }

  #playEntrance(boss: RoleBase): void {
    hold(boss)
    boss.doAction(ENTRANCE.animation, false)
    playSound(ENTRANCE.sound)
    afterAnimation(boss, () => this.worldbossAniCmp())
    this.#endEntranceIn(ENTRANCE.timeoutMs)
  }

  #endEntranceIn(delay: number): void {
    clearTimeout(this._worldtime)
    this._worldtime = fightTimers.setTimeout(() => this.worldbossAniCmp(), delay)
  }

  /** The entrance is over: everybody fights on. */
  worldbossAniCmp(): void {
    const game = this.#game
    if (!game._scene.node.valid) return
    if (game._worldbosssecond) game._scene.lock = true
    clearTimeout(this._worldtime)
    for (const pet of this.#pets) pet.locked = false
    for (const hero of this.#heroes(game._list)) {
      hero.locked = false
      hero.idle()
    }
    for (const monster of this.#monsters) {
      monster.locked = false
      if (monster.isAtk) continue
      monster.skt.setCompleteListener(undefined)
      monster.idle()
    }
  }

  /** Runs after each monster is made; the stage draws back only the first time. */
  centerScale(): void {
    const { node, content, top } = this.#game._scene
    for (const monster of this.#monsters) hold(monster)
    if (this.#centred === node) return
    this.#centred = node
    this.#zoom(PINCER, 'cubicInOut')
    for (const layer of [content, node.find('qian1'), node.find('qian2'), top.parent]) {
      if (layer) tween(layer).by(PINCER.seconds, { y: -PINCER.sink }, 'cubicInOut').start()
    }
  }

  /** When the first wave of a world boss's fight begins. */
  worldBossStep(): void {
    const game = this.#game
    if (!game.mode.bossEntrance?.opensSky) return
    if (!game._worldbosssecond) {
      fightTimers.setTimeout(game.showWorldBossEff, SKY_EFFECT_MS)
      return
    }
    for (const hero of this.#heroes(game._battleList)) hold(hero)
    if (game.mode.continues) fightTimers.setTimeout(() => this.#enterSecondStage(), SECOND_FIGHT_MS)
  }

  /** The long way to the second stage's boss. Called in every frame of it, so that the camera keeps going. */
  showSecondWorldBoss(): void {
    const { _scene: scene, _pet: pet } = this.#game
    if (this.#game.mode.continues) return
    if (pet) pet.locked = true
    scene.moveTo(scene.cameraX + SECOND_STAGE_PAN, () => this.#openSky())
  }

  #openSky(): void {
    const game = this.#game
    game._scene.lock = true
    this.#playInSky('ruchang1')
    fightTimers.setTimeout(() => {
      game._scene.lock = false
      game._lockcamera = false
      fightTimers.setTimeout(() => {
        this.#enterSecondStage()
        game._isMove = false
      }, SECOND_STAGE.bossMs)
    }, SECOND_STAGE.cameraMs)
  }

  #enterSecondStage(): void {
    const [boss] = enemyFighters(this.#game)
    if (!SceneModel.running) return
    if (boss) {
      this.#playEntrance(boss)
      this.#bringIntoView(boss)
    } else this.worldbossAniCmp()
    this.#playInSky('ruchang2', 'wait')
    this.#drawBack()
    this.#game.hud.showUI()
  }

  /** The camera is locked when the entrance ends; back at the heroes, it would leave a distant boss out of sight. */
  #bringIntoView(boss: RoleBase): void {
    const game = this.#game
    const x = cameraOn(boss)
    if (x <= SceneModel.front2) return
    game._lockcamera = true
    game._scene.lookAt = undefined
    game._scene.moveTo(x)
  }

  #playInSky(animation: string, thenLooped?: string): void {
    const { _worldbossef: effect, _scene: scene } = this.#game
    if (!effect?.valid) return
    scene.node.find('tiankong')?.add(effect)
    effect.y = SECOND_STAGE.skyEffectY
    effect.skt.setAnimation(0, animation, false)
    effect.skt.setCompleteListener(thenLooped ? () => effect.setAnimation(thenLooped, true) : undefined)
  }

  #drawBack(): void {
    this.#zoom(WIDE_SHOT, 'linear')
  }

  #zoom(shot: { seconds: number; stage: number; sky: number }, easing: 'linear' | 'cubicInOut'): void {
    const { node } = this.#game._scene
    const sky = node.find('tiankong')
    tween(node).to(shot.seconds, { scale: shot.stage }, easing).start()
    if (sky) tween(sky).to(shot.seconds, { scale: shot.sky }, easing).start()
  }

  #holdTeams(): void {
    for (const hero of this.#heroes(this.#game._list)) hold(hero)
    for (const pet of this.#pets) pet.locked = true
  }

  #heroes(ids: readonly string[]): RoleBase[] {
    return ids.flatMap(id => heroNode(this.#game, id) ?? []).filter(hero => !hero.isDie)
  }

  get #pets(): RoleBase[] {
    return [this.#game._pet, this.#game._pet2].filter(pet => pet !== undefined)
  }

  get #monsters(): RoleBase[] {
    return enemyFighters(this.#game).filter(fighter => fighter instanceof Enemy && !fighter.isDie)
  }
}

/** Where the camera of a wide shot has a world boss at the right edge; his figure stands ahead of his place. */
const cameraOn = (boss: RoleBase): number => boss.x + BOSS_MARGIN - stage.width / 2 / WIDE_SHOT.stage

/** Makes a fighter stand still, in plain sight. */
function hold(fighter: RoleBase): void {
  fighter.active = true
  fighter.locked = true
  fighter.idle()
}
