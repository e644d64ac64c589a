import { Node, Skeleton, Sprite, stage, Z_MAX } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'

/** Width of a panel of the background; the panels of a layer lie side by side. */
export const PANEL_WIDTH = 1600
const CAMERA_SPEED = 800
const DARK = '#636363'
const BLACK_SIZE = [1600, 720] as const

/** The layers of a background from far to near: their panels' names, and how fast they pass. */
const LAYERS = {
  far: { name: 'yuanjing', panels: 2, pace: 0.2 },
  middle: { name: 'zhong', panels: 2, pace: 0.5 },
  clouds: { name: 'yunceng', panels: 2, pace: 0.8 },
  floor: { name: 'qianjing', panels: 5, pace: 1 },
  front: { name: 'qian', panels: 2, pace: 1.2 },
} as const
type LayerPlan = (typeof LAYERS)[keyof typeof LAYERS]

/**
 * The stage of a fight: a background in layers, the containers of fighters and effects, and a camera that moves
 * sideways. All containers stand at minus the camera's x. Before the first `changeBg` its nodes are empty stand-ins.
 */
export class GameScene {
  node = new Node()
  content = new Node()
  /** Where backdrops of skills go, if the background has a place for them. */
  shenqibg: Node | undefined
  /** From back to front: effects, enemies, the player's fighters, effects and bars, what lies over everything. */
  bottom = new Node()
  right = new Node()
  left = new Node()
  hub = new Node()
  top = new Node()

  /** Whom the camera follows while it has no goal of `moveTo`. */
  lookAt: Node | undefined
  /** How many pixels ahead of him it stays. */
  ahead = 0
  /** Pixels a second. */
  speed = CAMERA_SPEED
  /** The camera stands still. */
  lock = false
  /** The floor repeats like the other layers. */
  lockChange = true

  #layers: { plan: LayerPlan; panels: Node[] }[] = []
  /** 0 for none. */
  #goal = 0
  #arrived: (() => void) | undefined
  #black: Node | undefined

  changeBg(bgNode: Node): void {
    this.node = bgNode
    this.lock = false
    this.#arrived = undefined
    this.#layers = Object.values(LAYERS).map(plan => ({ plan, panels: findPanels(bgNode, plan) }))
    this.shenqibg = bgNode.find('shenqibg')
    this.content = bgNode.need('content')
    this.content.clear()
    this.bottom = this.content.add(new Node('bottom'))
    this.right = this.content.add(new Node('right'))
    this.left = this.content.add(new Node('left'))
    this.hub = this.content.add(new Node('hub'))
    this.left.on('position', this.#alignContainers, this)
    const overAll = bgNode.add(new Node('overAll'))
    overAll.place(this.content.x, this.content.y)
    this.top = overAll.add(new Node('top'))
  }

  /** Puts x 0 at the screen's left edge. */
  init(): void {
    this.left.x = -stage.width / 2
    this.#goal = 0
  }

  /** The x at the middle of the screen. */
  get cameraX(): number {
    return -this.left.x
  }

  get zhong(): readonly Node[] {
    return this.#panelsOf(LAYERS.middle)
  }

  /** Pans until `x` is at the middle of the screen, or the field's edge is reached. */
  moveTo(x: number, arrived?: () => void): void {
    this.#goal = x
    this.#arrived = arrived
  }

  restoreSpeed(): void {
    this.speed = CAMERA_SPEED
  }

  update(dt: number): void {
    if (this.lock) return
    const way = this.#wayToGo()
    const direction = Math.sign(way)
    let step = this.speed * dt
    const distance = leavesField(this.cameraX + step * direction, direction) ? 0 : Math.abs(way)
    if (step >= distance) {
      step = distance
      this.#arrive()
    }
    if (step > 0) this.#pan(step * direction)
    if (this.#black?.valid && this.#black.active) this.#black.x = this.cameraX
  }

  #wayToGo(): number {
    if (this.#goal !== 0) return this.#goal - this.cameraX
    return this.lookAt?.valid ? this.lookAt.x + this.ahead - this.cameraX : 0
  }

  #arrive(): void {
    const arrived = this.#arrived
    this.#goal = 0
    this.#arrived = undefined
    arrived?.()
  }

  #pan(way: number): void {
    this.left.x -= way
    for (const { plan, panels } of this.#layers) {
      const repeats = this.lockChange || plan !== LAYERS.floor
      for (const panel of panels) {
        panel.x -= way * plan.pace
        if (!repeats) continue
        if (way > 0 && panel.x < -PANEL_WIDTH) panel.x += PANEL_WIDTH * panels.length
        else if (way < 0 && panel.x > PANEL_WIDTH) panel.x -= PANEL_WIDTH * panels.length
      }
    }
  }

  #alignContainers(): void {
    const { x } = this.left
    this.right.x = x
    this.bottom.x = x
    this.hub.x = x
    this.top.x = x
  }

  #panelsOf(plan: LayerPlan): readonly Node[] {
    return this.#layers.find(layer => layer.plan === plan)?.panels ?? []
  }

  /** Dims the background, not the fighters. */
  set dark(dark: boolean) {
    const color = dark ? DARK : '#ffffff'
    for (const child of this.node.children) {
      if (!child.name.includes(LAYERS.middle.name)) child.color = color
    }
    for (const { panels } of this.#layers) {
      for (const piece of panels.flatMap(panel => panel.children)) piece.color = color
    }
  }

  /** Covers the background and the enemies in black. */
  set black(shown: boolean) {
    if (!this.#black?.valid) {
      this.#black = this.left.add(new Node('black'))
      this.#black.use(Sprite, { natural: false, src: 'ui/main#blackBg' })
      this.#black.resize(Math.max(BLACK_SIZE[0], stage.width), BLACK_SIZE[1])
      this.#black.place(this.cameraX, -this.content.y)
      this.#black.z = Z_MAX - 3
    }
    this.#black.active = shown
  }

  /** The stage keeps its colours when the team has fallen. */
  set oldPhoto(_faded: boolean) {}

  restoreMaterial(): void {}

  /** The second world boss's ground has a look of its own for the line-up window. */
  checkWorldBossBuZhen(): void {
    if (this.node.name !== 'shijieboss2') return
    this.#panelsOf(LAYERS.floor)[0]?.children[0]?.get(Skeleton)?.setAnimation(0, 'buzhen', true)
  }
}

function findPanels(background: Node, { name, panels }: LayerPlan): Node[] {
  return Array.from({ length: panels }, (_, i) => background.find(`${name}${i + 1}`)).filter(
    panel => panel !== undefined,
  )
}

/** Whether a camera on its way to this x would show what lies beyond the field of the wave. It may always come back. */
function leavesField(x: number, direction: number): boolean {
  const { left, right } = SceneModel
  return (left !== 0 || right !== 0) && (direction < 0 ? x < left + stage.width / 2 : x > right - stage.width / 2)
}
