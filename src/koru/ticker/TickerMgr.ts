import { log } from '#engine'

/** Something that wants the game time of every frame. */
export interface Ticker {
  doTick(elapsed: number): void
}

/** Rounding of added-up frame times must not push a call into the next frame. */
const ROUNDING = 1e-9

class GameTimer implements Ticker {
  delay: number
  private call: () => void
  private repeats: boolean
  private elapsed = 0
  private done = false

  constructor(delay: number, call: () => void, repeats: boolean) {
    this.delay = delay
    this.call = call
    this.repeats = repeats
  }

  reset(): void {
    this.elapsed = 0
  }

  dispose(): void {
    this.done = true
  }

  /** What is left over counts for the next period, and a period shorter than the frame fires as often as it fits. */
  doTick(elapsed: number): void {
    this.elapsed += elapsed
    while (!this.done && this.elapsed >= this.delay - ROUNDING) {
      this.elapsed -= this.delay
      this.call()
      if (!this.repeats || this.delay <= 0) break
    }
  }
}

/**
 * Game time, in seconds: it follows the speed of the battle and stands still in a pause, because the main screen's frame
 * drives it. The ids of its timers are above 0, so 0 can stand for no timer.
 */
export class TickerMgr {
  static readonly instance = new TickerMgr()
  private static sTickerId = 0
  private static sTickerMap = new Map<number, GameTimer>()

  private _tickerList: Ticker[] = []

  get length(): number {
    return this._tickerList.length
  }

  /** Replaces the list, so that a walk under way goes on with its own; the newcomer waits for the next frame. */
  addTicker(ticker: Ticker): void {
    this._tickerList = [...this._tickerList, ticker]
  }

  private removeTicker(ticker: Ticker): void {
    this._tickerList = this._tickerList.filter(one => one !== ticker)
  }

  /** Passes `elapsed` seconds of game time. A ticker that fails is dropped, and those after it wait for the next frame. */
  doTick(elapsed: number): void {
    for (const [index, ticker] of this._tickerList.entries()) {
      try {
        ticker.doTick(elapsed)
      } catch (cause) {
        log.warn(`timetickerror ${index}`, cause)
        this.removeTicker(ticker)
        for (const [id, timer] of TickerMgr.sTickerMap) if (timer === ticker) TickerMgr.clearTicker(id)
        return
      }
    }
  }

  /** Calls back once, after `delay` seconds of game time. */
  static setTimeout<A extends unknown[]>(delay: number, callback: (...values: A) => void, ...values: A): number {
    const id = this.start(delay, false, () => {
      this.clearTicker(id)
      callback(...values)
    })
    return id
  }

  /** Calls back after every `period` seconds of game time until it is cleared. */
  static setInterval(period: number, callback: () => void): number {
    return this.start(period, true, callback)
  }

  private static start(delay: number, repeats: boolean, call: () => void): number {
    const timer = new GameTimer(delay, call, repeats)
    this.sTickerMap.set(++this.sTickerId, timer)
    this.instance.addTicker(timer)
    return this.sTickerId
  }

  static clearTicker(id: number): void {
    const timer = this.sTickerMap.get(id)
    if (!timer) return
    timer.dispose()
    this.sTickerMap.delete(id)
    this.instance.removeTicker(timer)
  }

  static clearTimeout(id: number): void {
    this.clearTicker(id)
  }

  static clearInterval(id: number): void {
    this.clearTicker(id)
  }

  /** Starts the timer's count anew. */
  static resetTimer(id: number): void {
    this.sTickerMap.get(id)?.reset()
  }

  static resetTime(id: number, delay: number): void {
    const timer = this.sTickerMap.get(id)
    if (timer) timer.delay = delay
  }

  static clearAll(): void {
    for (const id of this.sTickerMap.keys()) this.clearTicker(id)
  }
}
