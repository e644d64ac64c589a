import { disable, enable } from './lifecycle.ts'
import type { Node } from './node.ts'
import { type ComponentState, copy, making, own, type Type } from './own.ts'
import { addTimer, dropTimers } from './schedule.ts'

/**
 * What a node shows or does. Made with its prefab, once all nodes of it exist: its fields may look up theirs at once,
 * `private title = this.need('info/name', Label)`. It may be given data before it was ever on the stage.
 */
export class Component {
  readonly node: Node
  #enabled = true
  readonly [own]: ComponentState = {
    loaded: false,
    on: false,
    started: false,
    faults: undefined,
    props: undefined,
    ends: undefined,
  }

  constructor() {
    if (!making.node) throw new Error(`${new.target.name} is made by node.use(${new.target.name}) or by a prefab`)
    this.node = making.node
  }

  /** Once, when it first gets onto the stage. */
  onLoad?(): void
  /** Each time that it gets onto the stage or is switched on there. */
  onEnable?(): void
  /** Once, before its first update. */
  start?(): void
  /** Every frame; seconds since the last one. */
  update?(dt: number): void
  onDisable?(): void
  /** Once, at the end, if it was ever loaded. */
  onDestroy?(): void
  /** Takes over what another one of its class shows now. */
  [copy]?(from: this): void

  /** False once its node is destroyed. */
  get valid(): boolean {
    return this.node.valid
  }

  get enabled(): boolean {
    return this.#enabled
  }

  set enabled(enabled: boolean) {
    if (enabled === this.#enabled) return
    this.#enabled = enabled
    if (enabled) enable(this)
    else disable(this)
  }

  /** The node at a path below this one, or its component. Fails where there is none. */
  need(path: string): Node
  need<T extends Component>(path: string, type: Type<T>): T
  need<T extends Component>(path: string, type?: Type<T>): Node | T {
    return type ? this.node.need(path, type) : this.node.need(path)
  }

  /** Like `need`, for what may be missing. */
  find(path: string): Node | undefined
  find<T extends Component>(path: string, type: Type<T>): T | undefined
  find<T extends Component>(path: string, type?: Type<T>): Node | T | undefined {
    return type ? this.node.find(path, type) : this.node.find(path)
  }

  /** Calls every `interval` seconds of frame time (0: every frame) while the component is on the stage. */
  schedule(run: (dt: number) => void, interval = 0, times = Number.POSITIVE_INFINITY): void {
    addTimer(this, run, interval, times)
  }

  /** Calls once after `delay` seconds of frame time; without a delay, in the next frame. */
  scheduleOnce(run: (dt: number) => void, delay = 0): void {
    addTimer(this, run, delay, 1)
  }

  /** Ends one scheduled callback, or all of them. */
  unschedule(run?: (dt: number) => void): void {
    dropTimers(this, run)
  }

  /** Runs when the component is destroyed, whether it was ever on the stage or not: for what it began elsewhere. */
  protected atEnd(run: () => void): void {
    this[own].ends = [...(this[own].ends ?? []), run]
  }
}
