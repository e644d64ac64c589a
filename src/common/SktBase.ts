import { log, Node, Skeleton } from '#engine'
import { Grids } from '#koru/common/Grids.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { Lifetime } from '#koru/ticker/Lifetime.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'

/** Seconds of game time after which an effect that nobody holds ends at the latest. */
const MAX_LIFETIME_SECONDS = 5

/** Plays one effect and ends itself when it is over, unless its owner keeps it. */
export class SktBase extends Node {
  /** From here on a time limit means none. */
  static readonly NEVER = 10_000

  readonly skt = this.use(Skeleton)
  /** Runs once, when the effect ends by itself. */
  completedCallBack: (() => void) | undefined
  /** It holds a cell of the grid that keeps hits, or heals, from piling up on one spot. */
  hurt = false
  cure = false
  #url = ''
  #animation = ''
  #loop = false
  #timer = 0

  constructor() {
    super('SktBase')
    this.use(Lifetime).onEnd(() => TickerMgr.clearTimeout(this.#timer))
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
    this.#animation = animation
    this.#loop = loop
    this.timeout = ends ? MAX_LIFETIME_SECONDS : SktBase.NEVER
    this.skt.setCompleteListener(ends && !loop ? () => this.recovery() : undefined)
    ResMgr.loadSpine(path, this.skt, () => this.#play())
  }

  #play(): void {
    const { data } = this.skt
    if (!data) log.warn('SktBase找不到spine数据', this.#url)
    else if (!data.animations.length && !data.missing) log.warn('找不到animation', this.#url)
    else this.skt.setAnimation(0, this.#animation, this.#loop)
  }

  get url(): string {
    return this.#url
  }

  /** Seconds of game time that are left to it. */
  set timeout(seconds: number) {
    TickerMgr.clearTimeout(this.#timer)
    this.#timer = seconds < SktBase.NEVER ? TickerMgr.setTimeout(seconds, () => this.recovery()) : 0
  }

  setAnimation(name: string, loop: boolean): void {
    if (name === (this.skt.animation ?? this.#animation)) return
    this.#animation = name
    this.#loop = loop
    this.skt.setAnimation(0, name, loop)
  }

  recovery(): void {
    if (!this.valid) return
    if (this.hurt) Grids.get('hurteffect')?.remove(this.x, this.y)
    if (this.cure) Grids.get('cureeffect')?.remove(this.x, this.y)
    const done = this.completedCallBack
    this.completedCallBack = undefined
    done?.()
    this.destroy()
  }
}
