import { Label, type Node, Skeleton, stopTweens, tween } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { bossesOnStage, healthLost } from '../modes/summary.ts'
import { showGlyphs } from './digits.ts'
import { fromRight } from './screen.ts'

const STRIP = { length: 441, tipX: 88, sparkX: 13 }
const COUNT_SECONDS = 0.5
const COMMA_Y = -6

/** The health that the first boss on the stage has lost, and all that he had. */
export function bossDamage(game: Game): { damage: number; hp: number } {
  const [boss] = bossesOnStage(game)
  return boss ? { damage: healthLost(boss), hp: boss.vo.hp } : { damage: 0, hp: 1 }
}

/** What the player has done to a boss: its share as a strip on his bar, and a counter. */
export class DamageCounter {
  readonly #game: Game
  readonly #strip: Node
  readonly #tip: Node
  readonly #counter: Node
  /** The endless boss has no share to show. */
  _isShowBossHurtBar = false
  /** Share and damage as they were last shown. */
  _prePercent: number | undefined
  _preNum = 0
  /** The damage of the fight before this one. */
  _daoyunMaxHurt = 0

  constructor(game: Game) {
    this.#game = game
    this.#strip = game.need('bossHp/progress4')
    this.#tip = game.need('bossHp/tip')
    this.#counter = game.need('topui/bossHurtBg')
  }

  reset(): void {
    const { damageCounter } = SceneModel.mode
    this._isShowBossHurtBar = damageCounter?.showsShare === true
    this._prePercent = undefined
    this._preNum = 0
    this._daoyunMaxHurt = damageCounter?.record ?? 0
    this.#strip.active = this._isShowBossHurtBar
    this.#tip.active = this._isShowBossHurtBar
    this.#counter.active = false
    this.#counter.x = fromRight(190)
    this.#counter.need('xinjilu').active = false
  }

  updateBossHurtBar(animate = true): void {
    this.updateBossHurtLab()
    if (!this._isShowBossHurtBar) return
    const { damage, hp } = bossDamage(this.#game)
    const share = damage / hp
    if (share === this._prePercent) return
    const from = this._prePercent ?? 0
    this._prePercent = share
    const spark = this.#strip.need('spine', Skeleton)
    const label = this.#tip.need('lab', Label)
    const [width, newWidth] = [this.#strip.width, STRIP.length * share]
    if (newWidth > width) spark.setAnimation(0, 'animation')
    const draw = (part: number) => {
      const now = width + (newWidth - width) * part
      this.#strip.width = now
      this.#tip.x = STRIP.tipX - now
      spark.node.x = STRIP.sparkX - now
      label.text = `${((from + (share - from) * part) * 100).toFixed(1)}%`
    }
    stopTweens(this.#strip)
    if (!animate) draw(1)
    else
      tween(this.#strip)
        .custom(COUNT_SECONDS, () => draw)
        .start()
  }

  updateBossHurtLab(): void {
    if (!SceneModel.mode.damageCounter) return
    const { damage } = bossDamage(this.#game)
    const from = this._preNum
    // a boss who heals doesn't take back what the player has seen, until the result counts
    if (damage === 0 || damage === from || (damage < from && !this.#game._showresult)) return
    this._preNum = damage
    const badge = this.#counter.need('xinjilu')
    const isRecord = damage > this._daoyunMaxHurt
    if (isRecord && !badge.active) badge.need('effect', Skeleton).setAnimation(0, 'animation')
    if (isRecord) this.#counter.active = true
    badge.active = isRecord

    const digits = this.#counter.need('hurtNum')
    const write = (part: number) => {
      const characters = [...Math.floor(from + (damage - from) * part).toLocaleString('en-US')]
      const frames = characters.map(character => `dk_dymj_shsz_${character === ',' ? 'douhao' : character}`)
      for (const [k, glyph] of showGlyphs(digits, frames).entries()) glyph.y = characters[k] === ',' ? COMMA_Y : 0
    }
    stopTweens(digits)
    tween(digits).to(0.05, { scale: 1.2 }).to(0.2, { scale: 1 }).start()
    tween(digits)
      .custom(COUNT_SECONDS, () => write)
      .start()
  }
}
