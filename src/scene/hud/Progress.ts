import { clone, Label, type Node, Sprite, stage, stopTweens, tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { enemyFighters, ownFighters } from '../game/fighters.ts'
import type { RoleBase } from '../RoleBase.ts'
import { fromRight, showFrame } from './screen.ts'

const LENGTH = 340
const START = -LENGTH / 2
const MAX_ICONS = 5
const BOSS_WAVE = 3
/** The arrow stops this far before a wave's icon. */
const GAP = { boss: 30, plain: 20 }

/** How far the fight has come, in the upper right corner: by waves, by the way to a boss, or by kills. */
export class Progress {
  readonly #game: Game
  readonly #waves: Node
  readonly #way: Node
  readonly #kills: Node
  readonly _pro: Label
  readonly _proBg: Node

  constructor(game: Game) {
    this.#game = game
    this.#waves = game.need('topui/wavePro')
    this.#way = game.need('bosspro')
    this.#kills = game.need('topui/killPro')
    this._pro = game.need('topui/lab1', Label)
    this._proBg = game.need('topui/dk_zhandou_boci')
  }

  reset(): void {
    for (const node of [this.#waves, this.#way, this.#kills, this._pro.node, this._proBg]) node.active = false
    this.#waves.x = fromRight(210)
    this.#way.x = stage.width / 2 - 210
    this.#kills.x = stage.width / 2 - 220
    this.updateBossPro(1)
  }

  showWave(text: string): void {
    this._pro.text = text
  }

  /** A boss's bar takes its place. */
  hideWaves(): void {
    this.#waves.active = false
  }

  showBossPro(shown: boolean): void {
    this.#way.active = shown
  }

  /** The share of the way to the boss that lies behind. */
  updateBossPro(share: number): void {
    const length = LENGTH * Math.min(Math.max(share, 0), 1)
    this.#way.need('bar').width = length
    this.#way.need('jian').x = START + length
  }

  showKills(left: number, target: number): void {
    this.#kills.active = true
    this.#kills.need('num', Label).text = `${Math.max(0, left)}/${target}`
    this.#kills.need('pro', Sprite).fill = left / target
  }

  get #step(): number {
    return LENGTH / Math.min(this.#game._waves.length, MAX_ICONS)
  }

  #isBoss(index: number): boolean {
    const { _waves } = this.#game
    return index === _waves.length - 1 && DBMgr.data.MonsterWaveDB[_waves[index] ?? 0]?.type === BOSS_WAVE
  }

  initWavePro(): void {
    const { _waves } = this.#game
    const icons = this.#waves.need('mask/node/waveNode')
    icons.clear()
    if (_waves.length <= 1 || SceneModel.killModel) return
    this.#waves.active = true
    for (const path of ['jian', 'mask/node', 'bar']) stopTweens(this.#waves.need(path))
    this.#waves.need('bar').width = 0
    this.#waves.need('jian').x = START
    this.#waves.need('mask/node').x = 0
    for (const index of _waves.keys()) {
      const icon = icons.add(clone(this.#waves.need('icon')))
      const boss = this.#isBoss(index)
      icon.active = true
      showFrame(icon, boss ? 'icon_zhandou_boss' : 'icon_zhandou_xiaoguai')
      icon.place(this.#step * (index + 1), boss ? 5 : -5)
    }
  }

  /** Moves on to the wave that has just come, in the time that the two sides need to meet. */
  updateWavePro(): void {
    if (!this.#waves.active) return
    const { round } = SceneModel
    const { length } = this.#game._waves
    const step = this.#step
    const seconds = this.#secondsToMeet()
    const gap = this.#isBoss(round - 1) ? GAP.boss : GAP.plain
    // with many waves ahead the icons come to the arrow, and it walks only through the last five
    const scrolls = length - round >= MAX_ICONS
    const reached = scrolls ? gap : (round - Math.max(0, length - MAX_ICONS)) * step
    for (const [index, icon] of scrolls ? this.#waves.need('mask/node/waveNode').children.entries() : []) {
      tween(icon)
        .by(seconds, { x: index === round - 1 ? gap - step : -step })
        .start()
    }
    const advance = (node: Node, field: 'width' | 'x', goal: number) => {
      stopTweens(node)
      tween(node)
        .by(seconds / 2, { [field]: step / 2 })
        .to(seconds / 2, { [field]: goal })
        .start()
    }
    advance(this.#waves.need('bar'), 'width', Math.min(reached, LENGTH))
    advance(this.#waves.need('jian'), 'x', START + Math.min(reached, LENGTH) - gap)
  }

  #secondsToMeet(): number {
    const heroes = ownFighters(this.#game).filter(fighter => !fighter.isPet)
    const own = frontOf(heroes, 1)
    const enemy = frontOf(enemyFighters(this.#game), -1)
    const speed = own && enemy ? own.speed + enemy.speed : 0
    return own && enemy && speed > 0 ? Math.abs(own.reach + enemy.reach) / speed : 0
  }
}

/** How far a side reaches along its own `direction`, and how fast it comes. */
function frontOf(fighters: readonly RoleBase[], direction: 1 | -1): { reach: number; speed: number } | undefined {
  let front: { reach: number; speed: number } | undefined
  for (const fighter of fighters) {
    const edge = fighter.x * direction + fighter.halfWidth
    if (fighter.isDie || (front && edge <= front.reach)) continue
    front = { reach: edge + fighter.atkRange, speed: fighter.vo.attValue('moveSpeed') }
  }
  return front
}
