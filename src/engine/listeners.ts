/** Who calls knows the values; their types are checked where listeners are added. */
export type Run = (...values: never) => void

interface Listener {
  readonly run: Run
  readonly target: object | undefined
  readonly once: boolean
  /** Heard on the way down, before the touched node itself. */
  readonly capture: boolean
  gone: boolean
}

export interface ListenOptions {
  once?: boolean
  capture?: boolean
}

/** The listeners of one node. Lists are replaced, never changed, so that a running emit walks its own. */
export class Listeners {
  #lists = new Map<string, readonly Listener[]>()

  add(type: string, run: Run, target?: object, options?: ListenOptions): void {
    const capture = options?.capture ?? false
    const list = this.#lists.get(type) ?? []
    if (list.some(l => l.run === run && l.target === target && l.capture === capture)) return
    this.#lists.set(type, [...list, { run, target, once: options?.once ?? false, capture, gone: false }])
  }

  /** Without `run`: all of the target's; without both: all of the type. */
  drop(type: string, run?: Run, target?: object): void {
    const list = this.#lists.get(type)
    if (!list) return
    const left = list.filter(l => {
      const hit = (!run || l.run === run) && (!target || l.target === target)
      if (hit) l.gone = true
      return !hit
    })
    if (left.length) this.#lists.set(type, left)
    else this.#lists.delete(type)
  }

  clear(): void {
    for (const type of [...this.#lists.keys()]) this.drop(type)
  }

  has(type: string, capture?: boolean): boolean {
    const list = this.#lists.get(type)
    return !!list && (capture === undefined || list.some(l => l.capture === capture))
  }

  emit(type: string, values: readonly unknown[], capture = false): void {
    const list = this.#lists.get(type)
    if (!list) return
    for (const l of list) {
      if (l.gone || l.capture !== capture) continue
      if (l.once) this.drop(type, l.run, l.target)
      l.run.apply(l.target, values as never)
    }
  }

  get size(): number {
    let sum = 0
    for (const list of this.#lists.values()) sum += list.length
    return sum
  }
}
