import type { EventName, Events } from '#types'

interface Listener {
  call: (...values: never) => void
  target: unknown
}

type Lists = Map<string, Listener[]>

/** The event bus of the client. Listeners may register, leave, emit and clear the bus while an emit runs. */
export class MsgMgr {
  private static _list: Lists = new Map()
  private static _once: Lists = new Map()
  /** One-shot listeners that a running emit took off the bus and has yet to call, with their event. */
  private static leaving = new Map<Listener, string>()

  /** Calls `listener` on `target` at every emit; with `prepend` before all that are there already. */
  static on<K extends EventName, T>(
    event: K,
    listener: (this: T, ...values: Events[K]) => void,
    target?: T,
    prepend = false,
  ): void {
    add(this._list, event, { call: listener, target }, prepend)
  }

  /** Calls `listener` on `target` at the next emit only, after those of `on`. */
  static once<K extends EventName, T>(event: K, listener: (this: T, ...values: Events[K]) => void, target?: T): void {
    add(this._once, event, { call: listener, target }, false)
  }

  /** Removes this pair of listener and target; without a listener, everybody who hears the event. */
  static off<K extends EventName, T>(event: K, listener?: (this: T, ...values: Events[K]) => void, target?: T): void {
    const stays = (one: Listener) => listener !== undefined && !(one.call === listener && one.target === target)
    for (const lists of [this._list, this._once]) {
      const list = lists.get(event)
      if (list) lists.set(event, list.filter(stays))
    }
    for (const [one, heard] of this.leaving) if (heard === event && !stays(one)) this.leaving.delete(one)
  }

  /** Hands up to six values to everybody who listens now. What a listener throws reaches the caller. */
  static emit<K extends EventName>(event: K, ...values: Events[K]): void {
    const given = values.slice(0, 6)
    for (const one of this._list.get(event) ?? []) {
      if (this._list.get(event)?.includes(one)) Reflect.apply(one.call, one.target, given)
    }

    const once = this._once.get(event)
    if (!once) return
    this._once.delete(event)
    for (const one of once) this.leaving.set(one, event)
    try {
      for (const one of once) if (this.leaving.delete(one)) Reflect.apply(one.call, one.target, given)
    } finally {
      for (const one of once) this.leaving.delete(one)
    }
  }

  /** For those who look for listeners that were left behind. */
  static get listenerCount(): number {
    return [...this._list.values(), ...this._once.values()].reduce((sum, list) => sum + list.length, 0)
  }

  static clearAll(): void {
    this._list.clear()
    this._once.clear()
    this.leaving.clear()
  }
}

/** Lists are replaced, never changed: a running emit keeps walking the one that it began with. */
function add(lists: Lists, event: string, added: Listener, prepend: boolean): void {
  const list = lists.get(event) ?? []
  if (list.some(one => one.call === added.call && one.target === added.target)) return
  lists.set(event, prepend ? [added, ...list] : [...list, added])
}
