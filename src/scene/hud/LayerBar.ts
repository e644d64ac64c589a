import { Label, type Node, ProgressBar, Sprite, stopTweens, tween } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import { FULL_ENERGY, type RoleBase } from '../RoleBase.ts'
import { showFrame, showIcon } from './screen.ts'

const COLORS = 5
const TRAIL_SECONDS = 0.1
const ENERGY_SECONDS = 0.2
const ENERGY_WIDTH = { usual: 288, kunlun: 316 }

/** How many of its layers a health bar has left, at least one, and how full the top one is. */
export function layersOf(health: number, full: number, layers: number): { left: number; share: number } {
  // multiplied first: a share divided by 1 / layers is a hair too large at the very border of a layer
  const exact = (Math.max(health, 0) * layers) / full || 0
  const left = Math.max(1, Math.ceil(exact))
  return { left, share: exact - (left - 1) }
}

/** Gives a sprite the colour of a layer; under the last one there is none. */
export function bossBarColor(layer: number, sprite: Sprite): void {
  const frame = SceneModel.kunlun ? 'dk_kldx_bossxt' : 'dk_zhandou_bossxt'
  showFrame(sprite.node, layer < 1 ? '' : `${frame}${layer % COLORS || COLORS}`)
}

/** A boss's bar: the top layer of his health over the next one, with a trail that shows fresh damage. */
export class LayerBar {
  readonly node: Node
  readonly buffs: Node
  boss: RoleBase | undefined
  readonly #beneath: ProgressBar
  readonly #trail: ProgressBar
  readonly #top: ProgressBar
  readonly #count: Label
  /** It steps down layer by layer; else it jumps to the new count. */
  readonly #stepwise: boolean
  /** Layers left, as shown. */
  #shown = 0
  #dropping = false

  constructor(node: Node, stepwise = false) {
    this.node = node
    this.buffs = node.need('buff')
    this.#beneath = node.need('progress0', ProgressBar)
    this.#trail = node.need('progress1', ProgressBar)
    this.#top = node.need('progress2', ProgressBar)
    this.#count = node.need('num', Label)
    this.#stepwise = stepwise
  }

  /** Gives the layers another length and place. */
  arrange(length: number, x: number, y: number): void {
    for (const bar of [this.#beneath, this.#trail, this.#top]) {
      bar.node.place(x, y)
      bar.length = length
    }
  }

  bind(boss: RoleBase): void {
    this.boss = boss
    showIcon(this.node.need('icon/img'), boss.vo.baseData.icon)
    this.node.need('nameLab', Label).text = boss.vo.baseData.name
    this.buffs.clear()
    stopTweens(this.#trail)
    stopTweens(this.node.need('progress3'))
    this.node.need('progress3').width = 0
    this.#trail.progress = 1
    this.#dropping = false
    this.#shown = boss.barnum
    this.#showCount(boss.barnum)
  }

  draw(): void {
    // a layer that is running out draws again when it is gone
    if (!this.boss?.valid || this.#dropping) return
    const { left, share } = layersOf(this.boss.vo.curHp, this.boss.vo.hp, this.boss.barnum)
    stopTweens(this.#trail)
    if (left < this.#shown) {
      this.#drop(this.#stepwise ? this.#shown - 1 : left)
      return
    }
    this.#shown = left
    this.#showCount(left)
    this.#paint(this.#top, left, share)
    this.#paint(this.#beneath, left - 1, 1)
    tween(this.#trail).to(TRAIL_SECONDS, { progress: share }).start()
  }

  #drop(left: number): void {
    this.#dropping = true
    this.#paint(this.#beneath, left, 1)
    this.#top.progress = 0
    this.#showCount(left)
    tween(this.#trail)
      .to(TRAIL_SECONDS, { progress: 0 })
      .call(() => {
        this.#dropping = false
        this.#shown = left
        this.#trail.progress = 1
        this.draw()
      })
      .start()
  }

  #paint(bar: ProgressBar, layer: number, share: number): void {
    bossBarColor(layer, bar.need('', Sprite))
    bar.progress = share
  }

  #showCount(layers: number): void {
    this.#count.text = layers > 1 ? `x${layers}` : ''
  }

  showEnergy(energy: number): void {
    const bar = this.node.need('progress3')
    const full = SceneModel.kunlun ? ENERGY_WIDTH.kunlun : ENERGY_WIDTH.usual
    stopTweens(bar)
    tween(bar)
      .to(ENERGY_SECONDS, { width: full * Math.min(energy / FULL_ENERGY, 1) })
      .start()
  }
}
