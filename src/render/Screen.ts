import { Container, WebGLRenderer } from 'pixi.js'
import { figureDrawings } from '#art/paint/figureDrawings.ts'
import { DESIGN_HEIGHT, DESIGN_WIDTH, designWidthFor, type Node, type Point, platform, stage } from '#engine'
import { loadFilm } from './films.ts'
import { measureTexts } from './fonts.ts'
import { pools } from './Pool.ts'
import { density } from './prints.ts'
import { comingIn, copyChanges, redrawAll, watch } from './scene.ts'
import { nextTask } from './slowPrints.ts'

let gauge: HTMLElement | undefined

/** What the phone's notches cover of the picture, in design units. Only styles know of them. */
function notches(bar: number, scale: number): { left: number; right: number } {
  if (!gauge) {
    gauge = document.body.appendChild(document.createElement('div'))
    gauge.style.cssText = 'position:fixed;padding:0 env(safe-area-inset-right,0px) 0 env(safe-area-inset-left,0px)'
  }
  const { paddingLeft, paddingRight } = getComputedStyle(gauge)
  const covered = (padding: string) => Math.max(0, Number.parseFloat(padding) - bar) / scale
  return { left: covered(paddingLeft), right: covered(paddingRight) }
}

/** A phone that is held upright at the launch is going to be turned. */
function launchWidth(width: number, height: number): number {
  if (platform.isPad) return DESIGN_WIDTH
  const isUprightPhone = height > width && matchMedia('(pointer: coarse)').matches
  return isUprightPhone ? designWidthFor(height, width) : designWidthFor(width, height)
}

/**
 * The canvas in the browser's window. A window that is wider at the launch shows more to the sides. Layouts are placed
 * once, so the design keeps that width from then on: the picture only scales with the window, and bars stay free.
 */
export class Screen {
  readonly canvas: HTMLCanvasElement
  readonly #renderer = new WebGLRenderer()
  readonly #world = new Container({ isRenderGroup: true })
  /** CSS pixels for one design unit. */
  scale = 1
  #stale = true
  #designWidth: number | undefined

  private constructor(canvas: HTMLCanvasElement) {
    this.canvas = canvas
  }

  /** Puts the stage into the page. Fails where the browser has no WebGL. */
  static async open(): Promise<Screen> {
    const canvas = document.createElement('canvas')
    const screen = new Screen(canvas)
    await screen.#renderer.init({ canvas, antialias: true, skipExtensionImports: true })
    Object.assign(canvas.style, { position: 'fixed', touchAction: 'none' })
    document.body.append(canvas)
    measureTexts()
    screen.#world.addChild(watch(stage.root))
    loadFilm(screen.#renderer, node => {
      // These changes are used up, but the screen has yet to show them.
      screen.#stale = copyChanges() || screen.#stale
      return watch(node)
    })
    screen.fit()
    window.addEventListener('resize', () => screen.fit())
    // all that was painted is lost with it
    canvas.addEventListener('webglcontextrestored', () => screen.#paintAnew())
    figureDrawings.repaint = () => screen.#paintAnew()
    figureDrawings.whenPainted = (node, done, maxWaitMs) => void screen.#painted(node, maxWaitMs).then(done)
    return screen
  }

  /** Takes over the size of the window and of the device's pixels. */
  fit(): void {
    const { innerWidth, innerHeight, devicePixelRatio } = window
    // web views have no size before they are laid out
    if (!innerWidth || !innerHeight) return
    this.#designWidth ??= launchWidth(innerWidth, innerHeight)
    const ratio = this.#designWidth / DESIGN_HEIGHT
    const width = Math.round(Math.min(innerWidth, innerHeight * ratio) * devicePixelRatio)
    const height = Math.round(Math.min(innerHeight, innerWidth / ratio) * devicePixelRatio)
    const before = density.value
    density.value = height / DESIGN_HEIGHT
    this.scale = density.value / devicePixelRatio
    const side = (room: number, length: number) =>
      `${Math.floor((room * devicePixelRatio - length) / 2) / devicePixelRatio}px`
    Object.assign(this.canvas.style, {
      left: side(innerWidth, width),
      top: side(innerHeight, height),
      width: `${width / devicePixelRatio}px`,
      height: `${height / devicePixelRatio}px`,
    })
    this.#renderer.resize(width, height, 1)
    this.#world.position.set(0, height)
    this.#world.scale.set(density.value)
    const bar = (innerWidth - width / devicePixelRatio) / 2
    stage.barred = bar > 1 || innerHeight - height / devicePixelRatio > 1
    stage.notches = notches(bar, this.scale)
    stage.resize(this.#designWidth, DESIGN_HEIGHT)
    this.#stale = true
    if (density.value !== before) this.#paintAnew()
  }

  #paintAnew(): void {
    pools.renew()
    redrawAll(stage.root)
    // what still waits to be painted isn't painted twice
    this.sweep()
    this.#stale = true
  }

  /** Waits until a node is painted with all that hangs in it now, shown or not. */
  async #painted(node: Node, maxWaitMs?: number): Promise<void> {
    // figures that are loaded already get their place there in this task, which may be a long frame
    await nextTask()
    this.#stale = copyChanges() || this.#stale
    const limit = maxWaitMs === undefined ? [] : [new Promise(resolve => setTimeout(resolve, maxWaitMs))]
    await Promise.race([Promise.all(comingIn(node)), ...limit])
  }

  /** Shows the stage as it is now. */
  draw(): void {
    const changed = copyChanges()
    if ((!changed && !this.#stale) || this.#renderer.context.isLost) return
    this.#renderer.render({ container: this.#world })
    this.#stale = false
  }

  /** Gives back what nobody has shown for a while. Called about once a second. */
  sweep(): void {
    const before = pools.size
    pools.sweep()
    // batches go on binding all textures that they were built with
    if (pools.size < before) this.#world.renderGroup.structureDidChange = true
  }

  /** A place in the window as a point of the stage's world. */
  toWorld(x: number, y: number): Point {
    const { left, bottom } = this.canvas.getBoundingClientRect()
    return { x: (x - left) / this.scale, y: (bottom - y) / this.scale }
  }

  /** Where a point of the stage's world lies in the window. */
  toWindow({ x, y }: Point): Point {
    const { left, bottom } = this.canvas.getBoundingClientRect()
    return { x: left + x * this.scale, y: bottom - y * this.scale }
  }
}
