import { Node, Skeleton } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'

/** Seconds of game time after which an effect that nobody holds ends at the latest. */
const LIFE = 5
/** From here on a time limit means none. */
const NEVER = 10_000

/** Plays one effect and ends itself when it is over, unless its owner keeps it. */
export class SktBase extends Node {
  readonly skt = this.use(Skeleton)
  /** Runs once, when the effect ends by itself. */
  completedCallBack: (() => void) | undefined
  #url = ''
  #timer = 0

  constructor() {
    super('SktBase')
  }

  /** Without a name it plays the file's first animation; `ends` lets it go away by itself. */
  static create(path: string, loop = false, animation = '', ends = true): SktBase {
    const effect = new SktBase()
    effect.init(path, loop, animation, ends)
    return effect
  }

  /** Shows another effect in the same place. */
  init(path: string, loop = false, animation = '', ends = true): void {
    this.#url = path
    this.timeout = ends ? LIFE : NEVER
    this.skt.setCompleteListener(ends && !loop ? () => this.recovery() : undefined)
    ResMgr.loadSpine(path, this.skt, () => this.skt.setAnimation(0, animation, loop))
  }

  get url(): string {
    return this.#url
  }

  /** Seconds of game time that are left to it. */
  set timeout(seconds: number) {
    TickerMgr.clearTimeout(this.#timer)
    this.#timer = seconds < NEVER ? TickerMgr.setTimeout(seconds, () => this.recovery()) : 0
  }

  setAnimation(name: string, loop: boolean): void {
    if (name !== this.skt.animation) this.skt.setAnimation(0, name, loop)
  }

  recovery(): void {
    if (!this.valid) return
    TickerMgr.clearTimeout(this.#timer)
    const done = this.completedCallBack
    this.completedCallBack = undefined
    done?.()
    this.destroy()
  }
}
