import { startComponents, updateComponents } from './lifecycle.ts'
import { Node } from './node.ts'
import { own, settleAll } from './own.ts'
import { runTimers } from './schedule.ts'
import { Touches } from './touch.ts'
import { runTweens } from './tween.ts'

export const DESIGN_WIDTH = 1280
export const DESIGN_HEIGHT = 720

/** Frames that one long pause may bring at most: a hidden tab does not have to be lived through. */
const MAX_CATCH_UP = 5

/** The scene and its clock. World space starts at the lower left; the children of "Canvas" are centred. */
class Stage {
  readonly root = new Node('')
  readonly canvas = new Node('Canvas')
  readonly touches = new Touches(this.root)
  /** Frames in a second, whatever the display shows. */
  rate = 60
  /** What notches cover at the sides, in design units. */
  notches = { left: 0, right: 0 }
  /** The window is longer or wider than the stage can be: bars stay free around it. */
  barred = false
  /** Runs the `start` of new components; the game may put something of its own around it. */
  aroundStarts = (run: () => void): void => run()
  #rest = 0

  constructor() {
    this.root[own].live = true
    this.root.add(this.canvas)
    this.resize(DESIGN_WIDTH, DESIGN_HEIGHT)
  }

  get width(): number {
    return this.canvas.width
  }

  get height(): number {
    return this.canvas.height
  }

  /** The visible part of the world, in design units. The canvas tells it as its "size". */
  resize(width: number, height: number): void {
    this.canvas.place(width / 2, height / 2)
    this.canvas.resize(width, height)
  }

  /** The node at a path such as "Canvas/MainUI/pop". */
  find(path: string): Node | undefined {
    return this.root.find(path)
  }

  /** One frame: first frames, updates, scheduled calls, tweens, then waiting sizes. */
  step(dt = 1 / this.rate): void {
    this.aroundStarts(startComponents)
    updateComponents(dt)
    runTimers(dt)
    runTweens(dt)
    settleAll()
  }

  /** Lets time pass in whole frames; answers how many. */
  advance(seconds: number): number {
    this.#rest += seconds
    const frame = 1 / this.rate
    const due = Math.floor(this.#rest / frame + 1e-6)
    this.#rest = Math.max(0, this.#rest - due * frame)
    const steps = Math.min(due, MAX_CATCH_UP)
    for (let i = 0; i < steps; i++) this.step(frame)
    return steps
  }
}

export const stage = new Stage()
