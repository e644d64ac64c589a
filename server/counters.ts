import type { ById } from '#model/LoginSnapshot.ts'
import { type Period, periodStart } from './clock.ts'
import { countOf, setCount } from './items.ts'
import type { Player } from './Player.ts'
import { ensure } from './refusal.ts'

declare module './types.ts' {
  interface Notes {
    /** By the counter's name: the uses in the period that began at `since`. */
    counters?: ById<{ since: number; used: number }>
  }
}

/** Counts the uses of something, from 0 again in each period: `new Counter('summon.free', 'day')`. */
export class Counter {
  #name: string
  #period: Period

  /** The name is what it is saved under, and begins with the feature's. */
  constructor(name: string, period: Period) {
    this.#name = name
    this.#period = period
  }

  /** A counter of its own for one row, boss or the like. */
  of(id: number | string): Counter {
    return new Counter(`${this.#name}:${id}`, this.#period)
  }

  used(player: Player): number {
    const saved = player.notes.counters?.[this.#name]
    return saved?.since === periodStart(player, this.#period) ? saved.used : 0
  }

  left(player: Player, limit: number): number {
    return Math.max(0, limit - this.used(player))
  }

  /** Counts so many uses and answers the new count; refuses the request where that would pass the limit. */
  use(player: Player, limit = Number.POSITIVE_INFINITY, times = 1): number {
    ensure(times <= this.left(player, limit), '次数不足')
    const used = this.used(player) + times
    player.notes.counters ??= {}
    player.notes.counters[this.#name] = { since: periodStart(player, this.#period), used }
    return used
  }
}

/** Adds a one-time reward to the list of those that were claimed, or refuses the request. */
export function claimOnce(claimed: number[], id: number): void {
  ensure(!claimed.includes(id), '奖励已领取')
  claimed.push(id)
}

/**
 * Gives back one of an item for each interval since a time, up to a limit. Answers the time from which the next one
 * counts, to be kept for the next call. Times are milliseconds.
 */
export function refill(player: Player, item: number, limit: number, interval: number, since: number): number {
  const missing = limit - countOf(player, item)
  const due = Math.max(0, Math.floor((player.now - since) / interval))
  if (missing > 0 && due > 0) setCount(player, item, countOf(player, item) + Math.min(due, missing))
  return due < missing ? since + due * interval : player.now
}
