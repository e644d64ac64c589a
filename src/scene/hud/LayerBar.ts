import { Label, type Node, ProgressBar, Sprite, stopTweens, tween } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import { FULL_ENERGY, type RoleBase } from '../RoleBase.ts'
import { showFrame, showIcon } from './screen.ts'

const COLORS = 5
const TRAIL_SECONDS = 0.1
const ENERGY_SECONDS = 0.2
const ENERGY_WIDTH = { usual: 288, duel: 316 }

/** How many of its layers a health bar has left, at least one, and how full the top one is. */
export function layersOf(health: number, full: number, layers: number): { left: number; share: number } {
  // multiplied first: a share divided by 1 / layers is a hair too large at the very border of a layer
  const exact = (Math.max(health, 0) * layers) / full || 0
  const left = Math.max(1, Math.ceil(exact))
  return { left, share: exact - (left - 1) }
}

/** Gives a sprite the colour of a layer; under the last one there is none. */
export function bossBarColor(layer: number, sprite: Sprite): void {
  const frame = SceneModel.mode.duel ? 'dk_kldx_bossxt' : 'dk_zhandou_bossxt'
  showFrame(sprite.node, layer < 1 ? '' : `${frame}${layer % COLORS || COLORS}`)
}

/** A boss's bar: the top layer of his health over the next one, with a trail that shows fresh damage. */
export class LayerBar {
  /** The whole bar, and its row of effect icons. */
  readonly bosshp: Node
  readonly bossbuff: Node
  role: RoleBase | undefined
  /** The layer beneath, the trail and the top layer. */
  readonly bosshpbar0: ProgressBar
  readonly bosshpbar1: ProgressBar
  readonly bosshpbar2: ProgressBar
  readonly bosshpnum: Label
  readonly bossenergybar: Node
  /** It steps down layer by layer; else it jumps to the new count. */
  readonly #stepwise: boolean
  /** Layers left, as shown. */
  bossHpNum = 0
  #dropping = false

  constructor(node: Node, stepwise = false) {
    this.bosshp = node
    this.bossbuff = node.need('buff')
    this.bosshpbar0 = node.need('progress0', ProgressBar)
    this.bosshpbar1 = node.need('progress1', ProgressBar)
    this.bosshpbar2 = node.need('progress2', ProgressBar)
    this.bosshpnum = node.need('num', Label)
    this.bossenergybar = node.need('progress3')
    this.#stepwise = stepwise
  }

  /** Gives the layers another length and place. */
  arrange(length: number, x: number, y: number): void {
    for (const bar of [this.bosshpbar0, this.bosshpbar1, this.bosshpbar2]) {
      bar.node.place(x, y)
      bar.length = length
    }
  }

  bind(boss: RoleBase): void {
    this.role = boss
    showIcon(this.bosshp.need('icon/img'), boss.vo.baseData.icon)
    this.bosshp.need('nameLab', Label).text = boss.vo.baseData.name
    this.bossbuff.clear()
    stopTweens(this.bosshpbar1)
    stopTweens(this.bossenergybar)
    this.bossenergybar.width = 0
    this.bosshpbar1.progress = 1
    this.#dropping = false
    this.bossHpNum = boss.barnum
    this.#showCount(boss.barnum)
  }

  draw(): void {
    // a layer that is running out draws again when it is gone
    if (!this.role?.valid || this.#dropping) return
    const { left, share } = layersOf(this.role.vo.curHp, this.role.vo.hp, this.role.barnum)
    stopTweens(this.bosshpbar1)
    if (left < this.bossHpNum) {
      this.#drop(this.#stepwise ? this.bossHpNum - 1 : left)
      return
    }
    this.bossHpNum = left
    this.#showCount(left)
    this.#paint(this.bosshpbar2, left, share)
    this.#paint(this.bosshpbar0, left - 1, 1)
    tween(this.bosshpbar1).to(TRAIL_SECONDS, { progress: share }).start()
  }

  #drop(left: number): void {
    this.#dropping = true
    this.#paint(this.bosshpbar0, left, 1)
    this.bosshpbar2.progress = 0
    this.#showCount(left)
    tween(this.bosshpbar1)
      .to(TRAIL_SECONDS, { progress: 0 })
      .call(() => {
        this.#dropping = false
        this.bossHpNum = left
        this.bosshpbar1.progress = 1
        this.draw()
      })
      .start()
  }

  #paint(bar: ProgressBar, layer: number, share: number): void {
    bossBarColor(layer, bar.need('', Sprite))
    bar.progress = share
  }

  #showCount(layers: number): void {
    this.bosshpnum.text = layers > 1 ? `x${layers}` : ''
  }

  showEnergy(energy: number): void {
    const full = SceneModel.mode.duel ? ENERGY_WIDTH.duel : ENERGY_WIDTH.usual
    stopTweens(this.bossenergybar)
    tween(this.bossenergybar)
      .to(ENERGY_SECONDS, { width: full * Math.min(energy / FULL_ENERGY, 1) })
      .start()
  }
}
